import { useTap } from '@frontend/app-core';
import { hasFuturesSessionEnded$ } from '../../../markets/futures';
import { useFuturesPositionsObservable } from '../positions/livePositions';
import { ASSET_PREDICTION_PRECISION } from './payout';

/** What can be predicted, without the assets in which the customer has, or may have, a position. */
export function useAvailablePredictionAssets() {
  const held = useTap(useFuturesPositionsObservable().heldAssetsWithPositions$);
  const isOutOfReach = useTap(hasFuturesSessionEnded$);
  if (isOutOfReach) return [];
  return Object.keys(ASSET_PREDICTION_PRECISION)
    .filter((asset) => !held.includes(asset))
    .map((asset) => ({ asset, asset_class: 'currency' as const }));
}
