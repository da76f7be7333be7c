import { among, between, button, saying, toProfile } from '../engine/tables';
import type { WeeklySection } from './weekly';

export const PROGRESS: WeeklySection = {
  name: 'Progress',
  children: [
    {
      id: '62a0c0de0000000000000001',
      name: 'How would you rate your progress towards your reward?',
      kelvoMetaData: {
        description: saying('This is your personal opinion, so there are no wrong answers.'),
        inputType: 'RATING_SCALE',
        renderType: 'SCREEN',
        displayType: 'RATING_SCALE',
        minSelection: 0,
        maxSelection: 100,
        valuesGroups: between('No Progress', 'Reward Achieved'),
        actionButtons: [button('Continue', 'ENABLED_FLOATING')],
        profileElement: toProfile('Kelvo Reward Progress Score', 'RATING_SCALE'),
      },
    },
    {
      id: '62a0c0de0000000000000002',
      name: 'How can we help you achieve your reward?',
      kelvoMetaData: {
        description: saying('We’ve recruited a non-judgmental team of experts that can help you out.'),
        inputType: 'MULTI_SELECT',
        renderType: 'SCREEN',
        displayType: 'BUTTON_LIST',
        minSelection: 1,
        valuesGroups: among(
          'Talk to a coach',
          'Talk to a therapist',
          'Talk to a clinician',
          'Talk to a Matchmaker',
          'Join a support Group',
          'Continue building a plan on my own',
        ),
        actionButtons: [button('Continue', 'HIDDEN_FLOATING')],
        profileElement: toProfile('Kelvo Reward Help', 'USER_DEFINED_VALUES'),
      },
    },
  ],
};
