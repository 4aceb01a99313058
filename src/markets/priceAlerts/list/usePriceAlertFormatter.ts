import { parseDecimal, useAssetFormatter } from '@frontend/formatting-core';
import type { MarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { assetNameForAsset, assetSelector, type StateWithAssets } from '../../markets';
import { readTrigger } from '../trigger';

const CENTS = 2;

export function usePriceAlertFormatter(alert: MarketAlertTrigger) {
  const trigger = readTrigger(alert);
  const { base, quote, alertTriggerPrice } = trigger;
  const asset = useSelector((state: StateWithAssets) => assetSelector(state, { assetName: base }));
  // An alert at 0.2134 must not read as one at 0.21.
  const places = parseDecimal(alertTriggerPrice)?.decimalPlaces() ?? 0;
  const priceFormatter = useAssetFormatter(quote, places > CENTS ? { decimals: places } : {});
  return { ...trigger, priceFormatter, baseAssetName: (asset && assetNameForAsset(asset)) || base };
}
