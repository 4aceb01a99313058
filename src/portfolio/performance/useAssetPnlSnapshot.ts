/*
 * Freezes the return on one asset as formatted text with its direction, for use after the holdings
 * themselves have changed.
 */
import { usePercentFormatter } from '@frontend/formatting-core';
import { isEqualAsset } from '@frontend/trade-foundation';
import type { AssetReference } from '@frontend/trading-utils';
import { useState } from 'react';
import { useLiveFigure } from '../../markets';
import { usePortfolioHoldings } from '../balances/usePortfolioHoldings';
import { getCostBasis, getUpnl } from '../balances/valuation';

/** The unrealised return on an asset as it stood at the first render, whatever is sold after. */
export function useAssetPnlSnapshot(asset: AssetReference) {
  const formatPercent = usePercentFormatter();
  const { holdings = [] } = usePortfolioHoldings();
  const held = holdings.filter((holding) => isEqualAsset(holding.asset, asset));
  const cost = getCostBasis(held);
  const upnl = useLiveFigure((prices) => getUpnl(held, prices));
  // The initialiser runs once per mount, so holdings and prices must be there by then; a different
  // asset needs a new mount. A missing or zero cost gives an empty text, which avoids dividing by
  // zero. A return of 30 on a cost of 200 formats 0.15.
  const [snapshot] = useState(() =>
    cost && upnl !== undefined
      ? { pnl: formatPercent(upnl / cost), isPositive: upnl > 0 }
      : { pnl: '', isPositive: false },
  );
  return snapshot;
}
