import type { BalanceMethod, PaymentMethod, PaymentMethods } from '@frontend/cts-core';
import type { UsedPaymentMethod } from '../ptlSlice';
import { currencyOf, findAmongCurrencies, findMethod } from './methods';

/** What may pay for one order. */
export type PaymentRules = {
  /** The code of the asset that is bought. */
  buying?: string;
  /** Of what is in a bundle that is bought. */
  parts?: readonly string[];
  /** All, where none are named. */
  allowedTypes?: readonly string[];
  /** The only currencies that can pay, such as "USD" for a stock. */
  allowedAssets?: readonly string[];
  disabledAssets?: readonly string[];
  disableStableCoins?: boolean;
  isAutoConvertInTradeEnabled?: boolean;
};

export function isBalanceListed({ code, category }: BalanceMethod, rules: PaymentRules): boolean {
  // What is named can pay, also while nobody can say what kind of asset it is.
  if (category === 'fiat' || rules.allowedAssets?.includes(code)) return true;
  const isCashLike =
    category === 'stable_coin' || (code === 'USDG' && !!rules.isAutoConvertInTradeEnabled);
  return isCashLike && code !== rules.buying;
}

export function isMethodDisabled(method: PaymentMethod, rules: PaymentRules): boolean {
  const currency = currencyOf(method);
  if (rules.allowedTypes && !rules.allowedTypes.includes(method.type)) return true;
  if (rules.allowedAssets && !rules.allowedAssets.includes(currency)) return true;
  if (rules.disabledAssets?.includes(currency) || currency === rules.buying) return true;
  const bought = [rules.buying ?? [], rules.parts ?? []].flat();
  if (bought.some((code) => method.isBarredFrom?.(code))) return true;
  if (method.type === 'creditCard') return !!method.expired;
  if (method.type !== 'balance') return false;
  return (
    method.status !== 'tradable' ||
    (!!rules.disableStableCoins && method.category === 'stable_coin')
  );
}

/** A card may be able to pay in a currency that the rules allow, though not in its usual one. */
export const toAllowedMethod = (method: PaymentMethod, rules: PaymentRules): PaymentMethod =>
  findAmongCurrencies(method, (one) => !isMethodDisabled(one, rules)) ?? method;

export const canPayWith = (method: PaymentMethod, rules: PaymentRules) =>
  !isMethodDisabled(method, rules) && (method.type !== 'balance' || isBalanceListed(method, rules));

/** The last used one, else money that is there (the display currency first), else a card or bank. */
export function chooseDefaultMethod(
  methods: PaymentMethods,
  rules: PaymentRules,
  lastUsed?: UsedPaymentMethod,
): PaymentMethod | undefined {
  const balances = [...methods.balance.values()];
  const inDisplay = balances.filter(({ code, displayAssetCode }) => code === displayAssetCode);
  const usable = [
    lastUsed && findMethod(methods, lastUsed),
    ...inDisplay,
    ...balances,
    ...methods.creditCard.values(),
    ...methods.achPlaid.values(),
  ]
    .flatMap((method) => (method ? toAllowedMethod(method, rules) : []))
    .filter((method) => canPayWith(method, rules));
  const isReady = (method: PaymentMethod | undefined) =>
    method?.type === 'balance'
      ? Number(method.balance ?? 1) > 0
      : !(method?.type === 'achPlaid' && method.status === 'needs_update');
  return usable.find(isReady) ?? usable[0];
}
