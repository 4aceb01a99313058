import { isUnifiedAssetClass } from '@frontend/trade-foundation';
import {
  isAwaitingOffer,
  useDisplayCurrency,
  useGetAssetInfoMap,
  useIsEquitiesEnabled,
  useIsForexEnabled,
  useTokenizedAssetsConfig,
} from '../../markets/markets';

/** A share can have the code of a coin, and the catalogue's record is the coin's. */
export function useCatalogueRecord(assetName: string, assetClass: string) {
  const { data: records } = useGetAssetInfoMap();
  const isListed = !isUnifiedAssetClass(assetClass) && records && Object.hasOwn(records, assetName);
  return isListed ? records[assetName] : undefined;
}

export function useHideAssetInfo(assetName: string, assetClass: string) {
  const record = useCatalogueRecord(assetName, assetClass);
  const isDisplayCurrency = useDisplayCurrency() === record?.asset;
  const isFiat = record?.subclass === 'fiat';
  const forex = useIsForexEnabled();
  const equities = useIsEquitiesEnabled();
  const tokenizedAssets = useTokenizedAssetsConfig();
  return {
    hideChart: isDisplayCurrency,
    hideBalanceIcon: !isDisplayCurrency,
    hideIndicator: isFiat && isDisplayCurrency,
    // Who holds a share must be able to sell it, also while it can't be read what else is offered.
    hideFooter:
      // Nothing is bought or sold for itself.
      isDisplayCurrency ||
      (isFiat && !forex.enabled) ||
      (assetClass === 'equity' && !equities.enabled && !isAwaitingOffer(equities)) ||
      (assetClass === 'tokenized_asset' && !tokenizedAssets.enabled && !tokenizedAssets.isLoading),
  };
}
