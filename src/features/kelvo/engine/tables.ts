import type {
  KelvoActionButton,
  KelvoQuestion,
  KelvoValuesGroup,
  ProfileElement,
} from 'ov-mobile-shared/src/api/records';
import { ownOption } from './answers';

// What the app's own questions are written with.

type Settings = KelvoQuestion['kelvoMetaData'];

export const button = (
  name: string,
  position: KelvoActionButton['position'],
  action: KelvoActionButton['action'] = 'NEXT',
  primary = true,
): KelvoActionButton => ({ name, position, action, primary, primarySelectedText: '' });

export const saying = (subtitle = ''): Settings['description'] => ({ type: 'ONE_LINER', subtitle, values: [] });

/** The answers to choose from. */
export const among = (...names: string[]): KelvoValuesGroup[] => [{ name: 'NO_GROUP', values: names.map(ownOption) }];

/** The ends of a scale. */
export const between = (lowLabel: string, highLabel: string): KelvoValuesGroup[] => [
  { name: '', lowLabel, highLabel, values: [] },
];

/** Stands in an empty field. */
export const hint = (placeholder: string): KelvoValuesGroup[] => [
  { name: '', values: [{ ...ownOption(''), placeholder }] },
];

/** Where an answer is kept. */
export const toProfile = (key: string, type: ProfileElement['type']): Settings['profileElement'] => ({
  id: '',
  key,
  type,
  values: [],
  method: '',
});
