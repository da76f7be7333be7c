import { appointmentsActionCreators } from '../appointments/actions';
import { connector } from '../core/connect';
import { kelvoActionCreators } from '../kelvo/actions';
import { connectActionCreators } from './actions';

export const connectConnections = connector(
  ['connections', 'profile', 'auth', 'appointments', 'chat', 'educational', 'kelvo'],
  { ...connectActionCreators, ...appointmentsActionCreators, ...kelvoActionCreators },
);
