/*
 * Decides what happens to the address once a withdrawal method is selected. The first hook waits
 * until the method's addresses are read, has getAddressAutoSelection judge them together with the
 * last used one, and reports the case. The second acts on it by selecting an address or by calling
 * a handler to create or list addresses. The ref decided holds the method that has been dealt
 * with, so that later renders and refetches don't decide again.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef } from 'react';
import { FundingMode } from '../../../core/constants';
import {
  useFundingSDKContext,
  useFundingSDKPrivateStore,
  useFundingSDKStateSetter,
  useFundingSelectedSDKMethod,
} from '../../context';
import { getShouldFetchAddresses } from '../addresses/getShouldFetchAddresses';
import {
  type AddressAutoSelection,
  WithdrawalAddressAutoSelectionCase as Case,
  getAddressAutoSelection,
} from './addressAutoSelectionCase';
import { useFundingSDKAddressesOfMethod } from './selectionState';
import { useLastUsedAddressUID } from './useLastUsedAddressUID';

/**
 * A fetch by one of these is enough to hold the decision back, as the list could still change.
 */
const ADDRESS_QUERIES = ['addresses', 'listFundingAddressesV1', 'listFundingClaimedAddressesV1'];

/** Calls back once for each method while it is enabled, and not on a list that is being read anew. */
export function useWithdrawalAddressAutoSelectionResult(
  onCase: (selection: AddressAutoSelection) => void,
  enabled = true,
) {
  const { sdkPublicStoreRef } = useFundingSDKContext();
  const sdkMethod = useFundingSelectedSDKMethod(enabled);
  const sdkAddresses = useFundingSDKAddressesOfMethod(enabled);
  const isFetching = useFundingSDKPrivateStore(
    ({ sdkQueries }) => ADDRESS_QUERIES.some((name) => sdkQueries.isFetching[name]),
    enabled,
  );
  const [getLastUsed] = useLastUsedAddressUID();
  const isDue =
    enabled && sdkMethod?.mode === FundingMode.Withdraw && getShouldFetchAddresses(sdkMethod);
  // Names the decision by asset and method, so the same method for another asset is decided
  // separately. It is undefined while nothing is due.
  const subject = isDue ? `${sdkMethod.asset} ${sdkMethod.name}` : undefined;
  const name = sdkMethod?.name;
  const isReady = sdkAddresses !== undefined && !isFetching;
  const decided = useRef<string>(undefined);

  // Runs from the effect but needs the values of the latest render, without making the effect
  // depend on the addresses.
  const decide = useLatestCallback(() => {
    if (!sdkMethod || !sdkAddresses) return;
    const { mode, asset, name, models } = sdkMethod;
    // A cash withdrawal lists the accounts of the other methods too.
    const own = sdkAddresses.filter(({ methodName }) => methodName === name);
    // The last used address is looked up now, so a withdrawal made in the meantime counts.
    onCase(
      getAddressAutoSelection(
        own,
        models.assetInfo.isFiat,
        getLastUsed({ mode, asset, method: name }),
      ),
    );
  });
  // Without a subject the effect doesn't return early but goes on and clears decided. A method
  // that stops being due, for instance through enabled, is therefore decided anew when it is due
  // again.
  useEffect(() => {
    if (subject && (!isReady || decided.current === subject)) return;
    // The store may still hold the method before.
    const { method = name } = sdkPublicStoreRef.current;
    // If the store names method B while A is still rendered, nothing is marked or decided; the
    // effect runs again when B arrives and changes the subject. A store without a method counts as
    // a match. The mark is set before the callback, so a render caused by the callback finds it in
    // place.
    decided.current = method === name ? subject : undefined;
    if (decided.current) decide();
  }, [subject, name, isReady, decide, sdkPublicStoreRef]);

  return { isLoading: isDue && isFetching };
}

interface AutoSelectionHandlers {
  onAutoCreateAddress: () => void;
  onAutoListAddresses: () => void;
}

/** Gives whether the addresses are still on their way. */
export function useWithdrawalAddressAutoSelection(
  { onAutoCreateAddress, onAutoListAddresses }: AutoSelectionHandlers,
  enabled = true,
): boolean {
  const { sdkPublicStoreRef } = useFundingSDKContext();
  const setState = useFundingSDKStateSetter();
  const { isLoading } = useWithdrawalAddressAutoSelectionResult(
    ({ type, sdkAddressToAutoSelect }) => {
      // The customer's own choice stands, also where the list doesn't have it: nobody else chooses then.
      if (sdkPublicStoreRef.current.address) return;
      // Selecting and opening are separate steps: the address is set whenever the result carries
      // one, whatever its case.
      if (sdkAddressToAutoSelect) void setState({ address: sdkAddressToAutoSelect.uid });
      if (type === Case.CryptoWithNoAddresses || type === Case.FiatWithNoAddresses)
        onAutoCreateAddress();
      // Cases not named here open nothing.
      if (type === Case.CryptoWithMultipleAddresses) onAutoListAddresses();
    },
    enabled,
  );
  return isLoading;
}
