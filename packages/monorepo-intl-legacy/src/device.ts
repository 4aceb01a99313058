import { getLocales } from 'expo-localization';

const FALLBACK_TAG = 'en-US';
const FALLBACK_COUNTRY = 'US';

/** The tag of the device's first preferred locale. */
export const getLanguageTag = (): string =>
  // Android adds regional preferences ("de-AT-u-fw-mon"), browsers on Linux a modifier ("en@posix").
  getLocales()[0]?.languageTag.split(/@|-u-/)[0] ?? FALLBACK_TAG;

export const getDeviceLanguageCode = (): string => getLocales()[0]?.languageCode ?? 'en';

export const getDeviceCountry = (): string =>
  (getLocales()[0]?.regionCode ?? FALLBACK_COUNTRY).toUpperCase();
