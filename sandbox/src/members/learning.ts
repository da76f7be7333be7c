import { fromNow } from 'ov-mobile-shared/src/api/examples/time.ts';
import type { Id } from 'ov-mobile-shared/src/api/records.ts';
import { type Handlers, pageOf } from '../core/handlers.ts';
import { check, checkSelf } from '../core/refusal.ts';
import type { World } from '../core/world.ts';
import { noteActivity, timeSince } from './activities.ts';
import { memberOf } from './state.ts';

/** Puts an article on top of what the member is asked to read. */
export function assignArticle(world: World, memberId: Id, contentSlug: Id, assigneeName: string): void {
  const { learning } = memberOf(world, memberId);
  const others = learning.assigned.filter((one) => one.contentSlug !== contentSlug);
  learning.assigned = [{ contentSlug, assigneeName, assignedAt: fromNow(0) }, ...others];
}

export const learningHandlers = {
  GET_MARKED_EDUCATIONAL_CONTENT({ world, memberId, query }) {
    const { bookmarked, completed } = memberOf(world, memberId).learning;
    return query.type === 'completedSlug' ? completed : bookmarked;
  },

  BOOKMARK_EDUCATIONAL_CONTENT({ world, memberId, params: { slug }, query }) {
    const member = memberOf(world, memberId);
    const { learning } = member;
    const isMarked = learning.bookmarked.includes(slug);
    if (isMarked === (query.mark === 'true')) return {};
    learning.bookmarked = isMarked ? learning.bookmarked.filter((id) => id !== slug) : [slug, ...learning.bookmarked];
    noteActivity(member, isMarked ? 'CONTENT_REMOVED_BOOKMARKED' : 'CONTENT_BOOKMARKED', slug, slug);
    return {};
  },

  MARK_AS_COMPLETE_EDUCATIONAL_CONTENT({ world, memberId, params: { slug } }) {
    const member = memberOf(world, memberId);
    if (!member.learning.completed.includes(slug)) {
      member.learning.completed.unshift(slug);
      noteActivity(member, 'CONTENT_MARKED_AS_COMPLETE', slug, slug);
    }
    world.tell('articleCompleted', { memberId, entryId: slug });
    return {};
  },
  TOPIC_COMPLETED({ world, memberId, params: { entryId } }) {
    world.tell('topicCompleted', { memberId, entryId });
    return {};
  },
  EDUCATION_VIEWED: () => ({}),
  CAPTURE_EDUCATION_FEEDBACK: () => ({}),

  GET_CONTENT_ASSIGNED_TO_ME({ world, memberId, query }) {
    const { assigned } = memberOf(world, memberId).learning;
    return {
      assignedContent: pageOf(assigned, query.pageNumber, query.pageSize).map(({ assignedAt, ...assignment }) => ({
        ...assignment,
        timeDifference: timeSince(assignedAt),
      })),
      totalCount: assigned.length,
    };
  },
  GET_ASSIGNED_SLUGS({ world, memberId, params }) {
    checkSelf(params.connectionId, memberId);
    return memberOf(world, memberId).learning.assigned.map(({ contentSlug }) => contentSlug);
  },
  SHARE_CONTENT({ world, memberId, body }) {
    check(body, { connectionId: '', contentSlug: '' });
    checkSelf(body.connectionId, memberId);
    assignArticle(world, memberId, body.contentSlug, 'Self');
    return {};
  },
} satisfies Partial<Handlers>;
