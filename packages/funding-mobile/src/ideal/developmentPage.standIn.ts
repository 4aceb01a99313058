import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { openProviderPage } from '@frontend/linking';
import { randomUUID } from 'expo-crypto';
import type { IdealModule } from './idealModule';

let paymentId = '';

export const developmentPage: IdealModule = {
  initialize: async () => undefined,
  async startPayment() {
    paymentId = randomUUID();
    return { paymentId };
  },
  async approvePayment() {
    const nonce = await openProviderPage(`${VORLAN_IAPI_URL}/sandbox/payment/${paymentId}`);
    if (nonce && nonce !== 'refused') return { nonce };
    const code = nonce ? 'PAYMENT_REFUSED' : 'PAYMENT_CANCELED';
    throw Object.assign(new Error('The payment was not approved'), { code });
  },
};
