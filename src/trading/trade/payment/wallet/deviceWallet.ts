import { openUrlIfPossible } from '@frontend/linking';
import { Decimal } from 'decimal.js';
import { Platform } from 'react-native';
import { serviceKeys } from '../../../../base/config';
import { createStandInWallet } from './standInWallet';
import type { AuthorizationRequest, CanPayRequest, WalletPayModule } from './walletPayModule';

export const WALLET_TYPE: 'apple' | 'google' = Platform.OS === 'ios' ? 'apple' : 'google';

const SETUP_ADDRESS = 'https://wallet.google.com';

function createGoogleWallet(gateway: string): WalletPayModule {
  async function createRequest(request: CanPayRequest & Partial<AuthorizationRequest>) {
    // Imported on demand, so creating the wallet doesn't load the library; the first request does.
    const { PaymentRequest, GOOGLE_PAY_PMI } = await import('@google/react-native-make-payment');
    const card = {
      type: 'CARD',
      parameters: {
        allowedAuthMethods: ['PAN_ONLY', 'CRYPTOGRAM_3DS'],
        allowedCardNetworks: ['MASTERCARD', 'VISA'],
        allowCreditCards: request.enableCreditCard,
      },
      tokenizationSpecification: {
        type: 'PAYMENT_GATEWAY',
        parameters: { gateway, gatewayMerchantId: request.googlePayMID },
      },
    };
    // `canPay` gives no total, so `totalPrice` stays undefined there; for a payment, '12.5'
    // becomes '12.50'. An empty country code is turned into undefined rather than sent as text.
    const data = {
      apiVersion: 2,
      apiVersionMinor: 0,
      allowedPaymentMethods: [card],
      transactionInfo: {
        totalPriceStatus: 'FINAL',
        // Cents are written in full or not at all.
        totalPrice: request.total && new Decimal(request.total).toFixed(2),
        currencyCode: request.currencyCode,
        countryCode: request.countryCode || undefined,
      },
    };
    // The library's types want the amount even of the question whether the wallet can pay at all.
    return new PaymentRequest([{ supportedMethods: GOOGLE_PAY_PMI, data: data as never }], {});
  }

  return {
    // With a gateway key this wallet is also created on iOS, where it reports itself as not
    // available.
    getConstants: () => ({ available: WALLET_TYPE === 'google' }),
    // The build has chosen between real cards and tests (`plugins/withGooglePay.js`).
    setup() {},
    canPay: async (request) => (await createRequest(request)).canMakePayment(),
    authorize: async (request) => (await createRequest(request)).show(),
    openSetup: () => void openUrlIfPossible(SETUP_ADDRESS),
    // Its sheet closes by itself.
    dismiss() {},
  };
}

export const createDeviceWallet = (): WalletPayModule =>
  serviceKeys.googlePayGateway
    ? createGoogleWallet(serviceKeys.googlePayGateway)
    : createStandInWallet(WALLET_TYPE);
