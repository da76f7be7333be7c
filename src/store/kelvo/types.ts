import type {
  Id,
  KelvoContext,
  KelvoOnBoardingContext,
  ProfileElement,
  StoredProfileElement,
  SundayCheckIn,
  WeekEntry,
} from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

/** Documents that the app changes. They are saved whole. */
export type Editable = 'kelvoContext' | 'kelvoOnBoardingContext' | 'kelvoSundayCheckIn';

/** The new document, or a function that changes a draft of the one that the slice holds by then. */
export type Edit<Document> = Document | ((draft: Document) => void);

export interface KelvoState {
  isLoading: boolean;
  /** How many run or wait. */
  requests: number;
  /** How many edits of a document have not been saved yet. */
  unsaved: { [Document in Editable]?: number };
  /** Edits that could not be saved and still show, until they are saved after all or somebody asks for the document anew. */
  lost: { [Document in Editable]?: boolean };
  /** Documents with edits that have not been saved, as they were before these. */
  before: { [Document in Editable]?: KelvoState[Document] };
  error: boolean;
  errorMsg: string | null;
  /** Whether the last fetch failed; what was never asked for has no entry. A document that does not exist yet is no failure. */
  failed: { [Document in Editable | 'kelvoSundayCheckInsList']?: boolean };
  kelvoContext: KelvoContext | null;
  kelvoContextUpdated: boolean;
  kelvoOnBoardingContext: KelvoOnBoardingContext | null;
  kelvoOnBoardingContextUpdated: boolean;
  kelvoSundayCheckIn: SundayCheckIn | null;
  kelvoSundayCheckInUpdated: boolean;
  kelvoSundayCheckInsList: WeekEntry[];
  /** Earned, and not in the programme's document yet. */
  owedTokens: number;
  /** Answers for the member's profile that the back end has not answered yet, oldest first. */
  unsentElements: ProfileElement[];
  sentElements: SentElements | null;
  /** Given to the question that shows and not yet sent on: the app may end before that. */
  openAnswers: OpenAnswers | null;
}

/** The first of the unsent elements were sent already, and may have arrived. */
export interface SentElements {
  count: number;
  /** What the back end had of them before, if it was asked: the first time they leave at once. */
  stored?: StoredProfileElement[];
}

export interface OpenAnswers {
  typeId: Id;
  index: number;
  answers: Readonly<Record<Id, readonly (string | boolean | number)[]>>;
  /** The part's token was given, whatever becomes of its progress. */
  hasToken: boolean;
}

/** After the other document was saved: nobody has asked for this one, and no edit of it may go for that. */
interface Following {
  isFollowing?: true;
}

export interface KelvoActions {
  [Type.KELVO_CONTEXT_FETCH]: Asking & Following;
  /** Without a document the one that is held stays. */
  [Type.KELVO_CONTEXT_FETCHED]: { kelvoContext?: KelvoContext | null };
  [Type.KELVO_CONTEXT_FETCHED_FAILED]: { errorMsg: string };
  [Type.KELVO_CONTEXT_UPDATE]: Asking & { payload: Edit<KelvoContext> };
  [Type.KELVO_CONTEXT_UPDATE_FAILED]: { errorMsg: string };
  [Type.KELVO_CONTEXT_UPDATE_SUCCESS]: object;
  [Type.KELVO_ON_BOARDING_CONTEXT_FETCH]: Asking & Following;
  [Type.KELVO_ON_BOARDING_CONTEXT_FETCHED]: { kelvoOnBoardingContext?: KelvoOnBoardingContext | null };
  [Type.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED]: { errorMsg: string };
  [Type.KELVO_ON_BOARDING_CONTEXT_UPDATE]: Asking & {
    payload: { kelvoOnBoardingContext: Edit<KelvoOnBoardingContext> };
  };
  [Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED]: { errorMsg: string };
  [Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS]: object;
  [Type.KELVO_SUNDAY_CHECKIN_FETCH]: Asking & { payload?: Id };
  [Type.KELVO_SUNDAY_CHECKIN_FETCHED]: { kelvoSundayCheckIn: SundayCheckIn | null };
  [Type.KELVO_SUNDAY_CHECKIN_FETCHED_FAILED]: { errorMsg: string };
  [Type.KELVO_SUNDAY_CHECKIN_UPDATE]: Asking & { payload: { kelvoSundayCheckIn: Edit<SundayCheckIn> } };
  [Type.KELVO_SUNDAY_CHECKIN_UPDATE_FAILED]: { errorMsg: string; isUnanswered: boolean };
  [Type.KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS]: object;
  [Type.KELVO_SUNDAY_CHECKINS_LIST_FETCH]: Asking;
  [Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED]: { kelvoSundayCheckInsList: WeekEntry[] };
  [Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED]: { errorMsg: string };
  [Type.KELVO_PROFILE_ELEMENTS_SAVE]: Asking & { payload: ProfileElement[] };
  [Type.KELVO_PROFILE_ELEMENTS_SENDING]: { payload: SentElements };
  /** They are there, or were refused. */
  [Type.KELVO_PROFILE_ELEMENTS_SENT]: { payload: ProfileElement[] };
  /** More, or as many fewer once they are in the document. */
  [Type.KELVO_TOKENS_OWED]: { payload: number };
  [Type.KELVO_ANSWERS_KEPT]: { payload: OpenAnswers };
}
