import { defineFeature } from '../../core/feature';
import { earnAnswers } from './answers';
import { settleMoves } from './moves';
import { payDueRewards } from './payouts';
import { situations } from './situations';

export const earn = defineFeature({
  answers: earnAnswers,
  situations,
  jobs: [settleMoves, payDueRewards],
});
