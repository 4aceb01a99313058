/*
 * Finds the text for a funding type and fills in the asset.
 */
import { useTranslation } from './texts';

const LABELS = new Map([
  ['balance', 'PTL.SCHEDULED.PAYMENT_METHOD.BALANCE'],
  ['creditCard', 'PTL.SCHEDULED.PAYMENT_METHOD.CREDIT_CARD'],
  ['applePay', 'PTL.SCHEDULED.PAYMENT_METHOD.APPLE'],
  ['googlePay', 'PTL.SCHEDULED.PAYMENT_METHOD.GOOGLE'],
  ['achPlaid', 'PTL.PAYMENT_METHOD.ACH'],
  ['sepaDirectDebitAdyen', 'PTL.PAYMENT_METHOD.SEPA_DIRECT_DEBIT'],
] as const) satisfies Map<string, string>;

type FundingType = Parameters<typeof LABELS.get>[0];

/** What pays for a scheduled order, by its funding type alone. */
export function usePaymentMethodLabel(
  fundingType: string | undefined,
  asset: string,
): string | undefined {
  const { t } = useTranslation();
  // The cast is needed because the map's type admits only its own keys. Any other string finds
  // nothing, and the label is undefined.
  const key = LABELS.get(fundingType as FundingType);
  return key && t(key, { asset });
}
