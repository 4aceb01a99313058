import { useMemo } from 'react';
import { createFormatAmountFn } from '../../../core/utils';
import { useFundingSDKContext } from '../../context';
import { useAssetInfoMap } from '../fundingData/useAssetInfoMap';
import { useIsGateOpen } from '../queryGate/useIsFundingQueriesEnabled';

/** For the hooks from which the private store is derived; screens read the store's. */
export function useFormatAmountFn() {
  const { sdkConfig } = useFundingSDKContext();
  const assetInfoMap = useAssetInfoMap({ enabled: useIsGateOpen() }).data;
  return useMemo(
    () => createFormatAmountFn({ assetInfoMap, sdkConfig }),
    [assetInfoMap, sdkConfig],
  );
}
