/*
 * Works out what a position is worth and ends it. Profit, funding, fee and liquidation price are
 * computed from a position or its value, so the same sums serve display and closing.
 * `toOpenPosition` and `readBalances` turn them into what the venue shows, while `closePosition`
 * books the result through `changeCash` and then updates the position. A long position gains when
 * the price rises and pays when the funding rate is positive; a short one does the opposite.
 */
import type { FuturesInstrument, FuturesOpenPosition } from '@frontend/futures-handlers';
import { roundCharge, roundCredit, roundResult } from '@frontend/trading-utils/moneyRounding';
import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import {
  accountOf,
  cashOf,
  changeCash,
  type FuturesAccount,
  idleCashOf,
  openPositionsOf,
  type Position,
  sum,
} from './account';
import { FEE_SCHEDULES, fundingRate, markPrice, requireInstrument } from './markets';
import type { Trader } from './venue';

const MINUTE_MS = 60 * 1000;
const MINUTES_OF_AN_HOUR = 60;

/** Of the dollars in which the venue books. */
const DECIMALS = 2;

export const signOf = ({ side }: Pick<Position, 'side'>) => (side === 'buy' ? 1 : -1);

/** What the customer has traded under the schedule, in US dollars. */
export const tradedVolumeOf = ({ log }: FuturesAccount) =>
  sum(
    log.map(({ old_balance: before = 0, new_balance: after = 0, tradePrice = 0 }) =>
      Decimal.sub(after, before).abs().mul(tradePrice),
    ),
  ).toDecimalPlaces(2);

/**
 * Takes the tier from the volume in the log, so a trade that isn't entered yet doesn't count
 * towards its own fee. With no volume, 1000 dollars cost 0.50. Entries without a `tradePrice`,
 * such as settled funding, add nothing.
 */
export function takerFee(account: FuturesAccount, value: Decimal): Decimal {
  const volume = tradedVolumeOf(account);
  const tier = FEE_SCHEDULES[0]?.tiers.findLast(({ usdVolume }) => volume.gte(usdVolume));
  return roundCharge(value.mul(tier?.takerFee ?? 0).div(100), DECIMALS);
}

export const pnlOf = (position: Position, price: Decimal) =>
  roundResult(price.minus(position.entryPrice).mul(position.size).mul(signOf(position)), DECIMALS);

/** What it has earned by being open, or paid where it is negative, for each whole minute. */
export function fundingOf(
  world: World,
  position: Position,
  price: Decimal,
  time = world.now(),
): Decimal {
  // Minutes begun aren't counted: 90 seconds make 1 minute, a sixtieth of an hour. The present
  // rate applies to the whole time since `fundedAt`.
  const hours = Math.floor((time - position.fundedAt) / MINUTE_MS) / MINUTES_OF_AN_HOUR;
  const rate = fundingRate(world, requireInstrument(position.symbol)).div(100);
  return roundResult(
    position.size.mul(price).mul(rate).mul(hours).mul(-signOf(position)),
    DECIMALS,
  );
}

const maintenanceShare = ({ marginLevels = [] }: FuturesInstrument, leverage: number) =>
  marginLevels.findLast(({ initialMargin }) => initialMargin <= 1 / leverage)?.maintenanceMargin ??
  0;

/** The price at which no more is left of the margin than the venue needs. */
function liquidationPriceOf(position: Position): Decimal {
  const { symbol, leverage, size, entryPrice, margin } = position;
  // With 0.01 at 60000, ten times leverage and a margin of 60, the venue keeps 4 per cent of 600,
  // which is 24. The other 36 are lost after a move of 3600, so a long position ends at 56400 and
  // a short one at 63600. Funding still unsettled isn't in it.
  const kept = entryPrice.mul(size).mul(maintenanceShare(requireInstrument(symbol), leverage));
  return Decimal.max(0, entryPrice.minus(margin.minus(kept).div(size).mul(signOf(position))));
}

/**
 * The limit itself counts: a position exactly at its liquidation price is liquidated.
 */
export const isLiquidated = (position: Position, price: Decimal) =>
  price.minus(liquidationPriceOf(position)).mul(signOf(position)).lte(0);

export function toOpenPosition(world: World, position: Position): FuturesOpenPosition {
  const mark = markPrice(world, requireInstrument(position.symbol));
  return {
    instrument: position.symbol,
    type: position.side,
    size: position.size.toNumber(),
    entryPrice: position.entryPrice.toNumber(),
    markPrice: mark.toNumber(),
    liquidationPrice: liquidationPriceOf(position).toSignificantDigits(8).toNumber(),
    maxFixedLeverage: position.leverage,
    margin: position.margin.toNumber(),
    pnl: pnlOf(position, mark).toNumber(),
    unrealizedFunding: fundingOf(world, position, mark).toNumber(),
    openedAt: new Date(position.openedAt).toISOString(),
  };
}

export function readBalances(trader: Trader) {
  const account = accountOf(trader);
  const open = openPositionsOf(account).map((position) => toOpenPosition(trader.world, position));
  const total = (name: 'margin' | 'pnl' | 'unrealizedFunding') =>
    sum(open.map((position) => new Decimal(position[name] ?? 0)));
  // Cash includes the margin of open positions, so the portfolio adds profit and funding to it and
  // not the margin again.
  const cash = cashOf(account);
  const availableMargin = idleCashOf(account).toNumber();
  return {
    accounts: { flex_futures: { balance: cash.toNumber(), availableMargin } },
    assets: [{ asset: 'USD', balance: cash.toNumber(), value: cash.toNumber() }],
    flexAccount: {
      portfolioValue: cash.plus(total('pnl')).plus(total('unrealizedFunding')).toNumber(),
      availableMargin,
      initialMargin: total('margin').toNumber(),
      pnl: total('pnl').toNumber(),
      unrealizedFunding: total('unrealizedFunding').toNumber(),
    },
  };
}

/**
 * Ends a position, or a part of it, at the price. Its margin is free again with the profit or
 * loss, less the fee; more than the margin is never lost.
 */
export function closePosition(
  trader: Trader,
  position: Position,
  { price, size = position.size, info }: { price: Decimal; size?: Decimal; info: string },
) {
  const { world } = trader;
  const account = accountOf(trader);
  const share = size.div(position.size);
  // A copy with the part's size and margin, so that profit and funding come out for this part
  // alone.
  const part = { ...position, size, margin: roundCredit(position.margin.mul(share), DECIMALS) };
  const pnl = pnlOf(part, price);
  const funding = fundingOf(world, part, price);
  const fee = takerFee(account, size.mul(price));
  // With a margin of 50 and a result of -60 the change is -50 and nothing is released. The log
  // keeps the full profit, funding and fee beside the limited change.
  const change = Decimal.max(part.margin.neg(), pnl.plus(funding).minus(fee));
  changeCash(trader, {
    info,
    contract: position.symbol,
    change,
    old_balance: position.size.mul(signOf(position)).toNumber(),
    new_balance: position.size.minus(size).mul(signOf(position)).toNumber(),
    fee: fee.toNumber(),
    realizedPnl: pnl.toNumber(),
    realizedFunding: funding.toNumber(),
    tradePrice: price.toNumber(),
  });
  if (share.gte(1)) {
    position.closedAt = world.now();
    account.triggers = account.triggers.filter(({ symbol }) => symbol !== position.symbol);
  } else {
    // The closed part becomes a record of its own, with the same opening time. What remains keeps
    // its `fundedAt`, so its funding goes on unbroken.
    account.positions.push({ ...part, closedAt: world.now() });
    position.size = position.size.minus(size);
    position.margin = position.margin.minus(part.margin);
  }
  return { pnl, fee, change, released: part.margin.plus(change) };
}
