import {
  getReferralPlan,
  listEligibleReferralPlans,
  type ReferralPlan,
} from '@frontend/zweb-internal-handlers';
import { referralCodes } from '../../content/seeds/rewards';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import type { World } from '../../core/world';
import { type Customer, customersState } from '../../seeds/customers';
import { US_STATES } from '../meta/provinces';

const codeOf = ({ username }: Customer) => `${username}-invites`;

const OPEN_STATES = Object.values(US_STATES)
  .filter(({ abbr }) => abbr !== 'NY')
  .map(({ abbr }) => `US:${abbr}`);

const planOf = (world: World, code: string): ReferralPlan => ({
  name: 'invite-a-friend',
  code,
  description: 'Invite a friend',
  referrer_limits: {
    current: customersState(world).filter(({ referralCode }) => referralCode === code).length,
    maximum: 20,
  },
  referrer_reward: { asset_transfer: { asset: 'USD', amount: '25' } },
  eligible_regions: ['US', 'DE', 'GB', ...OPEN_STATES],
});

export function findReferralPlan(world: World, typed: unknown): ReferralPlan {
  const code = String(typed).toLowerCase();
  const codes = [...customersState(world).map(codeOf), ...referralCodes.map(({ value }) => value)];
  if (!codes.includes(code)) throw new Refusal('Unknown referral code');
  return planOf(world, code);
}

export const referralAnswers = [
  answer(listEligibleReferralPlans, ({ world, customer }) => [planOf(world, codeOf(customer))]),
  answer(getReferralPlan, ({ world, path }) => findReferralPlan(world, path.code)),
];
