/*
 * Joins the loans' answers, situations and supervising job into one feature.
 */
import { defineFeature } from '../../core/feature';
import { hasOpenLoan, loanAnswers } from './answers';
import { superviseLoans } from './repayment';
import { situations } from './situations';

export const loans = defineFeature({
  answers: loanAnswers,
  situations,
  jobs: [superviseLoans],
  // Several open loans still make a count of 1.
  claims: (borrower) => [{ type: 'loan', count: hasOpenLoan(borrower) ? 1 : 0 }],
});
