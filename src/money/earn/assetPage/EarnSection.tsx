/*
 * Puts an earning row on an asset's page and, on a tap, opens a bottom sheet with its allocations
 * and the buttons to change them. EarnSection decides whether there is anything to tell and works
 * out what can be taken back. Buttons gets that list as a prop, while Allocations calls the same
 * hook with the same options, so both start from the same strategies. The sheet's content travels
 * as elements in the route's params: their props stay as they were at the tap, and only what they
 * read through their own hooks can change while the sheet is open.
 */
import { useTap } from '@frontend/app-core';
import { readColor, useIsNarrow, useTheme } from '@frontend/design-system-core';
import { Percentage } from '@frontend/design-system-icons';
import {
  Button,
  Card,
  CircleIcon,
  IncompleteMessage,
  ListItem,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnAllocation,
  EarnMode,
  getEarningAmounts,
  useListAllocations,
} from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useCloseThen, useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import {
  AssetRewardsAPRBadge,
  autoEarnStrategiesCount$,
  isAutoEarnAvailable$,
  useEarnApyPercent,
} from '../../../markets/earnRates';
import type { AssetSectionProps } from '../../../trading/assetView';

import { AllocationBar } from '../asset/AllocationBar';
import { useAssetAllocate } from '../gates/useAssetAllocate';
import { useUnallocated } from '../home/useAllocationPercentageLabel';
import { HeldAmounts } from '../withdrawal/HeldAmounts';
import { AutoEarnBulletItems } from './AutoEarnBulletItems';
import { getReleasable, useAssetDataEarnInfo, useStrategiesHaveUtilized } from './earnInfo';
import { useTranslation } from './texts';

/**
 * Strategies closed to new money must be included here, because getEarnInfo drops an allocation
 * whose strategy it has filtered out. Without this, money in a closed strategy would vanish from
 * the sheet and could not be taken back from it.
 */
const EVERYTHING = { includeUnavailableStrategies: true, includeOtherKinds: true };

interface Props {
  asset: string;
}

/**
 * Adds up the native amounts of the allocations and sets them against what is free: 30 allocated
 * and 10 available fill 30 / 40 = 0.75 of the bar. With nothing on either side the division gives
 * NaN, which the `|| 0` turns into an empty bar. The leading 0 in the sum is needed because
 * Decimal.sum has to be given at least one value.
 */
function Allocations({ asset }: Props) {
  const { t } = useTranslation();
  const accentColor = readColor('TYPE&ICONS', useTheme(), 'brand');
  const info = useAssetDataEarnInfo({ asset, ...EVERYTHING });
  const { data, refetch } = useListAllocations();
  // Each strategy is paired with its allocation by id. One without an allocation gets undefined,
  // which the hook counts as not utilized.
  const { isUtilized } = useStrategiesHaveUtilized({
    strategiesWithAllocations: info.strategies.map((strategy) => ({
      ...strategy,
      allocation: info.allocations.find(({ strategy_id }) => strategy_id === strategy.id),
    })),
  });
  const available = useUnallocated(asset);
  const formatHeld = useAssetFormatter(asset, { isOwn: true });
  // What is on its way back is neither allocated any more nor available yet.
  const allocated = Decimal.sum(0, ...info.allocations.map((one) => getEarningAmounts(one).native));
  // Comes after the hooks, which React needs to run in the same order on every render.
  if (info.strategies.length === 0) return null;
  return (
    <>
      {data?.isIncomplete && <IncompleteMessage onRetry={() => void refetch()} />}
      {available !== undefined && (
        <AllocationBar
          accentColor={accentColor}
          allocatedLabel={t('ASSET_DETAIL.EARN.ALLOCATED', { amount: formatHeld(allocated) })}
          allocationRatio={allocated.div(allocated.plus(available)).toNumber() || 0}
          availableLabel={t('ASSET_DETAIL.EARN.AVAILABLE', { amount: formatHeld(available) })}
        />
      )}
      {info.allocations.map((allocation) => (
        <HeldAmounts key={allocation.strategy_id} allocation={allocation} format={formatHeld} />
      ))}
      {isUtilized && (
        <Text tone="neutral" type="body3">
          {t('ASSET_DETAIL.EARN.UTILIZED')}
        </Text>
      )}
    </>
  );
}

/** What can be done about it. The sheet gives way to whatever opens. */
function Buttons({ asset, releasable }: Props & { releasable: readonly EarnAllocation[] }) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  // Either route may be missing. Without the flow, both the allocate and the deallocate button are
  // left out; the details button stays, and its press then opens nothing.
  const openFlow = useOptionalRoute('EarnAmountInputFlow');
  const openDetails = useOptionalRoute('EarnAssetEarningScreen');
  const { canAllocate, handleAssetAllocate, isClosed } = useAssetAllocate(asset);
  // Of several, the flow asks which one.
  const [strategyId, ...others] = releasable.map(({ strategy_id }) => strategy_id);
  // One releasable allocation fills in strategyId, so the flow need not ask. With two, `others`
  // has one entry, the spread of `false` adds nothing and the flow starts without a strategy. With
  // none, strategyId is undefined and the button below is not drawn.
  const release = {
    asset,
    mode: EarnMode.deallocate,
    ...(others.length === 0 && { strategyId }),
  };
  // Spread first in each button, so that an emphasis written after it wins over the medium one.
  const look = { emphasis: 'medium', size: 'xxl' } as const;
  return (
    <>
      {openFlow && (canAllocate || isClosed) && (
        <Button
          {...look}
          emphasis="high"
          onPress={handleAssetAllocate}
          text={t('ASSET_DETAIL.EARN.ALLOCATE')}
        />
      )}
      {openFlow && strategyId && (
        <Button
          {...look}
          onPress={() => closeThen(() => openFlow(release))}
          text={t('ASSET_DETAIL.EARN.DEALLOCATE')}
        />
      )}
      <Button
        {...look}
        emphasis="none"
        onPress={() => closeThen(() => openDetails?.({ asset }))}
        text={t('ASSET_DETAIL.EARN.DETAILS')}
      />
    </>
  );
}

export function EarnSection({ asset: { asset } }: AssetSectionProps) {
  const { t } = useTranslation();
  const isNarrow = useIsNarrow();
  const navigation = useRootNavigation();
  const info = useAssetDataEarnInfo({ asset, ...EVERYTHING });
  const isAutoEarnAvailable = useTap(isAutoEarnAvailable$);
  // Both are needed: a known rate for this asset, and auto-earn being available at all.
  const earnsByItself = useEarnApyPercent(asset) !== undefined && isAutoEarnAvailable;
  const assetsAmount = useTap(autoEarnStrategiesCount$);
  const open = info.strategies.find(({ can_allocate }) => can_allocate);
  const [allocation] = info.allocations;
  const releasable = getReleasable(info.allocations, info.strategies);
  // One of the three is enough to keep the row. An asset whose strategies are all closed still
  // shows it while something is allocated, since this is the way to take it back.
  if (!earnsByItself && !open && !allocation) return null;

  // The bullets on automatic earning appear only while nothing is allocated by hand; otherwise the
  // sheet keeps to the allocations.
  const explain = () =>
    navigation.navigate('EarnBottomSheet', {
      allocationBreakdownContent: (
        <>
          <Allocations asset={asset} />
          {earnsByItself && !allocation && <AutoEarnBulletItems assetsAmount={assetsAmount} />}
        </>
      ),
      buttonsContent: <Buttons asset={asset} releasable={releasable} />,
    });
  // Made once and placed once: below the label on a narrow screen, at the right on a wider one.
  const rate = <AssetRewardsAPRBadge assetTicker={asset} />;
  return (
    <Card paddingSize="none">
      <ListItem
        icon={<CircleIcon emphasis="low" icon={Percentage} tone="positive" />}
        showNavigationHint
        spacingHorizontal={5}
        onPress={explain}
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{t('ADP.EARN')}</ListItem.LeftPrimaryLabel>
          {isNarrow && rate}
        </ListItem.Left>
        {!isNarrow && <ListItem.Right>{rate}</ListItem.Right>}
      </ListItem>
    </Card>
  );
}
