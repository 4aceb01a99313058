import { useAssetsWithData } from '../../../markets/markets';

/** The entries of these coins in their order, as a query for `QueryState`. */
export function useCoins(codes: readonly string[]) {
  const { assets, isLoading, refetch } = useAssetsWithData(
    codes.map((asset) => ({ asset, asset_class: 'currency' })),
  );
  const hasAny = assets.length > 0;
  return { data: hasAny ? assets : undefined, isError: !hasAny && !isLoading, refetch };
}
