import type { BillingAddress } from '../core/types/address';

type Place = Pick<BillingAddress, 'city' | 'postal_code'>;

const MASK = '••••\u00A0';

/** The card's own address, or else the customer's, without its street. */
export function getBillingAddressLabel(
  address: Place | undefined,
  profile: Place | undefined,
): string {
  if (address?.city && address.postal_code) return `${MASK}${address.city}, ${address.postal_code}`;
  return profile?.city ? MASK + [profile.city, profile.postal_code].filter(Boolean).join(', ') : '';
}
