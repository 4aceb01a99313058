/*
 * Polls the methods of an asset until the named one is active, then has the cached lists
 * refreshed. It resolves on activation and rejects on a refusal, a failed request or too many
 * tries. The invalidation sits in `finally` and is awaited, so it runs after each of these
 * outcomes and before the caller learns of it.
 */
import { invalidateOperations } from '@frontend/zweb-internal-handlers';
import type { QueryClient } from '@tanstack/react-query';
import { FundingMode } from '../../../core/constants';
import { waitTimeout } from '../../../core/utils';
import {
  getDepositMethods,
  getWithdrawalMethods,
  listFundingClaimedAddressesV1CacheKeys,
  listFundingMethodsV1CacheKeys,
} from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { getMethodsCacheKeys } from '../methods/useFundingMethods';

/** Final: the backend won't activate the method for this customer. */
export const ACTIVATION_REJECTED = 'rejected';

interface Wait {
  queryClient: QueryClient;
  asset: string;
  methodName: string;
  mode: FundingMode;
  maxIterations?: number;
  msWaitForEach?: number;
}

export async function waitForMethodActivation({
  queryClient,
  asset,
  methodName,
  mode,
  maxIterations = 20,
  msWaitForEach = 1000,
}: Wait): Promise<void> {
  // Plain requests, not cached queries, so that a try doesn't read back the list of the try
  // before.
  const getMethods = mode === FundingMode.Deposit ? getDepositMethods : getWithdrawalMethods;
  try {
    for (let tries = 0; tries < maxIterations; tries += 1) {
      const { data } = await getMethods({ query: { asset }, options: requestOptions });
      // A method missing from the list is no error; the loop just tries again.
      const method = data.result.find(({ name }) => name === methodName);
      // Both fields are tested, because a record may no longer need activation and still be
      // pending.
      if (method && !method.needs_activation && method.activation_status !== 'pending') return;
      if (method?.activation_status === ACTIVATION_REJECTED)
        throw new Error(`Method ${methodName} for asset ${asset} was not granted`);
      // The pause follows the last try too: 20 tries of 1,000 ms take at least 20 s before the
      // error below.
      await waitTimeout(msWaitForEach);
    }
    throw new Error(
      `Method ${methodName} for asset ${asset} did not activate after ${maxIterations} iterations`,
    );
  } finally {
    // The newer API has the account's details among its addresses.
    await invalidateOperations(queryClient, [
      getMethodsCacheKeys(mode)(),
      listFundingMethodsV1CacheKeys({ path: { direction: mode } }),
      listFundingClaimedAddressesV1CacheKeys(),
    ]);
  }
}
