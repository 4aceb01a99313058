import type { BundleQuote } from '@frontend/cts-core';
import { getCommonAssetName } from '@frontend/formatting-core';
import { type AssetReference, isAssetClass } from '@frontend/trading-utils';
import type { BundleQuoteLeg, ReferenceBundle, UserBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { AssetBreakdownEntry } from './panelParams';
import { useReferenceBundle } from './useReferenceBundle';

type Allocations = ReferenceBundle['allocations'];

interface Mapped {
  tradeType?: 'buy' | 'sell';
  quote?: Pick<BundleQuote, 'spends' | 'receives'>;
}

const toEntry =
  (allocations: Allocations) =>
  ({ total, in_display, ...leg }: BundleQuoteLeg): AssetBreakdownEntry => {
    const asset = getCommonAssetName(leg.asset);
    const asset_class = isAssetClass(leg.asset_class) ? leg.asset_class : 'currency';
    return {
      asset: { asset, asset_class },
      amount: total,
      display: { amount: in_display.total, fee: in_display.fee, asset: in_display.asset },
      allocation: allocations
        .find((part) => part.asset.asset === asset && part.asset.asset_class === asset_class)
        ?.weight.toString(),
    };
  };

/** What an order buys or sells; without a quote, what the bundle is made of. */
export function toAssetBreakdown(
  allocations: Allocations,
  inputAsset: AssetReference | undefined,
  { tradeType, quote }: Mapped = {},
): AssetBreakdownEntry[] {
  if (quote) return (tradeType === 'buy' ? quote.receives : quote.spends).map(toEntry(allocations));
  return allocations.map(({ asset, weight }) => ({
    asset,
    amount: '0',
    display: { amount: '0', asset: inputAsset?.asset },
    allocation: weight.toString(),
  }));
}

/** What a holder can sell, which may be more than the bundle is made of now. */
export const toHeldBreakdown = ({
  holdings,
  total_value,
}: Pick<UserBundle, 'holdings' | 'total_value'>): AssetBreakdownEntry[] =>
  holdings.map(({ asset, asset_class, balance, value }) => ({
    asset: { asset, asset_class },
    amount: balance,
    display: { amount: value },
    // A bundle that is worth nothing has no shares to tell.
    allocation: Number(total_value) ? Decimal.div(value, total_value).mul(100).toFixed(2) : '0',
  }));

export function useBundleQuoteToAssetBreakdownMapper({
  symbol,
  inputAsset,
}: {
  symbol: string | undefined;
  inputAsset: AssetReference | undefined;
}) {
  const { data: bundle } = useReferenceBundle(symbol);
  return (mapped?: Mapped) => toAssetBreakdown(bundle?.allocations ?? [], inputAsset, mapped);
}

/** The number at the start of a text, as amounts come with signs and units. */
const leadingNumber = (text: string) => Number.parseFloat(text);

/** The largest first. Without a quote all amounts are zero, and the order stays the bundle's own. */
export function sortBreakdownAssetsByDisplayAmountOrWeight(
  entries: readonly AssetBreakdownEntry[],
): AssetBreakdownEntry[] {
  const keyOf = ({ display, allocation }: AssetBreakdownEntry) => {
    const key = leadingNumber(display.amount ?? allocation ?? '0');
    return Number.isNaN(key) ? Number.NEGATIVE_INFINITY : key;
  };
  return entries.toSorted((one, other) => {
    const [first, second] = [keyOf(one), keyOf(other)];
    return first === second ? 0 : second - first;
  });
}

/** Of a rebalancing: what was sold, and what was bought for it. */
export function separateSpendsAndReceives<Entry extends { amount: string }>(
  entries: readonly Entry[],
): { spends: Entry[]; receives: Entry[] } {
  return {
    spends: entries.filter(({ amount }) => leadingNumber(amount) < 0),
    receives: entries.filter(({ amount }) => leadingNumber(amount) > 0),
  };
}
