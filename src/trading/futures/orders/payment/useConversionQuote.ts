import { droplet$ } from '@frontend/app-core';
import { data, findPtlAsset, flows, type PtlQuote } from '@frontend/cts-core';
import { isFiat } from '@frontend/formatting-core';
import { useEffect, useEffectEvent, useState } from 'react';
import { FUTURES_PAYMENT_CURRENCY } from '../../../../markets/futures';
import { futuresOrdersStore$ } from '../futuresOrdersStore';
import type { FuturesPaymentMethod } from '../types';
import { shouldShowInDefaultCurrency } from './paymentMethods';
import { toConversionRequest, trimAmount } from './quoteRequests';

const { useInstantOrderExecution } = flows.instant.instantOrderExecution;
const MONEY_DECIMALS = 2;
/** Of a coin or a share, of which two decimals would leave nothing. */
const OTHER_DECIMALS = 8;

const NOTHING = { asset: { asset: FUTURES_PAYMENT_CURRENCY, asset_class: 'currency' } };

/** The decimals of an amount that is traded. */
export function useTradeDecimals(asset: string | undefined, assetClass = 'currency'): number {
  const { data: decimals } = data.getPtlAssets.useGetPtlAssets({
    options: {
      enabled: ({ state }: { state: { data?: unknown } }) => state.data === undefined,
      select: (assets) => findPtlAsset(assets, asset ?? '', assetClass)?.decimals,
    },
  });
  const isMoney = asset === undefined || isFiat({ asset, asset_class: assetClass });
  return decimals ?? (isMoney ? MONEY_DECIMALS : OTHER_DECIMALS);
}

function readFirstQuote(method: FuturesPaymentMethod | null): PtlQuote | null {
  const quote = futuresOrdersStore$.conversionQuote.peek();
  return quote && shouldShowInDefaultCurrency(method) ? { ...quote, spend: quote.receive } : quote;
}

/**
 * The firm price at which the payment asset becomes dollars, and its execution. It asks anew when
 * a price runs out unused, and never by itself after a failed execution.
 */
export function useConversionQuote({
  paymentMethod,
  initialMargin,
}: {
  paymentMethod: FuturesPaymentMethod | null;
  initialMargin: string;
}) {
  const { asset, asset_class } = paymentMethod?.asset ?? {};
  const decimals = useTradeDecimals(asset, asset_class);
  const isInDollars = shouldShowInDefaultCurrency(paymentMethod);
  // A price that follows the market must not change what the customer is about to confirm.
  const [drafted] = useState(() => futuresOrdersStore$.conversionQuote.peek()?.receive.amount);
  const amount = trimAmount(isInDollars ? drafted : initialMargin, decimals);
  // A wallet has to bring the stablecoin before it can be turned into dollars.
  const enabled =
    paymentMethod !== null &&
    !paymentMethod.instant &&
    paymentMethod.asset.asset !== FUTURES_PAYMENT_CURRENCY &&
    amount !== '';
  const { quote, execute } = useInstantOrderExecution(
    toConversionRequest(paymentMethod ?? NOTHING, amount),
    { enabled },
  );
  const [quote$] = useState(() => droplet$<PtlQuote | null>(readFirstQuote(paymentMethod)));
  const firm = enabled ? quote.data : undefined;
  useEffect(() => {
    if (firm?.receive) quote$.set(firm);
  }, [firm, quote$]);

  const isOver = enabled && quote.isExpired && !execute.error;
  const renew = useEffectEvent(() => void quote.refetch());
  useEffect(() => {
    if (isOver) renew();
  }, [isOver]);

  return {
    quote,
    quote$,
    execute,
    /** The price that can be executed now. */
    firm,
    isNeeded: enabled,
    isQuoteLoading: enabled && quote.isFetching,
    refetchConversionQuote: quote.refetch,
  };
}
