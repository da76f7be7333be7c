export const START_NEW_CHATBOT = 'Start a New Chatbot';
export const START_CHATBOT = 'start chatbot';

/** Shown in the place of chatbot messages that offer something. */
export const CUSTOME_BUBBLES_MESSAGES = {
  CLINICAL_SERVICES: 'Learn more about our clinical services',
  CLINICAL_TEAM: 'Get introduced to our Clinical Team',
  AVAILABLE_COACHES: 'Get introduced to our Clinical Team',
} as const;
