import { defineFeature } from '../../core/feature';
import { loanAnswers } from './answers';
import { superviseLoans } from './repayment';
import { situations } from './situations';

export const loans = defineFeature({
  answers: loanAnswers,
  situations,
  jobs: [superviseLoans],
});
