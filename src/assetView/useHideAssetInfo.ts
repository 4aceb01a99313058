/*
 * Decides which parts of an asset's page are hidden, from the catalogue's record, the display
 * currency and the markets that are switched on. Classes that count as unified get no record, so
 * the rules for fiat don't apply to them.
 */
import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import { useSelector } from 'react-redux';
import {
  assetSelector,
  type StateWithAssets,
  useDisplayCurrency,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../markets';
import { useIsForexEnabled } from '../trade/define/experiments';

/** A share can have the code of a coin, and the catalogue's record is the coin's. */
export const useCatalogueRecord = (assetName: string, assetClass: string) =>
  useSelector((state: StateWithAssets) =>
    isUnifiedAssetClass(assetClass) ? undefined : assetSelector(state, { assetName }),
  );

export function useHideAssetInfo(assetName: string, assetClass: string) {
  const record = useCatalogueRecord(assetName, assetClass);
  const isDisplayCurrency = useDisplayCurrency() === record?.asset;
  // False without a record. With forex off, a fiat asset loses its footer whether or not it is the
  // display currency; the chart depends on the display currency alone.
  const isFiat = record?.subclass === 'fiat';
  const forex = useIsForexEnabled();
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  return {
    hideChart: isDisplayCurrency,
    hideBalanceIcon: !isDisplayCurrency,
    hideIndicator: isFiat && isDisplayCurrency,
    hideFooter:
      (isFiat && !forex.enabled) ||
      (assetClass === 'equity' && !equities.enabled) ||
      (assetClass === 'tokenized_asset' && !tokenizedAssets.enabled),
  };
}
