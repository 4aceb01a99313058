/*
 * Puts the rewards feature together from three sets of answers, the situations it knows and the
 * two jobs that settle plans and spins.
 */
import { defineFeature } from '../../core/feature';
import { rewardAnswers } from './answers';
import { loyaltyAnswers } from './loyalty';
import { settlePlans } from './plans';
import { situations } from './situations';
import { spinAnswers } from './spinToWin/game';
import { settleSpins } from './spinToWin/spins';

export const rewards = defineFeature({
  answers: [...rewardAnswers, ...loyaltyAnswers, ...spinAnswers],
  situations,
  jobs: [settlePlans, settleSpins],
});
