import type { Id } from 'ov-mobile-shared/src/api/records';
import type { Asking } from '../core/outcome';
import type * as Type from './actionTypes';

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
  [Type.EDUCATIONAL_BOOKMARK_CONTENT]: Asking & { payload: { slug: Id; shouldMark: boolean } };
  [Type.EDUCATIONAL_BOOKMARK_CONTENT_FAILED]: { errorMsg: string };
  [Type.EDUCATIONAL_CONTENT_BOOKMARKED]: { payload: { markInfo: { slug: Id }; shouldMark: boolean } };
  [Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT]: Asking & { payload: { slug: Id } };
  [Type.EDUCATIONAL_MARK_AS_COMPLETED_CONTENT_FAILED]: { errorMsg: string };
  [Type.EDUCATIONAL_CONTENT_COMPLETED]: { payload: { markInfo: { slug: Id } } };
  [Type.FETCH_ASSIGNED_CONTENT]: Asking;
  [Type.ASSIGNED_CONTENT_FETCHED]: { payload: AssignedContent };
  [Type.ASSIGNED_CONTENT_FETCH_FAILED]: object;
  [Type.SELF_ASSIGN]: Asking & { payload: { entryId: Id } };
  [Type.CONTENT_ASSIGNED]: { payload: AssignedContentEntry };
}
