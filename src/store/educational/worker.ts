import type { Id } from 'ov-mobile-shared/src/api/records';
import { type ErrorResponse, isErrorReply } from 'ov-mobile-shared/src/api/reply';
import { isResolved, loadEntry } from 'ov-mobile-shared/src/library/content';
import { type Failure, failureOf } from '../../services/outcome';
import type { ActionOf } from '../core/actions';
import { ask, messageOf, outside, put, type Saga, select, showError } from '../core/effects';
import { onceMore, queued } from '../core/ways';
import { refreshPlan } from '../kelvo/planProgress';
import * as Type from './actionTypes';
import { topicFinder } from './topicFinder';
import type { AssignedContentEntry } from './types';

export function* educationalWorker(): Saga {
  const { ContentfulClient } = yield* outside();
  const topicOf = topicFinder(ContentfulClient);
  yield* queued(Type.EDUCATIONAL_BOOKMARK_CONTENT, bookmark);
  yield* queued(Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT, ({ payload: { slug } }) => complete(slug, topicOf));
  yield* queued(Type.SELF_ASSIGN, selfAssign);
  yield* onceMore(Type.FETCH_ASSIGNED_CONTENT, loadAssigned, { outdatedBy: [Type.CONTENT_ASSIGNED] });
}

function* bookmark({
  payload: { slug, shouldMark },
}: ActionOf<typeof Type.EDUCATIONAL_BOOKMARK_CONTENT>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const reply = yield* ask(() => ProfileService.bookMarkEducationalContent(slug, shouldMark));
  if (isErrorReply(reply)) {
    return yield* fail(Type.EDUCATIONAL_BOOKMARK_CONTENT_FAILED, reply);
  }
  yield* put({ type: Type.EDUCATIONAL_CONTENT_BOOKMARKED, payload: { markInfo: { slug }, shouldMark } });
}

function* complete(slug: Id, topicOf: ReturnType<typeof topicFinder>): Saga<Failure | undefined> {
  const { ProfileService } = yield* outside();
  const found = yield* ask(() => topicOf(slug));
  const topic = isErrorReply(found) ? null : found;
  const reply = yield* ask(() => ProfileService.markAsCompletedEducationalContent(slug, topic));
  if (isErrorReply(reply)) {
    return yield* fail(Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED, reply);
  }
  yield* put({ type: Type.EDUCATIONAL_CONTENT_COMPLETED, payload: { markInfo: { slug } } });
  if (topic && (yield* isTopicCompleted(topic))) yield* ask(() => ProfileService.topicCompleted(topic));
  yield* refreshPlan();
}

/** The screen has shown at once that it is done. */
function* fail(
  type: typeof Type.EDUCATIONAL_BOOKMARK_CONTENT_FAILED | typeof Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED,
  reply: ErrorResponse,
): Saga<Failure> {
  const errorMsg = messageOf(reply);
  yield* put({ type, errorMsg });
  yield* showError(errorMsg);
  return failureOf(reply);
}

function* isTopicCompleted(topic: Id): Saga<boolean> {
  const { ContentfulClient } = yield* outside();
  const page = yield* ask(() => ContentfulClient.getEntries({ content_type: 'topics', 'sys.id': topic }));
  const articles = isErrorReply(page) ? undefined : page.items[0]?.fields.educationOrder;
  const completed = yield* select(({ profile }) => new Set(profile.markAsCompleted.map((marker) => marker.slug)));
  return articles?.filter(isResolved).every(({ sys }) => completed.has(sys.id)) ?? false;
}

function* selfAssign({ payload: { entryId } }: ActionOf<typeof Type.SELF_ASSIGN>): Saga<Failure | undefined> {
  const { AlertUtil, ProfileService } = yield* outside();
  const connectionId = yield* select(({ auth }) => auth.meta?.userId ?? '');
  const reply = yield* ask(() => ProfileService.shareContentWithMember({ connectionId, contentSlug: entryId }));
  if (isErrorReply(reply)) {
    yield* showError(messageOf(reply));
    return failureOf(reply);
  }
  AlertUtil.showSuccessMessage('Content assigned successfully');
  yield* put({
    type: Type.CONTENT_ASSIGNED,
    payload: { contentSlug: entryId, assigneeName: 'Self', timeDifference: '1 sec' },
  });
}

function* loadAssigned(): Saga<Failure | undefined> {
  const { ContentfulClient, ProfileService } = yield* outside();

  let lacksTitles = false;
  async function withTitle(entry: AssignedContentEntry): Promise<AssignedContentEntry> {
    const { entry: article, failed } = await loadEntry('educationalContent', entry.contentSlug, ContentfulClient);
    lacksTitles ||= !!failed;
    return article ? { ...entry, title: article.fields.title } : entry;
  }

  const reply = yield* ask(async () => {
    const page = await ProfileService.getContentAssignedToMe();
    if (isErrorReply(page)) return page;
    return { ...page, assignedContent: await Promise.all(page.assignedContent.map(withTitle)) };
  });
  if (isErrorReply(reply)) {
    console.warn(messageOf(reply));
    yield* put({ type: Type.ASSIGNED_CONTENT_FETCH_FAILED });
    return failureOf(reply);
  }
  yield* put({ type: Type.ASSIGNED_CONTENT_FETCHED, payload: reply });
  if (lacksTitles) yield* put({ type: Type.ASSIGNED_CONTENT_FETCH_FAILED });
}
