import { isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { all } from 'typed-redux-saga';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError } from '../core/effects';
import { onceMore, queued } from '../core/ways';
import { EDUCATIONAL_CONTENT_BOOKMARKED, EDUCATIONAL_CONTENT_COMPLETED } from '../educational/actionTypes';
import * as Type from './actionTypes';

export function* profileWorker(): Saga {
  yield* onceMore(Type.PROFILE_FETCH, loadProfile, { outdatedBy: [Type.PROFILE_UPDATED] });
  yield* queued(Type.PROFILE_UPDATE, updateProfile);
  yield* onceMore(Type.PROFILE_GET_ALLOWED_PROVIDERS, loadProviderAccess, {
    outdatedBy: [Type.PROFILE_UPDATE_PROVIDER_ACCESS_UPDATED],
  });
  yield* queued(Type.PROFILE_UPDATE_PROVIDER_ACCESS, updateProviderAccess);
  yield* onceMore(Type.PROFILE_GET_MARKED_EDUCATION_CONTENT, loadMarkers, {
    outdatedBy: [EDUCATIONAL_CONTENT_BOOKMARKED, EDUCATIONAL_CONTENT_COMPLETED],
  });
  yield* onceMore(Type.PROFILE_GET_ALL_PROVIDERS, loadAllProviders);
}

function* loadProfile(): Saga<Failure | undefined> {
  const { bugReports, ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.getProfile());
  if (isErrorReply(reply)) {
    yield* put({ type: Type.PROFILE_FETCH_FAILED, errorMsg: messageOf(reply) });
    return failureOf(reply);
  }
  const userId = yield* select(({ auth }) => auth.meta?.userId);
  yield* put({ type: Type.PROFILE_FETCHED, payload: { data: { ...reply, lastModified: reply.joinedDate, userId } } });
  yield* put({ type: Type.PROFILE_GET_ALLOWED_PROVIDERS });
  bugReports.identifyUser(reply.emailAddress, reply.fullName);
}

function* updateProfile({ payload }: ActionOf<typeof Type.PROFILE_UPDATE>): Saga<Failure | undefined> {
  const { AlertUtil, ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.updateProfile(payload));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    yield* put({ type: Type.PROFILE_UPDATE_FAILED, errorMsg: messageOf(reply) });
    return failureOf(reply);
  }
  AlertUtil.showSuccessMessage('Profile updated successfully');
  // The answer may leave it out.
  const allowSessionAnalysis = reply.allowSessionAnalysis ?? payload.profile.allowSessionAnalysis;
  yield* put({ type: Type.PROFILE_UPDATED, payload: { ...reply, allowSessionAnalysis } });
  yield* put({ type: Type.PROFILE_FETCH });
}

function* loadProviderAccess(): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.getAllowedProviders());
  if (isErrorReply(reply)) {
    yield* put({ type: Type.PROFILE_ALLOWED_PROVIDERS_FETCH_FAILED, errorMsg: messageOf(reply) });
    return failureOf(reply);
  }
  yield* put({ type: Type.PROFILE_ALLOWED_PROVIDERS_FETCHED, payload: reply });
}

function* updateProviderAccess({
  payload: { providerId, allowed },
}: ActionOf<typeof Type.PROFILE_UPDATE_PROVIDER_ACCESS>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.allowProviderAccess(providerId, allowed));
  if (isErrorReply(reply)) {
    yield* put({ type: Type.PROFILE_UPDATE_PROVIDER_ACCESS_FAILED, errorMsg: messageOf(reply) });
    return failureOf(reply);
  }
  // Without a reply the member decides later.
  if (!reply) return undefined;
  yield* put({ type: Type.PROFILE_UPDATE_PROVIDER_ACCESS_UPDATED });
  yield* put({ type: Type.PROFILE_GET_ALLOWED_PROVIDERS });
}

function* loadMarkers(): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const { bookmarked, completed } = yield* all({
    bookmarked: ask(() => ProfileService.getMarkedEducationalContent('bookmarked')),
    completed: ask(() => ProfileService.getMarkedEducationalContent('completedSlug')),
  });
  if (isErrorReply(bookmarked) || isErrorReply(completed)) {
    const refusal = isErrorReply(bookmarked) ? bookmarked : completed;
    yield* put({ type: Type.PROFILE_GET_EDUCATION_STATUS_FAILED, errorMsg: messageOf(refusal) });
    return failureOf(refusal);
  }
  yield* put({
    type: Type.PROFILE_MARKED_EDUCATION_CONTENT,
    payload: {
      bookmarkedContentResponse: bookmarked.map((slug) => ({ slug })),
      markAsCompletedContentResponse: completed.map((slug) => ({ slug })),
    },
  });
}

function* loadAllProviders(): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const everyone = { searchQuery: '', pageNumber: 0, pageSize: 10_000, orderBy: '', sortBy: '' };
  const reply = yield* ask(() => ProfileService.getAllProviders(everyone));
  if (isErrorReply(reply)) {
    yield* put({ type: Type.PROFILE_GET_ALL_PROVIDERS_FAILED, errorMsg: messageOf(reply) });
    return failureOf(reply);
  }
  yield* put({ type: Type.PROFILE_GET_ALL_PROVIDERS_SUCCESS, payload: { providers: reply.providers } });
}
