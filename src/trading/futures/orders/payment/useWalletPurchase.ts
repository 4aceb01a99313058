/*
 * Trims the typed amount to the decimals of the asset that pays, then gives the same figure to the
 * price request and to the wallet's payment data. A purchase takes `firm` first, then `authorize`,
 * and passes what that returns to `execute.submit`.
 */
import { droplet$ } from '@frontend/app-core';
import { flows, type PaymentMethod, type PtlQuote } from '@frontend/cts-core';
import { useEffect, useState } from 'react';
import { usePaymentData } from '../../../trade';
import type { FuturesPaymentMethod } from '../types';
import { INTERMIDIATE_INSTANT_PAYMENT_METHOD } from './instantPayments';
import { toPurchaseRequest, trimAmount } from './quoteRequests';
import { useTradeDecimals } from './useConversionQuote';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;

/** Buys the stablecoin with the phone's wallet, where that is what pays. */
export function useWalletPurchase(method: FuturesPaymentMethod | null, typed: string) {
  const enabled = method?.instant === true;
  // The hooks below run on every render, so they need a method even when none is chosen. `enabled`
  // is false then.
  const payer = method ?? INTERMIDIATE_INSTANT_PAYMENT_METHOD;
  const amount = trimAmount(typed, useTradeDecimals(payer.inputAsset));
  const { quote, execute } = useInstantOrderExecution(toPurchaseRequest(payer, amount), {
    enabled,
  });
  const wallet = {
    type: payer.type ?? 'google',
    asset: payer.inputAsset,
    google_pay_mid: payer.google_pay_mid,
  } as PaymentMethod;
  const authorize = usePaymentData(
    wallet,
    amount,
    { asset: payer.inputAsset },
    { isInstant: true },
  );
  const [quote$] = useState(() => droplet$<PtlQuote | null>(null));
  const firm = enabled ? quote.data : undefined;
  // Only a price that exists is written, so `quote$` keeps the last one while `firm` is undefined.
  useEffect(() => {
    if (firm) quote$.set(firm);
  }, [firm, quote$]);
  return { quote, quote$, firm, execute, authorize, isNeeded: enabled };
}
