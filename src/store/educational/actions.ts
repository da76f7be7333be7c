import { creator } from '../core/actions';
import { EDUCATIONAL_BOOKMARK_CONTENT, EDUCATIONAL_MARK_AS_COMPLETED_CONTENT, SELF_ASSIGN } from './actionTypes';

export const educationalActionCreators = {
  bookmarkContent: creator(EDUCATIONAL_BOOKMARK_CONTENT),
  markAsCompletedContent: creator(EDUCATIONAL_MARK_AS_COMPLETED_CONTENT),
  selfAssign: creator(SELF_ASSIGN),
};
