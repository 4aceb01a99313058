const LOCAL_BACKEND = 'http://localhost:4000';

/** Origin of the internal API. A browser build without the setting talks to its own origin. */
export const VORLAN_IAPI_URL: string =
  process.env.EXPO_PUBLIC_VORLAN_IAPI_URL || globalThis.location?.origin || LOCAL_BACKEND;

/** The public web host, and that of the status page. The development backend plays both. */
export const VORLAN_URL: string = process.env.EXPO_PUBLIC_VORLAN_URL || VORLAN_IAPI_URL;
export const VORLAN_STATUS_URL: string =
  process.env.EXPO_PUBLIC_VORLAN_STATUS_URL || VORLAN_IAPI_URL;

/** Origin of the futures venue, which has routes, sessions and sockets of its own. */
export const FUTURES_URL: string = process.env.EXPO_PUBLIC_FUTURES_URL || VORLAN_IAPI_URL;

/** Origin of the card vault, into whose form the customer types a card. */
export const VORLAN_PCI_VAULT_URL: string =
  process.env.EXPO_PUBLIC_VORLAN_PCI_VAULT_URL || VORLAN_IAPI_URL;

/** Where an issuer's 3-D Secure page leads the customer at the end. */
export const VORLAN_3DS_CHALLENGE_COMPLETE_URL: string =
  process.env.EXPO_PUBLIC_VORLAN_3DS_CHALLENGE_COMPLETE_URL ?? '';

/** Opens the access gateway in front of test environments. Never set for a release. */
export const VORLAN_CF_ACCESS_CLIENT_ID = process.env.EXPO_PUBLIC_VORLAN_CF_ACCESS_CLIENT_ID;
export const VORLAN_CF_ACCESS_CLIENT_SECRET =
  process.env.EXPO_PUBLIC_VORLAN_CF_ACCESS_CLIENT_SECRET;
