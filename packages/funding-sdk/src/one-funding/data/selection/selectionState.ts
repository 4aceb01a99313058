/*
 * Selectors over single fields of the SDK's private store. Their isReactive argument goes straight
 * to the store hook and is true by default; the address auto-selection passes its own enabled flag
 * there.
 */
import { useFundingSDKPrivateStore } from '../../context';

export const useFundingSelectedSDKAddress = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.selectedSDKAddress, isReactive);

export const useFundingSDKAddressesOfMethod = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.sdkAddressesOfMethod, isReactive);

export const useFundingSDKTravelRuleEligibility = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.sdkTravelRuleEligibility, isReactive);

export const useFundingSelectedPaymentMethodForAsset = (isReactive = true) =>
  useFundingSDKPrivateStore((store) => store.sdkPaymentMethodForAsset, isReactive);
