import { defineFeature } from '../../core/feature';
import { rewardAnswers } from './answers';
import { loyaltyAnswers } from './loyalty';
import { settlePlans } from './plans';
import { situations } from './situations';

export const rewards = defineFeature({
  answers: [...rewardAnswers, ...loyaltyAnswers],
  situations,
  jobs: [settlePlans],
});
