import {
  type EarnStrategy,
  formatLockPeriod,
  isBondedStrategy,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import { useCallback } from 'react';

const ONE_DAY = 86_400;

/** In seconds: what staking and vaults take to let go. Of a fixed term it knows nothing. */
export function getStrategyUnbondingPeriod(strategy: EarnStrategy): number {
  const { unbonding_period: unbonding, exit_queue_period: queue = 0 } = strategy.lock_type;
  if (isBondedStrategy(strategy)) return (unbonding ?? 0) + queue;
  if (isHybridStrategy(strategy)) return unbonding ?? (strategy.asset === 'BTC' ? ONE_DAY : 0);
  return 0;
}

/**
 * In seconds: for how long the money can't be had, whatever its strategy. A fixed term counts from
 * the day on which it was put in, and everything else from the day on which it is asked back.
 */
export function getStrategyLockPeriod(strategy: EarnStrategy): number {
  const { unbonding_period: unbonding = 0, exit_queue_period: queue = 0 } = strategy.lock_type;
  return Math.max(getStrategyUnbondingPeriod(strategy), unbonding + queue);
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
