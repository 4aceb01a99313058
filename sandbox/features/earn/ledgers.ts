/*
 * Answers for a customer's earn history, once entry by entry and once as reward totals per day or
 * week. Both pass the portfolio entries through one filter, which keeps successful rewards and
 * moves that match the asked types and lock types, newest first. The list then prices each entry
 * at its own time, while the totals sort rewards into equal spans.
 */
import type { EarnLedgerEntry, EarnLedgerPeriod } from '@frontend/zweb-internal-handlers';
import type { CustomerCall } from '../../core/answer';
import { asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import { type Entry, movesWithinBalance } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { worthOf } from './allocations';
import { strategyIdOf } from './book';
import { allStrategies, DAY_MS } from './strategies';

const PERIODS: Record<string, number> = { daily: DAY_MS, weekly: 7 * DAY_MS };
const PAGE_SIZE = 50;

function typeOf(entry: Entry): EarnLedgerEntry['type'] | undefined {
  if (entry.type === 'earn_reward') return 'reward';
  if (!movesWithinBalance(entry)) return undefined;
  // The leg tells the direction: addMove fills spend when money goes in and receive when it comes
  // out.
  return entry.spend ? 'allocation' : 'deallocation';
}

/** The newest first. */
function earnEntriesOf({ world, customer, query }: CustomerCall): Entry[] {
  const types = asTexts(query.ledger_type);
  const lockTypes = asTexts(query.lock_type);
  const lockTypeOf = (entry: Entry) =>
    allStrategies().find(({ id }) => id === strategyIdOf(entry))?.lock_type.type ?? '';
  return entriesOf(world, customer)
    .filter((entry) => {
      const type = typeOf(entry);
      if (!type || entry.status !== 'successful') return false;
      if (types.length > 0 && !types.includes(type)) return false;
      return lockTypes.length === 0 || lockTypes.includes(lockTypeOf(entry));
    })
    .toReversed();
}

/**
 * A limit of 0, or one that is no number, gives a page of 50. The page is cut before entries
 * without a leg are dropped, so it can come out shorter.
 */
export function listLedgersOf(call: CustomerCall, quote: Asset): EarnLedgerEntry[] {
  return earnEntriesOf(call)
    .slice(0, Number(call.query.limit) || PAGE_SIZE)
    .flatMap((entry) => {
      const { id, time, spend, receive } = entry;
      const leg = spend ?? receive;
      const type = typeOf(entry);
      if (!leg || !type) return [];
      const worth = leg.amount.mul(rateOf(call.world, leg.asset, quote, time));
      return [
        {
          id,
          type,
          strategy_id: strategyIdOf(entry),
          asset: leg.asset.asset,
          amount: {
            native: leg.amount.toFixed(),
            converted: worth.toDecimalPlaces(quote.decimals).toFixed(),
          },
          time: new Date(time).toISOString(),
        },
      ];
    });
}

/** The latest periods, those without a reward too. */
export function aggregateLedgersOf(call: CustomerCall, quote: Asset): EarnLedgerPeriod[] {
  const { period = 'weekly', limit = 10 } = call.query;
  const length = PERIODS[String(period)];
  if (!length) throw new Refusal('Invalid arguments', { field: 'period' });
  const rewards = earnEntriesOf(call).filter((entry) => typeOf(entry) === 'reward');
  // Periods are counted from the Unix epoch in UTC, so a week starts on a Thursday, and the first
  // period returned is the one still running.
  const latest = Math.floor(call.world.now() / length) * length;
  return Array.from({ length: Math.min(100, Number(limit) || 10) }, (_unused, index) => {
    const start = latest - index * length;
    // The start belongs to the period and the end to the next one, so a reward on the border
    // counts once.
    const paid = rewards.filter(({ time }) => time >= start && time < start + length);
    return {
      period_start: new Date(start).toISOString(),
      rewards: { total_amount_usd: { converted: worthOf(call, paid, quote).toFixed() } },
    };
  });
}
