/*
 * Decides which cards a share sheet offers, and in what order. The hooks read live figures of the
 * customer and turn them into lists of an id and a component.
 */
import { useMemo } from 'react';
import { useGetAssetPnL } from '../../markets/balances';
import type { PageAsset } from '../../trading/assetView';

import { AssetChartShareCard, AssetPnlShareCard, IpoShareCard } from './cards/assetCards';
import {
  PortfolioAthShareCard,
  PortfolioUnrealizedReturnShareCard,
  PortfolioValueShareCard,
} from './cards/portfolioCards';
import { usePortfolioAthSnapshot } from './data/usePortfolioSnapshots';
import type { AssetShareType } from './feature';

const IPO = { id: 'asset-ipo', component: IpoShareCard };
const CHART = { id: 'asset-chart', component: AssetChartShareCard };
const PNL = { id: 'asset-pnl', component: AssetPnlShareCard };

/** What was asked for comes first; without a position there is no return to tell of. */
export function getAssetShareCards(upnl: string, shareType: AssetShareType) {
  // Comes before the look at the return, so an IPO has its one card whether or not something is
  // held.
  if (shareType === 'ipo-details') return [IPO];
  // A new array on each call, so reversing it in place changes no shared list. With "+$5" and
  // "asset-pnl", chart and return become return and chart; with an empty return, the chart alone
  // stays as it is.
  const cards = upnl === '' ? [CHART] : [CHART, PNL];
  return shareType === 'asset-pnl' ? cards.reverse() : cards;
}

export function useAssetShareCards({ asset, asset_class }: PageAsset, shareType: AssetShareType) {
  const { upnl } = useGetAssetPnL({ asset, assetClass: asset_class });
  // The return follows the live price, but the list is rebuilt only when its formatted text or the
  // type changes.
  return useMemo(() => getAssetShareCards(upnl, shareType), [upnl, shareType]);
}

const ATH = { id: 'portfolio-ath', component: PortfolioAthShareCard };
const VALUE = { id: 'portfolio-value', component: PortfolioValueShareCard };
const RETURN = {
  id: 'portfolio-unrealized-return',
  component: PortfolioUnrealizedReturnShareCard,
};

export function usePortfolioShareCards() {
  const { isAllTimeHigh } = usePortfolioAthSnapshot();
  // The card for the high leads while the high lasts, and drops out after it.
  return isAllTimeHigh ? [ATH, VALUE, RETURN] : [VALUE, RETURN];
}
