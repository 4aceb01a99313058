/*
 * Prepares the texts for a strategy's rate and for how long it takes to get money back. The rate
 * is looked up by asset through the badge hook, while the period comes from the strategy itself.
 */
import { type EarnStrategy, formatLockPeriod, isHybridStrategy } from '@frontend/earn-sdk';
import { useTranslation } from '../tags/texts';
import { getStrategyUnbondingPeriod, useFormatTimePeriod } from './periods';
import { useAssetEarningStatusBadge } from './useAssetEarningStatusBadge';

export function useEarnStrategyDisplayInfo() {
  const { t } = useTranslation();
  const { getBadgeStatusForAsset } = useAssetEarningStatusBadge();
  const { formatTimePeriod } = useFormatTimePeriod();
  function getDisplayInfo(strategy: EarnStrategy) {
    const isHybrid = isHybridStrategy(strategy);
    // In seconds; a BTC vault that names no period counts as one day, or 86400.
    const period = getStrategyUnbondingPeriod(strategy);
    // Stands in where the asset has no rate to show, in the unit that suits the strategy: APY for
    // a vault, APR for the rest.
    const nothing = isHybrid
      ? t('EARN.SHARED_VIEW.APY', { amount: '0%' })
      : t('EARN.SHARED_VIEW.APR', { amount: 0 });
    return {
      isHybrid,
      formattedApr: getBadgeStatusForAsset(strategy.asset).badgeText ?? nothing,
      unbondingTime: formatTimePeriod(period),
      isInstant: formatLockPeriod(period).unit === 'instant',
    };
  }
  return { getDisplayInfo, formatTimePeriod };
}
