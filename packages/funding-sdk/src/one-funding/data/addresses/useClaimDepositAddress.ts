/*
 * Puts two generations of the address API behind one function. The gate in the private store picks
 * the branch, the branch checks its own fields, and the matching mutation sends them. The caller
 * gets the unwrapped address, whose type depends on the branch, so `isV1Switchover` is returned
 * for telling them apart.
 */
import { selectData, selectResult } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { DepositAddress, FundingAddressV1 } from '../../../core/types';
import { useFundingSDKPrivateStore } from '../../context';
import { useAccountId, withAccountId } from '../account/useAccountId';
import { createZwebMutationOptions } from '../fundingData/createZwebMutationOptions';

/** V1 needs the first field, V0 the other three. */
export interface ClaimRequest {
  methodId?: string;
  method?: string;
  asset?: string;
  assetClass?: string;
}

/** Makes a new deposit address. The gate chooses the API, never the fields that are given. */
export function useClaimDepositAddress() {
  const isV1Switchover = useFundingSDKPrivateStore(
    (store) => store.apiMigrationGates.isV1Switchover,
  );
  const accountId = useAccountId();
  const queryClient = useQueryClient();
  // Both mutations are set up whatever the gate says, because hooks may not be called
  // conditionally.
  const { mutateAsync: createV0, isPending: isCreating } = useMutation(
    createZwebMutationOptions.createDepositAddress(queryClient),
  );
  const { mutateAsync: claimV1, isPending: isClaiming } = useMutation(
    createZwebMutationOptions.claimFundingDepositAddressV1(queryClient),
  );

  async function claimDepositAddress({
    methodId,
    method,
    asset,
    assetClass,
  }: ClaimRequest): Promise<DepositAddress | FundingAddressV1> {
    // Fields are checked before anything is sent, so a missing one rejects the promise without a
    // request, and fields of the other API are ignored.
    if (isV1Switchover) {
      if (!methodId) throw new Error('methodId is required for V1 deposit address claim');
      return selectData(await claimV1({ payload: { method_id: methodId } }));
    }
    if (!asset || !assetClass || !method) {
      throw new Error('asset, assetClass, and method are required for V0 deposit address creation');
    }
    // Only this branch names the account, and without one the query is empty.
    return selectResult(
      await createV0({
        query: withAccountId(accountId),
        payload: { asset, asset_class: assetClass, method },
      }),
    );
  }

  return { claimDepositAddress, isPending: isCreating || isClaiming, isV1Switchover };
}
