/*
 * Chooses what an asset's page shows about futures: the open position, a notice of a lost
 * connection, a prediction card, or nothing. The checks run in that order and the first that fits
 * wins, so a known position is shown even after the session has ended.
 */
import { useTap } from '@frontend/app-core';
import { useGetFuturesAccountInfo } from '@frontend/futures-handlers';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useEffectEvent } from 'react';
import {
  hasFuturesSessionEnded$,
  useIsFuturesEnabled,
  usePosition,
} from '../../../markets/futures';
import type { PageAsset } from '../../assetView';

import { PredictCard } from '../predictions/PredictCard';
import { ASSET_PREDICTION_PRECISION } from '../predictions/payout';
import { StatusNotice } from '../status/StatusNotice';
import { FuturesPositionCard } from './FuturesPositionCard';

interface OfAsset {
  asset: PageAsset;
}

function AssetDetailPredictCard({ asset }: OfAsset) {
  const trackView = useEffectEvent(() =>
    trackingPlan.perpAssetCardViewed({
      assetName: asset.asset,
      displayedIn: 'assetDetail',
      flowType: 'predict',
    }),
  );
  // The empty list makes this one view per mount, and the effect event lets it read the asset
  // without being a dependency.
  useEffect(() => void trackView(), []);
  return <PredictCard asset={asset} displayedOn="assetDetail" />;
}

/** Who has no futures account has lost nothing. */
function LostConnection() {
  // With an infinite stale time, an answer already in the cache is not fetched again merely for
  // its age. Until there is an answer, no notice is shown.
  const { data } = useGetFuturesAccountInfo({ options: { staleTime: Number.POSITIVE_INFINITY } });
  return data?.has_account ? <StatusNotice isInset /> : null;
}

/** The customer's position in the asset; without one, what a prediction of its price could pay. */
export function FuturesInfo({ asset }: OfAsset) {
  const isEnabled = useIsFuturesEnabled();
  const isOutOfReach = useTap(hasFuturesSessionEnded$);
  const { position, isLoading } = usePosition(asset.asset);
  // Waiting here keeps the prediction card from appearing briefly before a position turns up.
  if (isLoading) return null;
  if (position) return <FuturesPositionCard asset={asset} />;
  if (isOutOfReach) return isEnabled ? <LostConnection /> : null;
  // Only assets with an entry of their own in the table can be predicted; `hasOwn` ignores
  // inherited names such as `toString`.
  const isPredictable = Object.hasOwn(ASSET_PREDICTION_PRECISION, asset.asset);
  return isEnabled && isPredictable ? <AssetDetailPredictCard asset={asset} /> : null;
}
