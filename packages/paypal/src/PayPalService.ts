import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { openProviderPage, standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';

interface PayPalModule {
  /** Gives a nonce for the account. Rejects with the message "cancelled" when the sheet is closed. */
  tokenizePayPalAccount(request: { clientToken: string }): Promise<string>;
  collectPayPalDeviceData(request: {
    clientToken: string;
    riskCorrelationId: string;
  }): Promise<string>;
}

const developmentPage: PayPalModule = {
  async tokenizePayPalAccount({ clientToken }) {
    const answer = await openProviderPage(`${VORLAN_IAPI_URL}/sandbox/payment/${clientToken}`);
    if (!answer || answer === 'refused') throw new Error(answer ?? 'cancelled');
    return answer;
  },
  collectPayPalDeviceData: async ({ riskCorrelationId }) =>
    JSON.stringify({ correlation_id: riskCorrelationId }),
};

const { tokenizePayPalAccount, collectPayPalDeviceData } =
  requireOptionalNativeModule<PayPalModule>('VorlanPayPal') ?? standInForProvider(developmentPage);

export const PayPalService = { tokenizePayPalAccount, collectPayPalDeviceData };

export class PayPalServiceError {
  constructor(readonly sdkError: { message?: string }) {}

  toString() {
    return `PayPal SDK error. ${String(this.sdkError)}`;
  }

  isCancelled() {
    return this.sdkError.message === 'cancelled';
  }
}
