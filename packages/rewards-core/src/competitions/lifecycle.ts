import { getTokenizedExpirationTime } from '../incentives/expiry';

/** With fewer days left, the end is what matters most about a competition. */
export const NEUTRAL_TONE_DAYS_THRESHOLD = 6;

const DEFAULT_NEW_DAYS = 3;
const HOUR_MS = 3_600_000;

/** At most one of the two is set. */
export interface CompetitionLifecycleBadgeData {
  isNew: boolean;
  /** "belowHour", "5h" or "12d". */
  tokenizedTimeLeft: string | null;
}

interface Lifecycle {
  /** Both are ISO 8601. */
  startsAt?: string;
  expiresAt?: string;
  /** For how many days a competition is new. */
  newThreshold?: number;
}

const NOTHING: CompetitionLifecycleBadgeData = { isNew: false, tokenizedTimeLeft: null };

export function getCompetitionLifecycleBadgeData(
  { startsAt, expiresAt, newThreshold = DEFAULT_NEW_DAYS }: Lifecycle,
  now: number,
): CompetitionLifecycleBadgeData {
  const hoursSinceStart = (now - Date.parse(startsAt ?? '')) / HOUR_MS;
  if (hoursSinceStart < 0) return NOTHING;
  const soon = getTokenizedExpirationTime(expiresAt, NEUTRAL_TONE_DAYS_THRESHOLD, now);
  if (soon) return { isNew: false, tokenizedTimeLeft: soon };
  if (Math.trunc(hoursSinceStart) <= newThreshold * 24) {
    return { isNew: true, tokenizedTimeLeft: null };
  }
  const later = getTokenizedExpirationTime(expiresAt, Number.POSITIVE_INFINITY, now);
  return { isNew: false, tokenizedTimeLeft: later ?? null };
}

export function getCompetitionTimeLeftTone(
  tokenizedTimeLeft: string,
): 'negative' | 'warning' | 'neutral' {
  if (tokenizedTimeLeft === 'belowHour' || tokenizedTimeLeft.endsWith('h')) return 'negative';
  return Number.parseInt(tokenizedTimeLeft, 10) >= NEUTRAL_TONE_DAYS_THRESHOLD
    ? 'neutral'
    : 'warning';
}
