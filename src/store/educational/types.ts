import type { Id } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type {
  ASSIGNED_CONTENT_FETCH_FAILED,
  ASSIGNED_CONTENT_FETCHED,
  CONTENT_ASSIGNED,
  EDUCATIONAL_BOOKMARK_CONTENT,
  EDUCATIONAL_BOOKMARK_CONTENT_FAILED,
  EDUCATIONAL_CONTENT_BOOKMARKED,
  EDUCATIONAL_CONTENT_COMPLETED,
  EDUCATIONAL_MARK_AS_COMPLETED_CONTENT,
  EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED,
  FETCH_ASSIGNED_CONTENT,
  SELF_ASSIGN,
} from './actionTypes';

export interface AssignedContentEntry {
  contentSlug: Id;
  assigneeName: string;
  timeDifference: string;
  /** The article's, where the content service knows it. */
  title?: string;
}

export interface AssignedContent {
  assignedContent: AssignedContentEntry[];
  totalCount: number;
}

export interface EducationalState {
  isLoading: boolean;
  markerError: string | null;
  /** The first page, with what the member has chosen since. Null until it is loaded. */
  assignedContent: AssignedContent | null;
  /** Whether its last load failed; without an entry it was never asked for. */
  failed: { assignedContent?: boolean };
}

export interface EducationalActions {
  [EDUCATIONAL_BOOKMARK_CONTENT]: Asking & { payload: { slug: Id; shouldMark: boolean } };
  [EDUCATIONAL_BOOKMARK_CONTENT_FAILED]: { errorMsg: string };
  [EDUCATIONAL_CONTENT_BOOKMARKED]: { payload: { markInfo: { slug: Id }; shouldMark: boolean } };
  [EDUCATIONAL_MARK_AS_COMPLETED_CONTENT]: Asking & { payload: { slug: Id } };
  [EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED]: { errorMsg: string };
  [EDUCATIONAL_CONTENT_COMPLETED]: { payload: { markInfo: { slug: Id } } };
  [FETCH_ASSIGNED_CONTENT]: Asking;
  [ASSIGNED_CONTENT_FETCHED]: { payload: AssignedContent };
  [ASSIGNED_CONTENT_FETCH_FAILED]: object;
  [SELF_ASSIGN]: Asking & { payload: { entryId: Id } };
  [CONTENT_ASSIGNED]: { payload: AssignedContentEntry };
}
