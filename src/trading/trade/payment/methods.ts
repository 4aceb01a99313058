/*
 * Converts payment methods between the full form that the backend lists and the small records kept
 * of a choice, and finds the full form again from such a record. A method is identified by its
 * type and id, and its currency then picks among the forms in which the same card or bank can pay.
 */
import type { PaymentMethod, PaymentMethods } from '@frontend/cts-core';
import type { StoredPaymentMethod, UsedPaymentMethod } from '../ptlSlice';

export const SCHEDULED_ORDERS_PAYMENT_METHODS: readonly string[] = [
  'achPlaid',
  'balance',
  'creditCard',
  'apple',
  'google',
  'sepaDirectDebitAdyen',
];

export interface LegacyPaymentMethod extends StoredPaymentMethod {
  account_id?: string;
}

export const currencyOf = (method: PaymentMethod) =>
  method.type === 'balance' ? method.code : method.asset;

/**
 * Methods without an account are known by their currency: a USDC balance has the id "USDC".
 */
const idOf = (method: PaymentMethod) =>
  'account_id' in method ? method.account_id : currencyOf(method);

export const toStoredMethod = (method: PaymentMethod): StoredPaymentMethod => ({
  type: method.type,
  currency: currencyOf(method),
  id: idOf(method),
});

export const toLegacyMethod = (method: PaymentMethod): LegacyPaymentMethod => ({
  ...toStoredMethod(method),
  ...('account_id' in method && { account_id: method.account_id }),
});

/**
 * Three bank types are not remembered as last used, so for them the caller gets undefined. Only
 * `achPlaid` also records its `item_id`, as `bankId`.
 */
export function toUsedMethod(method: PaymentMethod): UsedPaymentMethod | undefined {
  if (['sepaDirectDebitAdyen', 'fpsPlaid', 'ivy'].includes(method.type)) return undefined;
  const used = { type: method.type, id: idOf(method) };
  return method.type === 'achPlaid' ? { ...used, bankId: method.item_id } : used;
}

/** In whichever currency it can pay as asked for; its usual one comes first. */
export const findAmongCurrencies = (
  method: PaymentMethod,
  test: (method: PaymentMethod) => boolean,
): PaymentMethod | undefined =>
  [method, ...(method.type === 'balance' ? [] : (method.inOthers ?? []))].find(test);

function findUsualMethod(
  methods: PaymentMethods,
  { type, id, currency }: StoredPaymentMethod,
): PaymentMethod | undefined {
  switch (type) {
    case 'apple':
    case 'google':
      return methods[type];
    case 'balance':
    case 'creditCard':
    case 'achPlaid':
    case 'sepaDirectDebitAdyen':
    case 'fpsPlaid':
    case 'ivy':
      return methods[type].get(id ?? currency ?? '');
    default:
      return undefined;
  }
}

/**
 * A card that usually pays in EUR, stored with USD, comes back as its USD form from `inOthers`. If
 * no form has the stored currency, or none was stored, the usual one is returned; undefined means
 * that the method itself is gone.
 */
export function findMethod(
  methods: PaymentMethods,
  stored: StoredPaymentMethod,
): PaymentMethod | undefined {
  const usual = findUsualMethod(methods, stored);
  const isStored = (method: PaymentMethod) => currencyOf(method) === stored.currency;
  return usual && (findAmongCurrencies(usual, isStored) ?? usual);
}

const TRACKING_NAMES: Record<string, string | undefined> = {
  achPlaid: 'plaid',
  apple: 'apple-pay',
  balance: 'balance',
  creditCard: 'credit-card',
  google: 'google-pay',
  fpsPlaid: 'plaid',
  ivy: 'ivy',
  sepaDirectDebitAdyen: 'sepa-direct-debit-adyen',
};

/**
 * Both Plaid types share one name, and a type that the table lacks gives undefined.
 */
export const normalizePaymentMethodForTracking = (type: string | undefined) =>
  type === undefined ? undefined : TRACKING_NAMES[type];
