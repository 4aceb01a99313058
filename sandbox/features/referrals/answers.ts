/*
 * Answers the referral requests of both sides, the referrer who invites and the friend who joins.
 * Terms, enrolments, progress and payouts are read from the neighbouring modules and shaped into
 * the API's types, and nothing is stored here. `toPlan` and `toParticipant` describe a plan and a
 * friend to the referrer, while an enrolled friend gets an answer of their own. Paid amounts are
 * summed first and then put back into the plan's kind of reward.
 */
import {
  getEnrolledReferralPlan,
  getReferralPlan,
  getReferralPlanParticipantsSummary,
  getReferrerRevShareSummary,
  type IncentiveReward,
  listEligibleReferralPlans,
  type ReferralParticipant,
  type ReferralPlan,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { summarize } from './commissions';
import {
  type Enrolment,
  enrolmentOf,
  findInvitation,
  friendsOf,
  type Invitation,
} from './enrolments';
import { type Payout, payoutsFor } from './payouts';
import { codeOf, DAY_MS, ELIGIBLE_REGIONS, endOfEvent, findTerms, planNamesOf } from './plans';
import { deadlineOf, progressOf } from './progress';

const toIso = (time: number) => new Date(time).toISOString();

/**
 * A fixed transfer comes first, then the last of the `distributions`. A reward with neither, such
 * as a revenue share, counts as 0.
 */
const amountOf = (reward: IncentiveReward): string => {
  if (typeof reward === 'string') return '0';
  const { asset_transfer, dynamic_payout } = reward;
  return asset_transfer?.amount ?? dynamic_payout?.distributions.at(-1)?.value.amount ?? '0';
};

/** The plan's kind of reward, with another amount. */
function withAmount(reward: IncentiveReward, amount: Decimal): IncentiveReward {
  // A reward given as a plain string has no amount to replace.
  if (typeof reward === 'string') return reward;
  const { asset_transfer, dynamic_payout } = reward;
  if (asset_transfer) return { asset_transfer: { ...asset_transfer, amount: amount.toFixed() } };
  // Only the denomination is wanted from the first distribution, as its amount is replaced. A
  // reward without one is returned unchanged.
  const value = dynamic_payout?.distributions[0]?.value;
  return value ? { denominated_asset_transfer: { ...value, amount: amount.toFixed() } } : reward;
}

/**
 * The leading 0 is needed because `Decimal.sum` can't be called without arguments, and there may
 * be no payouts. Amounts are added as they are, so the payouts must share one asset.
 */
const sumOf = (payouts: readonly Payout[]) =>
  Decimal.sum(0, ...payouts.map(({ reward }) => amountOf(reward)));

/**
 * Counts enrolments and not payouts, so a friend who brought two rewards uses up one place.
 */
const countFriends = (payouts: readonly Payout[]) =>
  new Set(payouts.map(({ enrolment }) => enrolment)).size;

/**
 * An invitation without a `referrer` gives a plan without `referrer_limits`. The highest reward is
 * that for one friend times `maximumFriends`: 50 each for up to 10 friends makes 500.
 */
export function toPlan(world: World, { code, plan, referrer }: Invitation): ReferralPlan {
  const terms = findTerms(world, plan);
  const { name, description, conditions, reward, maximumFriends } = terms;
  const payouts = payoutsFor(world, 'referrer', (enrolment) => enrolment.code === code);
  // Decides how places are counted. A revenue share counts friends who have met the conditions,
  // capped at the maximum; other plans count friends for whom something was paid.
  const isRevenueShare = typeof reward !== 'string' && reward.revshare !== undefined;
  const sharing = friendsOf(world, code).filter((friend) => progressOf(world, friend).isCompleted);
  return {
    name,
    code,
    description,
    kind: 'referral',
    conditions,
    is_affiliate_plan: terms.isAffiliatePlan,
    eligible_regions: ELIGIBLE_REGIONS,
    reward_per_user: reward,
    max_reward: withAmount(reward, new Decimal(amountOf(reward)).mul(maximumFriends)),
    // Nobody but the referrer has a use for these.
    ...(referrer && {
      referrer_limits: {
        current: isRevenueShare ? Math.min(sharing.length, maximumFriends) : countFriends(payouts),
        maximum: maximumFriends,
      },
    }),
    current_reward: withAmount(reward, sumOf(payouts)),
    paid_rewards: payouts.map(({ reward: paid, time }) => ({
      reward: paid,
      created_at: toIso(time),
    })),
    ...(isRevenueShare && { revshare: { duration_seconds: (terms.days * DAY_MS) / 1000 } }),
    ...(terms.isEvent && { special_promotion_expiration_date: toIso(endOfEvent(world)) }),
  };
}

/**
 * While a revenue share runs, even a friend who has met the conditions is `pending`, so that test
 * has to come first. Once it is over, the usual rule holds: `completed` if the conditions were
 * met, otherwise `expired`.
 */
function statusOf(world: World, enrolment: Enrolment): ReferralParticipant['status'] {
  const { isCompleted, isOver } = progressOf(world, enrolment);
  const { reward } = findTerms(world, enrolment.plan);
  // A revenue share goes on for as long as the friend's trading pays.
  if (typeof reward !== 'string' && reward.revshare && !isOver) return 'pending';
  if (isCompleted) return 'completed';
  return isOver ? 'expired' : 'pending';
}

/**
 * The referrer sees only a first name and an initial or, without a legal name, the first letter of
 * the email and its domain.
 */
const writeName = ({ legalName, email }: Customer) =>
  legalName
    ? `${legalName.first_name} ${legalName.last_name.charAt(0)}.`
    : `${email.charAt(0)}•••@${email.split('@')[1]}`;

/**
 * Payouts are matched by the enrolment object itself, so this must be handed the stored enrolment
 * and not a copy. With no payouts `reward` is left out, not shown as zero.
 */
function toParticipant(world: World, enrolment: Enrolment): ReferralParticipant {
  const { friend, plan, joinedAt } = enrolment;
  const payouts = payoutsFor(world, 'referrer', (each) => each === enrolment);
  return {
    id: friend.accountId.replaceAll(' ', '-'),
    name: writeName(friend),
    joined_at: toIso(joinedAt),
    status: statusOf(world, enrolment),
    condition_progress: progressOf(world, enrolment).reports,
    ...(payouts.length > 0 && {
      reward: withAmount(findTerms(world, plan).reward, sumOf(payouts)),
    }),
  };
}

/** The caller's own, by its name. */
function requireOwnPlan({ world, customer, query }: CustomerCall): Invitation {
  // Searched among the customer's own plans, so the name of a plan they don't have gets 404 as
  // well.
  const plan = planNamesOf(world, customer).find((name) => name === query.plan_name);
  if (!plan) throw new Refusal('Unknown referral plan', { status: 404, field: 'plan_name' });
  return { code: codeOf(customer, plan), plan, referrer: customer };
}

export const referralAnswers = [
  answer(listEligibleReferralPlans, ({ world, customer }) =>
    planNamesOf(world, customer).map((plan) =>
      toPlan(world, { code: codeOf(customer, plan), plan, referrer: customer }),
    ),
  ),
  answer(getReferralPlan, ({ world, path, session }) => {
    const invitation = findInvitation(world, path.code);
    // The session is optional here, so a code can be looked up without signing in. A referrer who
    // is signed in is refused their own.
    if (session && invitation.referrer?.accountId === session.accountId) {
      throw new Refusal('Own referral code');
    }
    // What the referrer has got from it is nobody else's business.
    const { current_reward, paid_rewards, referrer_limits, ...plan } = toPlan(world, invitation);
    // The three fields taken out above are left behind, and the rest goes to the caller.
    return plan;
  }),
  answer(getEnrolledReferralPlan, ({ world, customer }) => {
    const enrolment = enrolmentOf(world, customer);
    // Not having joined is an ordinary answer and not an error.
    if (!enrolment) return 'not_enrolled' as const;
    const { code, plan, joinedAt } = enrolment;
    const { name, description, conditions, reward, isAffiliatePlan } = findTerms(world, plan);
    // Asks for the friend's side of the payouts, where `toParticipant` asks for the referrer's.
    // The highest reward below is the plain `reward`, as a friend earns it for one enrolment.
    const payouts = payoutsFor(world, 'friend', (each) => each === enrolment);
    return {
      enrolled: {
        name,
        code,
        description,
        conditions,
        is_affiliate_plan: isAffiliatePlan,
        eligible_regions: ELIGIBLE_REGIONS,
        status: statusOf(world, enrolment),
        condition_progress: progressOf(world, enrolment).reports,
        enroll_date: toIso(joinedAt),
        expiry_date: toIso(deadlineOf(world, enrolment)),
        current_reward: withAmount(reward, sumOf(payouts)),
        max_reward: reward,
        ...(typeof reward !== 'string' &&
          reward.revshare && { revshare_summary: summarize(world, 'friend', [enrolment]) }),
      },
    };
  }),
  answer(getReferralPlanParticipantsSummary, (call) => ({
    participants: friendsOf(call.world, requireOwnPlan(call).code)
      .toSorted((one, other) => other.joinedAt - one.joinedAt)
      .map((enrolment) => toParticipant(call.world, enrolment)),
  })),
  answer(getReferrerRevShareSummary, (call) =>
    summarize(call.world, 'referrer', friendsOf(call.world, requireOwnPlan(call).code)),
  ),
];
