import type { KelvoQuestion } from 'ov-mobile-shared/src/api/records';
import { among, between, button, saying } from '../engine/tables';

// What is asked of an activity both before and after it.

type Settings = KelvoQuestion['kelvoMetaData'];

const honest = saying('This information is for you, so be honest with yourself.');

/** The member's own sentences about what matters to them. */
const statements: Settings['description'] = {
  type: 'NUMERIC_LIST',
  subtitle: '',
  values: [1, 2, 3, 4, 5].map((place) => `Kelvo Core value I statement ${place}`),
};

/** Where an answer is kept: each activity has its own. */
export const keptAs = (name: string, type: 'RATING_SCALE' | 'USER_DEFINED_VALUES' | 'TEXT_INPUT'): Settings => ({
  description: honest,
  dynamicProfileElement: { key: `selectedActivity - ${name}`, type, method: 'ALL_RESPONSES_WITH_DATE_TIME_STAMPS' },
});

export const rating = (id: string, name: string, element: string): KelvoQuestion => ({
  id,
  name,
  kelvoMetaData: {
    ...keptAs(element, 'RATING_SCALE'),
    renderType: 'DIALOG',
    inputType: 'RATING_SCALE',
    displayType: 'RATING_SCALE',
    minSelection: 0,
    maxSelection: 10,
    valuesGroups: between('None', 'Tons'),
    actionButtons: [button('Continue', 'ENABLED_BELOW')],
  },
});

export const choice = (
  id: string,
  name: string,
  element: string,
  answers: string[],
  settings?: Partial<Settings>,
): KelvoQuestion => ({
  id,
  name,
  kelvoMetaData: {
    ...keptAs(element, 'USER_DEFINED_VALUES'),
    renderType: 'DIALOG',
    inputType: 'SINGLE_SELECT',
    displayType: 'BUTTON_LIST',
    valuesGroups: among(...answers),
    actionButtons: [button('Continue', 'DISABLED_BELOW')],
    ...settings,
  },
});

export const alignment = (id: string, element: string) =>
  choice(
    id,
    'Do you think this activity aligns with your values?',
    element,
    ["I'm not sure", 'Not Aligned', 'Aligned'],
    { description: statements },
  );

/** The way on: it takes no answer. */
export const offer = (
  id: string,
  name: string,
  text: string,
  actionButtons: Settings['actionButtons'],
): KelvoQuestion => ({
  id,
  name,
  kelvoMetaData: { description: saying(text), renderType: 'DIALOG', inputType: 'NO_INPUT', actionButtons },
});
