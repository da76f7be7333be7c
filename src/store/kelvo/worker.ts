import type { ProfileElement, StoredProfileElement } from 'ov-mobile-shared/src/api/records';
import {
  type ErrorResponse,
  isErrorReply,
  isNetworkFailure,
  isNotFound,
  NETWORK_FAILURE,
} from 'ov-mobile-shared/src/api/reply';
import { FAULT, type Failure, failureOf, isUnsure } from '../../services/outcome';
import type { ActionOf, ActionType, AppAction } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError, take } from '../core/effects';
import { type Asking, tellEnd } from '../core/outcome';
import type { Outside } from '../core/outside';
import { eachAtOnce, onceMore, TOLD_ELSEWHERE } from '../core/ways';
import * as Type from './actionTypes';
import { awardTokens } from './awardTokens';
import { carryOver, isSame } from './carryOver';
import { followProgress } from './planProgress';
import type { Editable, KelvoState } from './types';

type FetchFailed =
  | typeof Type.KELVO_CONTEXT_FETCHED_FAILED
  | typeof Type.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED
  | typeof Type.KELVO_SUNDAY_CHECKIN_FETCHED_FAILED
  | typeof Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED;
interface Result {
  action: AppAction;
  failure?: Failure;
}

export function* kelvoWorker(): Saga {
  yield* inTurn(Type.KELVO_CONTEXT_FETCH, loadContext, Type.KELVO_CONTEXT_UPDATE, saveContext);
  yield* inTurn(
    Type.KELVO_ON_BOARDING_CONTEXT_FETCH,
    loadOnBoarding,
    Type.KELVO_ON_BOARDING_CONTEXT_UPDATE,
    saveOnBoarding,
  );
  yield* inTurn(Type.KELVO_SUNDAY_CHECKIN_FETCH, loadCheckIn, Type.KELVO_SUNDAY_CHECKIN_UPDATE, saveCheckIn);
  yield* onceMore(Type.KELVO_SUNDAY_CHECKINS_LIST_FETCH, (...fetches) => answer(fetches, loadCheckIns));
  yield* onceMore(Type.KELVO_PROFILE_ELEMENTS_SAVE, sendElements);
  yield* eachAtOnce(Type.KELVO_CONTEXT_FETCHED, payTokens);
  yield* followProgress();
}

function* payTokens(): Saga {
  const { owedTokens, kelvoContext } = yield* select(({ kelvo }) => kelvo);
  if (!owedTokens || !kelvoContext) return;
  yield* put({ type: Type.KELVO_TOKENS_OWED, payload: -owedTokens });
  yield* put({ type: Type.KELVO_CONTEXT_UPDATE, payload: (draft) => awardTokens(draft, owedTokens), isQuiet: true });
}

/**
 * One queue for what is asked of a document, so that no fetch brings back what was there before a save. Edits that follow
 * each other are saved together. `save` tells whether it has asked for the fresh document: fetches behind it wait for that.
 */
function* inTurn<Fetch extends ActionType, Update extends ActionType>(
  fetch: Fetch,
  load: (fetch: ActionOf<Fetch>) => Saga<Result>,
  update: Update,
  save: (edits: ActionOf<Update>[]) => Saga<boolean>,
): Saga {
  let fetches: ActionOf<Fetch>[] = [];
  yield* onceMore<Fetch | Update>([fetch, update], function* (...requests): Saga<typeof TOLD_ELSEWHERE> {
    let edits: ActionOf<Update>[] = [];
    let isFetchedNext = false;
    for (const [index, request] of requests.entries()) {
      const next = requests[index + 1]?.type;
      if (request.type === update) {
        edits.push(request as ActionOf<Update>);
        if (next === update) continue;
        isFetchedNext = yield* save(edits);
        edits = [];
      } else {
        fetches.push(request as ActionOf<Fetch>);
        if (next === fetch || (!next && isFetchedNext)) continue;
        const asked = fetches;
        fetches = [];
        yield* answer(asked, load);
      }
    }
    return TOLD_ELSEWHERE;
  });
}

/** One call for fetches that follow each other, as the last one asks, and a result for each. */
function* answer<Fetch extends object>(
  fetches: Fetch[],
  load: (fetch: Fetch) => Saga<Result>,
): Saga<typeof TOLD_ELSEWHERE> {
  const last = fetches.findLast((fetch) => !('isFollowing' in fetch)) ?? fetches.at(-1);
  if (!last) return TOLD_ELSEWHERE;
  const { action, failure } = yield* load(last);
  for (const fetch of fetches) {
    yield* put(action);
    tellEnd(fetch, failure);
  }
  return TOLD_ELSEWHERE;
}

function* loadContext({ isFollowing }: ActionOf<typeof Type.KELVO_CONTEXT_FETCH>): Saga<Result> {
  if (isFollowing && (yield* isLost('kelvoContext'))) return { action: { type: Type.KELVO_CONTEXT_FETCHED } };
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getKelvoContext());
  if (isErrorReply(reply)) return failed(Type.KELVO_CONTEXT_FETCHED_FAILED, reply);
  return { action: { type: Type.KELVO_CONTEXT_FETCHED, kelvoContext: reply } };
}

function* loadOnBoarding({ isFollowing }: ActionOf<typeof Type.KELVO_ON_BOARDING_CONTEXT_FETCH>): Saga<Result> {
  if (yield* isLost('kelvoOnBoardingContext')) {
    if (isFollowing) return { action: { type: Type.KELVO_ON_BOARDING_CONTEXT_FETCHED } };
    // What was answered is sent first: what is fetched takes its place. Only a refusal takes it back.
    const failure = yield* sendOnBoarding();
    if (failure && !(failure.kind === 'refused' && failure.errorCode))
      return { action: { type: Type.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED, errorMsg: failure.message }, failure };
  }
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getKelvoOnBoardingContext());
  if (isErrorReply(reply)) return failed(Type.KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED, reply);
  return { action: { type: Type.KELVO_ON_BOARDING_CONTEXT_FETCHED, kelvoOnBoardingContext: reply } };
}

const isLost = (name: Editable) => select(({ kelvo }) => !!kelvo.lost[name] && !!kelvo[name]);

function* loadCheckIn({ payload: id }: ActionOf<typeof Type.KELVO_SUNDAY_CHECKIN_FETCH>): Saga<Result> {
  // Answers that found no network are sent first: what is fetched takes their place.
  const failure = (yield* isLost('kelvoSundayCheckIn')) ? yield* sendCheckIn() : undefined;
  if (failure?.kind === 'noAnswer')
    return { action: { type: Type.KELVO_SUNDAY_CHECKIN_FETCHED_FAILED, errorMsg: failure.message }, failure };
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getSundayCheckIn(id));
  if (isErrorReply(reply)) return failed(Type.KELVO_SUNDAY_CHECKIN_FETCHED_FAILED, reply);
  return { action: { type: Type.KELVO_SUNDAY_CHECKIN_FETCHED, kelvoSundayCheckIn: reply } };
}

function* loadCheckIns(): Saga<Result> {
  const { ConversationService } = yield* outside();
  // It sums up what the check-ins say, so it waits for one that is being saved.
  while (yield* select(({ kelvo }) => kelvo.unsaved.kelvoSundayCheckIn))
    yield* take(Type.KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS, Type.KELVO_SUNDAY_CHECKIN_UPDATE_FAILED);
  const reply = yield* ask(() => ConversationService.getSundayCheckIns());
  if (isErrorReply(reply)) return failed(Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED, reply);
  return { action: { type: Type.KELVO_SUNDAY_CHECKINS_LIST_FETCHED, kelvoSundayCheckInsList: reply } };
}

const failed = (type: FetchFailed, reply: ErrorResponse): Result => ({
  action: { type, errorMsg: messageOf(reply) },
  failure: failureOf(reply),
});

/** That a document does not exist yet is an answer, not a failure. */
function* askForDocument<Document>(
  call: () => Promise<Document | ErrorResponse>,
): Saga<Document | ErrorResponse | null> {
  const reply = yield* ask(call);
  return isNotFound(reply) ? null : reply;
}

function* saveContext(edits: ActionOf<typeof Type.KELVO_CONTEXT_UPDATE>[]): Saga<boolean> {
  const { ConversationService } = yield* outside();
  const failure = yield* save(
    'kelvoContext',
    (context) => ConversationService.updateKelvoContext(context),
    () => ConversationService.getKelvoContext(),
  );
  for (const edit of edits) {
    yield* put(
      failure
        ? { type: Type.KELVO_CONTEXT_UPDATE_FAILED, errorMsg: failure.message }
        : { type: Type.KELVO_CONTEXT_UPDATE_SUCCESS },
    );
    // Before the loads: a save of the other document that comes next need not wait for them.
    tellEnd(edit, failure);
  }
  if (failure) return false;
  yield* put({ type: Type.KELVO_CONTEXT_FETCH });
  yield* put({ type: Type.KELVO_ON_BOARDING_CONTEXT_FETCH, isFollowing: true });
  return true;
}

/** Done when the fresh document is there. */
function* saveOnBoarding(edits: ActionOf<typeof Type.KELVO_ON_BOARDING_CONTEXT_UPDATE>[]): Saga<boolean> {
  const { AlertUtil } = yield* outside();
  const failure = yield* sendOnBoarding();
  for (const edit of edits) {
    if (failure) {
      yield* put({ type: Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED, errorMsg: failure.message });
      tellEnd(edit, failure);
    } else {
      yield* put({ type: Type.KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS });
      const { onEnd } = edit;
      yield* put({ type: Type.KELVO_ON_BOARDING_CONTEXT_FETCH, onEnd: onEnd && telling(onEnd, AlertUtil) });
    }
  }
  if (!failure) yield* put({ type: Type.KELVO_CONTEXT_FETCH, isFollowing: true });
  return !failure;
}

function* sendOnBoarding(): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  return yield* save(
    'kelvoOnBoardingContext',
    (context) => ConversationService.updateKelvoOnBoardingContext(context),
    () => ConversationService.getKelvoOnBoardingContext(),
  );
}

/** Whoever waits for the fresh document does not go on without it, and the member is told why. */
const telling =
  (onEnd: NonNullable<Asking['onEnd']>, alerts: Outside['AlertUtil']): Asking['onEnd'] =>
  (outcome) => {
    if (outcome.kind !== 'done') alerts.showErrorMessage(outcome.message);
    onEnd(outcome);
  };

function* saveCheckIn(edits: ActionOf<typeof Type.KELVO_SUNDAY_CHECKIN_UPDATE>[]): Saga<boolean> {
  const failure = yield* sendCheckIn();
  for (const edit of edits) {
    yield* put(
      failure
        ? {
            type: Type.KELVO_SUNDAY_CHECKIN_UPDATE_FAILED,
            errorMsg: failure.message,
            isUnanswered: failure.kind === 'noAnswer',
          }
        : { type: Type.KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS },
    );
    tellEnd(edit, failure);
  }
  return false;
}

function* sendCheckIn(): Saga<Failure | undefined> {
  const { ConversationService } = yield* outside();
  return yield* save('kelvoSundayCheckIn', (checkIn) => ConversationService.updateSundayCheckIn(checkIn));
}

/**
 * Sends the document as the slice holds it by now, with later edits. Gives back what went wrong. Edits that were lost may
 * be old: they go into the document that `load` brings.
 */
function* save<Name extends Editable>(
  name: Name,
  update: (document: NonNullable<KelvoState[Name]>) => Promise<object>,
  load?: () => Promise<NonNullable<KelvoState[Name]> | ErrorResponse>,
): Saga<Failure | undefined> {
  const { [name]: document, before, lost } = yield* select(({ kelvo }) => kelvo);
  const fresh = lost[name] && load ? yield* ask(load) : undefined;
  // Without a document there was nothing to edit.
  let reply: object = fresh && isErrorReply(fresh) ? fresh : FAULT;
  if (document && !isErrorReply(fresh)) {
    const changed = fresh ? carryOver(before[name] ?? document, document, fresh) : document;
    // Only the answer was lost.
    if (fresh && isSame(changed, fresh)) return undefined;
    reply = yield* ask(() => update(changed));
  }
  if (!isErrorReply(reply)) return undefined;
  yield* showError(messageOf(reply));
  return failureOf(reply);
}

/**
 * Sends all that waits at once. What got no answer stays, and goes out again before the next, unless it has surely arrived;
 * what was refused does not.
 */
function* sendElements(): Saga<Failure | undefined> {
  const { unsentElements, sentElements: sent } = yield* select(({ kelvo }) => kelvo);
  if (!unsentElements.length) return undefined;
  // What surely has not left needs no question later.
  if (!(yield* select(({ auth }) => auth.networkConnected))) return failureOf(NETWORK_FAILURE);
  const { ProfileService } = yield* outside();
  let stored: StoredProfileElement[] | undefined;
  if (sent) {
    const known = yield* ask(() => ProfileService.getDataElements({ profileElementKeys: unsentElements.map(keyOf) }));
    if (isNetworkFailure(known)) return failureOf(known);
    // A back end that doesn't tell holds nothing back: better twice than never.
    if (!isErrorReply(known)) stored = known.profileElements;
    const unsure = unsentElements.slice(0, sent.count);
    if (stored && sent.stored && haveArrived(unsure, sent.stored, stored)) {
      yield* put({ type: Type.KELVO_PROFILE_ELEMENTS_SENT, payload: unsure });
      return yield* sendElements();
    }
  }

  yield* put({ type: Type.KELVO_PROFILE_ELEMENTS_SENDING, payload: { count: unsentElements.length, stored } });
  const reply = yield* ask(() => ProfileService.addMultipleProfileElement({ profileElements: unsentElements }));
  const failure = isErrorReply(reply) ? failureOf(reply) : undefined;
  if (failure) console.warn('Answers were not saved', failure.message);
  if (!isUnsure(reply)) yield* put({ type: Type.KELVO_PROFILE_ELEMENTS_SENT, payload: unsentElements });
  return failure;
}

const keyOf = ({ profileElementKey }: ProfileElement) => profileElementKey;

/**
 * What left in one call arrives together. That the newest answers are the same is not enough: so may be those of the week
 * before. Something must have changed since they left.
 */
function haveArrived(elements: ProfileElement[], before: StoredProfileElement[], now: StoredProfileElement[]): boolean {
  const valuesIn = (stored: StoredProfileElement[], key: string) =>
    (stored.find((element) => keyOf(element) === key)?.value ?? []).map(String);
  const newest = new Map(elements.map((element) => [keyOf(element), [element.profileElementValue].flat().map(String)]));
  return (
    [...newest].every(([key, answers]) => isSame(answers, valuesIn(now, key).slice(0, answers.length))) &&
    [...newest.keys()].some((key) => !isSame(valuesIn(before, key), valuesIn(now, key)))
  );
}
