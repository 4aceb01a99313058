import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useEffect, useEffectEvent } from 'react';
import { useIsFuturesEnabled, usePosition } from '../../../markets/futures';
import type { PageAsset } from '../../assetView';

import { PredictCard } from '../predictions/PredictCard';
import { ASSET_PREDICTION_PRECISION } from '../predictions/payout';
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
  useEffect(() => void trackView(), []);
  return <PredictCard asset={asset} displayedOn="assetDetail" />;
}

/** The customer's position in the asset; without one, what a prediction of its price could pay. */
export function FuturesInfo({ asset }: OfAsset) {
  const isEnabled = useIsFuturesEnabled();
  const { position, isLoading } = usePosition(asset.asset);
  if (isLoading) return null;
  if (position) return <FuturesPositionCard asset={asset} />;
  const isPredictable = Object.hasOwn(ASSET_PREDICTION_PRECISION, asset.asset);
  return isEnabled && isPredictable ? <AssetDetailPredictCard asset={asset} /> : null;
}
