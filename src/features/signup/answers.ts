import type { MagicLoginRequest, PathChoice, SystemConfig } from 'ov-mobile-shared/src/api/records';

/**
 * What somebody has answered on the way to the sign-in link. It travels as parameters: each screen hands on a copy of
 * all it was given and adds its own.
 */
export interface SignupAnswers {
  shortOnBoardingDetails?: PathChoice;
  /** Of residence. */
  state?: string;
  suicidal?: boolean;
  nickname?: string;
  data?: null;
  /** An opened sign-in link was no good any more. */
  isLinkRefused?: true;
  /** "EnterName" where the e-mail screen has a screen to go back to. */
  screenRef?: string;
  email?: string;
  usageTimePlan?: string[];
  // Carried along; no request sends these.
  onboardingGoals?: string[];
  contexts?: string[];
  systemConfig?: SystemConfig;
  /** "YYYY-MM-DD". */
  dateOfBirth?: string;
  zipCode?: string;
}

/** Asks for a sign-in link: for a new member, or without a nickname for one whom the service knows. */
export function magicLoginRequest(answers: SignupAnswers, email: string): MagicLoginRequest {
  const { nickname, shortOnBoardingDetails, usageTimePlan, state, suicidal = false } = answers;
  return {
    email,
    provisionalPatientDetails: nickname
      ? { nickName: nickname, shortOnBoardingDetails, usageTimePlan, state }
      : { nickName: null, onboardingGoals: null, usageTimePlan: null, state: null },
    suicidal,
    type: 'PATIENT',
  };
}
