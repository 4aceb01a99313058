import {
  type ClosureBlocker,
  closeAccount,
  getAccountClosureEligibility,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer, type CustomerCall } from '../../core/answer';
import type { Feature, Holding } from '../../core/feature';
import { asTexts } from '../../core/input';
import { sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';

/** In US dollars, of all that is left together. Less can be neither sold nor withdrawn. */
const FORFEITED_BELOW = 1;

/** As it is best settled: what the others let go of ends in the balance. */
const NOTHING: Record<ClosureBlocker['type'], number> = {
  loan: 0,
  orders: 0,
  earn: 0,
  futures: 0,
  onchain: 0,
  props: 0,
  pay: 0,
  balance: 0,
  pending: 0,
};

type ClaimsOf = Required<Feature>['claims'];

/** The smallest are given up, as long as they come to next to nothing together. */
function withoutRemainders(claims: readonly Holding[]): Holding[] {
  let forfeited = new Decimal(0);
  return claims
    .toSorted((one, other) => Number(one.dollars ?? 0) - Number(other.dollars ?? 0))
    .filter(({ dollars }) => {
      forfeited = forfeited.plus(dollars ?? 0);
      return !dollars || forfeited.gte(FORFEITED_BELOW);
    });
}

/** Rewards that are paid later keep nobody, but are told. */
function judge(call: CustomerCall, claimsOf: ClaimsOf) {
  const claims = claimsOf(call);
  const rewards = claims.filter(({ type }) => type === 'rewards');
  const unpaid = Decimal.sum(0, ...rewards.map(({ dollars = 0 }) => dollars));
  const standing = withoutRemainders(claims.filter((claim) => claim.type !== 'rewards'));
  const counts = { ...NOTHING };
  for (const { type, count } of standing) counts[type] += count;
  const blockers = (Object.keys(counts) as ClosureBlocker['type'][])
    .filter((type) => counts[type] > 0)
    .map((type) => ({
      type,
      count: counts[type],
      id: standing.find((claim) => claim.type === type)?.id,
    }));
  return {
    eligible: blockers.length === 0,
    blockers,
    unpaid_rewards: unpaid.lt(FORFEITED_BELOW) ? undefined : unpaid.toFixed(2),
  };
}

/** Of all features: each says by itself what a customer would lose. */
export const createClosureAnswers = (claimsOf: ClaimsOf) => [
  answer(getAccountClosureEligibility, (call) => judge(call, claimsOf)),
  answer(closeAccount, (call) => {
    const { world, customer, body } = call;
    if (asTexts(body.reasons).length === 0)
      throw new Refusal('Invalid arguments', { field: 'reasons' });
    if (!judge(call, claimsOf).eligible) throw new Refusal('Account not closable');
    customer.isClosed = true;
    closeSessionsOf(world, customer.accountId);
    sendMail(world, {
      to: customer.email,
      subject: 'Your account is closed',
      text: 'We have closed your account, as you asked. If that wasn’t you, contact support.',
    });
    return {};
  }),
];
