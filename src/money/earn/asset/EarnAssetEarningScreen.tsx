/*
 * Puts together the earning page of the asset named in the route. The hooks at the top gather the
 * amounts, the strategies, the auto-earn state and the payouts, and renderItem hands them to the
 * sections of a fixed list. The sections report presses back here, where they become navigation or
 * an auto-earn toggle. If there is nothing to show, a single query state replaces the list and
 * covers loading, failure and an asset that isn't offered.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import {
  Actions,
  Button,
  IncompleteMessage,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  isRestakingStrategy,
  isStakingStrategy,
} from '@frontend/earn-sdk';
import { useAssetFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { BalancesVisibilityButton } from '../../../components/balances';
import { useIsAprToApyEnabled } from '../../../markets/earnRates';
import { useAssetName, useGetCoinColor, useLinkedAsset } from '../../../markets/markets';

import { useAutoEarnToggleWithNudge } from '../autoEarn/useAutoEarnToggleWithNudge';
import { useAssetAllocate } from '../gates/useAssetAllocate';
import { useOpenAllocation } from '../gates/useOpenAllocation';
import { useAllocationPercentageLabel } from '../home/useAllocationPercentageLabel';
import { useEarnAsset } from '../useEarnAsset';
import { AllocatedStrategiesList } from './AllocatedStrategiesList';
import { AllocationHeader } from './AllocationHeader';
import { AutoEarningSection } from './AutoEarningSection';
import { PayoutsSection } from './PayoutsSection';
import { useTranslation } from './texts';
import { useAssetEarning } from './useAssetEarning';
import { useAssetRewardTransactions } from './useAssetRewardTransactions';

/**
 * The order here is the order on screen. Each entry is also its own list key, so a value may not
 * appear twice, and a new one needs a case in renderItem.
 */
const ITEMS = ['header', 'allocated', 'auto-earning', 'payouts'] as const;
type Item = (typeof ITEMS)[number];

/** How much of one asset earns, and where. */
export function EarnAssetEarningScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const asset = useLinkedAsset(useRouteParams<'EarnAssetEarningScreen'>().asset);
  const reference = useEarnAsset(asset);
  // Falls back to the asset itself while no name is found, so the title and the button are never
  // left without one.
  const name = useAssetName(reference) ?? asset;
  const coinColor = useGetCoinColor(asset, readColor('TYPE&ICONS', useTheme(), 'brand'));
  const isApyEnabled = useIsAprToApyEnabled();
  const quoteFormatter = useQuoteAssetFormatter({ isOwn: true });
  const assetFormatter = useAssetFormatter(asset, { isOwn: true });
  // Besides the amounts, this carries the state of the strategies query: isKnown, isIncomplete and
  // refetch are passed through by useAssetEarning, not computed there.
  const earning = useAssetEarning(asset);
  const { totalAllocated, strategies, autoEarnStrategy } = earning;
  // Undefined while the share can't be given. The header then gets no ratio, label or total, and
  // shows the allocated amounts without the bar.
  const share = useAllocationPercentageLabel({ asset, allocated: totalAllocated.native });
  const payouts = useAssetRewardTransactions(asset);
  const { toggleAutoEarnSource } = useAutoEarnToggleWithNudge({ accessedFrom: 'EarnAsset' });
  const { canAllocate, openStrategies } = useAssetAllocate(asset);
  const openAllocation = useOpenAllocation(asset, openStrategies);
  // One open strategy that isn't staking is enough to turn the wording to 'ALLOCATE'. An empty
  // list gives 'STAKE', as every() is true for it, but the button also waits for canAllocate. With
  // something already allocated, the text key gets the suffix _MORE.
  const action = openStrategies.every(isStakingStrategy) ? 'STAKE' : 'ALLOCATE';

  // The sheet gets the strategy's id and not the strategy itself; restaking is worked out here and
  // sent along with it.
  function openStrategy(strategy: EarnStrategyWithAllocation) {
    navigation.navigate('EarnStrategyOptionSheet', {
      asset,
      restaking: isRestakingStrategy(strategy),
      showAllStrategiesAllocationPercentages: false,
      strategyId: strategy.id,
    });
  }

  function renderItem({ item }: { item: Item }) {
    switch (item) {
      case 'header':
        return (
          <>
            {earning.isIncomplete && <IncompleteMessage onRetry={earning.refetch} />}
            <AllocationHeader
              accentColor={coinColor}
              allocationPercentLabel={share?.label}
              allocationRatio={share?.ratio}
              formattedAllocated={assetFormatter(totalAllocated.native)}
              formattedQuote={quoteFormatter(totalAllocated.converted)}
              formattedTotal={share && assetFormatter(share.totalBalance)}
              isAutoEarnActive={earning.isAutoEarnActive}
              isStakingAsset={earning.isStakingAsset}
              onPress={() =>
                navigation.navigate('EarnStrategyOptionRedesignSheet', {
                  asset,
                  showLifetimeRewards: true,
                })
              }
            />
          </>
        );
      case 'allocated':
        // What only earns by itself can't be allocated.
        return strategies.length > 0 || openStrategies.length > 0 ? (
          <AllocatedStrategiesList
            {...{ asset, assetFormatter, isApyEnabled, quoteFormatter, strategies }}
            onStrategyPress={openStrategy}
            showsRateInline
          />
        ) : null;
      // Both conditions are needed: the strategy supplies the rate and the amounts, and
      // canAutoEarn is true when auto-earn is active or could be turned on. Otherwise the row
      // stays empty.
      case 'auto-earning':
        return autoEarnStrategy && earning.canAutoEarn ? (
          <AutoEarningSection
            {...{ assetFormatter, isApyEnabled, quoteFormatter }}
            isAutoEarnActive={earning.isAutoEarnActive}
            onTurnOn={(type) => void toggleAutoEarnSource(type)}
            rewardType={earning.rewardType}
            strategy={autoEarnStrategy}
          />
        ) : null;
      // Unlike the two sections before it, this one is rendered even when there is nothing to
      // list, and shows its own empty state. A retry handler is passed just when the read has
      // failed, so its presence is what tells the section about the error.
      case 'payouts':
        return (
          <PayoutsSection
            {...{ asset, autoEarnStrategy, quoteFormatter, strategies }}
            hasPayouts={payouts.transactions.length > 0}
            isAutoEarnOnly={earning.isAutoEarnOnly}
            isLoading={payouts.isLoading}
            onRetry={payouts.isError ? () => void payouts.refetch() : undefined}
            onAllPress={() => navigation.navigate('TransactionsHistory', payouts.historyParams)}
            totalEarned={earning.totalEarned}
            transactions={payouts.transactions}
          />
        );
    }
  }

  // What is no longer offered may have paid something.
  const hasContent = earning.isKnown && (!earning.isUnknown || payouts.transactions.length > 0);
  // The footer and the list both hang on hasContent, so no allocate button appears under a
  // loading, failed or not-offered state. In the fallback, data stays undefined until the
  // strategies are known and the payouts have stopped loading, then becomes null. Settling on null
  // sooner could call an asset not offered just before its old payouts arrive and bring the list
  // back.
  return (
    <Screen
      footer={
        hasContent &&
        canAllocate && (
          <Actions>
            <Button
              fullWidth
              onPress={openAllocation}
              size="xxl"
              text={t(
                `EARN.ASSET_EARNING.ACTION.${strategies.length > 0 ? (`${action}_MORE` as const) : action}`,
                { asset: name },
              )}
            />
          </Actions>
        )
      }
      header={
        <Screen.NavBar
          headerRight={<BalancesVisibilityButton />}
          onBack={navigation.goBack}
          title={t('EARN.ASSET_EARNING.TITLE', { asset: name })}
        />
      }
      scrollable
      spacingTop={3}
      testID="EarnAssetEarningScreen"
    >
      {hasContent ? (
        <Screen.FlatList data={ITEMS} keyExtractor={(item: Item) => item} renderItem={renderItem} />
      ) : (
        <Screen.ScrollView>
          <QueryState
            empty={{
              title: t('EARN.ASSET_EARNING.NOT_OFFERED', { asset }),
              action: {
                text: t('EARN.ASSET_EARNING.SEE_OFFERED'),
                onPress: () => navigation.navigate('BuyAndEarn'),
              },
            }}
            name="earn-asset"
            query={{ ...earning, data: earning.isKnown && !payouts.isLoading ? null : undefined }}
            size="screen"
          >
            {() => null}
          </QueryState>
        </Screen.ScrollView>
      )}
    </Screen>
  );
}
