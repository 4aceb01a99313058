/*
 * Turns an asset's strategies into the entries of a breakdown list. The strategies that hold
 * something come first, in the order they were given, and one entry for the tradable balance
 * closes the list. Each description is put together from a vault or reward text, any promotion and
 * the withdrawal terms, while types and amounts come from the helpers in breakdown.
 */
import {
  type EarnStrategyWithAllocation,
  isAutoEarnStrategy,
  isHybridStrategy,
} from '@frontend/earn-sdk';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { getStrategyRates, useIsAprToApyEnabled } from '../../../markets/earnRates';
import { usePortfolioAssetDetail } from '../../../markets/markets';

import { useDescribeRates } from '../rateTexts';
import { useStrategyTitle } from '../strategyTitle';
import { useDescribeWithdrawal } from '../withdrawal/useDescribeWithdrawal';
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
  // Object.hasOwn keeps out inherited names such as "toString", which makes the cast to VaultType
  // hold. A missing or unknown vault type gives an empty string, which describe drops.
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
  const describeWithdrawal = useDescribeWithdrawal();
  const describeRates = useDescribeRates();
  const preferApy = useIsAprToApyEnabled();
  const { asset } = assetInfo;
  // Undefined until the query has data, and the last entry then shows 0.
  const available = usePortfolioAssetDetail({ asset, assetClass: 'currency' }).data?.avail_trade;

  function describe(strategy: EarnStrategyWithAllocation): string {
    // True when the staked coin is itself among the reward assets. An ETH staking strategy that
    // pays in ETH and one other asset gets the "Some rewards" text; one that pays in the other
    // asset alone gets the plain text.
    const isPartial = strategy.reward_assets?.[strategy.asset] !== undefined;
    const kind = isHybridStrategy(strategy)
      ? describeVault(strategy.lock_type.vault_type)
      : getRewardAssetInfo({ strategy, isPartial, t });
    const withdrawal = isAutoEarnStrategy(strategy)
      ? t('ADP.EARN.BREAKDOWN.FLEXIBLE_DESCRIPTION')
      : describeWithdrawal(strategy, strategy.allocation);
    // Parts that are undefined or empty are dropped before the join, so they leave no blank lines.
    return [kind, describeRates(strategy).promotion, withdrawal].filter(Boolean).join('\n');
  }
  function rateOf(strategy: EarnStrategyWithAllocation) {
    // Where there is no promotion, the usual rate takes its place.
    const { usual, promoted = usual } = getStrategyRates(strategy, preferApy);
    return promoted;
  }
  const allocated = strategies.filter(isHeld).map(
    (strategy): BreakdownEntry => ({
      type: getBreakdownType(strategy),
      label: titleOf(strategy),
      description: describe(strategy),
      apr: { high: rateOf(strategy).high },
      strategy,
      allocated: { native: getAllocatedAmount(strategy).native },
    }),
  );
  // The available entry is there even at 0. It carries no strategy, and useBreakdownAction relies
  // on that to do nothing for it.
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
