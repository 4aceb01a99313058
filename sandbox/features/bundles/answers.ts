/*
 * Answers which bundles are on offer and which the customer holds, and takes a held bundle apart.
 * The offer is worked out for each reader, and holdings are valued at each request in the currency
 * asked for. Taking apart records a release under the request id, and both a repeat and the later
 * question whether it is done look for that record.
 */
import {
  getRecommendedReferenceBundles,
  getReferenceBundle,
  getReferenceBundles,
  getUnbundling,
  getUserBundle,
  getUserBundles,
  unbundle,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { requireAsset } from '../market/prices';
import { addRelease, freeBundleOf, releasesOf } from '../portfolio/bundled';
import { readBundles } from '../portfolio/valuation';
import { bundleFor, bundlesFor, readerOf } from './offer';
import { isIn } from './situations';

const userBundlesOf = ({ world, customer, query }: CustomerCall) =>
  readBundles(world, customer, requireAsset(query.quote_asset || customer.currency)).map(
    ({ id, parts, total_value }) => ({
      asset: id,
      total_value,
      holdings: parts.map(({ asset, amount, value }) => ({
        asset: asset.asset,
        asset_class: asset.assetClass,
        balance: amount.toFixed(),
        value: value.toFixed(),
      })),
    }),
  );

export const bundleAnswers = [
  answer(getUserBundles, userBundlesOf),
  answer(getUserBundle, (call) => {
    const held = userBundlesOf(call).find(({ asset }) => asset === call.path.symbol);
    // A bundle that is not held is answered as empty, not refused, whatever the symbol.
    return held ?? { asset: call.path.symbol ?? '', total_value: '0', holdings: [] };
  }),
  answer(getReferenceBundles, (call) => bundlesFor(readerOf(call))),
  answer(getRecommendedReferenceBundles, (call) => ({
    risk_rating: 'medium' as const,
    bundles: bundlesFor(call).filter((bundle) => bundle.risk_rating === 'medium'),
  })),
  answer(getReferenceBundle, (call) => bundleFor(readerOf(call), call.path.symbol)),
  answer(unbundle, (call) => {
    const { world, customer, path, body } = call;
    const symbol = path.symbol ?? '';
    const requestId = String(body.request_id ?? '');
    // The id is the only thing that tells a repeat from a new request.
    if (!requestId) throw new Refusal('Invalid arguments', { field: 'request_id' });
    // A repeat changes nothing.
    if (releasesOf(world, customer).some((release) => release.requestId === requestId)) {
      return { is_done: true };
    }
    // Checked after the repeat, so a release that was made before the pause is still reported as
    // done.
    if (isIn(call, 'unbundlingPaused')) throw new Refusal('Temporarily unavailable');
    // Once released, the coins are no longer free in the bundle. Without the check for a repeat
    // above, a second call would end here in a refusal.
    const legs = freeBundleOf(world, customer, symbol);
    if (legs.length === 0) throw new Refusal('Insufficient funds', { field: symbol });
    addRelease(world, customer, { requestId, symbol, legs });
    return { is_done: true };
  }),
  answer(getUnbundling, ({ world, customer, path }) => ({
    is_done: releasesOf(world, customer).some(({ requestId }) => requestId === path.requestId),
  })),
];
