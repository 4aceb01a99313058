/*
 * Builds the reference bundles once, as the module loads, by joining a table of weights with the
 * asset details from requireAsset. withoutAssets derives a reduced bundle from one of them and
 * leaves the original as it was.
 */
import type { ReferenceBundle } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { MORE_BUNDLES } from '../../seeds/realSize';
import { requireAsset } from '../market/prices';

/** In per cent, by the symbols under which the content service describes the bundles. */
const WEIGHTS: Record<string, Record<string, string>> = {
  TOP10: {
    BTC: '25',
    ETH: '20',
    SOL: '12',
    XRP: '10',
    ADA: '7',
    DOGE: '6',
    AVAX: '5',
    DOT: '5',
    LINK: '5',
    TRX: '5',
  },
  DEFI: { UNI: '40', AAVE: '35', LINK: '25' },
  STEADY: { USDC: '50', USDG: '30', BTC: '20' },
  MAKERS: { ALDV: '30', QTRA: '30', EMLN: '20', LMNO: '20' },
  MAKERSX: { ALDVx: '40', QTRAx: '40', EMLNx: '20' },
  ...Object.fromEntries(
    MORE_BUNDLES.map(({ symbol, coins }) => [
      symbol,
      Object.fromEntries(coins.map((coin) => [coin, '10'])),
    ]),
  ),
};

/**
 * A bundle that isn't named here has an undefined risk rating.
 */
const RISKS: Record<string, ReferenceBundle['risk_rating']> = { MAKERS: 'medium', MAKERSX: 'high' };

export const BUNDLES = Object.entries(WEIGHTS).map(
  ([symbol, weights]): ReferenceBundle => ({
    asset: symbol,
    status: 'tradable',
    rebalance_interval: 'month',
    risk_rating: RISKS[symbol],
    allocations: Object.entries(weights).map(([name, weight]) => {
      const { asset, assetClass, subclass } = requireAsset(name);
      return { asset: { asset, asset_class: assetClass, subclass }, weight };
    }),
  }),
);

/** What is left out gives its share to the others. With nothing left, a bundle can still be sold. */
export function withoutAssets(
  bundle: ReferenceBundle,
  leftOut: readonly string[],
): ReferenceBundle {
  // DEFI without LINK keeps 40 and 35 of a total of 75, which become 53.3333 and 46.6667. Rounding
  // to four places can leave the sum slightly off 100.
  const kept = bundle.allocations.filter(({ asset }) => !leftOut.includes(asset.asset));
  if (kept.length === bundle.allocations.length) return bundle;
  // The leading 0 gives the sum a value when nothing is kept. No division follows then, as there
  // is nothing to map.
  const total = Decimal.sum(0, ...kept.map(({ weight }) => weight));
  return {
    ...bundle,
    allocations: kept.map(({ asset, weight }) => ({
      asset,
      weight: Decimal.div(weight, total).mul(100).toDecimalPlaces(4).toFixed(),
    })),
  };
}
