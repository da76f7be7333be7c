/*
 * Joins the slice reducers into one state tree, behind a wrapper that can discard the old tree
 * before the slices see an action.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { appointments } from './appointments/reducer';
import { USER_LOGOUT } from './auth/actionTypes';
import { auth } from './auth/reducer';
import { chat } from './chat/reducer';
import { connections } from './connections/reducer';
import type { AppAction } from './core/actions';
import { MEMBER_CHANGED } from './core/actionTypes';
import type { RootState } from './core/state';
import { educational } from './educational/reducer';
import { kelvo } from './kelvo/reducer';
import { payment } from './payment/reducer';
import { profile } from './profile/reducer';

/**
 * The keys here become the property names of the state, so they have to match `RootState`.
 */
const slices = combineReducers({ chat, auth, educational, profile, connections, appointments, payment, kelvo });

/** Nothing of a member outlasts the member's stay: every slice starts from its default state again. */
export function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  // With `undefined` as the state, `combineReducers` hands `undefined` to each slice reducer,
  // which then falls back to its default. The same action still reaches them, so a slice that
  // handles it works on defaults, not on old data.
  const ends = action.type === USER_LOGOUT || action.type === MEMBER_CHANGED;
  return slices(ends ? undefined : state, action);
}
