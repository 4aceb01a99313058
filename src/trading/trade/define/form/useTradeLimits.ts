import { useAssetCatalogTradeMetadata } from '@frontend/asset-catalog-search';
import {
  data,
  findPtlAsset,
  flows,
  type PtlQuoteBounds,
  toQuoteAsset,
  type ValidationError,
} from '@frontend/cts-core';
import { Decimal } from 'decimal.js';
import { useDisplayCurrency } from '../../../../markets/markets';
import type { TradeSide } from '../../router/params';
import { asCurrency, fundingTypeOf, runsLater, type Trade } from './trade';
import { useGetAutoConvertAllowance } from './useGetAutoConvertAllowance';
import { useHolding } from './useHeldAmount';

/** What an amount is checked against. None of it changes with a key. */
export interface TradeLimits {
  bounds: PtlQuoteBounds | undefined;
  /** What can be spent right now; empty while it is not known. */
  maxAmount: string;
  /** Of the asset that is spent. */
  balance: string | undefined;
  isBalanceMissing: boolean;
  decimals: Partial<Record<TradeSide, number>>;
  /** About how much is received for each unit spent, to go by until a quote tells. */
  rate: Decimal | undefined;
  /** The rest of the balance secures loans. */
  isCappedByLoans?: boolean;
  /** What is wrong with the two assets, whatever the amount. */
  pairErrors: ValidationError[];
  error: Error | null;
  isLoading: boolean;
  refetch: () => unknown;
}

function rateOf({ min, max, min_in_receive, max_in_receive }: PtlQuoteBounds) {
  // Cut to their decimals, the larger pair tells the rate more exactly.
  const [spend, receive] = new Decimal(max).gt(min) ? [max, max_in_receive] : [min, min_in_receive];
  return new Decimal(spend).isZero() ? undefined : Decimal.div(receive, spend);
}

/** The instant-trade list is there from the first key on; the catalogue may come later. */
export function useDecimals(asset: Trade['spendAsset']) {
  const { data: listed } = data.getPtlAssets.useGetPtlAssets();
  return (
    useAssetCatalogTradeMetadata(asset)?.decimals ??
    findPtlAsset(listed, asset?.asset ?? '', asset?.asset_class)?.decimals
  );
}

/** Above the allowance the backend tells no limits at all; dollars and USDG change one for one. */
function withAllowance(limits: TradeLimits, allowance: number | undefined): TradeLimits {
  if (allowance === undefined || limits.bounds) return limits;
  const max = new Decimal(allowance).toFixed();
  const bounds = { min: '0', max, min_in_receive: '0', max_in_receive: max };
  return { ...limits, bounds, maxAmount: max, rate: new Decimal(1), error: null };
}

export function useTradeLimits(trade: Trade): TradeLimits {
  const { spendAsset, receiveAsset, paymentMethod } = trade;
  const order = {
    spend_asset: spendAsset,
    receive_asset: receiveAsset,
    display_asset: asCurrency(useDisplayCurrency()),
    funding_type: fundingTypeOf(trade),
    funding_method_id:
      paymentMethod && 'account_id' in paymentMethod ? paymentMethod.account_id : undefined,
  };
  const now = data.getPtlQuoteBounds.useGetPtlQuoteBounds({
    params: {
      query: {
        ...order,
        spend_asset: toQuoteAsset(spendAsset),
        receive_asset: toQuoteAsset(receiveAsset),
        display_asset: toQuoteAsset(order.display_asset),
      },
    },
  });
  const isLater = runsLater(trade);
  const later = flows.scheduled.useSharedScheduledOrderProperties(order, { enabled: isLater });
  const instantErrors = flows.instant.instantOrderValidation.useInstantOrderValidation(order);
  const errors = isLater ? later.errors : instantErrors;
  const swap = useGetAutoConvertAllowance(spendAsset?.asset, receiveAsset?.asset);
  const { amount: balance, isMissing: isBalanceMissing } = useHolding(spendAsset);
  const isSpendableKnown = order.funding_type !== 'balance' || !isBalanceMissing;

  const limits = {
    bounds: isLater ? later.bounds : now.data,
    maxAmount: (isSpendableKnown && now.data?.max) || '',
    balance,
    isBalanceMissing,
    decimals: {
      spend: useDecimals(spendAsset),
      receive: useDecimals(receiveAsset),
    },
    rate: now.data && rateOf(now.data),
    pairErrors: [...(errors?.spend_asset ?? []), ...(errors?.receive_asset ?? [])],
    error: now.data ? null : now.error,
    isLoading: now.isLoading || (isLater && later.isLoading) || (!now.data && swap.isLoading),
    refetch: now.refetch,
  };
  return order.funding_type === 'balance' && !swap.isLoading
    ? withAllowance(limits, swap.allowance)
    : limits;
}
