import { useSelector } from 'react-redux';
import { connector } from '../core/connect';
import type { RootState } from '../core/state';
import { profileActionCreators } from '../profile/actions';
import { authActionCreators } from './actions';
import type { Member } from './types';

const NOBODY: Member = { userId: '', nickname: '' };

/** The signed-in member. Without one, on the way out, both texts are empty. */
export const useMember = () => useSelector(({ auth }: RootState) => auth.meta) ?? NOBODY;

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
