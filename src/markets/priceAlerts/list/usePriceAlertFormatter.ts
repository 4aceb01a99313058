/*
 * Gathers what a row needs to show an alert: the parts that `readTrigger` takes from it, a price
 * formatter for its quote currency, and a name for its base asset. Where the asset isn't in the
 * store or has no name, the base itself serves as the name.
 */
import { usePriceFormatter } from '@frontend/formatting-core';
import type { MarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { assetSelector, type StateWithAssets } from '../../../base/appLoading';
import { assetNameForAsset } from '../../markets';
import { readTrigger } from '../trigger';

export function usePriceAlertFormatter(alert: MarketAlertTrigger) {
  const trigger = readTrigger(alert);
  const { base, quote } = trigger;
  const asset = useSelector((state: StateWithAssets) => assetSelector(state, { assetName: base }));
  const priceFormatter = usePriceFormatter(quote);
  return { ...trigger, priceFormatter, baseAssetName: (asset && assetNameForAsset(asset)) || base };
}
