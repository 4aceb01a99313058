/*
 * Reduces a list of trades to the distinct assets they were about. `toTradeLegs` cuts transactions
 * down to two references, `getTradedLeg` picks one of them, and a map keyed by asset removes
 * repeats.
 */
import { isBundle, isTokenizedAsset } from '@frontend/trade-foundation';
import { type AssetReference, getAssetKey } from '@frontend/trading-utils';
import type { ConsolidatedTransaction } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { useGetAssetDetail } from '../../launchpad';

export interface TradeLegs {
  spend: AssetReference;
  receive: AssetReference;
}

/**
 * Returns a list so that `flatMap` can drop a transaction that lacks one of its sides.
 */
export const toTradeLegs = ({ spend, receive }: ConsolidatedTransaction): TradeLegs[] =>
  spend && receive
    ? [{ spend: toReference(spend.amount), receive: toReference(receive.amount) }]
    : [];

const toReference = (leg: { asset: string; class: string }) =>
  ({ asset: leg.asset, asset_class: leg.class }) as AssetReference;

type IsVirtual = (asset: string) => boolean | undefined;

/** The side that the trade was about, as opposed to the money. */
function getTradedLeg({ spend, receive }: TradeLegs, isVirtual: IsVirtual): AssetReference {
  // A bundle on either side wins, and the received one is looked at first.
  const bundle = [receive, spend].find((leg) => isBundle(leg));
  if (bundle) return bundle;
  // BTC sold for USD gives BTC, USD spent on BTC gives BTC, and BTC swapped for ETH gives ETH, the
  // side received. An unknown asset counts as not virtual.
  const isSale = isVirtual(spend.asset) && !isVirtual(receive.asset);
  return isSale && !isTokenizedAsset(receive) ? spend : receive;
}

export function getUniqueAssets(
  trades: readonly TradeLegs[],
  isVirtual: IsVirtual,
): AssetReference[] {
  const legs = trades.map((trade) => getTradedLeg(trade, isVirtual));
  return [
    ...new Map(
      legs.map(({ asset, asset_class }) => [
        getAssetKey({ asset, asset_class }),
        { asset, asset_class },
      ]),
    ).values(),
  ];
}

export function useGetUniqueAssets(trades: readonly TradeLegs[]): AssetReference[] {
  const { getAssetDetail, hasLoaded } = useGetAssetDetail();
  // Stays empty until the details have loaded, because without them a sale would be taken for a
  // purchase of the money received.
  return useMemo(
    () => (hasLoaded ? getUniqueAssets(trades, (asset) => getAssetDetail(asset)?.virtual) : []),
    [trades, getAssetDetail, hasLoaded],
  );
}
