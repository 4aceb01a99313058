/*
 * Gathers the two views that the feature loads by dynamic import.
 */
import {
  AddressVerificationOneFundingTfaListPanel,
  AddressVerificationOneFundingTfaView,
} from './views';

export const screens = {
  AddressVerificationOneFundingTfaListPanel,
  AddressVerificationOneFundingTfaView,
};
