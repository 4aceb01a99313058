/*
 * Describes the App Store as the phone's store.
 */
import type { PhoneStore } from './phoneStore';

export const phoneStore: PhoneStore = {
  name: 'app_store',
  // The address takes no product, so the argument is ignored.
  subscriptionPage: () => 'https://apps.apple.com/account/subscriptions',
};
