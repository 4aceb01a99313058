/*
 * Turns each match offer into an incentive plan for a customer, pays out the rewards that are due
 * and takes them back when they are lost. How an enrolment stands is worked out by `standingOf`,
 * from which the plan's fields, the payments and the withdrawal headroom are all derived. The only
 * thing written to an enrolment here is its `payments` counter, which keeps repeated settling from
 * paying twice. `depositMatchDataOf` settles before it reads, whereas the plans listed through
 * `depositMatch` count on their caller to have settled first.
 */
import type { DepositMatchPlan, IncentivePlan } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../../core/world';
import { customersState } from '../../../seeds/customers';
import { mayHoldStocks } from '../../market/equities';
import { requireAsset } from '../../market/prices';
import { addEntry, entriesOf } from '../../portfolio/ledger';
import { availableBalance } from '../../portfolio/positions';
import type { Trader } from '../../trade/payment';
import {
  BASE_RATE,
  COMMUNITY_DEPOSITS,
  holdOf,
  LEGACY,
  MATCH_OFFERS,
  type MatchOffer,
  WINTER,
} from '../depositMatch/offers';
import { endOf, isStaged, type Standing, standingOf } from '../depositMatch/standing';
import { enrolments, findEnrolment, join } from '../enrolments';
import type { PlanType } from '../planType';
import { isIn } from '../situations';

const TERMS = 'https://vorlan.example/legal/deposit-match';

/**
 * Rounds down to whole seconds: 1999 milliseconds become 1.
 */
const toSeconds = (time: number) => Math.floor(time / 1000);
const dollars = (amount: Decimal) => ({ amount: amount.toFixed(2) });

const isSuspended = (trader: Trader) => isIn(trader, 'rewardsSuspended');
/**
 * The comparison is strict, so at the very millisecond of its end an offer is still open.
 */
const isOver = (trader: Trader, offer: MatchOffer) => trader.world.now() > endOf(trader, offer);

/**
 * The order of the checks decides. A suspension hides even a reward that was paid, and a paid one
 * stays `granted` whatever its other conditions say. For the legacy offer `granted` can come
 * before the payment, so it doesn't prove that money has moved.
 */
function rewardStatusOf(trader: Trader, offer: MatchOffer, { isPaid, isQualified }: Standing) {
  if (isSuspended(trader)) return 'suspended';
  if (isPaid) return 'granted';
  if (!isQualified) return 'incomplete';
  if (offer.name !== LEGACY) return 'initial_conditions_met';
  // The older rules grant the reward as the promotion ends, and pay it later.
  return isOver(trader, offer) ? 'granted' : 'incomplete';
}

/**
 * Counts the customer's stock transfers under way, whichever offer they were meant for.
 */
const countPending = ({ world, customer }: Trader) =>
  entriesOf(world, customer).filter(
    ({ type, status }) => type === 'equity_acats' && status === 'in_progress',
  ).length;

/**
 * Builds the part of a plan that only those who joined have. Two statuses live side by side: the
 * one in `instance` tells how far the reward has come, while the one in `deposit_match` tells
 * whether it was lost. A reward that was paid and then lost reads `granted` in the first and
 * `clawed_back` in the second. Spreading a falsy value adds no key, so fields that don't apply are
 * absent rather than empty.
 */
function enrolmentRecordOf(
  trader: Trader,
  offer: MatchOffer,
  standing: Standing,
): Partial<IncentivePlan> {
  const { deposits, isPaid, isQualified, reward, graceEndsAt, lostAt } = standing;
  return {
    instance: {
      reward_status: rewardStatusOf(trader, offer, standing),
      completed: isQualified,
      expired: !isQualified && isOver(trader, offer),
      condition_progress: [{ completed: isQualified, amount: deposits.toFixed(2) }],
    },
    deposit_match: {
      running_net_deposits: dollars(deposits),
      community_running_net_deposits: { amount: String(COMMUNITY_DEPOSITS) },
      plan_completed: isPaid,
      reward_status: lostAt ? 'clawed_back' : 'active',
      ...(isPaid && { reward_payout: dollars(reward) }),
      ...(graceEndsAt && { grace_period_ends_at: toSeconds(graceEndsAt) }),
      ...(offer.channel === 'acat' && {
        acat_transfer_info: { pending_transfer_count: countPending(trader) },
      }),
    },
  };
}

function toPlan(trader: Trader, offer: MatchOffer): IncentivePlan[] {
  const { name, channel, minimum, cap, invites } = offer;
  const enrolment = findEnrolment(trader, name);
  // An offer with `invites` is open to that one username only, and any channel but `funding` needs
  // a customer who may hold stocks.
  const isOpen =
    !isOver(trader, offer) &&
    (!invites || invites === trader.customer.username) &&
    (channel === 'funding' || mayHoldStocks(trader));
  // Whoever has joined keeps seeing the plan after it closes, as the hold and a possible loss come
  // later than the end.
  if (!enrolment && !isOpen) return [];
  // Stays undefined without an enrolment. The plan then has no `instance`, which is how joining
  // tells newcomers from those who already take part, and shows the base rate.
  const standing = enrolment && standingOf(trader, offer, enrolment);
  const end = endOf(trader, offer);
  return [
    {
      name,
      plan_type: 'deposit_match',
      conditions: [
        {
          asset_deposit: {
            asset_amount: { asset: 'USD', amount: String(minimum) },
            accepted_method_names: [],
          },
        },
      ],
      reward: 'nothing',
      landing_page_url: TERMS,
      plan_expiry_date: new Date(end).toISOString(),
      deposit_match_plan_info: {
        eligible_channels: [channel],
        min_ned_for_payout_usd: String(minimum),
        ...(cap && { individual_deposit_cap_usd: String(cap) }),
        reward_hold_ends_at: toSeconds(end + holdOf(offer)),
        payout_percentage: standing?.rate ?? BASE_RATE,
      },
      ...(standing && enrolmentRecordOf(trader, offer, standing)),
    },
  ];
}

/**
 * Takes a signed amount and adds at most one entry. A positive amount is received. A negative one
 * is turned round and limited to the available balance: −30 with 12 dollars left spends 12, and
 * with nothing left adds no entry. For a positive amount the turned value is below zero, so the
 * second condition can't hold as well.
 */
function payOrTakeBack({ world, customer }: Trader, amount: Decimal, time: number): void {
  const asset = requireAsset('USD');
  const details = { type: 'reward', rewardType: 'incentives', status: 'successful', time } as const;
  if (amount.gt(0)) addEntry(world, customer, { ...details, receive: { asset, amount } });
  // What has been spent already can't be taken back.
  const spend = {
    asset,
    amount: Decimal.min(amount.neg(), availableBalance(world, customer, asset)),
  };
  if (spend.amount.gt(0)) addEntry(world, customer, { ...details, spend });
}

/**
 * Can run any number of times, as each enrolment remembers how many of its payments were handled.
 */
function settle(world: World): void {
  for (const customer of customersState(world)) {
    const trader = { world, customer };
    // Comes before the walk through the enrolments, so a match that is staged now is settled in
    // the same run.
    if (isStaged(trader)) join(trader, WINTER);
  }
  for (const enrolment of enrolments(world)) {
    const offer = MATCH_OFFERS.find(({ name }) => name === enrolment.planName);
    const customer = customersState(world).find(
      ({ accountId }) => accountId === enrolment.accountId,
    );
    // Skipping a suspended customer leaves the counter alone, so what is due stays due.
    if (!offer || !customer || isSuspended({ world, customer })) continue;
    const trader = { world, customer };
    const { isPaid, paidAt, reward, lostAt } = standingOf(trader, offer, enrolment);
    // The order is fixed, payout first and take-back second, because the counter is used as an
    // index into this list. With one payment handled, `slice(1)` leaves just the take-back, and
    // with two it leaves nothing.
    const payments = [
      ...(isPaid ? [{ amount: reward, time: paidAt }] : []),
      ...(lostAt ? [{ amount: reward.neg(), time: lostAt }] : []),
    ];
    for (const { amount, time } of payments.slice(enrolment.payments)) {
      // Counts a take-back even if the balance was empty and no entry was added, so it isn't tried
      // again later.
      enrolment.payments += 1;
      payOrTakeBack(trader, amount, time);
    }
  }
}

/** Pays a part of what customers have deposited by the end, if they leave it there for a while. */
export const depositMatch: PlanType = {
  plansOf: (trader) => MATCH_OFFERS.flatMap((offer) => toPlan(trader, offer)),
  settle,
};

/** How much of the customer's money may leave without harm to a match. */
export function depositMatchDataOf(trader: Trader): DepositMatchPlan[] {
  // Settling first brings in staged enrolments and moves the money that is due, so the headroom is
  // read from an up-to-date ledger.
  settle(trader.world);
  return MATCH_OFFERS.flatMap((offer) => {
    const enrolment = findEnrolment(trader, offer.name);
    if (!enrolment || offer.channel === 'acat') return [];
    const standing = standingOf(trader, offer, enrolment);
    // Headroom is what was deposited beyond the matched sum: 2500 deposited with 2000 matched
    // leaves 500. After a withdrawal down to 1500 the difference is −500, which is shown as 0.00.
    const { deposits, matched, heldUntil, lostAt, isQualified } = standing;
    const isHeld = trader.world.now() < heldUntil;
    return [
      {
        plan_name: offer.name,
        reward_status: isQualified && isHeld && !lostAt ? 'active' : 'inactive',
        withdrawal_headroom: dollars(Decimal.max(0, deposits.minus(matched))),
      },
    ];
  });
}
