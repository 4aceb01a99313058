import { type FundingMode, useFundingSDKAssetsMapByParams } from '@frontend/funding-sdk';

/** `data` is absent while the assets are not known. */
export function useIsAssetHasFundingMethods({ mode, asset }: { mode: FundingMode; asset: string }) {
  const result = useFundingSDKAssetsMapByParams({ mode });
  return { ...result, data: result.data?.has(asset) };
}
