import { type Flow, flow$, useTap } from '@frontend/app-core';
import { type FormattableAsset, isAsset, nameOf } from '@frontend/formatting-core';
import { useDisplayCurrency } from './displayCurrency';
import type { AssetPriceInfo } from './priceInfo';
import { priceConversionPath$, pricesStore$ } from './pricesStore';
import { getUSDGRepresentationDetails } from './usdg';
import { useTickerSubscriptions } from './useTickerSubscriptions';

const peggedPrice$ = flow$(
  (): AssetPriceInfo => ({
    price: 1,
    change: 0,
    high: 1,
    low: 1,
    last: 1,
    percentChangeStyle: 'neutral',
  }),
);
const nothing$ = flow$(() => undefined);

/** Follows the asset's markets while the screen is shown; a tick does not render the caller. */
export function useAssetPriceInfoObservable(
  asset: FormattableAsset | null | undefined,
  quote?: FormattableAsset,
): Flow<AssetPriceInfo | undefined> {
  const displayCurrency = useDisplayCurrency();
  const key = asset && (quote ? `${nameOf(asset)}/${nameOf(quote)}` : nameOf(asset));
  const assetClass = isAsset(asset) ? asset.asset_class : undefined;
  const path = useTap(key ? priceConversionPath$(key, assetClass) : nothing$);
  useTickerSubscriptions(path?.map(({ symbol }) => symbol) ?? []);

  const { isPeggedToUSD } = getUSDGRepresentationDetails({ asset, displayCurrency });
  // The peg is to the dollar: against another quote, USDG has a price like any coin.
  if (isPeggedToUSD && nameOf(quote ?? displayCurrency) === displayCurrency) return peggedPrice$;
  return key ? pricesStore$(key, assetClass) : nothing$;
}

/** The live price in the quote, else in the customer's currency; nothing while it is not known. */
export const useAssetPriceInfo = (
  asset: FormattableAsset | null | undefined,
  quote?: FormattableAsset,
): AssetPriceInfo | undefined => useTap(useAssetPriceInfoObservable(asset, quote));
