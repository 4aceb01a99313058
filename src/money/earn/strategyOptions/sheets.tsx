/*
 * Draws two bottom sheets on an asset's earn strategies, which share one shell. The shell puts the
 * asset's staking form around its children, so that they can read it. One sheet shows a single
 * strategy, with its title, the share that is allocated and a breakdown; the other leaves the
 * whole asset to SheetContent.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  LoadingSpinner,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  StakingFormProvider,
  useAllEarnStrategiesWithAllocation,
  useStakingForm,
} from '@frontend/earn-sdk';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { ReactNode } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { useAllocationPercentageLabel } from '../home/useAllocationPercentageLabel';
import { useStrategyTitle } from '../strategyTitle';
import { AssetRewardsBreakdown } from './AssetRewardsBreakdown';
import { sumBound, sumStaying } from './breakdown';
import type { StrategyOptionParams } from './params';
import { SheetContent } from './SheetContent';
import { useTranslation } from './texts';

/**
 * StrategyOptions calls useStakingForm, so it has to be rendered below this provider. Its code
 * can't be moved up into the route component, which sits above it.
 */
function OptionsSheet({ asset, children }: { asset: string; children: ReactNode }) {
  const enableWithdrawalLimits = useBooleanFlag('enableDefiEarnWithdrawalLimits');
  return (
    <BottomSheet accessibilityLabel={asset} isScreensPanel scrollable>
      <StakingFormProvider asset={asset} enableWithdrawalLimits={enableWithdrawalLimits}>
        {children}
      </StakingFormProvider>
    </BottomSheet>
  );
}

function StrategyOptions({
  asset,
  strategyId,
  showAllStrategiesAllocationPercentages,
}: StrategyOptionParams) {
  const { t } = useTranslation();
  const titleOf = useStrategyTitle();
  const { isLoading: isFormLoading } = useStakingForm();
  const { strategies, isLoading } = useAllEarnStrategiesWithAllocation({ onlyAllocated: true });
  const ofAsset = strategies.filter((strategy) => strategy.asset === asset);
  // Stays a list, so that an id that isn't found gives an empty title and an empty breakdown
  // instead of an error.
  const chosen = ofAsset.filter(({ id }) => id === strategyId);
  // What is on its way back counts in the whole but not in the share. With 6 staying and 2
  // returning in the chosen strategy, and 12 staying in another, the label gets 6 of 20, or 18 of
  // 20 when all strategies are asked for.
  const share = useAllocationPercentageLabel({
    asset,
    allocated: sumStaying(showAllStrategiesAllocationPercentages ? ofAsset : chosen),
    allAllocated: sumBound(ofAsset),
  });
  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render.
  if (isLoading || isFormLoading) return <LoadingSpinner size="lg" spacingVertical={9} />;
  return (
    <Layout
      gap={5}
      spacingHorizontal={BOTTOM_SHEET_SPACING}
      spacingTop={5}
      testID="EarnStrategyOption"
    >
      <Layout gap={1}>
        <Text accessibilityRole="header" type="heading4">
          {chosen.map(titleOf).join()}
        </Text>
        {share && (
          <Text tone="neutral">
            {t('ADP.EARN.OPTIONS.ALLOCATED', { percent: share.label, asset })}
          </Text>
        )}
      </Layout>
      <AssetRewardsBreakdown assetInfo={{ asset }} strategies={chosen} />
    </Layout>
  );
}

/** What can be done with one strategy of an asset. */
export function EarnStrategyOptionSheet() {
  const params = useRouteParams<'EarnStrategyOptionSheet'>();
  return (
    <OptionsSheet asset={params.asset}>
      <StrategyOptions {...params} />
    </OptionsSheet>
  );
}

/** The same for all that an asset earns. */
export function EarnStrategyOptionRedesignSheet() {
  const { asset, showLifetimeRewards } = useRouteParams<'EarnStrategyOptionRedesignSheet'>();
  return (
    <OptionsSheet asset={asset}>
      <SheetContent asset={asset} showLifetimeRewards={showLifetimeRewards} />
    </OptionsSheet>
  );
}
