import type {
  Id,
  KelvoContext,
  KelvoOnBoardingContext,
  SundayCheckIn,
  WeekEntry,
} from 'ov-mobile-shared/src/api/records';
import type {
  KELVO_CONTEXT_FETCH,
  KELVO_CONTEXT_FETCHED,
  KELVO_CONTEXT_FETCHED_FAILED,
  KELVO_CONTEXT_UPDATE,
  KELVO_CONTEXT_UPDATE_FAILED,
  KELVO_CONTEXT_UPDATE_SUCCESS,
  KELVO_ON_BOARDING_CONTEXT_FETCH,
  KELVO_ON_BOARDING_CONTEXT_FETCHED,
  KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED,
  KELVO_ON_BOARDING_CONTEXT_UPDATE,
  KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED,
  KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS,
  KELVO_SUNDAY_CHECKIN_FETCH,
  KELVO_SUNDAY_CHECKIN_FETCHED,
  KELVO_SUNDAY_CHECKIN_FETCHED_FAILED,
  KELVO_SUNDAY_CHECKIN_UPDATE,
  KELVO_SUNDAY_CHECKIN_UPDATE_FAILED,
  KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS,
  KELVO_SUNDAY_CHECKINS_LIST_FETCH,
  KELVO_SUNDAY_CHECKINS_LIST_FETCHED,
  KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED,
} from './actionTypes';

export interface KelvoState {
  isLoading: boolean;
  error: boolean;
  errorMsg: string | null;
  kelvoContext: KelvoContext | null;
  kelvoContextUpdated: boolean;
  kelvoOnBoardingContext: KelvoOnBoardingContext | null;
  kelvoOnBoardingContextUpdated: boolean;
  kelvoSundayCheckIn: SundayCheckIn | null;
  kelvoSundayCheckInUpdated: boolean;
  kelvoSundayCheckInsList: WeekEntry[];
}

export interface KelvoActions {
  [KELVO_CONTEXT_FETCH]: object;
  [KELVO_CONTEXT_FETCHED]: { kelvoContext: KelvoContext };
  [KELVO_CONTEXT_FETCHED_FAILED]: { errorMsg: string };
  [KELVO_CONTEXT_UPDATE]: { payload: KelvoContext };
  [KELVO_CONTEXT_UPDATE_FAILED]: { errorMsg?: string };
  [KELVO_CONTEXT_UPDATE_SUCCESS]: object;
  [KELVO_ON_BOARDING_CONTEXT_FETCH]: { onSuccess?: () => void };
  [KELVO_ON_BOARDING_CONTEXT_FETCHED]: { kelvoOnBoardingContext: KelvoOnBoardingContext };
  [KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED]: { errorMsg: string };
  [KELVO_ON_BOARDING_CONTEXT_UPDATE]: {
    payload: { kelvoOnBoardingContext: KelvoOnBoardingContext; onSuccess?: () => void };
  };
  [KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED]: { errorMsg?: string };
  [KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS]: object;
  [KELVO_SUNDAY_CHECKIN_FETCH]: { payload?: Id };
  [KELVO_SUNDAY_CHECKIN_FETCHED]: { kelvoSundayCheckIn: SundayCheckIn };
  [KELVO_SUNDAY_CHECKIN_FETCHED_FAILED]: { errorMsg: string };
  [KELVO_SUNDAY_CHECKIN_UPDATE]: { payload: { kelvoSundayCheckIn: SundayCheckIn } };
  [KELVO_SUNDAY_CHECKIN_UPDATE_FAILED]: { errorMsg?: string };
  [KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS]: object;
  [KELVO_SUNDAY_CHECKINS_LIST_FETCH]: object;
  [KELVO_SUNDAY_CHECKINS_LIST_FETCHED]: { kelvoSundayCheckInsList: WeekEntry[] };
  [KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED]: { errorMsg: string };
}
