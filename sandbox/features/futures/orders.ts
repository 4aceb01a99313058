/*
 * Carries out a trader's orders: `openWithLimits` opens a position or adds to it, and `sendOrder`
 * closes one, in whole or in part, or moves one of its limits. Trades are filled against a freshly
 * computed book, then change the account's positions, triggers and cash. The status is stored
 * under the client's id as the last step, so an order that was refused can be sent again with the
 * same id.
 */
import { randomUUID } from 'node:crypto';
import type {
  FuturesInstrument,
  FuturesOrder,
  FuturesOrderGroupBody,
  FuturesOrderStatus,
} from '@frontend/futures-handlers';
import { FlowNames } from '@frontend/kyc-flows/table';
import { Decimal } from 'decimal.js';
import { Refusal } from '../../core/refusal';
import { decimalsOf } from '../../seeds/assets';
import { requireAsset } from '../market/prices';
import { isDue, mayTrade } from '../verification/standing';
import {
  accountOf,
  changeCash,
  type FuturesAccount,
  fundMargin,
  hasLeft,
  openPositionsOf,
  type Position,
} from './account';
import { isPostOnly, markPrice, readOrderBook, requireInstrument } from './markets';
import { closePosition, fundingOf, signOf, takerFee } from './positions';
import { isIn } from './situations';
import { requireService, requireTrading, type Trader } from './venue';

const MINIMUM_MARGIN = 5;

/** What a customer of the EU or the UK has to pass before a first position. */
const APPLICATIONS = [FlowNames.MifidDerivatives, FlowNames.UkDerivativesIndividual];

const findPosition = (account: FuturesAccount, symbol: string) =>
  openPositionsOf(account).find((position) => position.symbol === symbol);

/**
 * Takes plain decimal text and finite numbers from zero up; `-5`, `1e3` as text and an empty
 * string are refused. Zero passes, so a lower limit is up to the caller.
 */
function readNumber(value: unknown, refusal: string): Decimal {
  const isText = typeof value === 'string' && /^\d+(\.\d+)?$/.test(value);
  if (!isText && !(typeof value === 'number' && Number.isFinite(value) && value >= 0)) {
    throw new Refusal(refusal);
  }
  return new Decimal(value as string | number);
}

/** Fills at the prices on offer, the best one first; what the book can't take is refused whole. */
function fill(trader: Trader, instrument: FuturesInstrument, side: 'buy' | 'sell', value: Decimal) {
  const book = readOrderBook(trader.world, instrument, isIn(trader, 'thinFuturesBook'));
  let left = value;
  let size = new Decimal(0);
  // Each level gives at most its price times its quantity in dollars. With about 400,000 on a
  // level, an order of 600,000 takes the first whole and half of the second.
  for (const [price, quantity] of side === 'buy' ? book.asks : book.bids) {
    const taken = Decimal.min(left, Decimal.mul(price, quantity));
    size = size.plus(taken.div(price));
    left = left.minus(taken);
    if (left.lte(0)) break;
  }
  if (left.gt(0)) throw new Refusal('Order:Insufficient liquidity');
  const { price, decimals } = requireAsset(instrument.base);
  // The size is rounded down to what the asset allows; the price is the average over the unrounded
  // size.
  return {
    size: size.toDecimalPlaces(decimals, Decimal.ROUND_DOWN),
    price: value.div(size).toDecimalPlaces(decimalsOf(price) + 2),
  };
}

/** A client's id names one order for ever, so that the same one is never carried out twice. */
function claimId(account: FuturesAccount, id: string | undefined): string {
  if (id && account.orders.has(id)) throw new Refusal('Order:Duplicate client order id');
  return id || randomUUID();
}

function addTrigger(
  trader: Trader,
  { symbol, side }: Position,
  { orderType, stopPrice }: Pick<FuturesOrder, 'orderType' | 'stopPrice'>,
): void {
  if (orderType !== 'stop' && orderType !== 'take_profit') throw new Refusal('Order:Unknown type');
  const account = accountOf(trader);
  // Leaves out the trigger of the same contract and type, so a new price replaces the old one and
  // a contract has one stop and one take-profit at most.
  const others = account.triggers.filter(
    (trigger) => trigger.symbol !== symbol || trigger.orderType !== orderType,
  );
  // No price, or zero, takes the limit away, which is allowed for a take-profit and refused for a
  // stop.
  if (stopPrice === null || stopPrice === undefined || stopPrice === 0) {
    if (orderType === 'stop') throw new Refusal('Order:Stop-loss required');
    account.triggers = others;
    return;
  }
  const price = readNumber(stopPrice, 'Order:Invalid stop price');
  // A long position stops below the market and takes its profit above it; for a short one both are
  // turned round.
  const triggerSide = (orderType === 'stop') === (side === 'buy') ? 'below' : 'above';
  const mark = markPrice(trader.world, requireInstrument(symbol));
  if (triggerSide === 'below' ? price.gte(mark) : price.lte(mark)) {
    throw new Refusal('Order:Invalid stop price');
  }
  account.triggers = [
    ...others,
    { uid: randomUUID(), symbol, triggerSide, stopPrice: price.toNumber(), orderType },
  ];
}

/** What closes a position by itself may neither be about another one nor open one of its own. */
function checkMember(
  { symbol, side }: FuturesOrderGroupBody['parentOrder'],
  member: FuturesOrderGroupBody['members'][number],
): void {
  const { triggerSignal = 'mark', reduceOnly = true } = member;
  const isClosing = member.symbol === symbol && member.side !== side && reduceOnly;
  if (!isClosing || triggerSignal !== 'mark') throw new Refusal('Order:Invalid member');
}

function readParent(
  trader: Trader,
  { symbol, side, leverage, margin }: FuturesOrderGroupBody['parentOrder'],
) {
  const instrument = requireInstrument(symbol);
  const isOffered = !instrument.restricted && !hasLeft(trader, instrument.symbol);
  if (!isOffered || instrument.type !== 'flexible_futures') {
    throw new Refusal('Order:Unknown instrument');
  }
  if (isPostOnly(trader.world, instrument)) throw new Refusal('Order:Post only');
  if (side !== 'buy' && side !== 'sell') throw new Refusal('Order:Invalid side');
  // Cut to cents before the minimum is checked, so 4.999 counts as 4.99 and is refused.
  const paid = readNumber(margin, 'Order:Invalid margin').toDecimalPlaces(2, Decimal.ROUND_DOWN);
  if (paid.lt(MINIMUM_MARGIN)) throw new Refusal('Order:Below minimum');
  const times = readNumber(leverage, 'Order:Invalid leverage');
  // Finds the lowest leverage step that still covers the request: 7 gives 1/7, about 0.143, which
  // reaches 0.1 but not 0.2, so the step of ten and its cap of 1,000,000 apply. Above 50 there is
  // none. Zero is tested first, before the division.
  const level = (instrument.marginLevels ?? []).findLast(
    ({ initialMargin }) => times.gt(0) && new Decimal(1).div(times).gte(initialMargin),
  );
  if (!level || times.lt(1)) throw new Refusal('Order:Invalid leverage');
  const value = paid.mul(times);
  const held = findPosition(accountOf(trader), instrument.symbol);
  if (held && held.side !== side) throw new Refusal('Order:Opposite position');
  const heldValue = held ? held.size.mul(held.entryPrice) : new Decimal(0);
  const whole = value.plus(heldValue);
  if (whole.gt(level.numNonContractUnits ?? Infinity))
    throw new Refusal('Order:Position too large');
  // Of both together: more stake at less leverage makes all of it safer.
  const stake = paid.plus(heldValue.div(held?.leverage ?? 1));
  // 1000 dollars at ten times and 20 more at one are 1020 on a stake of 120, so the joint leverage
  // is 8.5.
  const joint = whole.div(stake).toDecimalPlaces(2).toNumber();
  return { instrument, side, leverage: joint, paid, value, held };
}

/** Opens a position with its limits, or adds to the one there is, paid from the customer's dollars. */
export function openWithLimits(
  trader: Trader,
  { parentOrder, members = [] }: FuturesOrderGroupBody,
): FuturesOrderStatus {
  const { world } = trader;
  requireTrading(world);
  const account = accountOf(trader);
  if (!account.isOpen) throw new Refusal('Account:Not activated', { status: 403 });
  if (isIn(trader, 'futuresCloseOnly') || !mayTrade(trader))
    throw new Refusal('Account:Restricted', { status: 403 });
  const cliOrdId = claimId(account, parentOrder?.cliOrdId);
  const { instrument, side, leverage, paid, value, held } = readParent(trader, parentOrder ?? {});
  if (!held && APPLICATIONS.some((name) => isDue(trader, name))) {
    throw new Refusal('Account:Restricted', { status: 403 });
  }
  const { symbol } = instrument;
  const { size, price } = fill(trader, instrument, side, value);
  for (const member of members) checkMember(parentOrder, member);
  const isLimited = members.some(({ orderType }) => orderType === 'stop');
  if (!isLimited) throw new Refusal('Order:Stop-loss required');

  // `addTrigger` assigns new arrays and leaves this one as it is, so putting it back restores the
  // limits in full.
  const triggersBefore = account.triggers;
  account.triggers = triggersBefore.filter((trigger) => trigger.symbol !== symbol);
  const fee = takerFee(account, value);
  // A position that grows settles its funding first, so that the new part owes none of it.
  const funding = held ? fundingOf(world, held, markPrice(world, instrument)) : new Decimal(0);
  // A new record, not a change of the held one, which keeps its own size and margin. The entry
  // price is the average by size: 0.01 at 60000 and 0.03 at 64000 give 63000. `openedAt` carries
  // on, while `fundedAt` starts anew because the funding so far is put into the margin.
  const opened: Position = {
    symbol,
    side,
    size: size.plus(held?.size ?? 0),
    entryPrice: held
      ? held.size
          .mul(held.entryPrice)
          .plus(size.mul(price))
          .div(held.size.plus(size))
          .toDecimalPlaces(8)
      : price,
    leverage,
    margin: paid
      .minus(fee)
      .plus(held?.margin ?? 0)
      .plus(funding),
    openedAt: held?.openedAt ?? world.now(),
    fundedAt: world.now(),
  };
  // The limits come before the money, so a refused stop price leaves the dollars untouched. If
  // either step throws, the old triggers come back; the list of positions hasn't been changed yet.
  try {
    for (const member of members) addTrigger(trader, opened, member);
    fundMargin(trader, paid);
  } catch (error) {
    account.triggers = triggersBefore;
    throw error;
  }
  if (!funding.isZero()) {
    changeCash(trader, {
      info: 'funding rate change',
      contract: symbol,
      change: funding,
      realizedFunding: funding.toNumber(),
    });
  }
  // The change is the fee alone, since the stake itself is brought in by `fundMargin`. The signed
  // sizes are what `tradedVolumeOf` reads, so they count towards the fee tier of later trades.
  changeCash(trader, {
    info: 'futures trade',
    contract: symbol,
    change: fee.neg(),
    old_balance: (held?.size ?? new Decimal(0)).mul(signOf(opened)).toNumber(),
    new_balance: opened.size.mul(signOf(opened)).toNumber(),
    fee: fee.toNumber(),
    tradePrice: price.toNumber(),
  });
  if (held) held.closedAt = world.now();
  account.positions.push(opened);
  const status: FuturesOrderStatus = {
    status: 'filled',
    cliOrdId,
    orderId: randomUUID(),
    price: price.toNumber(),
    size: size.toNumber(),
    fee: fee.toNumber(),
  };
  account.orders.set(cliOrdId, status);
  return status;
}

/** Closes a position, or changes one of its limits. */
export function sendOrder(trader: Trader, order: FuturesOrder): FuturesOrderStatus {
  const account = accountOf(trader);
  const cliOrdId = claimId(account, order.cliOrdId);
  const instrument = requireInstrument(order.symbol);
  const position = findPosition(account, instrument.symbol);
  if (!position) throw new Refusal('Order:No position');
  if (order.side === position.side || order.reduceOnly === false) {
    throw new Refusal('Order:Would not reduce position');
  }
  // A lighter check than `requireTrading` at opening: closing and moving limits go on during
  // maintenance.
  requireService(trader.world);
  let status: FuturesOrderStatus = { status: 'placed', cliOrdId, orderId: randomUUID() };
  if (order.orderType === 'market') {
    // No size, or 0, closes all, and a larger size is cut to what is held, so the order can't turn
    // the position round.
    const asked = order.size ? readNumber(order.size, 'Order:Invalid size') : position.size;
    const size = Decimal.min(asked, position.size);
    const mark = markPrice(trader.world, instrument);
    // Asked for the price alone: the size that closes is the one above, not the one worked out
    // from the book.
    const { price } = fill(trader, instrument, order.side, size.mul(mark));
    const { pnl, fee, released } = closePosition(trader, position, {
      price,
      size,
      info: 'futures trade',
    });
    status = {
      ...status,
      status: 'filled',
      price: price.toNumber(),
      size: size.toNumber(),
      fee: fee.toNumber(),
      pnl: pnl.toNumber(),
      released: released.toNumber(),
    };
  } else {
    addTrigger(trader, position, order);
  }
  account.orders.set(cliOrdId, status);
  return status;
}
