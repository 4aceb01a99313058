const LOCAL_BACKEND = 'http://localhost:4000';

/** Origin of the internal API. A browser build without the setting talks to its own origin. */
export const VORLAN_IAPI_URL: string =
  process.env.EXPO_PUBLIC_VORLAN_IAPI_URL || globalThis.location?.origin || LOCAL_BACKEND;
