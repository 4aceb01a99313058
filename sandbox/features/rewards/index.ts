import { defineFeature } from '../../core/feature';
import { rewardAnswers } from './answers';
import { reimburseLosses } from './lossProtection';
import { situations } from './situations';

export const rewards = defineFeature({
  answers: rewardAnswers,
  situations,
  jobs: [reimburseLosses],
});
