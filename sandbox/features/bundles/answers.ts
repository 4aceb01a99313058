import {
  getReferenceBundle,
  getReferenceBundles,
  getUserBundles,
  type ReferenceBundle,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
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
};

export const BUNDLES = Object.entries(WEIGHTS).map(
  ([symbol, weights]): ReferenceBundle => ({
    asset: symbol,
    status: 'tradable',
    allocations: Object.entries(weights).map(([name, weight]) => {
      const { asset, assetClass, subclass } = requireAsset(name);
      return { asset: { asset, asset_class: assetClass, subclass }, weight };
    }),
  }),
);

export const bundleAnswers = [
  // The ledger holds no bundles.
  answer(getUserBundles, () => []),
  answer(getReferenceBundles, () => BUNDLES),
  answer(getReferenceBundle, ({ path }) => {
    const bundle = BUNDLES.find(({ asset }) => asset === path.symbol);
    if (!bundle) throw new Refusal('Unknown bundle', { status: 404 });
    return bundle;
  }),
];
