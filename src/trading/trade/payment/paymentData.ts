/*
 * Builds the record with which the backend charges a payment method. Cards and banks need only
 * their ids, while Apple Pay and Google Pay first ask the customer to authorize the total and then
 * have their answer reshaped. The hook gathers country, preferences and merchant id, and returns a
 * function, so the wallet opens only when that is called.
 */
import { data, type PaymentData, type PaymentMethod } from '@frontend/cts-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { isWalletPayCreditCardEnabledSelector } from '../../../base/preferences';
import { paymentTexts } from './texts';
import { toSnakeCaseKeys } from './toSnakeCaseKeysDeep';
import { walletPayService } from './WalletPayService';
import type { AuthorizationRequest } from './wallet/walletPayModule';

/**
 * The hook recognizes a cancellation by this exact message, so the error thrown and the comparison
 * must share it.
 */
const CANCELLATION = 'WalletPay authorization cancelled';

type Payer = { type: string; account_id?: string; item_id?: string };

async function authorizeWallet(request: AuthorizationRequest): Promise<PaymentData> {
  const response = await walletPayService.authorize(request);
  if (!response) throw new Error(CANCELLATION);
  // Only Apple's answer has a `version` key; Google's has `apiVersion`. The token and signature
  // pass through untouched, and only the header's keys are renamed.
  if ('version' in response) {
    const { version, data: token, signature, header } = response;
    return {
      funding_type: 'applePay',
      version,
      data: token,
      signature,
      header: toSnakeCaseKeys(header),
    };
  }
  // The version numbers are sent as strings, so 2 becomes "2". Lists such as the signed keys keep
  // the keys inside them as they came.
  return {
    funding_type: 'googlePay',
    api_version: String(response.apiVersion),
    api_version_minor: String(response.apiVersionMinor),
    payment_method_data: toSnakeCaseKeys(response.paymentMethodData),
  };
}

/** What the backend needs to charge a method. The balance needs nothing. */
export async function getPaymentData(
  method: Payer | undefined,
  total: string,
  currencyCode: string,
  countryCode: string | undefined,
  enableCreditCard: boolean,
  googlePayMID: string | undefined,
): Promise<PaymentData | undefined> {
  const { type, account_id = '', item_id = '' } = method ?? {};
  if (type === 'creditCard') return { funding_type: type, card_id: account_id };
  if (type === 'achPlaid') return { funding_type: type, item_id, account_id };
  if (type === 'sepaDirectDebitAdyen' || type === 'fpsPlaid' || type === 'ivy') {
    return { funding_type: type, account_id };
  }
  // A balance, a missing method and an unknown type all end here, before any wallet is asked.
  if (type !== 'apple' && type !== 'google') return undefined;
  const terms = { countryCode: countryCode ?? '', enableCreditCard, googlePayMID };
  return authorizeWallet({ total, currencyCode, ...terms });
}

/**
 * Callers of the hook's function get this plain object for every failure, not an Error, so
 * `instanceof Error` doesn't hold for it.
 */
const CANCELLED = { success: false, error: 'Wallet pay authorization cancelled' };

/** For a scheduled order, unless `isInstant`: Google Pay has a merchant id for each of the two. */
export function usePaymentData(
  method: PaymentMethod | undefined,
  total: string,
  { asset }: { asset: string },
  { isInstant = false } = {},
) {
  const country = useSelector(accountProfileCountrySelector);
  const enableCreditCard = useSelector(isWalletPayCreditCardEnabledSelector);
  // With `enabled: false` this hook doesn't start a fetch itself and only reads what is cached, so
  // the recurring merchant id is undefined until something else has loaded the methods.
  const methods = data.getInstantMethods.useGetInstantMethods({ options: { enabled: false } });
  const instantMID = method?.type === 'google' ? method.google_pay_mid : undefined;
  const merchantId = isInstant ? instantMID : methods.data?.google?.google_pay_recurring_mid;
  const { t } = paymentTexts.useTranslation();
  return () =>
    getPaymentData(method, total, asset, country, enableCreditCard, merchantId).catch((error) => {
      // Whoever closes the wallet knows it and sees no toast; any other failure is explained
      // before the rejection.
      if (!(error instanceof Error && error.message === CANCELLATION))
        ToastService.show({ tone: 'negative', text: t('PAYMENT_METHOD.WALLET_NOT_ASKED') });
      return Promise.reject(CANCELLED);
    });
}
