/*
 * Works out which part of friends' trading fees goes to either side of a referral, and books it in
 * the ledger week by week. commissionsOf does the sums for one window of time, and everything else
 * picks the window. summarize and unpaidCommissionsOf only read, while payCommissions goes through
 * payWeeks, which adds entries and moves the marks in paidState. Windows leave out their end, so a
 * trade on a boundary counts in the later one and not twice.
 */
import type { CommissionSummary } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type World, worldState } from '../../core/world';
import { isEquity, isTokenized } from '../../seeds/assets';
import type { Customer } from '../../seeds/customers';
import { dollarPrice, requireAsset } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { addEntry, entriesOf } from '../portfolio/ledger';
import { type Enrolment, enrolments } from './enrolments';
import { findTerms, firstPayoutPeriod, PAYOUT_INTERVAL_MS } from './plans';
import { deadlineOf, progressOf } from './progress';

type Commissions = NonNullable<CommissionSummary['earned']>;
type Kind = keyof Commissions;
type Side = 'friend' | 'referrer';

const FEES = { friend: 'participant_fees', referrer: 'referrer_fees' } as const;

function feeOf(world: World, { type, spend, receive, time }: Entry) {
  const leg = [spend, receive].find((each) => each?.fee);
  if (!leg?.fee) return undefined;
  const isShares = [spend, receive].some(
    (each) => each && (isEquity(each.asset) || isTokenized(each.asset)),
  );
  // Trades in shares count whatever the type of their entry. Anything else has to be a simple
  // order, so a fee on a deposit earns nobody a share.
  if (!isShares && !type.includes('simple_order')) return undefined;
  const kind: Kind = isShares ? 'tokenized_equity_ptl_trading' : 'ptl_trading';
  // The price is asked for at the time of the entry, not at the time of the payout.
  return { kind, amount: leg.fee.mul(dollarPrice(world, leg.asset, time)) };
}

/**
 * Gives the terms of the share rather than a boolean, and commissionsOf reads the percentages from
 * them. Falsy for plans with any other reward.
 */
const isShared = (world: World, { plan }: Enrolment) => {
  const { reward } = findTerms(world, plan);
  return typeof reward !== 'string' && reward.revshare;
};

/** By the kind of trading, in dollars. */
function commissionsOf(
  world: World,
  side: Side,
  friends: readonly Enrolment[],
  [from, until]: [number, number],
): Commissions {
  const sums = new Map<Kind, Decimal>();
  for (const enrolment of friends) {
    const terms = isShared(world, enrolment);
    // Nothing is shared until the friend has completed the conditions. From then on, trades made
    // between joining and completing count too, where the window covers them.
    if (!terms || !progressOf(world, enrolment).isCompleted) continue;
    const start = Math.max(from, enrolment.joinedAt);
    const end = Math.min(until, deadlineOf(world, enrolment));
    for (const entry of entriesOf(world, enrolment.friend)) {
      if (entry.status !== 'successful' || entry.time < start || entry.time >= end) continue;
      const fee = feeOf(world, entry);
      // The percentage is a fraction: of a 4 dollar fee on shares, '0.15' gives the friend 0.60.
      const share = fee && terms[FEES[side]]?.[fee.kind]?.percentage;
      if (!fee || !share) continue;
      sums.set(fee.kind, fee.amount.mul(share).plus(sums.get(fee.kind) ?? 0));
    }
  }
  // Rounded once for each kind, after adding up. Payouts and the upcoming amounts both come
  // through here, so they round alike.
  return Object.fromEntries([...sums].map(([kind, sum]) => [kind, sum.toFixed(2)]));
}

const lastBoundary = (world: World) => {
  const start = firstPayoutPeriod(world);
  // Five days after the start, 64 days have passed since the first period: nine full weeks, so the
  // boundary is at day 63.
  return start + Math.floor((world.now() - start) / PAYOUT_INTERVAL_MS) * PAYOUT_INTERVAL_MS;
};

/** What was paid so far, and what the next payout will bring. */
export function summarize(world: World, side: Side, friends: readonly Enrolment[]) {
  const boundary = lastBoundary(world);
  // One millisecond more, as the end is left out and an entry of this very moment has to count.
  const now = world.now() + 1;
  return {
    earned: commissionsOf(world, side, friends, [firstPayoutPeriod(world), boundary]),
    upcoming: commissionsOf(world, side, friends, [boundary, now]),
  };
}

/** Of this week, for what the customer’s friends trade and for what they trade as a friend. */
export function unpaidCommissionsOf(world: World, customer: Customer): Decimal {
  const sums = (['referrer', 'friend'] as const).flatMap((side) => {
    const own = enrolments(world).filter((enrolment) => enrolment[side] === customer);
    return Object.values(summarize(world, side, own).upcoming);
  });
  // The 0 is needed because Decimal.sum fails without arguments, and there may be no sums.
  return Decimal.sum(0, ...sums);
}

/** Up to when each code’s referrer, and each friend, has got their share. */
const paidState = worldState(() => new Map<string, number>());

/**
 * Catches up on each full week since the last one paid, so a clock that jumps three weeks gives up
 * to three entries. All friends passed in must have the same customer on this side, as only the
 * first is asked.
 */
function payWeeks(world: World, side: Side, key: string, friends: readonly Enrolment[]): void {
  const customer = friends[0]?.[side];
  const paid = paidState(world);
  const start = paid.get(key) ?? firstPayoutPeriod(world);
  for (let from = start; from < lastBoundary(world); from += PAYOUT_INTERVAL_MS) {
    const until = from + PAYOUT_INTERVAL_MS;
    // Marked before the amount is known, so that a week without fees is settled as well.
    paid.set(key, until);
    const commissions = Object.values(commissionsOf(world, side, friends, [from, until]));
    const amount = Decimal.sum(0, ...commissions);
    if (!customer || amount.isZero()) continue;
    addEntry(world, customer, {
      type: 'reward',
      rewardType: 'referrals',
      status: 'successful',
      time: until,
      receive: { asset: requireAsset('USD'), amount },
    });
  }
}

/** At the end of each week, its shares are paid to either side. */
export function payCommissions(world: World): void {
  const sharing = enrolments(world).filter((enrolment) => isShared(world, enrolment));
  for (const code of new Set(sharing.map((enrolment) => enrolment.code))) {
    const friends = sharing.filter((enrolment) => enrolment.code === code);
    payWeeks(world, 'referrer', code, friends);
  }
  // Friends are marked by account id in the same map that holds the codes, and each is paid and
  // rounded alone.
  for (const enrolment of sharing) {
    payWeeks(world, 'friend', enrolment.friend.accountId, [enrolment]);
  }
}
