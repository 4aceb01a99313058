/*
 * Describes Google Play as the phone's store.
 */
import { appStoreIds } from '@frontend/linking';
import type { PhoneStore } from './phoneStore';

export const phoneStore: PhoneStore = {
  name: 'google_play',
  // URLSearchParams escapes both values, so reserved characters in a product id stay intact.
  subscriptionPage: (sku) =>
    `https://play.google.com/store/account/subscriptions?${new URLSearchParams({
      sku,
      package: appStoreIds['vorlan-consumer'].googleId,
    })}`,
};
