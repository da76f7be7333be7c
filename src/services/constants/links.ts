/** What a share link or an opened link is about. */
export const CONTENT_TYPE = {
  RECOMMEND_PROVIDER_PROFILE: 'recommend-provider-profile',
  GROUP_RECOMMENDATION: 'group-recommendation',
  PROFILE_ELEMENT: 'profile-element',
  EDUCATION_CONTENT: 'education-content',
  SHARE_CHATBOT: 'share-chatbot',
  APPOINTMENT_LINK: 'appointment-link',
  LEARNING_LIBRARY: 'learning-library',
  SERVICE_REQUEST: 'service-request',
  SHARE_PROVIDER_PROFILE: 'share-provider-profile',
  KELVO__HOME: 'kelvo-home',
  TELEHEALTH_SCREEN: 'telehealth-screen',
  MAIN_APP_SCREEN: 'main-app-screen',
} as const;

// Headings of what an opened link offers
export const GET_CONNECTED_TO = 'GET CONNECTED TO';
export const GROUP_CTA_POPUP_TITLE = 'JOIN THIS GROUP SESSION';
export const HERE_YOUR_INFORMATION = "HERE'S YOUR INFORMATION:";
export const YOU_ARE_ON_TAKING_A_GREAT_STEP = 'YOU ARE ON TAKING A GREAT STEP!';
