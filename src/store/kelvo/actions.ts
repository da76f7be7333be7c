import { type ActionOf, asker, creator } from '../core/actions';
import * as Type from './actionTypes';

export const kelvoActionCreators = {
  fetchKelvoContext: asker(Type.KELVO_CONTEXT_FETCH),
  updateKelvoContext: creator(Type.KELVO_CONTEXT_UPDATE),
  fetchKelvoOnBoardingContext: asker(Type.KELVO_ON_BOARDING_CONTEXT_FETCH),
  updateKelvoOnBoardingContext: creator(Type.KELVO_ON_BOARDING_CONTEXT_UPDATE),
  fetchKelvoSundayCheckin: creator(Type.KELVO_SUNDAY_CHECKIN_FETCH),
  updateKelvoSundayCheckin: creator(Type.KELVO_SUNDAY_CHECKIN_UPDATE),
  /** The same on the way: the next save holds it too, so the member needn't hear when this one fails. */
  noteKelvoSundayCheckin: (payload: ActionOf<typeof Type.KELVO_SUNDAY_CHECKIN_UPDATE>['payload']) =>
    ({ type: Type.KELVO_SUNDAY_CHECKIN_UPDATE, payload, isQuiet: true }) as const,
  fetchKelvoSundayCheckinsList: asker(Type.KELVO_SUNDAY_CHECKINS_LIST_FETCH),
  /** One after the other. Without elements it only waits, with `onEnd`, for those on their way. */
  saveProfileElements: creator(Type.KELVO_PROFILE_ELEMENTS_SAVE),
  /** For when the newest document can't be had: they go into it once it comes. */
  oweTokens: creator(Type.KELVO_TOKENS_OWED),
  keepAnswers: creator(Type.KELVO_ANSWERS_KEPT),
};
