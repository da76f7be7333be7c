import { connector } from '../core/connect';
import { profileActionCreators } from '../profile/actions';
import { authActionCreators } from './actions';

/** `clearErrors` is the profile's. */
export const connectAuth = connector(['auth', 'profile', 'chat'], { ...authActionCreators, ...profileActionCreators });

export const connectAppState = connector([
  'auth',
  'profile',
  'appointments',
  'connections',
  'chat',
  'educational',
  'kelvo',
]);
