/*
 * Reduces the balances to the references that can be sold, judging each by its asset class, the
 * feature switches and the lists of tradable assets and bundles. It is a pure function, so all
 * facts have to be loaded before the call.
 */
import { parseDecimal } from '@frontend/formatting-core';
import type { AssetMap, AssetReference } from '@frontend/trading-utils';

interface Tradable {
  status?: string;
}

export interface SellFacts {
  balances: Pick<AssetMap<{ amount?: string; amount_in_display?: string }>, 'get' | 'keys'>;
  isEquitiesEnabled: boolean;
  isBundlesEnabled: boolean;
  canTradeTokenizedEquities: boolean;
  ptlAssets: Readonly<Record<string, Tradable | undefined>> | undefined;
  ptlBundles: Pick<AssetMap<Tradable>, 'get'> | undefined;
}

/**
 * Comparing with false makes an amount that yields no decimal count as empty: "0.5" passes, while
 * "0.00000000" and a missing amount do not.
 */
const isSome = (amount: string | undefined) => parseDecimal(amount ?? '')?.isZero() === false;
const isTradable = (entry: Tradable | undefined) => entry?.status === 'tradable';

/** The holdings that are not empty and can be traded now, in the order of the balances. */
export function filterSellableAssets({
  balances,
  ptlAssets,
  ptlBundles,
  ...switches
}: SellFacts): AssetReference[] {
  return balances.keys().filter((reference) => {
    const { amount, amount_in_display } = balances.get(reference) ?? {};
    // Equities ignore this value, so they can be listed while ptlAssets is undefined.
    const tradesInstantly = isTradable(ptlAssets?.[reference.asset]) && isSome(amount);
    switch (reference.asset_class) {
      case 'currency':
        return tradesInstantly;
      case 'tokenized_asset':
        return switches.canTradeTokenizedEquities && tradesInstantly;
      case 'equity':
        return switches.isEquitiesEnabled && isSome(amount);
      case 'bundle':
        // Bundles are judged by their worth in the display currency, not by amount.
        return (
          switches.isBundlesEnabled &&
          isTradable(ptlBundles?.get(reference)) &&
          isSome(amount_in_display)
        );
      // A class not named above, such as futures_contract, is never offered.
      default:
        return false;
    }
  });
}
