import { useMemo } from 'react';
import { createFormatAmountFn } from '../../../core/utils';
import { useAssetInfoMap } from '../assetLists/useAssetInfoMap';
import { useFundingSDKContext } from '../context';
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
