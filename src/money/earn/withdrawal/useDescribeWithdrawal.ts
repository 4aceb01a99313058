/*
 * Words the withdrawal terms of a strategy, or of an allocation in it. A known release date comes
 * first; without one, the text depends on whether the strategy has a fixed term.
 */
import {
  type EarnAllocation,
  type EarnStrategy,
  getFirstRelease,
  getMaximumDeallocationAmount,
  isHybridStrategy,
  isTimedStrategy,
} from '@frontend/earn-sdk';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { getStrategyLockPeriod, useFormatTimePeriod } from '../../../markets/earnRates';
import { useTranslation } from './texts';

/** The line that every screen has for it: when the money can be had, and of an allocation, from when. */
export function useDescribeWithdrawal() {
  const { t } = useTranslation();
  const { formatTimePeriod } = useFormatTimePeriod();
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  return (strategy: EarnStrategy, allocation?: EarnAllocation): string => {
    const period = getStrategyLockPeriod(strategy);
    const timePeriod = formatTimePeriod(period, isHybridStrategy(strategy));
    const isTimed = isTimedStrategy(strategy);
    const release = allocation && getFirstRelease(allocation);
    if (release !== undefined) {
      // In a fixed term the period is the term itself, so only other strategies get a wait added
      // to the date.
      const hasWait = !isTimed && period > 0;
      const date = formatDay(new Date(release));
      return t(`EARN.WITHDRAWAL.FROM${hasWait ? '_WITH_WAIT' : ''}`, { date, timePeriod });
    }
    if (!isTimed) return t('EARN.SELECT_STRATEGY.DEALLOCATION_PERIOD', { timePeriod });
    // Reached only for a fixed term without a release date.
    if (allocation && getMaximumDeallocationAmount(allocation) > 0) return t('EARN.WITHDRAWAL.NOW');
    // A period of 0 means that the term's length isn't known, and the text then leaves it out.
    return t(`EARN.WITHDRAWAL.TERM${period > 0 ? '' : '_UNKNOWN'}`, { timePeriod });
  };
}
