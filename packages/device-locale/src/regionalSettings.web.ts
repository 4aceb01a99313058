import type { DeviceClock, DeviceLocale } from './types';

// The first use of `Intl` makes a browser load its locale data, which the start should not wait for.

const LANGUAGE_AND_REGION = /^([a-z]{2,3})(?:-[a-z]{4})?(?:-([a-z]{2}|\d{3}))?\b/i;

export function getDeviceLocale(): DeviceLocale | undefined {
  const languageTag = globalThis.navigator?.language;
  if (!languageTag) return undefined;
  const [, language, region] = LANGUAGE_AND_REGION.exec(languageTag) ?? [];
  return {
    languageTag,
    languageCode: language?.toLowerCase() ?? null,
    regionCode: region?.toUpperCase() ?? null,
  };
}

/** Dates follow the browser's time zone by themselves, and it doesn't tell the hour cycle. */
export const useDeviceClock = (): DeviceClock => ({});
