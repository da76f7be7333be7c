import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { SCHEDULE_ACTIVITY_QUESTIONS as asked } from '../../../services/constants/kelvo';
import { button, hint, saying } from '../engine/tables';
import { alignment, choice, keptAs, offer, rating } from './questions';

/** Asked once an activity has its time. The last one is for members who are still on their way to a plan. */
export const SCHEDULE_REFLECTION_QUESTIONS: readonly KelvoQuestion[] = [
  rating('61b8106dcbff270001ca0777', asked.PLEASURE_FROM_THIS_ACTIVITY.key, 'Activity Pleasure Level Perceived'),
  alignment('61b8106dcbff270001ca0778', 'Activity Value Alignment Perceived'),
  choice('61b8106dcbff270001ca0779', asked.GETTING_CLOSER_TO_REWARD.key, 'Activity Reward Progress Perceived', [
    "I don't know",
    'No',
    'Yes',
  ]),
  choice(
    '61b8106dcbff270001ca077a',
    asked.BLOCKERS.key,
    'Activity Blockers Present',
    ['Yes, possibly', "No, I don't think so"],
    {
      description: saying('Think about any barriers or obstacles that would get in the way.'),
      children: [
        {
          id: '61b8106dcbff270001ca077b',
          name: 'How can you handle these obstacles?',
          kelvoMetaData: {
            ...keptAs('Activity Blocker Mitigation', 'TEXT_INPUT'),
            description: saying(
              'For example, doing the activity for less time. Or doing it instead of doing something else.',
            ),
            mappedValue: 'Yes, possibly',
            renderType: 'DIALOG',
            inputType: 'TEXT_INPUT',
            displayType: 'INPUT_FIELD',
            valuesGroups: hint('Write any obstacle you have in your mind'),
            actionButtons: [button('Continue', 'ENABLED_BELOW')],
          },
        },
      ],
    },
  ),
  offer(
    '61b8106dcbff270001ca077c',
    'Would you like to schedule another activity?',
    'Planning time in your schedule, even just a few minutes, can help ensure  you complete your activities. ',
    [button('Not now', 'ENABLED_BELOW', 'START_CHECKIN', false), button('Select activity', 'ENABLED_BELOW', 'CLOSE')],
  ),
];
