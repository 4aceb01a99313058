/*
 * Works out the return on one asset from its cost and the live price, and formats it as an amount
 * and a percentage. The holdings give the cost, and the live figure gives the gain.
 */
import { usePercentFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import { useLiveFigure } from '../markets';
import { usePortfolioHoldings } from './usePortfolioHoldings';
import { getCostBasis, getUpnl } from './valuation';

/** The unrealised return on one asset, at the live price. Its texts are empty without a known cost. */
export function useGetAssetPnL({ asset, assetClass }: { asset: string; assetClass: string }) {
  const formatAmount = useQuoteAssetFormatter({ sign: 'exceptZero' });
  const formatPercent = usePercentFormatter({ decimals: 'long' });
  const { holdings = [] } = usePortfolioHoldings();
  // Stays a list, as the valuation functions take one; an asset that isn't held gives an empty
  // list.
  const held = holdings.filter((one) =>
    isEqualAsset(one.asset, { asset, asset_class: assetClass }),
  );
  const costBasis = getCostBasis(held);
  const value = useLiveFigure((prices) => getUpnl(held, prices));
  // A cost of 0 counts as unknown too, which keeps the division below from dividing by zero. A
  // gain of 0 is known and gets its texts, but isn't positive. With a gain of 5 on a cost of 50,
  // the percentage is formatted from 0.1.
  const isKnown = costBasis && value !== undefined;
  return {
    upnl: isKnown ? formatAmount(value) : '',
    upnlPercentage: isKnown ? formatPercent(value / costBasis) : '',
    isPositive: Boolean(isKnown && value > 0),
    value,
    costBasis,
  };
}
