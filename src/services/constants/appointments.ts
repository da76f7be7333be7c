export { APPOINTMENT_STATUS, CONTINUE_SUBTITLE } from 'ov-mobile-shared/src/constants/appointments';

export const VIDEO_CALL = 'VIDEO_CALL';

/** A service with a longer description opens its sheet higher. */
export const MAX_DESCRIPTION_LENGTH = 75;
/** Dollars: the least that a member may choose to pay where the service names no lowest rate. */
export const MinimumPaymentLimitForAppointment = { LIMIT: 20 } as const;

// Filters of providers and services
export const BY_DESIGNATION = 'Filter providers by Designation';
export const BY_RATING = 'Filter providers by Rating';
export const BY_COST = 'Filter Services by cost';
export const BY_DURATION = 'Filter services by duration';
export const PROVIDER_DESIGNATIONS = {
  PRESCRIBER: 'Prescriber',
  NURSE_PRACTITIONER: 'Nurse Practitioner',
  PSYCHIATRIC_NURSE_PRACTITIONER: 'Psychiatric Nurse Practitioner',
} as const;
export const PROVIDER_FILTERS_LOOKINGFOR_OPTIONS = [
  { title: 'Provider' },
  { title: 'Therapist' },
  { title: 'Social Worker' },
];
export const PROVIDER_FILTERS_SPECIALITY_OPTIONS = [
  { title: 'Substance Use' },
  { title: 'Psychologist' },
  { title: 'Social Worker' },
];
export const FILTER_SERVICE_BY_COST = [
  { title: '$50 and less', value: 50 },
  { title: '$75 and less', value: 75 },
  { title: '$100 and less', value: 100 },
];
export const FILTER_SERVICE_BY_DURATION = [
  { title: '1 Hour and less', value: 60 },
  { title: '30 Minutes and less', value: 30 },
  { title: '15 Minutes and less', value: 15 },
];
export const FILTER_SERVICE_BY_RATING = [
  { title: '5 Star Rating and less', value: 5 },
  { title: '4+ Star Rating and less', value: 4 },
  { title: '3+ Star Rating and less', value: 3 },
];
