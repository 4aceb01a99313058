import type { PaymentMethod } from '@frontend/cts-core';

const METHOD_TYPES = new Map<string | undefined, PaymentMethod['type']>([
  ['achPlaid', 'achPlaid'],
  ['balance', 'balance'],
  ['creditCard', 'creditCard'],
  ['applePay', 'apple'],
  ['googlePay', 'google'],
  ['sepaDirectDebitAdyen', 'sepaDirectDebitAdyen'],
]);

/** The type of payment method that stands for a scheduled order's funding type. */
export const getFundingTypeFromScheduledAction = (fundingType: string | undefined) =>
  METHOD_TYPES.get(fundingType);
