import { type ActionOf, asker, creator } from '../core/actions';
import {
  KELVO_ANSWERS_KEPT,
  KELVO_CONTEXT_FETCH,
  KELVO_CONTEXT_UPDATE,
  KELVO_ON_BOARDING_CONTEXT_FETCH,
  KELVO_ON_BOARDING_CONTEXT_UPDATE,
  KELVO_PROFILE_ELEMENTS_SAVE,
  KELVO_SUNDAY_CHECKIN_FETCH,
  KELVO_SUNDAY_CHECKIN_UPDATE,
  KELVO_SUNDAY_CHECKINS_LIST_FETCH,
  KELVO_TOKENS_OWED,
} from './actionTypes';

export const kelvoActionCreators = {
  fetchKelvoContext: asker(KELVO_CONTEXT_FETCH),
  updateKelvoContext: creator(KELVO_CONTEXT_UPDATE),
  fetchKelvoOnBoardingContext: asker(KELVO_ON_BOARDING_CONTEXT_FETCH),
  updateKelvoOnBoardingContext: creator(KELVO_ON_BOARDING_CONTEXT_UPDATE),
  fetchKelvoSundayCheckin: creator(KELVO_SUNDAY_CHECKIN_FETCH),
  updateKelvoSundayCheckin: creator(KELVO_SUNDAY_CHECKIN_UPDATE),
  /** The same on the way: the next save holds it too, so the member needn't hear when this one fails. */
  noteKelvoSundayCheckin: (payload: ActionOf<typeof KELVO_SUNDAY_CHECKIN_UPDATE>['payload']) =>
    ({ type: KELVO_SUNDAY_CHECKIN_UPDATE, payload, isQuiet: true }) as const,
  fetchKelvoSundayCheckinsList: asker(KELVO_SUNDAY_CHECKINS_LIST_FETCH),
  /** One after the other. Without elements it only waits, with `onEnd`, for those on their way. */
  saveProfileElements: creator(KELVO_PROFILE_ELEMENTS_SAVE),
  /** For when the newest document can't be had: they go into it once it comes. */
  oweTokens: creator(KELVO_TOKENS_OWED),
  keepAnswers: creator(KELVO_ANSWERS_KEPT),
};
