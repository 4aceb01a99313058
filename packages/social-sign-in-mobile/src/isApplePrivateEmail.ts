const APPLE_RELAY_DOMAIN = 'privaterelay.appleid.com';

/** Apple passes mail on from such an address only while the customer keeps it connected. */
export const isApplePrivateEmail = (email?: string | null): boolean =>
  email?.includes(`@${APPLE_RELAY_DOMAIN}`) ?? false;
