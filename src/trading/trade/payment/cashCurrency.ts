import { isRestrictedAgainst } from '@frontend/asset-catalog-search';
import { type AccountBalances, findPtlAsset, type PtlAssets } from '@frontend/cts-core';
import { isFiat } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';

interface Facts {
  displayCurrency: string;
  /** What customers of their country have, the likeliest first. */
  localCurrencies: readonly string[];
  /** Missing until they are read. */
  ptlAssets: PtlAssets | undefined;
  balances: AccountBalances | undefined;
}

function heldMoneyOf(balances: AccountBalances): string[] {
  const worthOf = (asset: AssetReference) => Number(balances.get(asset)?.amount_in_display ?? 0);
  return balances
    .keys()
    .filter((asset) => isFiat(asset) && worthOf(asset) > 0)
    .toSorted((one, other) => worthOf(other) - worthOf(one))
    .map(({ asset }) => asset);
}

/**
 * What a sale brings: the currency in which the customer sees values. Some have no market, and money
 * in them could go nowhere: then it is the one that the customer has most of, or else their
 * country's, which costs least to bring in and out.
 */
export function chooseCashCurrency(
  sold: readonly AssetReference[],
  { displayCurrency, localCurrencies, ptlAssets, balances }: Facts,
): string {
  const hasMarket = (code: string) => {
    const listed = findPtlAsset(ptlAssets, code);
    const isBarred = (one: AssetReference) =>
      one.asset === code ||
      isRestrictedAgainst(listed, one) ||
      isRestrictedAgainst(findPtlAsset(ptlAssets, one.asset, one.asset_class), {
        asset: code,
        asset_class: 'currency',
      });
    return listed?.status === 'tradable' && !sold.some(isBarred);
  };
  if (!ptlAssets || hasMarket(displayCurrency)) return displayCurrency;
  const others = [...(balances ? heldMoneyOf(balances) : []), ...localCurrencies, 'USD', 'EUR'];
  return others.find(hasMarket) ?? displayCurrency;
}
