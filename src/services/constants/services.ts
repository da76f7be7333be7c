import { environmentConfig } from 'ov-mobile-shared/src/constants/environment';

export { S3_BUCKET_LINK } from 'ov-mobile-shared/src/constants/services';

export const {
  memberWebURL: BOOK_APPOINTMENT_LINK,
  opentokApiKey: OPENTOK_APIKEY,
  stripePublishableKey: STRIPE_PUBLISHABLE_KEY,
  onesignalAppId: ONESIGNAL_APP_ID,
  sendbirdAppId: SENDBIRD_APP_ID,
  instabugToken: INSTABUG_TOKEN,
  /** Ends in "/": a topic's address on the public site is this and the topic. */
  branchWebUrl: PUBLIC_WEBSITE_URL_FOR_BRANCH_CANONICAL_URL,
} = environmentConfig;

/** Links with this scheme open the app. */
export const APP_PREFIX = 'orvanta://';
