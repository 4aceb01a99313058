import type { IdealDepositParams } from '@frontend/funding-sdk';

export const makeIdealPaymentRequest = (deposit: IdealDepositParams) => ({
  paymentType: 'ideal',
  amount: deposit.amount,
  currencyCode: deposit.asset,
  countryCode: deposit.country,
  givenName: deposit.givenName,
  surname: deposit.surname,
});

export interface IdealModule {
  initialize(clientToken: string): Promise<void>;
  startPayment(request: ReturnType<typeof makeIdealPaymentRequest>): Promise<{ paymentId: string }>;
  approvePayment(): Promise<{ nonce: string }>;
}
