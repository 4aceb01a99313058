import { flow$, useTap } from '@frontend/app-core';
import { futuresStore$ } from '../../futures/futuresState';
import { ASSET_PREDICTION_PRECISION } from './payout';

const held$ = flow$(() => futuresStore$.positions.get().map(({ base }) => base));

/** What can be predicted, without the assets in which the customer has a position already. */
export function useAvailablePredictionAssets() {
  const held = useTap(held$);
  return Object.keys(ASSET_PREDICTION_PRECISION)
    .filter((asset) => !held.includes(asset))
    .map((asset) => ({ asset, asset_class: 'currency' as const }));
}
