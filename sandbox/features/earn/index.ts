/*
 * Registers earn with the sandbox core: its answers, its situations, the jobs that settle moves
 * and pay rewards, and a claim for unpaid rewards.
 */
import { defineFeature } from '../../core/feature';
import { earnAnswers } from './answers';
import { hybridWalletAnswers } from './hybridWallets';
import { settleMoves } from './moves';
import { payDueRewards, unpaidRewardsOf } from './payouts';
import { situations } from './situations';

export const earn = defineFeature({
  answers: [...earnAnswers, ...hybridWalletAnswers],
  situations,
  jobs: [settleMoves, payDueRewards],
  claims: (saver) => [{ type: 'rewards', dollars: unpaidRewardsOf(saver) }],
});
