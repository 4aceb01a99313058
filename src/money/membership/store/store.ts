import { openUrlIfPossible, standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { developmentStore } from './developmentStore.standIn';
import { phoneStore } from './phoneStore';

/** The customer's hash, by which the store tells our backend whose subscription it is. */
interface StoreAccount {
  account: string;
}

interface StoreModule {
  /** False when the customer has closed the store's sheet. When it rejects, nothing was bought. */
  purchaseSubscription(request: StoreAccount & { product: string }): Promise<boolean>;
}

/** The store that bills what is bought here; none in a browser, but for the development page. */
export const storeName = phoneStore?.name ?? developmentStore?.name;

const developmentPage: StoreModule | undefined = developmentStore && {
  purchaseSubscription: async (request) =>
    (await developmentStore.openPage({ ...request, store: storeName })) === 'bought',
};

export const { purchaseSubscription } =
  requireOptionalNativeModule<StoreModule>('VorlanStore') ?? standInForProvider(developmentPage);

/** Settles when the customer is back, where that can be told. */
export async function openSubscriptionManagement({
  account,
  product,
}: StoreAccount & { product: string }): Promise<void> {
  if (developmentStore) await developmentStore.openPage({ account, store: storeName });
  else if (phoneStore) await openUrlIfPossible(phoneStore.subscriptionPage(product));
}
