import { fromObservableStore$ } from '@frontend/app-core';
import { equityTickersStore$ } from '@frontend/monorepo-websocket-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { getEquitySymbol } from '../equities/equitySymbols';
import { pricesStore$ } from './pricesStore';

const equityTickers$ = fromObservableStore$(equityTickersStore$.tickers);

function changeOfShare(asset: string, read: 'get' | 'peek') {
  const percent = equityTickers$[read]()[getEquitySymbol(asset)]?.change_pct;
  return percent === undefined ? undefined : percent / 100;
}

/** The change of the day as a fraction, read with `get` to follow it. A share has its own ticker. */
export function changeOfAsset(
  { asset, asset_class }: Pick<AssetReference, 'asset' | 'asset_class'>,
  read: 'get' | 'peek',
): { change: number } | undefined {
  const change =
    asset_class === 'equity' ? changeOfShare(asset, read) : pricesStore$(asset)[read]()?.change;
  return change === undefined ? undefined : { change };
}
