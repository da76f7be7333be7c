import { appointmentsActionCreators } from '../appointments/actions';
import { connectActionCreators } from '../connections/actions';
import { connector } from '../core/connect';
import { educationalActionCreators } from '../educational/actions';
import { chatActionCreators } from './actions';

export const connectChat = connector(
  ['chat', 'auth', 'profile', 'connections', 'appointments', 'payment', 'educational'],
  { ...chatActionCreators, ...educationalActionCreators, ...connectActionCreators },
);

export const connectLiveChat = connector(['auth', 'chat', 'connections', 'appointments', 'profile'], {
  ...chatActionCreators,
  ...appointmentsActionCreators,
});
