import { bindActionCreators, type Dispatch } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { AppAction } from './actions';
import type { RootState } from './state';

// biome-ignore lint/suspicious/noExplicitAny: creators of any arguments
type Creators = Record<string, (...args: any[]) => AppAction>;
type WithDispatch = { dispatch: Dispatch<AppAction> };

/**
 * Makes a connector: a function that makes the hook through which a screen gets a fixed set of slices and of action
 * creators, these bound to the store. A screen that needs less than the slices gives a mapping of its own, and is then
 * drawn anew only when a value of it changes. Hooks are made outside of components:
 *
 *     const useConnections = connectConnections();
 *     const useChatStatus = connectChat(({ chat }) => ({ status: chat.sendbirdStatus }));
 *
 * A connector without creators hands out `dispatch`.
 */
export function connector<Slice extends keyof RootState, Group = WithDispatch>(
  slices: Slice[],
  creators?: Group & Creators,
) {
  const pick = (state: RootState) => Object.fromEntries(slices.map((slice) => [slice, state[slice]]));

  return function connect<Mapped extends object = Pick<RootState, Slice>>(
    map = pick as (state: RootState) => Mapped,
  ): () => Mapped & Group {
    // biome-ignore lint/correctness/noComponentHookFactories: each module makes its hook once
    return function useStore() {
      const dispatch = useDispatch<Dispatch<AppAction>>();
      const bound = useMemo(() => (creators ? bindActionCreators(creators, dispatch) : { dispatch }), [dispatch]);
      return { ...useSelector(map, shallowEqual), ...(bound as Group) };
    };
  };
}
