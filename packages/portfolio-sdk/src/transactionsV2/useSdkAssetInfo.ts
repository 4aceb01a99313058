/*
 * Requests asset info with the default list parameters and the SDK's initiator header, where
 * fields given in `params` win over defaults of the same name.
 */
import { assetListParam } from '@frontend/app-core';
import { REQUEST_X_HEADER_SDK_INITIATOR } from '../initiator';
import { useGetAssetInfo } from '../operations';

export interface AssetInfoParams {
  include_tokenized_assets?: boolean;
}

export const useSdkAssetInfo = (enabled: boolean | undefined, params?: AssetInfoParams) =>
  useGetAssetInfo({
    params: {
      query: { ...assetListParam, ...params },
      options: { headers: REQUEST_X_HEADER_SDK_INITIATOR },
    },
    options: { enabled },
  });
