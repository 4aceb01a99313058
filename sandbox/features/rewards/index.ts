import { defineFeature } from '../../core/feature';
import { rewardAnswers } from './answers';
import { settlePlans } from './plans';
import { situations } from './situations';

export const rewards = defineFeature({
  answers: rewardAnswers,
  situations,
  jobs: [settlePlans],
});
