/*
 * Decides which withdrawal address is selected in advance, and names the case so that callers can
 * tell why there is or isn't one.
 */
import type { FundingSDKAddress } from '../../../core/types';

export const WithdrawalAddressAutoSelectionCase = {
  CryptoWithNoAddresses: 'CryptoWithNoAddresses',
  CryptoWithOneAddress: 'CryptoWithOneAddress',
  CryptoWithLastUsedAddress: 'CryptoWithLastUsedAddress',
  CryptoWithMultipleAddresses: 'CryptoWithMultipleAddresses',
  FiatWithNoAddresses: 'FiatWithNoAddresses',
  FiatWithAddresses: 'FiatWithAddresses',
} as const;

export interface AddressAutoSelection {
  type: keyof typeof WithdrawalAddressAutoSelectionCase;
  sdkAddressToAutoSelect?: FundingSDKAddress;
}

/** An address that waits for its approval is never chosen; among several wallets, the customer chooses. */
export function getAddressAutoSelection(
  sdkAddresses: readonly FundingSDKAddress[],
  isFiat: boolean,
  lastUsedUID: string | undefined,
): AddressAutoSelection {
  if (sdkAddresses.length === 0)
    return { type: isFiat ? 'FiatWithNoAddresses' : 'CryptoWithNoAddresses' };

  // Only an explicit false excludes an address; an undefined `isVerified` passes.
  const usable = sdkAddresses.filter(({ isVerified }) => isVerified !== false);
  const lastUsed = usable.find(({ uid }) => uid.toLowerCase() === lastUsedUID?.toLowerCase());
  const [first] = usable;
  // The address is undefined here when none is usable, though the type still says that there are
  // addresses.
  if (isFiat) return { type: 'FiatWithAddresses', sdkAddressToAutoSelect: lastUsed ?? first };
  if (lastUsed) return { type: 'CryptoWithLastUsedAddress', sdkAddressToAutoSelect: lastUsed };
  // Counts all addresses, not just the usable ones: with one usable and one waiting, the case is
  // `CryptoWithMultipleAddresses` and nothing is selected.
  return first && sdkAddresses.length === 1
    ? { type: 'CryptoWithOneAddress', sdkAddressToAutoSelect: first }
    : { type: 'CryptoWithMultipleAddresses' };
}
