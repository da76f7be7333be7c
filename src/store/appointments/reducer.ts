/*
 * Keeps the appointments as three lists loaded page by page, current, past and pending, and as one
 * merged list, beside the services that can be booked. A request raises a loading flag, and its
 * answer or failure lowers it. Pages go through `withPage`, which updates their own list and the
 * merged one together; failures go through `withoutPage`, which leaves the rows alone.
 */
import { arrayUniqueByKey } from 'ov-mobile-shared/src/services/lists';
import { sortAppointments as sortByStart } from 'ov-mobile-shared/src/services/times';
import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import type { AppointmentsState, ListName, PageFetched, ShownAppointment } from './types';

/**
 * `failed` starts empty: a list without an entry has not failed so far.
 */
const DEFAULT: AppointmentsState = {
  isLoading: false,
  isSilentLoading: false,
  isCurrentLoading: false,
  isPastLoading: false,
  isPendingLoading: false,
  error: false,
  errorMsg: null,
  appointments: [],
  currentAppointments: [],
  pastAppointments: [],
  pendingAppointments: [],
  allServices: [],
  failed: {},
};

export function appointments(state = DEFAULT, action: AppAction): AppointmentsState {
  switch (action.type) {
    case STATE_RESTORED:
      return restored(state, action.payload.appointments, [
        'isLoading',
        'isSilentLoading',
        'isCurrentLoading',
        'isPastLoading',
        'isPendingLoading',
        'error',
        'errorMsg',
      ]);

    case Type.APPOINTMENTS_FETCH:
      return { ...state, isLoading: true, error: false };
    case Type.APPOINTMENTS_FETCH_SILENT:
      // A silent fetch lowers `isLoading`, even if an open fetch had raised it, and is told by its
      // own flag.
      return { ...state, isLoading: false, isSilentLoading: true, error: false };
    case Type.APPOINTMENTS_FETCHED:
      return {
        ...state,
        isLoading: false,
        isSilentLoading: false,
        error: false,
        appointments: action.payload.appointments,
      };
    case Type.APPOINTMENTS_FETCH_FAILED:
      // The appointments loaded before stay, so there is still something to show.
      return { ...state, isLoading: false, isSilentLoading: false, error: true };

    case Type.APPOINTMENTS_FETCH_CURRENT:
      // On a refresh the very same state is returned: no loading flag goes up, and nothing that
      // depends on the state has to be drawn again.
      return action.payload.refresh ? state : { ...state, isCurrentLoading: true };
    case Type.APPOINTMENTS_FETCH_PAST:
      return action.payload.refresh ? state : { ...state, isPastLoading: true };
    case Type.APPOINTMENTS_FETCH_PENDING:
      return action.payload.refresh ? state : { ...state, isPendingLoading: true };

    case Type.APPOINTMENTS_CURRENT_FETCHED:
      return { ...withPage(state, 'currentAppointments', action.payload), isCurrentLoading: false };
    case Type.APPOINTMENTS_PAST_FETCHED:
      return { ...withPage(state, 'pastAppointments', action.payload), isPastLoading: false };
    case Type.APPOINTMENTS_PENDING_FETCHED:
      return { ...withPage(state, 'pendingAppointments', action.payload), isPendingLoading: false };

    case Type.APPOINTMENTS_FETCH_CURRENT_FAILED:
      return { ...withoutPage(state, 'currentAppointments'), isCurrentLoading: false };
    case Type.APPOINTMENTS_FETCH_PAST_FAILED:
      return { ...withoutPage(state, 'pastAppointments'), isPastLoading: false };
    case Type.APPOINTMENTS_FETCH_PENDING_FAILED:
      return { ...withoutPage(state, 'pendingAppointments'), isPendingLoading: false };

    case Type.FETCH_ALL_SERVICES:
      // Shares `isLoading` with the fetch of appointments, so whichever of the two ends first
      // lowers it for both.
      return { ...state, isLoading: true };
    case Type.ALL_SERVICES_FETCHED:
      return {
        ...state,
        isLoading: false,
        allServices: action.payload,
        failed: { ...state.failed, allServices: false },
      };
    case Type.ALL_SERVICES_FAILED:
      return {
        ...state,
        isLoading: false,
        error: true,
        errorMsg: action.payload?.errorMsg ?? null,
        failed: { ...state.failed, allServices: true },
      };

    // The home tab waits for this flag, but not for the answer.
    default:
      // An action from elsewhere in the app ends `isLoading` too. When the flag is down already,
      // the same object goes back, so that unrelated actions don't count as a change here.
      return state.isLoading ? { ...state, isLoading: false } : state;
  }
}

function withPage(
  state: AppointmentsState,
  list: ListName,
  { appointments: page, initialFetch }: PageFetched['payload'],
): AppointmentsState {
  // The first page replaces the list, later ones are added to it. With rows 1 and 2 there, a page
  // of 2 and 3 leaves 1, 2 and 3, since an id stands only once.
  const lists = { ...state, [list]: initialFetch ? page : unique([...state[list], ...page]) };
  // Taken from `lists`, not from `state`: the merged list has to be built from the list that
  // already has the new page.
  const { pastAppointments, currentAppointments, pendingAppointments } = lists;
  return {
    ...lists,
    isLoading: false,
    // An appointment that has just changed its list stands in two until both are loaded: the page knows better.
    appointments: unique([...pastAppointments, ...currentAppointments, ...pendingAppointments, ...page]),
    failed: { ...state.failed, [list]: false },
  };
}

function withoutPage(state: AppointmentsState, list: ListName): AppointmentsState {
  // Only this list is marked as failed. The general `error` stays as it was, and the next page
  // that arrives for the list clears the mark.
  return { ...state, isLoading: false, failed: { ...state.failed, [list]: true } };
}

const unique = (list: ShownAppointment[]) => arrayUniqueByKey(list, 'appointmentId');

/** Each appointment once, the earliest first. */
export const sortAppointments = (list: ShownAppointment[]) => sortByStart(unique(list));
