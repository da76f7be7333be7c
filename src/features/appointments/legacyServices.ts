import type { PictureName } from 'ov-mobile-shared/src/components/pictures/pictures';
import type { Color } from 'ov-mobile-shared/src/styles/colors';

export interface LegacyService {
  name: string;
  cost: string;
  picture: PictureName;
  color: Color;
  /** The form with which it is requested. None is set up. */
  formUrl?: string;
}

export const legacyServices: readonly LegacyService[] = [
  { name: 'Telehealth Consultation', cost: '$50', picture: 'onBoarding-3', color: 'teleConsultation' },
  { name: 'Telehealth Evaluation', cost: '$75', picture: 'evaluation', color: 'teleEvaluation' },
  { name: 'In-Home Evaluation', cost: '$130', picture: 'general-care', color: 'homeEvaluation' },
  { name: 'In-Home MAT Assessment', cost: '$150', picture: 'therapy', color: 'homeAssessment' },
  { name: 'Naloxone Prescription', cost: '$40', picture: 'emergency', color: 'naloxone' },
  { name: 'Naltrexone Prescription', cost: '$75', picture: 'medication', color: 'naltrexone' },
];
