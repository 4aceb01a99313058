/*
 * Takes language and clock from `expo-localization`; a null in the calendar becomes undefined, and
 * a 24-hour clock of true becomes `hour12: false`.
 */
import { getLocales, useCalendars } from 'expo-localization';
import type { DeviceClock, DeviceLocale } from './types';

/** The first of the preferred locales. */
export const getDeviceLocale = (): DeviceLocale | undefined => getLocales()[0];

export function useDeviceClock(): DeviceClock {
  const [{ timeZone, uses24hourClock }] = useCalendars();
  return {
    timeZone: timeZone ?? undefined,
    hour12: uses24hourClock === null ? undefined : !uses24hourClock,
  };
}
