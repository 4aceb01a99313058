/** What the build is for: "uat", "dev" or "e2e". The store build names nothing. */
const purpose = process.env.EXPO_PUBLIC_BUILD_PURPOSE;

export const isUat = purpose === 'uat';
export const isDev = purpose === 'dev';
export const isE2E = purpose === 'e2e';

/** Only the store build charges a wallet's real cards. */
export const GOOGLE_PAY_USE_TEST_ENV = Boolean(purpose);
