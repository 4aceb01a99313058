import { VORLAN_IAPI_URL } from '@frontend/app-core';
import {
  buildUrlWithParams,
  openProviderPage,
  openUrlIfPossible,
  standInForProvider,
} from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { phoneStore } from './phoneStore';

/** The customer's hash, by which the store tells our backend whose subscription it is. */
interface StoreAccount {
  account: string;
}

interface StoreModule {
  /** False when the customer has closed the store's sheet. When it rejects, nothing was bought. */
  purchaseSubscription(request: StoreAccount & { product: string }): Promise<boolean>;
}

const hasStandIn = process.env.EXPO_PUBLIC_CATALOGUE === '1';

/** The store that bills what is bought here; none in a browser, but for the development page. */
export const storeName = phoneStore?.name ?? (hasStandIn ? 'google_play' : undefined);

const openDevelopmentPage = (query: StoreAccount & { product?: string }) =>
  openProviderPage(
    buildUrlWithParams(`${VORLAN_IAPI_URL}/sandbox/store`, { ...query, store: storeName ?? '' }),
  );

export const { purchaseSubscription } =
  requireOptionalNativeModule<StoreModule>('VorlanStore') ??
  standInForProvider<StoreModule>({
    purchaseSubscription: async (request) => (await openDevelopmentPage(request)) === 'bought',
  });

/** Settles when the customer is back, where that can be told. */
export async function openSubscriptionManagement({
  account,
  product,
}: StoreAccount & { product: string }): Promise<void> {
  if (hasStandIn) await openDevelopmentPage({ account });
  else if (phoneStore) await openUrlIfPossible(phoneStore.subscriptionPage(product));
}
