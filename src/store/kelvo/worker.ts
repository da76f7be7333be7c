import { type ErrorResponse, isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { SOMETHING_WENT_WRONG } from '../../services/ask';
import type { ActionOf, ActionType, AppAction } from '../core/actions';
import { ask, messageOf, outside, put, refusal, type Saga, select, take } from '../core/effects';
import { onceMore } from '../core/ways';
import {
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
import type { Editable, KelvoState } from './types';

export function* kelvoWorker(): Saga {
  yield* inTurn(KELVO_CONTEXT_FETCH, loadContext, KELVO_CONTEXT_UPDATE, saveContext);
  yield* inTurn(KELVO_ON_BOARDING_CONTEXT_FETCH, loadOnBoarding, KELVO_ON_BOARDING_CONTEXT_UPDATE, saveOnBoarding);
  yield* inTurn(KELVO_SUNDAY_CHECKIN_FETCH, loadCheckIn, KELVO_SUNDAY_CHECKIN_UPDATE, saveCheckIn);
  yield* onceMore(KELVO_SUNDAY_CHECKINS_LIST_FETCH, (...fetches) => answer(fetches, loadCheckIns));
}

/** One queue for what is asked of a document, so that no fetch brings back what was there before a save. */
function* inTurn<Fetch extends ActionType, Update extends ActionType>(
  fetch: Fetch,
  load: (fetch: ActionOf<Fetch>) => Saga<AppAction>,
  update: Update,
  save: (edit: ActionOf<Update>) => Saga,
): Saga {
  yield* onceMore<Fetch | Update>([fetch, update], function* (...requests) {
    const fetches: ActionOf<Fetch>[] = [];
    for (const [index, request] of requests.entries()) {
      if (request.type === update) yield* save(request as ActionOf<Update>);
      else fetches.push(request as ActionOf<Fetch>);
      if (requests[index + 1]?.type !== fetch) yield* answer(fetches.splice(0), load);
    }
  });
}

/** One call for fetches that follow each other, as the last one asks, and a result for each. */
function* answer<Fetch extends { type: string; onSuccess?: () => void }>(
  fetches: Fetch[],
  load: (fetch: Fetch) => Saga<AppAction>,
): Saga {
  const last = fetches.at(-1);
  if (!last) return;
  const result = yield* load(last);
  for (const { onSuccess } of fetches) {
    yield* put(result);
    // One that throws is logged: what waits behind it is still to be done.
    if (onSuccess && !('errorMsg' in result)) yield* ask(async () => void onSuccess());
  }
}

function* loadContext(): Saga<AppAction> {
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getKelvoContext());
  if (isErrorReply(reply)) return { type: KELVO_CONTEXT_FETCHED_FAILED, errorMsg: messageOf(reply) };
  return { type: KELVO_CONTEXT_FETCHED, kelvoContext: reply };
}

function* loadOnBoarding(): Saga<AppAction> {
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getKelvoOnBoardingContext());
  if (isErrorReply(reply)) return { type: KELVO_ON_BOARDING_CONTEXT_FETCHED_FAILED, errorMsg: messageOf(reply) };
  return { type: KELVO_ON_BOARDING_CONTEXT_FETCHED, kelvoOnBoardingContext: reply };
}

function* loadCheckIn({ payload: id }: ActionOf<typeof KELVO_SUNDAY_CHECKIN_FETCH>): Saga<AppAction> {
  const { ConversationService } = yield* outside();
  const reply = yield* askForDocument(() => ConversationService.getSundayCheckIn(id));
  if (isErrorReply(reply)) return { type: KELVO_SUNDAY_CHECKIN_FETCHED_FAILED, errorMsg: messageOf(reply) };
  return { type: KELVO_SUNDAY_CHECKIN_FETCHED, kelvoSundayCheckIn: reply };
}

function* loadCheckIns(): Saga<AppAction> {
  const { ConversationService } = yield* outside();
  // It sums up what the check-ins say, so it waits for one that is being saved.
  while (yield* select(({ kelvo }) => kelvo.unsaved.kelvoSundayCheckIn))
    yield* take(KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS, KELVO_SUNDAY_CHECKIN_UPDATE_FAILED);
  const reply = yield* ask(() => ConversationService.getSundayCheckIns());
  if (isErrorReply(reply)) return { type: KELVO_SUNDAY_CHECKINS_LIST_FETCHED_FAILED, errorMsg: messageOf(reply) };
  return { type: KELVO_SUNDAY_CHECKINS_LIST_FETCHED, kelvoSundayCheckInsList: reply };
}

/** That a document does not exist yet is an answer, not a failure. */
function* askForDocument<Document>(
  call: () => Promise<Document | ErrorResponse>,
): Saga<Document | ErrorResponse | null> {
  const reply = yield* ask(call);
  return isErrorReply(reply) && reply.errors[0]?.errorCode === 'NOT_FOUND' ? null : reply;
}

function* saveContext(): Saga {
  const { ConversationService } = yield* outside();
  const refusal = yield* save('kelvoContext', (context) => ConversationService.updateKelvoContext(context));
  if (refusal) {
    yield* put({ type: KELVO_CONTEXT_UPDATE_FAILED, ...refusal });
    return;
  }
  yield* put({ type: KELVO_CONTEXT_UPDATE_SUCCESS });
  yield* put({ type: KELVO_CONTEXT_FETCH });
  yield* put({ type: KELVO_ON_BOARDING_CONTEXT_FETCH });
}

function* saveOnBoarding({ payload: { onSuccess } }: ActionOf<typeof KELVO_ON_BOARDING_CONTEXT_UPDATE>): Saga {
  const { ConversationService } = yield* outside();
  const refusal = yield* save('kelvoOnBoardingContext', (context) =>
    ConversationService.updateKelvoOnBoardingContext(context),
  );
  if (refusal) {
    yield* put({ type: KELVO_ON_BOARDING_CONTEXT_UPDATE_FAILED, ...refusal });
    return;
  }
  yield* put({ type: KELVO_ON_BOARDING_CONTEXT_UPDATE_SUCCESS });
  yield* put({ type: KELVO_ON_BOARDING_CONTEXT_FETCH, onSuccess });
  yield* put({ type: KELVO_CONTEXT_FETCH });
}

function* saveCheckIn(): Saga {
  const { ConversationService } = yield* outside();
  const refusal = yield* save('kelvoSundayCheckIn', (checkIn) => ConversationService.updateSundayCheckIn(checkIn));
  yield* put(
    refusal ? { type: KELVO_SUNDAY_CHECKIN_UPDATE_FAILED, ...refusal } : { type: KELVO_SUNDAY_CHECKIN_UPDATE_SUCCESS },
  );
}

/** Sends the document as the slice holds it by now, with later edits. Gives back what went wrong. */
function* save<Name extends Editable>(
  name: Name,
  update: (document: NonNullable<KelvoState[Name]>) => Promise<object>,
): Saga<{ errorMsg: string } | undefined> {
  const document = yield* select(({ kelvo }) => kelvo[name]);
  // Without a document there was nothing to edit.
  const reply = document ? yield* ask(() => update(document)) : refusal(SOMETHING_WENT_WRONG);
  if (!isErrorReply(reply)) return undefined;
  const { AlertUtil } = yield* outside();
  const errorMsg = messageOf(reply);
  AlertUtil.showErrorMessage(errorMsg);
  return { errorMsg };
}
