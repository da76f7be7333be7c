import type { KelvoActionButton, KelvoContext, KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import type { Answer } from '../engine/answers';
import type { Course, Run } from '../engine/course';

/** What a question is drawn from, and where its answers go. */
export interface Asking {
  course: Course;
  run: Run;
  /** The member's, for the tiles that stand for them. */
  activities: KelvoContext['activities'];
  /** The member's own words for the values; nothing until they are loaded. */
  statements?: readonly string[];
  /** The back end has the answers and has not answered yet. */
  isSending?: boolean;
  onAnswer: (question: KelvoQuestion, value: Answer) => void;
  onType: (question: KelvoQuestion, text: string) => void;
  onPress: (question: KelvoQuestion, button: KelvoActionButton) => void;
}

/** Takes any number of answers. */
export const isSeveral = ({ kelvoMetaData: { inputType } }: KelvoQuestion) => inputType === 'MULTI_SELECT';
