import { type EarnStrategyWithAllocation, isHybridStrategy } from '@frontend/earn-sdk';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import {
  getStrategyMaxApyRange,
  getStrategyUnbondingPeriod,
  useFormatTimePeriod,
  useIsAprToApyEnabled,
} from '../../../markets/earnRates';
import { usePortfolioAssetDetail } from '../../../markets/markets';

import { useStrategyTitle } from '../strategyTitle';
import {
  type BreakdownEntry,
  getAllocatedAmount,
  getBreakdownType,
  getRewardAssetInfo,
  isHeld,
} from './breakdown';
import { useTranslation } from './texts';

const VAULT_DESCRIPTIONS = {
  balanced: 'ADP.EARN.BALANCED_VAULT',
  frontier_high_yield: 'ADP.EARN.FRONTIER_HIGH_YIELD_VAULT',
  high_yield: 'ADP.EARN.HIGH_YIELD_VAULT',
} as const;

type VaultType = keyof typeof VAULT_DESCRIPTIONS;

function useVaultDescription() {
  const { t } = useTranslation();
  return (vaultType: string | undefined): string =>
    vaultType && Object.hasOwn(VAULT_DESCRIPTIONS, vaultType)
      ? t(VAULT_DESCRIPTIONS[vaultType as VaultType])
      : '';
}

interface Args {
  assetInfo: Pick<AssetInfo, 'asset'>;
  accountId?: string;
  strategies: readonly EarnStrategyWithAllocation[];
}

/** How an asset's holdings are split: each strategy that has some, then what earns nothing. */
export function useAllocationBreakdown({ assetInfo, strategies }: Args): BreakdownEntry[] {
  const { t } = useTranslation();
  const titleOf = useStrategyTitle();
  const describeVault = useVaultDescription();
  const { formatTimePeriod } = useFormatTimePeriod();
  const preferApy = useIsAprToApyEnabled();
  const { asset } = assetInfo;
  const available = usePortfolioAssetDetail({ asset, assetClass: 'currency' }).data?.avail_trade;

  function describe(strategy: EarnStrategyWithAllocation): string {
    if (isHybridStrategy(strategy)) return describeVault(strategy.lock_type.vault_type);
    const isPartial = strategy.reward_assets?.[strategy.asset] !== undefined;
    const paidIn = getRewardAssetInfo({ strategy, isPartial, t });
    if (paidIn) return paidIn;
    const period = getStrategyUnbondingPeriod(strategy);
    return period > 0
      ? t('ADP.EARN.BREAKDOWN.WAIT', { period: formatTimePeriod(period) })
      : t('ADP.EARN.BREAKDOWN.FLEXIBLE_DESCRIPTION');
  }
  const allocated = strategies.filter(isHeld).map(
    (strategy): BreakdownEntry => ({
      type: getBreakdownType(strategy),
      label: titleOf(strategy),
      description: describe(strategy),
      apr: { high: getStrategyMaxApyRange(strategy, preferApy).high },
      strategy,
      allocated: { native: getAllocatedAmount(strategy).native },
    }),
  );
  return [
    ...allocated,
    {
      type: 'available',
      label: t('ADP.EARN.BREAKDOWN.AVAILABLE'),
      description: t('ADP.EARN.BREAKDOWN.AVAILABLE_DESCRIPTION'),
      apr: { high: 0 },
      allocated: { native: Number(available ?? 0) },
    },
  ];
}
