import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useEffect, useState } from 'react';
import { getAge, getRefreshDelay } from './relativeTime';
import { useTranslation } from './texts';

/** How long ago something happened, kept current; after a week, its date. */
export function useRelativeTime(time: Date | string | number): string {
  const { t } = useTranslation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const [changedAt, setChangedAt] = useState(backendNow);
  // Days go by without a timer of their own, also while the app is away.
  const now = Math.max(changedAt, useNow('hour'));
  const moment = new Date(time).getTime();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new "now" sets the next timer
  useEffect(() => {
    const delay = getRefreshDelay(backendNow() - moment);
    if (delay === undefined) return undefined;
    const timer = setTimeout(() => setChangedAt(backendNow()), delay);
    return () => clearTimeout(timer);
  }, [moment, now]);

  const age = getAge(moment, now);
  if ('count' in age) return t(`PORTFOLIO.RECENT_ACTIVITY.TIME.${age.unit}`, { count: age.count });
  return age.unit === 'DATE'
    ? formatDate({ unixTimestamp: moment / 1000 })
    : t('PORTFOLIO.RECENT_ACTIVITY.TIME.JUST_NOW');
}
