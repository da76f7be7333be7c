/*
 * Gives the environment's contact details their names in the app; calls and texts share
 * `helpNumber`.
 */
import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';

export const {
  helpEmail: ORVANTA_HELP_EMAIL,
  helpNumber: ORVANTA_CALL_NUMBER,
  helpNumber: ORVANTA_TEXT_NUMBER,
  emergencyNumber: EMERGENCY_CALL_NUMBER,
  crisisLine: NATIONAL_SUICIDE_PREVENTION_HELP_LINE,
} = environmentConfig;
