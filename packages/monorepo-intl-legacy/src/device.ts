import { getDeviceLocale } from '@frontend/device-locale';

const FALLBACK_TAG = 'en-US';
const FALLBACK_COUNTRY = 'US';

/** The tag of the device's first preferred locale. */
export const getLanguageTag = (): string =>
  // Android adds regional preferences ("de-AT-u-fw-mon"), browsers on Linux a modifier ("en@posix").
  getDeviceLocale()?.languageTag.split(/@|-u-/)[0] ?? FALLBACK_TAG;

export const getDeviceLanguageCode = (): string => getDeviceLocale()?.languageCode ?? 'en';

export const getDeviceCountry = (): string =>
  (getDeviceLocale()?.regionCode ?? FALLBACK_COUNTRY).toUpperCase();
