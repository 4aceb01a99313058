/*
 * Gives a payment method the name that customers see. Balances are named by asset, wallets by
 * brand, and cards and banks by their issuer or institution with the last digits, or by a general
 * word where that name is missing.
 */
import type { PaymentMethod } from '@frontend/cts-core';
import { getCommonAssetName } from '@frontend/formatting-core';
import { useTranslation } from './texts';

export const maskNumber = (digits: string | undefined) => (digits ? `••••${digits}` : undefined);

/** "USD balance", "Visa ••••4242". */
export function usePaymentMethodName(method: PaymentMethod | undefined): string | undefined {
  const { t } = useTranslation();
  // Without digits the mask is empty and `trim` removes the space left over, so "Visa" stays
  // "Visa".
  const numbered = (name: string, digits?: string) => `${name} ${maskNumber(digits) ?? ''}`.trim();
  switch (method?.type) {
    case undefined:
      return undefined;
    case 'balance':
      return t('PAYMENT_METHOD.BALANCE', { name: getCommonAssetName(method.code) });
    case 'apple':
      return t('PAYMENT_METHOD.APPLE_PAY');
    case 'google':
      return t('PAYMENT_METHOD.GOOGLE_PAY');
    case 'creditCard':
      return numbered(method.card_type ?? t('PAYMENT_METHOD.CARD'), method.last_four_digits);
    case 'achPlaid':
    case 'sepaDirectDebitAdyen':
    case 'fpsPlaid':
    case 'ivy':
      return numbered(method.institution_name ?? t('PAYMENT_METHOD.BANK'), method.account_number);
  }
}
