import { VORLAN_IAPI_URL } from '@frontend/app-core';
import type { IdealDepositParams } from '@frontend/funding-sdk';
import { openProviderPage, standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { randomUUID } from 'expo-crypto';

export { isBraintreeMobileError as isIdealPaymentError } from '@frontend/funding-sdk';

export const makeIdealPaymentRequest = (deposit: IdealDepositParams) => ({
  paymentType: 'ideal',
  amount: deposit.amount,
  currencyCode: deposit.asset,
  countryCode: deposit.country,
  givenName: deposit.givenName,
  surname: deposit.surname,
});

interface IdealModule {
  initialize(clientToken: string): Promise<void>;
  startPayment(request: ReturnType<typeof makeIdealPaymentRequest>): Promise<{ paymentId: string }>;
  approvePayment(): Promise<{ nonce: string }>;
}

function createDevelopmentPage(): IdealModule {
  let paymentId = '';
  return {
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
}

export const idealSdkClient: IdealModule =
  requireOptionalNativeModule<IdealModule>('VorlanIdeal') ??
  standInForProvider(createDevelopmentPage());
