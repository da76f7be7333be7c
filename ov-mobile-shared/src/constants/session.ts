import { table } from './table';

// Keys of the device's storage
export const AUTH_TOKEN_KEY = 'authorizationToken';
export const AUTH_TOKEN_EXPIRATION_KEY = 'authorizationTokenExpiration';

export const VERIFICATION_CODE_TYPE = table('ACCOUNT_VERIFICATION', 'PASSWORD_RECOVERY', 'ONE_TIME_PASSWORD');
/** Seconds before a verification code may be sent again. */
export const RESEND_CODE_TIMEOUT = '60';
