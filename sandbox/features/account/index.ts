import { defineFeature } from '../../core/feature';
import { accountAnswers } from './answers';
import { closureAnswers } from './closure';
import { situations } from './situations';

export const account = defineFeature({
  answers: [...accountAnswers, ...closureAnswers],
  situations,
});
