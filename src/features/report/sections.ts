import type { Payload } from 'ov-mobile-shared/src/api/contract';
import type { Id } from 'ov-mobile-shared/src/api/records';
import type { Reply } from 'ov-mobile-shared/src/api/reply';
import type { AssignedRow, AttemptRow, SectionRow } from 'ov-mobile-shared/src/components/report/sectionRows';
import { loadEntry } from 'ov-mobile-shared/src/library/content';
import { defaultPageSize } from 'ov-mobile-shared/src/services/lists';
import { ask, quietly } from '../../services/ask';
import { ProfileService } from '../../services/ProfileService';
import type { PageOfRows } from '../../services/usePages';

export type ProgressReportSection = SectionRow['section'];

/** Whose completions of which questionnaire. Other sections need nothing. */
export interface AttemptsOf {
  userId: Id;
  dctId: Id;
}

const isFull = (rows: unknown[]) => rows.length >= defaultPageSize;
const titleOf = async (id?: Id | null) => {
  const first = await loadEntry('educationalContent', id);
  // One more try: an entry without its title says nothing.
  const { entry } = first.failed ? await loadEntry('educationalContent', id) : first;
  return entry?.fields.title;
};

/** One page of a section, or nothing when it could not be loaded. */
export async function loadSection(
  section: ProgressReportSection | undefined,
  page: number,
  memberId: Id,
  { userId = '', dctId = '' }: Partial<AttemptsOf>,
): Promise<PageOfRows<SectionRow> | undefined> {
  const load = <Answer>(call: () => Promise<Reply<Answer>>) => ask(call, quietly);
  const loadActivity = () => load(() => ProfileService.getUserActivity(memberId, page, defaultPageSize));

  switch (section) {
    case 'RECENT_ACTIVITY': {
      const activity = await loadActivity();
      if (!activity) return;
      const rows = await Promise.all(activity.recentActivities.map(withTitle));
      return { rows: rows.map((row) => ({ section, row })), hasMore: isFull(rows) };
    }
    case 'OUTCOMES': {
      const list = (await loadActivity())?.outcomeCompleted.outcomeCompletedList;
      return list && { rows: list.map((row) => ({ section, row })), hasMore: isFull(list) };
    }
    case 'RISK_TAGS': {
      const list = (await loadActivity())?.riskTags.riskTagList;
      return list && { rows: list.map((row) => ({ section, row })), hasMore: isFull(list) };
    }
    case 'ASSIGNED_CONTENT': {
      const answer = await load(() => ProfileService.getContentAssignedToMe(page, defaultPageSize));
      if (!answer) return;
      const rows: AssignedRow[] = await Promise.all(
        answer.assignedContent.map(async (entry: AssignedRow) => ({
          ...entry,
          title: (await titleOf(entry.contentSlug)) ?? entry.title,
        })),
      );
      return { rows: rows.map((row) => ({ section, row })), hasMore: false };
    }
    case 'DCT_ATTEMPTS': {
      const answer = await load(() => ProfileService.getDCTDetails(userId, dctId, page, defaultPageSize));
      if (!answer) return;
      const { DCTCompletionsList = [], dctTitle, scorable } = answer;
      const rows: AttemptRow[] = DCTCompletionsList.map((attempt) => ({ ...attempt, dctTitle, scorable }));
      return { rows: rows.map((row) => ({ section, row })), hasMore: isFull(rows) };
    }
    default:
      return { rows: [], hasMore: false };
  }
}

type Activity = Payload<'USER_ACTIVITY'>['recentActivities'][number];

/** An activity around an article names it by its id. */
const withTitle = async (activity: Activity): Promise<Activity> =>
  activity.activityType === 'CONTENT'
    ? { ...activity, referenceText: await titleOf(activity.referenceText) }
    : activity;
