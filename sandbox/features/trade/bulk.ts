/*
 * Sells several assets into a single one, paid from the balance. The limits and the quote both
 * begin with readBulkOrder, so they accept the same requests. For a quote, each asset is priced as
 * an order of its own, all the trades become drafts of one quote, and their proceeds and fees are
 * then added up for the answer.
 */
import type { BulkQuote, BulkQuoteLimits, PtlQuoteV2 } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { asList, asRecord } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { availableBalance } from '../portfolio/positions';
import { limitsOf } from './limits';
import { priceOrder, readAmount, readAsset, toAmount } from './orders';
import type { Trader } from './payment';
import { isEquityTrade, roundDown } from './pricing';
import { openQuote } from './quotes';

function readBulkOrder(spends: unknown, receives: unknown) {
  // Only the first entry of the receiving side counts; further ones are ignored.
  const receive = readAsset(asList(receives)[0]);
  const orders = asList(spends).map((entry) => ({
    spend: readAsset(entry),
    receive,
    amount: asRecord(entry).amount,
  }));
  const assets = new Set(orders.map(({ spend }) => spend));
  // The set drops repeats, so BTC listed twice gives one asset for two orders and is refused. An
  // empty list has to be refused as well, because Decimal.sum below needs at least one amount.
  if (assets.size === 0 || assets.size < orders.length || orders.some(isEquityTrade)) {
    throw new Refusal('Invalid arguments', { field: 'spend_assets' });
  }
  return { receive, orders };
}

export const bulkLimitsOf = (
  trader: Trader,
  spends: unknown,
  receives: unknown,
): BulkQuoteLimits => ({
  asset_limits: Object.fromEntries(
    readBulkOrder(spends, receives).orders.map((pair) => [
      pair.spend.asset,
      limitsOf(trader, { ...pair, fundingType: 'balance' }),
    ]),
  ),
});

/** One trade for each asset, all or none. The answer holds the older form and the newer one. */
export function openBulkQuote(
  trader: Trader,
  spends: unknown,
  receives: unknown,
): BulkQuote & PtlQuoteV2 {
  const { world, customer } = trader;
  const { receive: into, orders } = readBulkOrder(spends, receives);
  // An entry without an amount sells all that is available of its asset. The side is fixed to
  // "spend", so a given amount is read with the decimals of the asset sold.
  const trades = orders.map(({ amount, ...pair }) =>
    priceOrder(world, {
      ...pair,
      amountSide: 'spend',
      amount:
        amount === undefined
          ? availableBalance(world, customer, pair.spend)
          : readAmount(amount, pair.spend.decimals),
    }),
  );
  const quote = openQuote(trader, {
    fundingType: 'balance',
    drafts: trades.map(({ spend, receive }) => ({ type: 'simple_order', spend, receive })),
  });
  const legs = trades.map(({ spend, receive, rate }) => {
    // The answer states fees in the received asset. A fee taken on the spending side is converted
    // at the trade's rate: 2 at a rate of 1.5 makes 3. With no fee on either side it is zero.
    const fee = receive.fee ?? roundDown(rate.mul(spend.fee ?? 0), into);
    return { spend, fee, received: receive.amount };
  });
  const sum = (amounts: Decimal[]) => toAmount({ asset: into, amount: Decimal.sum(...amounts) });
  const receive = sum(legs.map(({ received }) => received));
  const fee = sum(legs.map((leg) => leg.fee));
  // Each spend's value is what it brings before the fee: 97 received with a fee of 3 gives 100.
  // The total beside it is in the asset sold.
  return {
    quote_id: quote.id,
    spends: legs.map(({ spend, fee, received }) => ({
      ...toAmount(spend),
      value: received.plus(fee).toFixed(),
      total: spend.amount.toFixed(),
    })),
    receive,
    fee,
    receives: [{ asset: into.asset, total: receive.amount, fee: fee.amount }],
    unit_prices: trades.map(({ spend, rate }) => ({
      denomination_asset: spend.asset.asset,
      asset: into.asset,
      unit_price: rate.toSignificantDigits(8).toFixed(),
    })),
    expires_at: Math.floor(quote.expiresAt / 1000),
  };
}
