/*
 * Puts the referrals feature together: its answers, situations and control, and the jobs that pay.
 */
import { defineFeature } from '../../core/feature';
import { referralAnswers } from './answers';
import { payCommissions, unpaidCommissionsOf } from './commissions';
import { addFriends } from './controls';
import { payReferrals } from './payouts';
import { situations } from './situations';

export const referrals = defineFeature({
  answers: referralAnswers,
  situations,
  controls: { addFriends },
  jobs: [payReferrals, payCommissions],
  // Shares of the running week are earned but not in the ledger yet.
  claims: ({ world, customer }) => [
    { type: 'rewards', dollars: unpaidCommissionsOf(world, customer) },
  ],
});
