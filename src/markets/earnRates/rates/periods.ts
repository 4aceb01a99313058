import {
  type EarnStrategy,
  formatLockPeriod,
  isBondedStrategy,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import { useCallback } from 'react';

const ONE_DAY = 86_400;

/** In seconds: what lies between taking an amount back and having it. */
export function getStrategyUnbondingPeriod(strategy: EarnStrategy): number {
  const { unbonding_period: unbonding, exit_queue_period: queue = 0 } = strategy.lock_type;
  if (isBondedStrategy(strategy)) return (unbonding ?? 0) + queue;
  if (isHybridStrategy(strategy)) return unbonding ?? (strategy.asset === 'BTC' ? ONE_DAY : 0);
  return 0;
}

const KEYS = { days: 'DAY', hours: 'HOUR', minutes: 'MINUTE', seconds: 'SECOND' } as const;

export function useFormatTimePeriod() {
  const { t } = useTranslation();
  const formatTimePeriod = useCallback(
    (seconds: number, isUsuallyInstant = false): string => {
      const { unit, value: count } = formatLockPeriod(seconds);
      if (unit !== 'instant') return t(`COMMON.TIME_FORMAT.${KEYS[unit]}`, { count });
      return t(`COMMON.TIME_FORMAT.${isUsuallyInstant ? 'USUALLY_INSTANT' : 'INSTANT'}`);
    },
    [t],
  );
  return { formatTimePeriod };
}
