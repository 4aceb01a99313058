/*
 * Values an account at a given moment, past or present, from its cash and from the positions open
 * then, each at the mark price of that moment with its funding added.
 */
import { accountOf, cashOf, sum } from './account';
import { markPrice, requireInstrument } from './markets';
import { fundingOf, pnlOf } from './positions';
import type { Trader } from './venue';

/** What the customer had at the venue at the time, in US dollars. */
export function futuresValuesOf(trader: Trader, time: number) {
  const account = accountOf(trader);
  // A position counts from its funding up to, but not including, its closing; without closedAt it
  // is still open.
  const open = account.positions.filter(
    ({ fundedAt, closedAt = Number.POSITIVE_INFINITY }) => fundedAt <= time && time < closedAt,
  );
  const pnl = open.map((position) => {
    const price = markPrice(trader.world, requireInstrument(position.symbol), time);
    return pnlOf(position, price).plus(fundingOf(trader.world, position, price, time));
  });
  return { cash: cashOf(account, time), pnl: sum(pnl) };
}
