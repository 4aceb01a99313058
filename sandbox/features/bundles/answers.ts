import {
  getReferenceBundle,
  getReferenceBundles,
  getUserBundles,
  type ReferenceBundle,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { requireAsset } from '../market/prices';

/** By the symbols under which the content service describes the bundles. */
const WEIGHTS: Record<string, Record<string, string>> = {
  TOP10: {
    BTC: '0.25',
    ETH: '0.2',
    SOL: '0.12',
    XRP: '0.1',
    ADA: '0.07',
    DOGE: '0.06',
    AVAX: '0.05',
    DOT: '0.05',
    LINK: '0.05',
    TRX: '0.05',
  },
  DEFI: { UNI: '0.4', AAVE: '0.35', LINK: '0.25' },
  STEADY: { USDC: '0.5', USDG: '0.3', BTC: '0.2' },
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
