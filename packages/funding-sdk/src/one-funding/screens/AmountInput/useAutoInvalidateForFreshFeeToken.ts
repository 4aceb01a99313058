import { useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { preferred_asset_name } from '../../../core/constants';
import { getWithdrawalMethodsCacheKeys } from '../../../operations';
import { useFundingSelectedSDKMethod, useOneFundingDepHooks } from '../../context';

export function useAutoInvalidateForFreshFeeToken(enabled = true): void {
  const queryClient = useQueryClient();
  const { useFocusEffect } = useOneFundingDepHooks();
  const sdkMethod = useFundingSelectedSDKMethod(enabled);
  const asset = sdkMethod?.mode === 'withdraw' ? sdkMethod.asset : undefined;
  useFocusEffect(
    useCallback(() => {
      const queryKey = getWithdrawalMethodsCacheKeys({ query: { asset, preferred_asset_name } });
      if (asset) void queryClient.invalidateQueries({ queryKey });
      return undefined;
    }, [asset, queryClient]),
  );
}
