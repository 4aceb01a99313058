/*
 * Gives the card screens a label made from a card's billing address and a way to report that the
 * instant methods failed to load. Labels combine the card's own address with the customer's
 * profile.
 */
import { useEffect } from 'react';
import { getBillingAddressLabel } from '../../../cards/billingAddress';
import { WorldPayErrorType } from '../../../core/constants';
import type { BillingAddress } from '../../../core/types/address';
import { useReadProfile } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useFundingSDKPrivateStore } from '../../context';

const useProfile = () => useReadProfile({ params: { options: requestOptions } });

/**
 * Returns a function instead of a label, so that a list can label many cards with a single hook
 * call. Until the profile arrives, the label is built with an undefined profile.
 */
export function useGetAddressLabel() {
  const { data: profile } = useProfile();
  return (card: { billingAddress?: BillingAddress }) =>
    getBillingAddressLabel(card.billingAddress, profile);
}

/** What stands under a card, to tell it from others. */
export const useAddressLabel = (card: { billingAddress?: BillingAddress }) => ({
  addressLabel: useGetAddressLabel()(card),
  isLoading: useProfile().isLoading,
});

/**
 * Reports from an effect, so that rendering itself has no side effect, and stays silent while the
 * store holds no error.
 */
export function useCatchInstantMethodsFetchingError(
  onError: (context: string, type: WorldPayErrorType, error: unknown) => void,
): void {
  const error = useFundingSDKPrivateStore(({ sdkQueries }) => sdkQueries.error.instantMethods);
  useEffect(() => {
    if (error)
      onError('getPtlMethodsError', WorldPayErrorType.INSTANT_PAYMENT_LOADING_ERROR, error);
  }, [error, onError]);
}
