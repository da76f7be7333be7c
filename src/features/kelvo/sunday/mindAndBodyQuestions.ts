import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { among, button, saying, toProfile } from '../engine/tables';
import type { WeeklySection } from './weekly';

/**
 * What is asked, and the keys of the answer and of what follows a "No". Stored answers rely on the keys: on the blanks at
 * the end of some, and on the last one, which says the opposite of its question.
 */
const asked: readonly [question: string, key: string, effectKey: string][] = [
  [
    'In the last week, have you slept well most nights?',
    'Kelvo Slept well',
    'Kelvo Slept well negative effect on life',
  ],
  [
    'In the last week, have you felt like you were concentrating well most days?',
    'Kelvo Concentrating well',
    'Kelvo Concentrating well negative effect on life',
  ],
  [
    'In the last week, have you been eating well and felt good about your appetite most of the time?',
    'Kelvo Eating well',
    'Kelvo Eating well negative effect on life',
  ],
  [
    'In the last week, have you felt accomplished and worthy most of the time?',
    'Kelvo Felt Accomplished or worthy',
    'Kelvo Felt accomplished or worthy negative effect on life',
  ],
  [
    'In the last week, have you felt energized most of the time?',
    'Kelvo Felt energized',
    'Kelvo Felt energized negative effect on life',
  ],
  [
    'In the last week, have you felt relaxed or at peace more than not?',
    'Kelvo Felt relaxed or at peace',
    'Kelvo Felt relaxed or at peace negative effect on life ',
  ],
  [
    'In the last week, have you felt mostly in control of your worries and concerns?',
    'Kelvo In control of worries ',
    'Kelvo In control of worries negative effect on life',
  ],
  [
    'In the last week, have you felt interest or pleasure in doing things you typically enjoy?',
    'Kelvo Interest or pleasure in doing things',
    'Kelvo Interest or pleasure in doing things negative effect on life',
  ],
  [
    'In the last week, have you felt hopeful and generally pretty good?',
    'Kelvo Hopeful and generally good',
    'Kelvo Hopeful and generally good negative effect on life',
  ],
  [
    'In the last week, have you felt physically comfortable and healthy?',
    'Kelvo Physically uncomfortable or ill',
    'Kelvo Physically uncomfortable or ill negative effect on life',
  ],
];

const idOf = (number: number) => `62b0d1ce${String(number).padStart(16, '0')}`;

const effect = (number: number, key: string): KelvoQuestion => ({
  id: idOf(100 + number),
  name: 'Has this negatively affected your life?',
  kelvoMetaData: {
    description: saying(),
    inputType: 'SINGLE_SELECT',
    renderType: 'DIALOG',
    displayType: 'TILED_BUTTON_LIST',
    mappedValue: 'No',
    valuesGroups: among('Yes', 'No'),
    actionButtons: [button('Continue', 'DISABLED_BELOW')],
    profileElement: toProfile(key, 'YES_NO'),
  },
});

export const MIND_AND_BODY: WeeklySection = {
  name: 'Mind & Body',
  children: asked.map(([name, key, effectKey], index) => ({
    id: idOf(index + 1),
    name,
    kelvoMetaData: {
      description: saying(),
      majorQuestion: true,
      inputType: 'SINGLE_SELECT',
      renderType: 'SCREEN',
      displayType: 'BUTTON_LIST',
      backgroundImage: `kelvo/mindandbody${index + 1}.png`,
      valuesGroups: among('Yes', 'No'),
      actionButtons: [button('Continue', 'DISABLED_END')],
      profileElement: toProfile(key, 'YES_NO'),
      children: [effect(index + 1, effectKey)],
    },
  })),
};
