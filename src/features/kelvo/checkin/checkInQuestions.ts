import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { button } from '../engine/tables';
import { alignment, choice, offer, rating } from './questions';

/** Asked after an activity. The last one is for members who are still on their way to a plan. */
export const CHECK_IN_REFLECTION_QUESTIONS: readonly KelvoQuestion[] = [
  rating(
    '61e57f1d42eba400012a6bba',
    'How much pleasure did this activity bring you?',
    'Activity Pleasure Level Actual',
  ),
  alignment('61e57f1d42eba400012a6bbb', 'Activity Value Alignment Actual'),
  choice(
    '61e57f1d42eba400012a6bbc',
    'Do you think you are getting closer to your reward?',
    'Activity Reward Progress Actual',
    ["I don't know", 'No', 'Yes'],
  ),
  offer('61e57f1d42eba400012a6bc0', 'Would you like to do one more check-in? ', 'Reflect on another activity.', [
    button('Not now', 'ENABLED_BELOW', 'BACK', false),
    button('Check-in', 'ENABLED_BELOW'),
  ]),
];
