/*
 * Finds the address that a crypto deposit should show, and creates one where the customer has
 * none. A selected address comes first, then the suggested one, which is also reported so that it
 * becomes the selection. Creation runs behind a mutex and yields null on failure, which is what
 * makes a retry possible.
 */
import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef, useState } from 'react';
import type { FundingAddressModel, FundingSDKMethod } from '../../../core/types';
import { v1Helpers } from '../../../core/utils';
import {
  useFundingSDKPrivateStore,
  useOneFundingDepHooks,
  useTryRefetchSDKQueries,
} from '../../context';
import { useClaimDepositAddress } from '../../data/addresses/useClaimDepositAddress';
import { useOneFundingLogger, useOneFundingSend } from '../shared';

/** One at a time; nothing for a second tap, and `null` for a failure. */
export function useNewDepositAddress(method: FundingSDKMethod | undefined) {
  const { claimDepositAddress } = useClaimDepositAddress();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { withMutex, isExecuting } = useAsyncMutex();
  const createAddress = useLatestCallback(() =>
    withMutex(async (): Promise<FundingAddressModel | null> => {
      if (!method) return null;
      const { asset, assetClass, name, models } = method;
      const methodId = v1Helpers.getMethodId(models.method);
      return await claimDepositAddress({ asset, assetClass, method: name, methodId }).catch(
        (error) => {
          logErrorWithExtras(error, 'A deposit address could not be created');
          return null;
        },
      );
    }),
  );
  return { createAddress, isCreating: isExecuting };
}

/** The address to show. A customer who has none on this network gets their first. */
export function useDepositAddress(method: FundingSDKMethod | undefined) {
  const send = useOneFundingSend();
  const { selectedSDKAddress, sdkAddressesOfMethod } = useFundingSDKPrivateStore();
  const suggested = useOneFundingDepHooks().useSelectedCryptoDepositAddress();
  const refetch = useTryRefetchSDKQueries();
  const { createAddress } = useNewDepositAddress(method);
  const [hasFailed, setHasFailed] = useState(false);

  // Once shown it stays, also when a deposit makes it a used one.
  const addressModel = selectedSDKAddress ? undefined : suggested?.models.address;
  useEffect(() => {
    if (addressModel) send({ type: 'AUTO_SELECT_ADDRESS_BY_MODEL', addressModel });
  }, [addressModel, send]);

  const address = selectedSDKAddress ?? suggested;
  // Waits for the list to be defined: while it is still loading, a missing address does not mean
  // that the customer has none.
  const needsFirst = Boolean(method && sdkAddressesOfMethod && !address);
  // A ref, not state, so that setting it takes effect at once and a rerun of the effect cannot ask
  // for a second address.
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!needsFirst || hasFailed || hasAsked.current) return;
    hasAsked.current = true;
    // Only null counts as a failure; undefined means that a creation was already running.
    void createAddress().then((created) => setHasFailed(created === null));
  }, [needsFirst, hasFailed, createAddress]);

  function retry() {
    refetch?.();
    // After a failure this becomes false, so the effect asks once more when hasFailed is cleared.
    // Otherwise it stays as it was, and a request still under way is not doubled.
    hasAsked.current = !hasFailed && hasAsked.current;
    setHasFailed(false);
  }
  // Left undefined once there is an address, or when nothing failed and there is nothing to
  // refetch.
  return { address, retry: !address && (hasFailed || refetch) ? retry : undefined };
}
