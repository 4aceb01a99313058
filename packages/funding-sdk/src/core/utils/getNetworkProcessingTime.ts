/*
 * Spells out a network's confirmation time in the given language, and also returns the parsed
 * minutes and whatever stood before them.
 */
import { formatDuration } from '@frontend/formatting-core/duration';
import { intervalToDuration } from 'date-fns/intervalToDuration';
import { getConfirmationTime, type getNetworkInfo } from './networkInfo';

const MINUTE_MS = 60_000;
const MAX_UNITS = 6;

/** The backend counts in minutes: "~90 minutes" reads "~ 1 hour 30 minutes". */
export function getNetworkProcessingTime(
  method: Parameters<typeof getNetworkInfo>[0],
  language: string,
): { minutes?: number; prefix?: string; formattedNetworkProcessingTime?: string } {
  const text = getConfirmationTime(method);
  const [, prefix, digits] = /^(\D*)(\d+)/.exec(text ?? '') ?? [];
  const minutes = digits === undefined ? undefined : Number(digits);
  // Without digits `minutes` is undefined, with "0 minutes" it is 0; either way the backend's text
  // is kept.
  if (!minutes) return { minutes, prefix, formattedNetworkProcessingTime: text };

  // Only the distance between the two instants matters: it splits 90 minutes into 1 hour and 30.
  const start = Date.now();
  const duration = intervalToDuration({ start, end: start + minutes * MINUTE_MS });
  const words = formatDuration(duration, MAX_UNITS, language);
  return { minutes, prefix, formattedNetworkProcessingTime: prefix ? `${prefix} ${words}` : words };
}
