/*
 * Shows the assets of a bundle order in sheets, in one list or, for a rebalancing, as what was
 * given up and what was received. The panels take their entries from the route's parameters and
 * fetch no quote themselves, so whoever navigates here decides what is listed.
 * `BundleBreakdownContent` sorts and draws a single list, `BundleRebalanceBreakdownPanel` draws
 * two groups in the order given, and both render their rows with `Entry`.
 */
import { InfoSheet, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { getAssetKey } from '@frontend/trading-utils';
import { useRouteParams } from '../../../base/navigation';
import { AssetRow, useAssetName } from '../../../markets/markets';
import {
  type AssetBreakdownEntry,
  separateSpendsAndReceives,
  sortBreakdownAssetsByDisplayAmountOrWeight,
} from '../../trade';

import { useTranslation } from '../texts';

/**
 * Has two forms: with `isWeightOnly` the share stands alone on the right, otherwise the worth
 * does, with the asset's amount as subtitle and the fee below.
 */
function Entry({ entry, isWeightOnly }: { entry: AssetBreakdownEntry; isWeightOnly?: boolean }) {
  const { t } = useTranslation();
  const { asset, amount, display, allocation } = entry;
  // The sign is dropped because a rebalancing marks what was sold with a negative amount, and the
  // group's heading already says so: -0.5 reads as 0.5.
  const formatAmount = useAssetFormatter(asset, { decimals: 'asset', sign: 'never' });
  const formatWorth = useAssetFormatter(display.asset ?? null, { sign: 'never' });
  const formatWeight = usePercentFormatter({ decimals: 'narrow' });
  // Allocations are percentages in text while the formatter takes a fraction, so "40" becomes 0.4.
  // An asset without an allocation gets a blank, not 0%, since its weight isn't known.
  const weight = allocation === undefined ? '' : formatWeight(Number(allocation) / 100);
  // The fee is compared as a number because it arrives as text, and "0.00" should hide the line
  // just as "0" does.
  return (
    <AssetRow
      asset={asset}
      right={
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>
            {isWeightOnly ? weight : formatWorth(display.amount)}
          </ListItem.RightPrimaryLabel>
          {!isWeightOnly && display.fee !== undefined && Number(display.fee) !== 0 && (
            <ListItem.SecondaryLabel>
              {t('BUNDLES_V2.QUOTE_DETAILS.FEE', { amount: formatWorth(display.fee) })}
            </ListItem.SecondaryLabel>
          )}
        </ListItem.Right>
      }
      spacingHorizontal={0}
      subtitle={isWeightOnly ? undefined : formatAmount(amount)}
    />
  );
}

interface BundleBreakdownContentProps {
  navbarTitle: string;
  title: string;
  subtitle?: string;
  data: readonly AssetBreakdownEntry[];
  showWeightingOnly?: boolean;
}

/** An order's assets, the largest first. */
export const BundleBreakdownContent = ({
  navbarTitle,
  title,
  subtitle,
  data,
  showWeightingOnly,
}: BundleBreakdownContentProps) => (
  <InfoSheet body={subtitle} testID="BundleBreakdown" title={title}>
    <Layout aria-label={navbarTitle}>
      {sortBreakdownAssetsByDisplayAmountOrWeight(data).map((entry) => (
        <Entry key={getAssetKey(entry.asset)} entry={entry} isWeightOnly={showWeightingOnly} />
      ))}
    </Layout>
  </InfoSheet>
);

/**
 * The route's parameters are spread straight into the props, so the two shapes have to stay in
 * step: renaming a prop means changing the callers that navigate here.
 */
export const BundleQuoteDetailsPanel = () => (
  <BundleBreakdownContent {...useRouteParams<'BundleQuoteDetailsPanel'>()} />
);

/**
 * Serves an order that has no quote yet, hence weights in place of sums. The disclaimer goes with
 * a buy and is left out for a sale.
 */
export function BundleCompositionDetailsPanel() {
  const { t } = useTranslation();
  const { data, symbol, tradeType } = useRouteParams<'BundleCompositionDetailsPanel'>();
  const name = useAssetName({ asset: symbol, asset_class: 'bundle' }) ?? symbol;
  return (
    <BundleBreakdownContent
      data={data}
      navbarTitle={t('BUNDLES_V2.QUOTE_DETAILS.ORDER_DETAILS', { symbol })}
      showWeightingOnly
      subtitle={tradeType === 'buy' ? t('BUNDLES_V2.COMPOSITION_DETAILS.DISCLAIMER') : undefined}
      title={t('BUNDLES_V2.COMPOSITION_DETAILS.TITLE', { name })}
    />
  );
}

export function BundleRebalanceBreakdownPanel({
  symbol,
  spends,
  receives,
}: {
  symbol: string;
  spends: readonly AssetBreakdownEntry[];
  receives: readonly AssetBreakdownEntry[];
}) {
  const { t } = useTranslation();
  // Keyed by the same words that end the translation keys, so one `side` picks both the entries
  // and the heading. A side without entries loses its heading too.
  const groups = { SPENDS: spends, RECEIVES: receives };
  const name = useAssetName({ asset: symbol, asset_class: 'bundle' }) ?? symbol;
  return (
    <InfoSheet title={t('BUNDLES_V2.QUOTE_DETAILS.REBALANCE.TITLE', { name })}>
      {(['SPENDS', 'RECEIVES'] as const).map(
        (side) =>
          groups[side].length > 0 && (
            <Layout key={side}>
              <Text accessibilityRole="header" type="label1">
                {t(`BUNDLES_V2.QUOTE_DETAILS.REBALANCE.${side}`)}
              </Text>
              {groups[side].map((entry) => (
                <Entry key={getAssetKey(entry.asset)} entry={entry} />
              ))}
            </Layout>
          ),
      )}
    </InfoSheet>
  );
}

export function BundleBreakdownPanel() {
  const { tradeType, symbol, ...content } = useRouteParams<'BundleBreakdownPanel'>();
  if (tradeType !== 'rebalance') return <BundleBreakdownContent {...content} />;
  // Sorted before the split, because the rebalance panel doesn't sort its groups; the other branch
  // leaves sorting to `BundleBreakdownContent`.
  const data = sortBreakdownAssetsByDisplayAmountOrWeight(content.data);
  return <BundleRebalanceBreakdownPanel symbol={symbol} {...separateSpendsAndReceives(data)} />;
}
