/*
 * Turns the start and expiry of a competition into a small badge that says it is new or how much
 * time is left. The hook gets a short token for the time from the core package and translates it,
 * and the component draws the result, or nothing when there is none. The current time is a
 * dependency, so the text moves on with the clock.
 */
import { Rocket } from '@frontend/design-system-icons';
import { Badge, type BadgeProps } from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import {
  getCompetitionLifecycleBadgeData,
  getCompetitionTimeLeftTone,
} from '@frontend/rewards-core';
import { memo, useMemo } from 'react';
import { useTranslation } from '../texts';

interface Lifecycle {
  /** Both are ISO 8601. */
  expiresAt: string | undefined;
  startsAt?: string;
  /** In days. */
  newThreshold?: number;
}

type Description = Pick<BadgeProps, 'text' | 'tone' | 'iconLeft'>;

export function useCompetitionLifecycleBadge({
  expiresAt,
  startsAt,
  newThreshold,
}: Lifecycle): Description | undefined {
  const { t } = useTranslation();
  const now = useNow();
  return useMemo(() => {
    const { isNew, tokenizedTimeLeft: token } = getCompetitionLifecycleBadgeData(
      { expiresAt, startsAt, newThreshold },
      now,
    );
    // New wins over the time left, so a competition that has just begun shows no countdown.
    if (isNew) {
      return { text: t('competitions.lifecycleBadge.new'), tone: 'positive', iconLeft: Rocket };
    }
    if (!token) return undefined;
    // The token is a number with its unit at the end: "5h" gives a count of 5 and the text for
    // hours, "3d" a count of 3 and the one for days.
    const count = token.slice(0, -1);
    const texts: Record<string, string> = {
      belowHour: t('competitions.lifecycleBadge.belowHour'),
      '1h': t('competitions.lifecycleBadge.1hour'),
      '1d': t('competitions.lifecycleBadge.1day'),
    };
    // The fixed texts are looked up first. That keeps "1h" and "1d" out of the plural texts, and
    // "belowHour" from being taken for a number of days.
    const text =
      texts[token] ??
      (token.endsWith('h')
        ? t('competitions.lifecycleBadge.hours', { hours: count })
        : t('competitions.lifecycleBadge.days', { days: count }));
    return { text, tone: getCompetitionTimeLeftTone(token) };
  }, [expiresAt, startsAt, newThreshold, now, t]);
}

/** "3 days left", or that it has just begun. */
export const CompetitionLifecycleBadge = memo(function CompetitionLifecycleBadge(props: Lifecycle) {
  const description = useCompetitionLifecycleBadge(props);
  return description ? <Badge alignSelf="start" emphasis="low" size="md" {...description} /> : null;
});
