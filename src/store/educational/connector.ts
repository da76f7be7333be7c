import { connector } from '../core/connect';
import { profileActionCreators } from '../profile/actions';
import { educationalActionCreators } from './actions';

export const connectEducationalContent = connector(['educational', 'profile', 'auth'], {
  ...profileActionCreators,
  ...educationalActionCreators,
});
