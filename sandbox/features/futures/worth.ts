import { accountOf, cashOf, sum } from './account';
import { markPrice, requireInstrument } from './markets';
import { pnlOf } from './positions';
import type { Trader } from './venue';

/** What the customer had at the venue at the time, in US dollars. */
export function futuresValuesOf(trader: Trader, time: number) {
  const account = accountOf(trader);
  const open = account.positions.filter(
    ({ openedAt, closedAt = Number.POSITIVE_INFINITY }) => openedAt <= time && time < closedAt,
  );
  const pnl = open.map((position) =>
    pnlOf(position, markPrice(trader.world, requireInstrument(position.symbol), time)),
  );
  return { cash: cashOf(account, time), pnl: sum(pnl) };
}
