// Short forms for the parts of a chatbot's script.

import type { ChatbotContentBlock } from 'ov-mobile-shared/src/api/records.ts';

/** A block without its id, which follows from its place in the script. */
export type Block = Omit<ChatbotContentBlock, 'cbId'>;

export const say = (message: string): Block => ({ type: 'provider-message', message });
export const askText = (message: string, dataType = 'text'): Block => ({ type: 'text-input', message, dataType });
export const askOne = (message: string, ...choices: string[]): Block => ({ type: 'single-select', message, choices });
export const askMany = (message: string, ...choices: string[]): Block => ({ type: 'multi-select', message, choices });
export const rate = (message: string, lowLabel: string, highLabel: string, from = 0, to = 10): Block => ({
  type: 'rating-scale',
  message,
  ratingScale: { values: Array.from({ length: to - from + 1 }, (_, n) => from + n), lowLabel, highLabel },
});
export const read = (message: string, article: string): Block => ({
  type: 'education',
  message,
  educationContentSlug: `article-${article}`,
});
export const offerActivity = (
  message: string,
  activity: NonNullable<ChatbotContentBlock['activity']>,
  ...choices: [string, string]
): Block => ({ type: 'activity', message, activity, choices });
/** Several questions on one page; their answers give a score. */
export const askAll = (dctId: string, message: string, ...questions: Block[]): Block => ({
  type: 'dct',
  message,
  dctId,
  fullPageQuestions: questions.map((question, n) => ({ cbId: `${dctId}-${n + 1}`, ...question })),
});
