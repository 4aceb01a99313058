import type { BundleOrder, PtlQuote } from '@frontend/cts-core';
import type { AssetReference } from '@frontend/trading-utils';
import type { BundleQuote } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

export interface BundleProspectiveQuoteParams {
  tradeType: 'buy' | 'sell';
  symbol: string;
  /** The currency in which `amount` is written. */
  inputAsset: AssetReference | undefined;
  amount: string;
  /** Of a buy. */
  funding_type?: string;
}

export const toBundleOrder = ({
  tradeType,
  symbol,
  inputAsset,
  amount,
  funding_type,
}: BundleProspectiveQuoteParams): BundleOrder => ({
  path: { symbol },
  payload: {
    operation: tradeType === 'buy' ? { op: 'Buy', funding_type } : { op: 'Sell' },
    amount: {
      amount,
      ...(inputAsset && { asset: { asset: inputAsset.asset, asset_class: 'currency' } }),
    },
  },
});

export const areProspectiveQuoteParamsEqual = (
  one: BundleProspectiveQuoteParams,
  other: BundleProspectiveQuoteParams,
): boolean =>
  one.tradeType === other.tradeType &&
  one.symbol === other.symbol &&
  one.amount === other.amount &&
  one.inputAsset?.asset === other.inputAsset?.asset &&
  (one.tradeType !== 'buy' || one.funding_type === other.funding_type);

const sum = (amounts: readonly string[]) => Decimal.sum(0, ...amounts).toFixed();

/** The whole order in the form of a single asset's. Of a bundle, the amount is its worth in money. */
export function toSingleQuote(
  { quote_id, spends, receives, spread_percent, ...rest }: BundleQuote,
  { tradeType, symbol }: Pick<BundleProspectiveQuoteParams, 'tradeType' | 'symbol'>,
  { isEstimate = false } = {},
): PtlQuote {
  const isBuy = tradeType === 'buy';
  const [money, parts] = isBuy ? [spends[0], receives] : [receives[0], spends];
  const asset = money?.asset ?? '';
  const paid = { asset, amount: money?.total ?? '0' };
  // Of an estimate, what a member saves has still to be taken off the fee.
  const saved = (isEstimate && rest.fee_discount?.amount) || '0';
  const worth = {
    asset: symbol,
    amount: sum([...parts.map((leg) => leg.in_display.total), isBuy ? saved : '0']),
  };
  return {
    quote_id,
    unit_price: { asset, amount: '1' },
    spread_percent,
    spend: isBuy ? paid : worth,
    receive: isBuy ? worth : paid,
    fee: {
      asset,
      amount: Decimal.sub(sum(parts.map((leg) => leg.in_display.fee)), saved).toFixed(),
    },
    ...rest,
  };
}

/**
 * What the order's assets are worth on the market, and how far its prices lie from that. A buy's
 * total is its worth, the spread and the fees; what a sale brings is its worth without them.
 */
export function toMarketWorth(
  quote: Pick<PtlQuote, 'spend' | 'receive' | 'fee' | 'spread_percent'>,
  isBuy: boolean,
  decimals: number,
) {
  const spread = Decimal.div(quote.spread_percent, 100);
  const fee = quote.fee?.amount ?? 0;
  const atOrderPrices = isBuy
    ? Decimal.sub(quote.spend.amount, fee)
    : Decimal.add(quote.receive.amount, fee);
  const exact = isBuy
    ? atOrderPrices.mul(Decimal.sub(1, spread))
    : atOrderPrices.div(Decimal.sub(1, spread));
  const worth = exact.toDecimalPlaces(decimals);
  return { worth: worth.toFixed(), spread: worth.minus(atOrderPrices).abs().toFixed() };
}
