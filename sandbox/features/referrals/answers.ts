import {
  getReferralPlan,
  listEligibleReferralPlans,
  type ReferralPlan,
} from '@frontend/zweb-internal-handlers';
import { referralCodes } from '../../content/seeds/rewards';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type Customer, customersState } from '../../seeds/customers';

const codeOf = ({ username }: Customer) => `${username}-invites`;

const planOf = (code: string): ReferralPlan => ({
  name: 'invite-a-friend',
  code,
  description: 'Invite a friend',
  referrer_limits: { current: 0, maximum: 20 },
  referrer_reward: { asset_transfer: { asset: 'USD', amount: '25' } },
  eligible_regions: ['US', 'DE', 'GB'],
});

export const referralAnswers = [
  answer(listEligibleReferralPlans, ({ customer }) => [planOf(codeOf(customer))]),
  answer(getReferralPlan, ({ world, path }) => {
    const code = path.code?.toLowerCase() ?? '';
    const codes = [
      ...customersState(world).map(codeOf),
      ...referralCodes.map(({ value }) => value),
    ];
    if (!codes.includes(code)) throw new Refusal('Unknown referral code');
    return planOf(code);
  }),
];
