import { rateApp } from '@frontend/linking';
import { getLogger } from '@frontend/logger';
import { requestReview } from 'expo-store-review';

/** The store decides whether it shows its form, and tells nobody what was filled in. */
export const requestStoreReview = (): Promise<unknown> =>
  requestReview()
    // A device without the form still has the app's page in the store.
    .catch(() => rateApp('vorlan-consumer'))
    .catch(() => getLogger('app-rating').warn('The store took no rating'));
