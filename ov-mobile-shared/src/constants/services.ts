import { environmentConfig } from './environment';

export const {
  environment: APP_ENVIRONMENT,
  /** Pictures and media: a stored key follows it. */
  s3BucketUrl: S3_BUCKET_LINK,
  contentfulSpaceId: CONTENTFUL_SPACE_ID,
  contentfulAccessToken: CONTENTFUL_ACCESS_TOKEN,
  helpNumber: GET_SUPPORT_HELP_LINE,
  helpEmail: GET_SUPPORT_EMAIL,
} = environmentConfig;

/** Whether the settings screen tells testers what they are looking at. */
export const SHOW_APP_META = APP_ENVIRONMENT !== 'production' && APP_ENVIRONMENT !== 'prod';
