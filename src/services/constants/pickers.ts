/*
 * Fixed lists of numbers for time and age pickers, built once on loading, and the age first
 * selected.
 */
import { twoDigits } from 'ov-mobile-shared/src/constants/table';

export { TIME_KEY_VALUE } from 'ov-mobile-shared/src/constants/appointments';

export const MINUTE_PICKER = twoDigits(0, 59);
export const TIME_PICKER_12_HOURS = twoDigits(1, 12);
export const TIME_PICKER = twoDigits(0, 24);
export const AGE_LIST = twoDigits(13, 113);
export const AGE_WHEEL_INIT = '25';
