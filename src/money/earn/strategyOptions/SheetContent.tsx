/*
 * Fills the sheet that shows how one asset's holdings are split. It takes the allocated strategies
 * of all assets, keeps those of the given asset and derives the rewards and the allocated share
 * from them. Placeholders stand in until the strategies and the staking form have loaded; then
 * come the heading, the optional lifetime rewards, the breakdown or a message that there is none,
 * and a link to the payouts.
 */
import {
  BOTTOM_SHEET_SPACING,
  Button,
  Layout,
  Skeleton,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  useAllEarnStrategiesWithAllocation,
  useDisplayCurrency,
  useStakingForm,
} from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { memo } from 'react';
import { openRoute, useCloseThen } from '../../../base/navigation';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { useAssetRewardTransactions } from '../asset/useAssetRewardTransactions';
import { useAllocationPercentageLabel } from '../home/useAllocationPercentageLabel';
import { useEarnAsset } from '../useEarnAsset';
import { AssetRewardsBreakdown } from './AssetRewardsBreakdown';
import { getRewardedAmount, isHeld, sumBound, sumStaying } from './breakdown';
import { useTranslation } from './texts';

const LINE = { width: 200, height: 24, borderRadius: 4 };
const SHORT_LINE = { width: 80, height: 24, borderRadius: 4 };
const CIRCLE = { width: 44, height: 44, borderRadius: 22 };
/**
 * Two buttons of 45% leave a tenth of the width between them. The const assertion keeps the width
 * a literal percentage, where a plain string would be too wide a type for a style.
 */
const BUTTON = { width: '45%', height: 48, borderRadius: 4 } as const;

/**
 * Follows the layout of the loaded sheet, two lines beside a round icon, so that less jumps once
 * the data is there.
 */
const Placeholders = () => (
  <Layout gap={6}>
    <Layout align="center" horizontal justify="between">
      <Layout gap={2}>
        <Skeleton style={LINE} />
        <Skeleton style={SHORT_LINE} />
      </Layout>
      <Skeleton style={CIRCLE} />
    </Layout>
    <Layout horizontal justify="between">
      <Skeleton style={BUTTON} />
      <Skeleton style={BUTTON} />
    </Layout>
  </Layout>
);

interface SheetContentProps {
  asset: string;
  showLifetimeRewards: boolean;
}

/** How an asset's holdings are split, and what can be done with each part. */
export const SheetContent = memo(function SheetContent({
  asset,
  showLifetimeRewards,
}: SheetContentProps) {
  const { t } = useTranslation();
  // The history is opened through this, once the sheet is closed, and not on top of it.
  const closeThen = useCloseThen();
  const { isLoading: isFormLoading } = useStakingForm();
  const all = useAllEarnStrategiesWithAllocation({ onlyAllocated: true });
  const strategies = all.strategies.filter((strategy) => strategy.asset === asset);
  // Undefined hides the rewards line; a sum of 0 is still shown.
  const rewarded = getRewardedAmount(strategies);
  // Takes two sums over the same strategies, sumStaying and sumBound, which aren't
  // interchangeable. Without a label the line below the name is left out.
  const share = useAllocationPercentageLabel({
    asset,
    allocated: sumStaying(strategies),
    allAllocated: sumBound(strategies),
  });
  const reference = useEarnAsset(asset);
  // The ticker stands in where no name is known.
  const name = useAssetName(reference) ?? asset;
  // Lifetime rewards are written in the display currency, not in the asset that earned them.
  const formatRewards = useAssetFormatter(useDisplayCurrency(), { isOwn: true });
  const { transactions, historyParams } = useAssetRewardTransactions(asset);

  // Has to stay below all the hooks: returning before one of them would change their number
  // between renders, which React doesn't allow.
  if (all.isLoading || isFormLoading) {
    return (
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
        <Placeholders />
      </Layout>
    );
  }
  // The link to the payouts depends on past transactions alone, so it also appears when nothing is
  // held any more.
  return (
    <Layout
      gap={5}
      spacingHorizontal={BOTTOM_SHEET_SPACING}
      spacingTop={5}
      testID="EarnStrategyOptions"
    >
      <Layout align="center" horizontal justify="between">
        <Layout flex gap={1}>
          <Text accessibilityRole="header" type="heading4">
            {name}
          </Text>
          {share && (
            <Text tone="neutral">
              {t('ADP.EARN.OPTIONS.ALLOCATED', { percent: share.label, asset })}
            </Text>
          )}
        </Layout>
        <TradeAssetIcon asset={asset} assetClass={reference.asset_class} size="xl" />
      </Layout>
      {showLifetimeRewards && rewarded !== undefined && (
        <Layout align="center" horizontal justify="between">
          <Text tone="neutral">{t('ADP.EARN.OPTIONS.LIFETIME_REWARDS')}</Text>
          <Text tone="positive" type="label1">
            {formatRewards(rewarded)}
          </Text>
        </Layout>
      )}
      {strategies.some(isHeld) ? (
        <AssetRewardsBreakdown assetInfo={{ asset }} strategies={strategies} />
      ) : (
        <StateMessage body={t('ADP.EARN.OPTIONS.NOTHING', { asset })} />
      )}
      {transactions.length > 0 && (
        <Button
          emphasis="none"
          onPress={() => closeThen(() => openRoute('TransactionsHistory', historyParams))}
          text={t('ADP.EARN.OPTIONS.PAYOUTS')}
          tone="brand"
        />
      )}
    </Layout>
  );
});
