import { standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { developmentPage } from './developmentPage.standIn';
import type { PayPalModule } from './types';

const payPal = requireOptionalNativeModule<PayPalModule>('VorlanPayPal') ?? developmentPage;

export const isPayPalAvailable = payPal !== undefined;

const { tokenizePayPalAccount, collectPayPalDeviceData } = standInForProvider(payPal);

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
