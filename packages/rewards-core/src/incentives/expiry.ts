import { useNow } from '@frontend/hooks';
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useTranslation } from './texts';

const HOUR_MS = 3_600_000;

/** Nothing for a count of seconds that is no number. */
function addSeconds(now: number, seconds: number): string | undefined {
  const date = new Date(now + seconds * 1000);
  return Number.isNaN(date.getTime()) ? undefined : date.toISOString();
}

type ExpiringPlan = Pick<IncentivePlan, 'expiry' | 'instance' | 'plan_expiry_date'>;

/** When the plan ends, as an ISO 8601 text. Some plans run from now, and so end later each time. */
export function getIncentiveExpiryDate(
  { expiry, instance, plan_expiry_date }: ExpiringPlan,
  now: number,
): string | undefined {
  const { fixed, seconds, whitelist_seconds, whitelist } = expiry ?? {};
  if (fixed) return fixed;
  const duration = seconds ?? whitelist_seconds;
  if (duration !== undefined) return addSeconds(now, duration);
  if (whitelist) {
    const { whitelist_expiry_seconds, enrollment_expiry_seconds } = whitelist;
    return addSeconds(now, instance ? enrollment_expiry_seconds : whitelist_expiry_seconds);
  }
  return instance?.expires_on ?? plan_expiry_date;
}

/** "belowHour", "5h" or "12d"; nothing once it has ended, or with the threshold or more days left. */
export function getTokenizedExpirationTime(
  expiresAt: string | undefined,
  daysThreshold: number,
  now: number,
): string | undefined {
  const hoursLeft = (Date.parse(expiresAt ?? '') - now) / HOUR_MS;
  if (!(hoursLeft > 0) || daysThreshold < 0) return undefined;
  if (hoursLeft < 1) return 'belowHour';
  if (hoursLeft < 24) return `${Math.floor(hoursLeft)}h`;
  const days = Math.floor(hoursLeft / 24);
  return days < daysThreshold ? `${days}d` : undefined;
}

interface ExpirationBadge {
  expiresAt: string | undefined;
  daysThreshold: number;
}

/** "5 hours left" */
export function useExpirationText({ expiresAt, daysThreshold }: ExpirationBadge) {
  const { t } = useTranslation();
  const now = useNow();
  return useMemo(() => {
    const token = getTokenizedExpirationTime(expiresAt, daysThreshold, now);
    if (!token) return undefined;
    if (token === 'belowHour') return t('expirationBadge.belowHour');
    if (token === '1h') return t('expirationBadge.1hour');
    if (token === '1d') return t('expirationBadge.1day');
    const count = token.slice(0, -1);
    return token.endsWith('h')
      ? t('expirationBadge.hours', { hours: count })
      : t('expirationBadge.days', { days: count });
  }, [expiresAt, daysThreshold, now, t]);
}
