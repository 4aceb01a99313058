/*
 * Works out from a customer's ledger how a deposit match stands: what counts, what it pays and
 * whether it is lost again. Entries since joining become dated dollar amounts, and the figures are
 * sums of these up to some moment. The matched amount stops moving at the offer's end, the payout
 * follows after a delay, and from then on the holdings are compared with it. Nothing is stored
 * here; each call computes the standing anew.
 */
import { Decimal } from 'decimal.js';
import { dollarPrice } from '../../market/prices';
import { isMember } from '../../membership/memberships';
import { type Entry, filingOf } from '../../portfolio/entries';
import { entriesOf } from '../../portfolio/ledger';
import { DAY_MS, type Trader } from '../../trade/payment';
import type { Enrolment } from '../enrolments';
import { isIn } from '../situations';
import {
  BASE_RATE,
  GRACE_PERIOD_MS,
  holdOf,
  type MatchOffer,
  MEMBER_RATE,
  PAYOUT_DELAY_MS,
  WINTER,
} from './offers';

interface Movement {
  time: number;
  /** In US dollars, and negative where it leaves. */
  amount: Decimal;
}

/**
 * Picks the leg that counts, by the offer's channel. A deposit must have succeeded, while a
 * withdrawal counts at once and drops out only if it fails. The acat channel has no spend, so
 * ledger entries never lower its sum.
 */
const COUNTED = {
  acat: (entry: Entry) => ({
    receive:
      entry.type === 'equity_acats' && entry.status === 'successful' ? entry.receive : undefined,
    spend: undefined,
  }),
  funding(entry: Entry) {
    const { category } = filingOf(entry);
    return {
      receive: category === 'deposit' && entry.status === 'successful' ? entry.receive : undefined,
      // What is on its way out has left the balance already.
      spend: category === 'withdrawal' && entry.status !== 'failed' ? entry.spend : undefined,
    };
  },
};

/** What followed the deposit of 1,000 dollars with which each of these situations began. */
const STAGED = {
  matchedDeposit: { daysAgo: 5, amount: 500 },
  gracePeriod: { daysAgo: 0, amount: -200 },
  clawedBack: { daysAgo: 8, amount: -200 },
};

const findStaged = (trader: Trader) =>
  (Object.keys(STAGED) as (keyof typeof STAGED)[]).find((situation) => isIn(trader, situation));

export const isStaged = (trader: Trader): boolean => findStaged(trader) !== undefined;

/**
 * Adds amounts that are not in the ledger, for the WINTER offer alone. They skip the joining check
 * of movementsOf, and clawedBack leaves 1,000 - 200 = 800 dollars.
 */
function getStagedMovements(trader: Trader, { name }: MatchOffer): Movement[] {
  const situation = name === WINTER && findStaged(trader);
  if (!situation) return [];
  const { daysAgo, amount } = STAGED[situation];
  const { startedAt } = trader.world;
  return [
    { time: startedAt - 40 * DAY_MS, amount: new Decimal(1000) },
    { time: startedAt - daysAgo * DAY_MS, amount: new Decimal(amount) },
  ];
}

function movementsOf(trader: Trader, offer: MatchOffer, { joinedAt }: Enrolment): Movement[] {
  const { world, customer } = trader;
  const moved = entriesOf(world, customer).flatMap((entry): Movement[] => {
    const { receive, spend } = COUNTED[offer.channel](entry);
    const leg = receive ?? spend;
    if (!leg || entry.time < joinedAt) return [];
    // Priced at the time of the entry, so a later change in price cannot by itself cause a
    // shortfall.
    const worth = leg.amount.mul(dollarPrice(world, leg.asset, entry.time));
    return [{ time: entry.time, amount: receive ? worth : worth.neg() }];
  });
  return [...getStagedMovements(trader, offer), ...moved];
}

/**
 * The floor of zero applies to the whole sum, not to each step: 100 in, 300 out and 250 in make
 * 50.
 */
const sumUntil = (movements: readonly Movement[], time: number) =>
  Decimal.max(
    0,
    Decimal.sum(0, ...movements.flatMap((each) => (each.time <= time ? each.amount : []))),
  );

/** Whoever holds less than was matched has three days to put it back, and then loses the reward. */
function findShortfall(
  movements: readonly Movement[],
  matched: Decimal,
  { paidAt, heldUntil, now }: { paidAt: number; heldUntil: number; now: number },
): { graceEndsAt?: number; lostAt?: number } {
  // Whoever took money out between the offer's end and the payout is already short here, and the
  // grace period runs from the payout.
  let shortSince = sumUntil(movements, paidAt).lt(matched) ? paidAt : undefined;
  for (const { time } of movements) {
    if (time <= paidAt) continue;
    // A deposit after the grace period comes too late, so the loop stops before it could clear the
    // shortfall. This relies on movements being in order of time.
    if (shortSince !== undefined && time > shortSince + GRACE_PERIOD_MS) break;
    const isShort = sumUntil(movements, time).lt(matched);
    // A shortfall that starts once the hold is over costs nothing, but one that began earlier
    // still runs its course.
    if (!isShort) shortSince = undefined;
    else if (time < heldUntil) shortSince ??= time;
  }
  if (shortSince === undefined) return {};
  const end = shortSince + GRACE_PERIOD_MS;
  return now > end ? { lostAt: end } : { graceEndsAt: end };
}

export const endOf = ({ world }: Trader, { endsInDays }: MatchOffer): number =>
  world.startedAt + endsInDays * DAY_MS;

/** How a customer stands with a match that they have joined, by what the ledger says. */
export function standingOf(trader: Trader, offer: MatchOffer, enrolment: Enrolment) {
  const now = trader.world.now();
  const end = endOf(trader, offer);
  const movements = movementsOf(trader, offer, enrolment);
  const deposits = sumUntil(movements, now);
  // Deposits after the end raise the deposits figure but no longer the match.
  const counted = sumUntil(movements, Math.min(now, end));
  const isQualified = counted.gte(offer.minimum);
  const matched = isQualified ? Decimal.min(counted, offer.cap ?? Infinity) : new Decimal(0);
  const rate = isMember(trader, enrolment.joinedAt) ? MEMBER_RATE : BASE_RATE;
  const paidAt = end + PAYOUT_DELAY_MS;
  const isPaid = isQualified && now >= paidAt;
  const heldUntil = end + holdOf(offer);
  return {
    deposits,
    isQualified,
    matched,
    rate,
    reward: matched.mul(rate).toDecimalPlaces(2, Decimal.ROUND_DOWN),
    paidAt,
    heldUntil,
    isPaid,
    ...(isPaid && findShortfall(movements, matched, { paidAt, heldUntil, now })),
  };
}

export type Standing = ReturnType<typeof standingOf>;
