/**
 * Holds the fixed texts and values of signing up: what a new member consents to, the notes on the
 * path chosen, the headings of the questions and the values for their answers. Nothing is computed
 * here.
 */
export const CONSENT_OPTIONS = [
  { title: 'I consent to share my information \nwith the medical team.' },
  { title: 'I authorize the medical team to \ncommunicate with me electronically.' },
  {
    title:
      'I acknowledge that my telehealth visit may be recorded or monitored for quality assurance, training and product improvement purposes.',
  },
];

/** What is noted of the path that a new member chooses. */
export const PrimaryMotivation = {
  WANT_TO_BOOK_AN_APPOINTMENT: 'Wants to book an appointment',
  WANT_TO_TALK_TO_SOMEONE: 'Wants to talk with someone',
  WANT_TO_EXPLORE_APP_OWN: 'Wants to explore on their own',
  SKIP_SHORT_ON_BOARDING: 'Click on Skip at time of short onboarding',
} as const;

/**
 * Age and gender are each asked in one of two wordings, about the member or about someone else.
 */
export const PATIENT_ONBOARDING_SCREEN_HEADINGS = {
  appliedFor: 'Who are you using this for?',
  ageMyself: 'How old are you?',
  genderMySelf: 'What gender are you?',
  ageSomeoneElse: 'How old are they?',
  genderSomeoneElse: 'What gender are they?',
} as const;
export const APPLIED_FOR_MYSELF = 'myself';
export const APPLIED_FOR_SOMEONEELSE = 'someone-else';
export const GENDER_MALE = 'male';
export const GENDER_FEMALE = 'female';
export const GENDER_OTHER = 'other';
/**
 * The lower-case l in the name belongs to it: whoever imports it has to spell it so.
 */
export const FACE_TOGGlE_KEY = 'Face_Toggle_Key';
