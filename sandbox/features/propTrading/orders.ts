/*
 * Fills prop orders at once against the derived book, or refuses them. A buy turns margin and
 * leverage into a volume, prices it on the asks and opens a position of its own; a close sells all
 * or part of one position into the bids. Both record a fill on the account and run inside `once`,
 * which remembers the answer by the order's name. Every check comes before the first change to the
 * account, so a refusal leaves it as it was.
 */
import { randomUUID } from 'node:crypto';
import { roundCharge } from '@frontend/trading-utils/moneyRounding';
import type { PropOrder, PropOrderBody } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import type { Market } from '../market/pairs';
import { readAmount } from '../trade/orders';
import { bookOf, requireAccount } from './accounts';
import { lotOf, readBook, requireExternalMarket } from './markets';
import { TAKER_FEE } from './plans';
import { type Account, availableMarginOf, resultOf, type Trader } from './valuation';

const refuse = (type: string, msg: string, field?: string): never => {
  throw new Refusal(type, { errorClass: 'AscendoTrading', msg, field });
};

/**
 * The fee rate is a percentage, hence the division by 100; the charge is in dollars and cents.
 */
const feeOf = (value: Decimal) => roundCharge(value.mul(TAKER_FEE).div(100), 2);

interface Level {
  price: number;
  qty: number;
}

/**
 * Rounds down to whole lots: with a lot of 0.01, 0.4567 becomes 0.45.
 */
const floorToLot = (volume: Decimal, market: Market) =>
  volume.div(lotOf(market)).floor().mul(lotOf(market));

/** The average price of the volume, taken from the best level on. */
function averagePrice(levels: readonly Level[], volume: Decimal): Decimal {
  // For 3 coins on levels of 2 at 100 and 5 at 101, the value is 200 + 101 = 301 and the average
  // 100.33333333. The volume must not be zero, as it is the divisor at the end.
  let left = volume;
  let value = new Decimal(0);
  for (const { price, qty } of levels) {
    const taken = Decimal.min(left, qty);
    value = value.plus(taken.mul(price));
    left = left.minus(taken);
  }
  if (left.gt(0)) refuse('insufficient_liquidity', 'Too little is on offer for this amount');
  return value.div(volume).toDecimalPlaces(8);
}

/**
 * The reverse of `averagePrice`: how many coins a sum of dollars buys. With 310 dollars and levels
 * of 2 at 100 and 5 at 110, it takes 2 coins, then 1 more for the remaining 110.
 */
function volumeFor(levels: readonly Level[], value: Decimal): Decimal {
  let left = value;
  let volume = new Decimal(0);
  for (const { price, qty } of levels) {
    const taken = Decimal.min(left.div(price), qty);
    volume = volume.plus(taken);
    left = left.minus(taken.mul(price));
  }
  // Division can leave a tiny remainder, so up to a cent unspent still counts as filled.
  if (left.gt('0.01')) refuse('insufficient_liquidity', 'Too little is on offer for this amount');
  return volume;
}

function requireActive(account: Account): void {
  if (account.status !== 'active') refuse('account_closed', 'This account has ended');
}

/** The same name stands for the same order, however often it arrives. */
function once(trader: Trader, id: unknown, run: (id: string) => PropOrder): PropOrder {
  if (typeof id !== 'string' || id === '') {
    return refuse('invalid_arguments', 'The order has no name', 'client_order_id');
  }
  const { orders } = bookOf(trader);
  // A known name returns the first answer without running any check, even if the new request
  // differs or the account has since ended. A refusal throws before the name is stored, so the
  // same name can be tried again. Buys and closes share these names across all of the trader's
  // accounts.
  const order = orders.get(id) ?? run(id);
  orders.set(id, order);
  return order;
}

export const buy = (trader: Trader, body: PropOrderBody): PropOrder =>
  once(trader, body.client_order_id, (client_order_id) => {
    const { world } = trader;
    const account = requireAccount(trader, body.account_id);
    requireActive(account);
    const market = requireExternalMarket(body.pair);
    const amount = readAmount(body.amount, 2);
    const { leverage } = body;
    if (!Number.isInteger(leverage) || leverage < 1 || leverage > account.plan.max_leverage) {
      refuse('invalid_leverage', 'This leverage is not on offer', 'leverage');
    }
    const { asks } = readBook(world, market);
    // The amount is the margin, not the size: 100 at leverage 5 buys for 500 dollars, cut down to
    // whole lots.
    const volume = floorToLot(volumeFor(asks, amount.mul(leverage)), market);
    // Also keeps a zero volume from reaching the division in `averagePrice`.
    if (volume.isZero()) refuse('below_minimum', 'Amount too small for minimum order size');
    // Priced again after the cut to lots, since a smaller volume may reach less deep into the
    // book.
    const price = averagePrice(asks, volume);
    const fee = feeOf(volume.mul(price));
    // The fee has to fit beside the margin: an amount of 100 with a fee of 0.50 needs 100.50
    // available.
    if (amount.plus(fee).gt(availableMarginOf(world, account))) {
      refuse('insufficient_initial_margin', 'Insufficient initial margin', 'amount');
    }
    account.fills.push({ time: world.now(), market, volume, price, fee });
    // A second buy in the same market doesn't merge with the first; each has its own id, price and
    // leverage.
    account.positions.push({
      tradeId: randomUUID(),
      market,
      volume,
      price,
      leverage,
      openedAt: world.now(),
    });
    return {
      client_order_id,
      status: 'filled',
      side: 'buy',
      pair: market.name,
      volume: volume.toFixed(),
      price: price.toFixed(),
      fee: fee.toFixed(2),
    };
  });

interface Closing {
  accountId: unknown;
  tradeId: unknown;
  /** The whole position without it. */
  amount: unknown;
  id: unknown;
}

export const close = (trader: Trader, { accountId, tradeId, amount, id }: Closing): PropOrder =>
  once(trader, id, (client_order_id) => {
    const { world } = trader;
    const account = requireAccount(trader, accountId);
    requireActive(account);
    const position = account.positions.find((each) => each.tradeId === tradeId);
    if (!position) throw new Refusal('unknown_position', { status: 404, msg: 'Unknown position' });
    const { market } = position;
    const volume = amount === undefined ? position.volume : readAmount(amount, 18);
    if (volume.gt(position.volume)) refuse('volume_too_large', 'More than is open', 'amount');
    // Part of a position has to be whole lots, while closing all of it is allowed at any volume.
    // With a lot of 0.01 and 0.45 open, 0.20 passes and 0.205 doesn't.
    if (!volume.eq(position.volume) && !floorToLot(volume, market).eq(volume)) {
      refuse('invalid_lot', 'Not a multiple of the lot size', 'amount');
    }
    const price = averagePrice(readBook(world, market).bids, volume);
    const fee = feeOf(volume.mul(price));
    // Result of the closed part alone, measured from the entry price; the fee is recorded
    // separately.
    const pnl = resultOf(volume, position.price, price);
    // A negative volume marks the fill as a sale.
    account.fills.push({ time: world.now(), market, volume: volume.neg(), price, fee, pnl });
    // The rest stays open under the same id and entry price. Once nothing is left, the filter
    // below drops the position.
    position.volume = position.volume.minus(volume);
    account.positions = account.positions.filter((each) => each.volume.gt(0));
    return {
      client_order_id,
      status: 'filled',
      side: 'sell',
      pair: market.name,
      volume: volume.toFixed(),
      price: price.toFixed(),
      fee: fee.toFixed(2),
      realized_pnl: pnl.toFixed(2),
    };
  });
