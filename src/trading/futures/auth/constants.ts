import { hours, seconds } from '../../../markets/futures';

export const RETRY_DELAY = seconds(2);
/** A token that has less time left is renewed. */
export const SAFE_HOURS_TOKEN_REFRESH = hours(12);
export const ACCOUNT_DETAILS_BACKGROUND_CHECK_MS = hours(1);
export const LOG_PREFIX = 'futures-auth-effects';
export const FUTURES_RESTRICTED_ERROR = 'FUTURES_RESTRICTED_ERROR';
