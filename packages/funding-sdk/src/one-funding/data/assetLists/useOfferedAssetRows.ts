import { FundingMode } from '../../../core/constants';
import { getBig } from '../../../core/utils';
import { useFundingSDKAssetsMap } from '../../context';
import { useOneFundingEntrypointDescriptor } from '../../context/useOneFundingEntrypointDescriptor';
import { useUserCountryCurrency } from '../limits/accountFacts';
import { type AssetListRow, sortFnForAssetSearchList } from './assetListOrder';
import { useAssetListAssets } from './useAssetListAssets';

/** What the flow's entry allows. Nothing while it is on its way. */
export function useOfferedAssetRows(mode: FundingMode): AssetListRow[] | undefined {
  const entry = useOneFundingEntrypointDescriptor().entrypointDescriptor?.type;
  const { userCountryCurrency } = useUserCountryCurrency();
  const sdkAssetsMap = useFundingSDKAssetsMap();
  const { data, isLoading } = useAssetListAssets();
  if (isLoading && !data.assetsSorted) return undefined;

  // A portfolio that can't be read keeps nobody from their money: the list only loses its order.
  const rows =
    data.assetsSorted ??
    [...(sdkAssetsMap?.values() ?? [])]
      .map((sdkAsset): AssetListRow => ({ sdkAsset, portfolioDetail: {} }))
      .sort(sortFnForAssetSearchList);
  const needsBalance =
    data.assetsSorted && mode === FundingMode.Withdraw && entry !== 'addWithdrawalAddress';
  const offered = rows.filter(
    ({ sdkAsset: { isFiat, isFxAsset, noOfMethods }, portfolioDetail }) =>
      noOfMethods > 0 &&
      entry !== (isFiat ? 'withdrawCrypto' : 'withdrawFiat') &&
      (!needsBalance || isFxAsset || getBig(portfolioDetail.available)?.gt(0)),
  );
  if (mode === FundingMode.Withdraw) return offered;
  // Who holds nothing yet has money at home, which ranks below every coin.
  const own = [userCountryCurrency, data.quoteCurrency].flatMap(
    (currency) => offered.find(({ sdkAsset }) => sdkAsset.asset === currency) ?? [],
  );
  return [...new Set([...own, ...offered])];
}
