import { connector } from '../core/connect';
import { profileActionCreators } from './actions';

export const connectProfile = connector(
  ['profile', 'auth', 'educational', 'payment', 'connections', 'appointments'],
  profileActionCreators,
);
