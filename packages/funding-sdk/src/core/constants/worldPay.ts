/** What can go wrong in a deposit by card. */
export const WorldPayErrorType = {
  IFRAME_TIMEOUT: 'IFRAME_TIMEOUT',
  /** The vault takes no card of this range of numbers. */
  UNSUPPORTED_BIN: 'UNSUPPORTED_BIN',
  UNSUPPORTED_CARD_TYPE: 'UNSUPPORTED_CARD_TYPE',
  INSTANT_PAYMENT_LOADING_ERROR: 'INSTANT_PAYMENT_LOADING_ERROR',
  /** Of the token that opens the vault's form. */
  AUTH_TOKEN_ERROR: 'AUTH_TOKEN_ERROR',
  WEBVIEW_ERROR: 'WEBVIEW_ERROR',
  WEBVIEW_HTTP_ERROR: 'WEBVIEW_HTTP_ERROR',
  JSON_PARSE_ERROR: 'JSON_PARSE_ERROR',
  IFRAME_ERROR: 'IFRAME_ERROR',
  VAULT_TOKEN_ERROR: 'VAULT_TOKEN_ERROR',
  /** Of the 3-D Secure check. */
  CARDINAL_SDK_ERROR: 'CARDINAL_SDK_ERROR',
  API_ADD_CREDIT_CARD_ERROR: 'API_ADD_CREDIT_CARD_ERROR',
  API_CARD_DEPOSIT_ERROR: 'API_CARD_DEPOSIT_ERROR',
} as const;
export type WorldPayErrorType = (typeof WorldPayErrorType)[keyof typeof WorldPayErrorType];

/** Why a token can't open the vault's form. */
export const AuthTokenReason = {
  AUTH_MISSING: 'AUTH_MISSING',
  EXP_MISSING_IN_JWT: 'EXP_MISSING_IN_JWT',
  EXPIRED: 'EXPIRED',
  CANNOT_DECODE_JWT: 'CANNOT_DECODE_JWT',
} as const;
export type AuthTokenReason = (typeof AuthTokenReason)[keyof typeof AuthTokenReason];
