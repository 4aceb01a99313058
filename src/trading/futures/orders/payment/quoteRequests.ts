import { type PtlQuote, type PtlQuoteRequest, util } from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import type { FuturesPaymentMethod } from '../types';
import { getInstantMethodType, INTERMIDIATE_INSTANT_PAYMENT_METHOD } from './instantPayments';
import { shouldShowInDefaultCurrency } from './paymentMethods';
import { FEATURE } from './useCtsSegmentation';

const USD = { asset: FUTURES_PAYMENT_CURRENCY, class: 'currency' };
const STABLECOIN = { asset: INTERMIDIATE_INSTANT_PAYMENT_METHOD.asset.asset, class: 'currency' };

/** Turns an amount of the payment asset into dollars, out of the balance. */
export const toConversionRequest = (
  { asset }: Pick<FuturesPaymentMethod, 'asset'>,
  amount: string,
): PtlQuoteRequest => ({
  display_asset: USD,
  amount,
  amount_asset: 'spend',
  funding_type: 'balance',
  receive_asset: USD,
  spend_asset: { asset: asset.asset, class: asset.asset_class || 'currency' },
  metadata: { feature: FEATURE },
});

/** Buys the stablecoin with the wallet. */
export const toPurchaseRequest = (
  method: FuturesPaymentMethod,
  amount: string,
): PtlQuoteRequest => ({
  display_asset: USD,
  amount,
  amount_asset: 'spend',
  funding_type: getInstantMethodType(method),
  receive_asset: STABLECOIN,
  spend_asset: { asset: method.inputAsset, class: 'currency' },
  metadata: { feature: FEATURE },
});

/** What tells the price while the amount is typed; nothing where dollars are paid. */
export function toDraftRequest(
  method: FuturesPaymentMethod | null,
  amount: string,
): PtlQuoteRequest | undefined {
  if (!method || new Decimal(amount).isZero()) return undefined;
  if (method.instant) return toPurchaseRequest(method, amount);
  if (method.asset.asset === FUTURES_PAYMENT_CURRENCY) return undefined;
  const request = toConversionRequest(method, amount);
  // The typed dollars are what has to arrive, once the fee is off.
  return shouldShowInDefaultCurrency(method) ? { ...request, amount_asset: 'receive' } : request;
}

/** As the draft holds it: what is typed in dollars runs from them to the asset. */
export const toDraftQuote = (method: FuturesPaymentMethod, quote: PtlQuote): PtlQuote =>
  !method.instant && shouldShowInDefaultCurrency(method)
    ? { ...quote, spend: quote.receive, receive: quote.spend }
    : quote;

export const trimAmount = (amount: string | undefined, decimals: number): string =>
  amount ? util.trimDecimals(amount, { decimals }) : '';
