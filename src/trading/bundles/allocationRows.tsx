/*
 * Draws the rows of a bundle's assets in three forms: with the customer's balances, with the drift
 * from the target, and with the plain weight. The first two share `BaseAssetAllocationListItem`,
 * which writes target and actual weight under the name, and differ in what they put on the right.
 * Pressing a row opens the asset's own page.
 */
import type { Tone } from '@frontend/design-system-core';
import { ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  useAssetFormatter,
  usePercentFormatter,
  useQuoteAssetFormatter,
} from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { Decimal } from 'decimal.js';
import { memo, type ReactNode } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { AssetRow } from '../../markets/markets';

interface Weights {
  asset: AssetReference;
  /** As fractions of the bundle. */
  targetWeight: number | string;
  actualWeight: number | string;
}

function useOpenAsset({ asset, asset_class }: AssetReference) {
  const navigation = useRootNavigation();
  return () => navigation.push('Asset', { assetName: asset, assetClass: asset_class });
}

/** By what is shown: a difference too small to read is none. */
function toneOfWeight(target: string, actual: string, isAbove: boolean): Tone {
  // The printed texts are compared, not the numbers. If 0.25 and 0.250001 print alike, the tone
  // stays neutral although the second is larger.
  if (target === actual) return 'neutral';
  return isAbove ? 'positive' : 'negative';
}

export const BaseAssetAllocationListItem = memo(function BaseAssetAllocationListItem({
  asset,
  targetWeight,
  actualWeight,
  rightContent,
}: Weights & { rightContent: ReactNode }) {
  const formatPercent = usePercentFormatter({ decimals: 'long' });
  const target = formatPercent(Number(targetWeight));
  const actual = formatPercent(Number(actualWeight));
  // Which side the weight is on comes from the raw numbers: a target of 0.25 and an actual weight
  // of 0.3 give 'positive', if the two print differently.
  const tone = toneOfWeight(target, actual, Number(actualWeight) > Number(targetWeight));
  return (
    <AssetRow
      asset={asset}
      onPress={useOpenAsset(asset)}
      right={rightContent}
      spacingHorizontal={0}
      subtitle={
        <Text tone="neutral" type="body3">
          {target}
          <Text tone={tone} type="body3">{`/${actual}`}</Text>
        </Text>
      }
    />
  );
});

export interface Balances {
  preferredCurrencyBalance: string;
  /**
   * Undefined shows as a dash. The text '0' is not empty, so it is formatted as an amount.
   */
  assetBalance: string | undefined;
}

/** Value over amount. */
export function BalanceCell({
  asset,
  preferredCurrencyBalance,
  assetBalance,
}: Balances & { asset: AssetReference }) {
  const formatValue = useQuoteAssetFormatter({ isOwn: true });
  const formatAmount = useAssetFormatter(asset, { smallNumber: 'significantDigits', isOwn: true });
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>
        {formatValue(preferredCurrencyBalance)}
      </ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel>
        {assetBalance ? formatAmount(assetBalance) : '-'}
      </ListItem.SecondaryLabel>
    </ListItem.Right>
  );
}

/**
 * The weights go to the subtitle and the balances to the cell on the right. The spread passes the
 * weights to `BalanceCell` too, which doesn't read them.
 */
export const AssetBalancesListItem = ({ asset, ...props }: Weights & Balances) => (
  <BaseAssetAllocationListItem
    actualWeight={props.actualWeight}
    asset={asset}
    rightContent={<BalanceCell asset={asset} {...props} />}
    targetWeight={props.targetWeight}
  />
);

/** How far an asset is from its target: what the next rebalancing evens out. */
export function AutoRebalanceAllocationListItem({ targetWeight, actualWeight, ...props }: Weights) {
  const formatPercent = usePercentFormatter({ decimals: 'long' });
  // A weight of zero on either side counts as unknown, and the formatter then gets undefined in
  // place of a drift.
  const isKnown = Number(targetWeight) !== 0 && Number(actualWeight) !== 0;
  // Decimal arithmetic keeps the difference exact: 0.3 less 0.25 is 0.05 here, where plain numbers
  // give 0.04999999999999999. Above the target it is positive, below it negative.
  const drift = isKnown ? Decimal.sub(actualWeight, targetWeight).toNumber() : undefined;
  return (
    <BaseAssetAllocationListItem
      {...props}
      actualWeight={actualWeight}
      rightContent={<ListItem.RightPrimaryLabel>{formatPercent(drift)}</ListItem.RightPrimaryLabel>}
      targetWeight={targetWeight}
    />
  );
}

export function DefaultAssetAllocationListItem({
  asset,
  weight,
}: {
  asset: AssetReference;
  /** In per cent. */
  weight: number | string;
}) {
  // The formatter takes fractions, as in the rows above, but this weight comes in per cent. It is
  // divided by 100 first, so 25 goes in as 0.25.
  const formatPercent = usePercentFormatter({ decimals: 'narrow' });
  return (
    <AssetRow
      asset={asset}
      onPress={useOpenAsset(asset)}
      right={
        <ListItem.RightPrimaryLabel>
          {formatPercent(Number(weight) / 100)}
        </ListItem.RightPrimaryLabel>
      }
      spacingHorizontal={0}
      subtitle={asset.asset}
    />
  );
}
