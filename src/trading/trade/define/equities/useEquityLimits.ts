/*
 * Works out the limits of a stock order on the client. The holding of the spent asset and the
 * price go through computeEquityBounds, and the result is shaped as TradeLimits.
 */
import { useAssetCatalogTradeMetadata } from '@frontend/asset-catalog-search';
import { data } from '@frontend/cts-core';
import { parseDecimal } from '@frontend/formatting-core';
import type { EquityDetails } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { pairOf, runsLater, type Trade } from '../form/trade';
import { useHolding } from '../form/useHeldAmount';
import type { TradeLimits } from '../form/useTradeLimits';
import { computeEquityBounds } from './computeEquityBounds';

const CENTS = 2;
const SHARE_DECIMALS = 8;

/** The backend tells no limits for stocks: they follow from the price and from what is held. */
export function useEquityLimits(
  trade: Trade,
  details: EquityDetails | null | undefined,
): TradeLimits {
  const isBuy = trade.tradeType === 'buy';
  const { amount: balance, isMissing: isBalanceMissing } = useHolding(trade.spendAsset);
  const decimals = useAssetCatalogTradeMetadata(pairOf(trade).base)?.decimals ?? SHARE_DECIMALS;
  // Until the details arrive, a stock counts as fractionable; the missing price then leaves bounds
  // undefined and maxAmount empty.
  const fractionable = details?.fractionable ?? true;
  const shares = fractionable ? decimals : 0;
  const price = parseDecimal(details?.price);
  // An order that runs later is not bounded by today's balance, but maxAmount below still is.
  const computed = computeEquityBounds({
    tradeType: isBuy ? 'buy' : 'sell',
    price: details?.price,
    available: runsLater(trade) ? data.getPtlQuoteLimits.ANY_BALANCE : balance,
    fractionable,
    decimals,
  });
  // toFixed writes no exponent: a max of 0.0000001 would become '1e-7' with String.
  const bounds = computed && {
    ...computed,
    min: String(computed.min),
    max: new Decimal(computed.max).toFixed(),
  };
  // The rate is what one unit of the spent asset brings: at a price of 50, a buy gets 1 / 50 =
  // 0.02 shares and a sale 50 in money.
  return {
    bounds,
    maxAmount: bounds && balance ? Decimal.min(bounds.max, balance).toFixed() : '',
    balance,
    isBalanceMissing,
    decimals: isBuy ? { spend: CENTS, receive: shares } : { spend: shares, receive: CENTS },
    rate: isBuy ? price && Decimal.div(1, price) : price,
    pairErrors: [],
    error: null,
    isLoading: false,
    refetch: () => undefined,
  };
}
