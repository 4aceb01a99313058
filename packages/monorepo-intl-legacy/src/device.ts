import { getLocales } from 'expo-localization';

const FALLBACK_TAG = 'en-US';
const FALLBACK_COUNTRY = 'US';

/** The tag of the device's first preferred locale. */
export const getLanguageTag = (): string =>
  // Browsers on Linux may add a modifier that nothing else accepts, as in "en-US@posix".
  getLocales()[0]?.languageTag.split('@')[0] ?? FALLBACK_TAG;

export const getDeviceLanguageCode = (): string => getLocales()[0]?.languageCode ?? 'en';

export const getDeviceCountry = (): string =>
  (getLocales()[0]?.regionCode ?? FALLBACK_COUNTRY).toUpperCase();
