import { createNextState } from '@reduxjs/toolkit';
import type { AppAction } from '../core/actions';
import { STATE_RESTORED } from '../core/actionTypes';
import { restored } from '../core/state';
import * as Type from './actionTypes';
import { carryOver } from './carryOver';
import type { Edit, Editable, KelvoState } from './types';

const DEFAULT: KelvoState = {
  isLoading: false,
  requests: 0,
  unsaved: {},
  lost: {},
  before: {},
  error: false,
  errorMsg: null,
  failed: {},
  kelvoContext: null,
  kelvoContextUpdated: false,
  kelvoOnBoardingContext: null,
  kelvoOnBoardingContextUpdated: false,
  kelvoSundayCheckIn: null,
  kelvoSundayCheckInUpdated: false,
  kelvoSundayCheckInsList: [],
  owedTokens: 0,
  unsentElements: [],
  sentElements: null,
  openAnswers: null,
};

/** Each request is counted when it is made and when its one result comes. */
export function kelvo(state = DEFAULT, action: AppAction): KelvoState {
  switch (action.type) {
    case STATE_RESTORED:
      return {
        ...restored(state, action.payload.kelvo, ['isLoading', 'requests', 'unsaved', 'lost', 'error', 'errorMsg']),
        lost: unsavedIn(action.payload.kelvo),
      };

    case Type.KELVO_CONTEXT_FETCH:
    case Type.KELVO_ON_BOARDING_CONTEXT_FETCH:
    case Type.KELVO_SUNDAY_CHECKIN_FETCH:
    case Type.KELVO_SUNDAY_CHECKINS_LIST_FETCH:
      return { ...state, ...count(state.requests + 1) };

    case Type.KELVO_CONTEXT_FETCHED:
      return fetched(state, 'kelvoContext', present({ kelvoContext: action.kelvoContext }));
    case Type.KELVO_ON_BOARDING_CONTEXT_FETCHED:
      return fetched(
        state,
        'kelvoOnBoardingContext',
        present({ kelvoOnBoardingContext: action.kelvoOnBoardingContext }),
      );
    case Type.KELVO_SUNDAY_CHECKIN_FETCHED:
      return fetched(state, 'kelvoSundayCheckIn', { kelvoSundayCheckIn: action.kelvoSundayCheckIn });
    case Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED:
      return fetched(state, 'kelvoSundayCheckInsList', { kelvoSundayCheckInsList: action.kelvoSundayCheckInsList });

    case Type.KELVO_CONTEXT_FETCHED_FAILED:
      return fetched(state, 'kelvoContext', {}, action.errorMsg);
    case Type.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED:
      return fetched(state, 'kelvoOnBoardingContext', {}, action.errorMsg);
    case Type.KELVO_SUNDAY_CHECKIN_FETCHED_FAILED:
      return fetched(state, 'kelvoSundayCheckIn', {}, action.errorMsg);
    case Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED:
      return fetched(state, 'kelvoSundayCheckInsList', {}, action.errorMsg);

    case Type.KELVO_CONTEXT_UPDATE:
      return edited(state, 'kelvoContext', action.payload);
    case Type.KELVO_ON_BOARDING_CONTEXT_UPDATE:
      return edited(state, 'kelvoOnBoardingContext', action.payload.kelvoOnBoardingContext);
    case Type.KELVO_SUNDAY_CHECKIN_UPDATE:
      return edited(state, 'kelvoSundayCheckIn', action.payload.kelvoSundayCheckIn);

    case Type.KELVO_CONTEXT_UPDATE_SUCCESS:
      return { ...saved(state, 'kelvoContext'), kelvoContextUpdated: true };
    case Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS:
      return { ...saved(state, 'kelvoOnBoardingContext'), kelvoContextUpdated: false };
    case Type.KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS:
      return { ...saved(state, 'kelvoSundayCheckIn'), kelvoSundayCheckInUpdated: false };

    // The edit stays until the next fetch.
    case Type.KELVO_CONTEXT_UPDATE_FAILED:
      return saved(state, 'kelvoContext', true);
    case Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED:
      return saved(state, 'kelvoOnBoardingContext', true);
    case Type.KELVO_SUNDAY_CHECKIN_UPDATE_FAILED:
      return saved(state, 'kelvoSundayCheckIn', action.isUnanswered);

    case Type.KELVO_PROFILE_ELEMENTS_SAVE:
      return action.payload.length ? { ...state, unsentElements: [...state.unsentElements, ...action.payload] } : state;
    case Type.KELVO_PROFILE_ELEMENTS_SENDING:
      return { ...state, sentElements: action.payload };
    case Type.KELVO_PROFILE_ELEMENTS_SENT: {
      const unsentElements = state.unsentElements.filter((element) => !action.payload.includes(element));
      return { ...state, unsentElements, sentElements: null };
    }

    case Type.KELVO_TOKENS_OWED:
      return { ...state, owedTokens: state.owedTokens + action.payload };

    case Type.KELVO_ANSWERS_KEPT:
      return { ...state, openAnswers: action.payload };

    default:
      return state;
  }
}

/** What was being saved when the app ended may not have arrived. */
const unsavedIn = ({ unsaved, lost }: Partial<KelvoState> = {}): KelvoState['lost'] => ({
  ...lost,
  ...Object.fromEntries(Object.keys(unsaved ?? {}).map((name) => [name, true])),
});

const count = (requests: number) => ({ requests, isLoading: requests > 0 });

const present = <Documents extends object>(documents: Documents): Partial<KelvoState> =>
  Object.values(documents).includes(undefined) ? {} : documents;

/** If an edit waits to be saved, it goes into what was fetched: the back end may have noted more since. */
function fetched(
  state: KelvoState,
  name: keyof KelvoState['failed'],
  documents: Partial<KelvoState>,
  errorMsg?: string,
): KelvoState {
  const isOutdated = name in state.unsaved;
  const failed = { ...state.failed, [name]: errorMsg !== undefined };
  const error = Object.values(failed).includes(true);
  return {
    ...state,
    ...(isOutdated ? withEdits(state, documents) : documents),
    ...(name in documents &&
      !isOutdated && { lost: { ...state.lost, [name]: false }, before: { ...state.before, [name]: undefined } }),
    ...count(state.requests - 1),
    failed,
    error,
    errorMsg: errorMsg ?? (error ? state.errorMsg : null),
  };
}

function withEdits(state: KelvoState, { kelvoContext: now }: Partial<KelvoState>): Partial<KelvoState> {
  const { kelvoContext: changed, before } = state;
  if (!now || !changed || !before.kelvoContext) return {};
  return { kelvoContext: carryOver(before.kelvoContext, changed, now), before: { ...before, kelvoContext: now } };
}

function edited<Document extends object>(state: KelvoState, name: Editable, edit: Edit<Document>): KelvoState {
  const document = state[name] as Document | null;
  return {
    ...state,
    ...count(state.requests + 1),
    unsaved: { ...state.unsaved, [name]: (state.unsaved[name] ?? 0) + 1 },
    before: { ...state.before, [name]: state.before[name] ?? document },
    [name]:
      typeof edit === 'function'
        ? document && createNextState(document, (draft) => void edit(draft as Document))
        : edit,
  };
}

function saved(state: KelvoState, name: Editable, isLost = false): KelvoState {
  const { [name]: edits = 1, ...unsaved } = state.unsaved;
  return {
    ...state,
    ...count(state.requests - 1),
    unsaved: edits > 1 ? { ...unsaved, [name]: edits - 1 } : unsaved,
    // The next edit that waits still goes into the document as the back end has it.
    lost: { ...state.lost, [name]: isLost || (edits > 1 && !!state.lost[name]) },
  };
}
