export type LoanCentreState = 'loading' | 'error' | 'ineligible' | 'empty' | 'active';

interface LookUp {
  isLoading: boolean;
  isError: boolean;
}

interface Situation {
  /** Missing until they have been read. */
  openLoanCount: number | undefined;
  loans: LookUp;
  /** The portfolio as security for loans. */
  margins: LookUp & { isKnown: boolean };
  eligibility: LookUp & { mayBeEligible: boolean; isAskedAnew: boolean };
  /** They tell whether a further loan can be had, which decides where the customer is led. */
  terms: { isLoading: boolean; isKnown: boolean };
}

/**
 * Who has a loan sees it, whether they may borrow more or not. What secures loans, and who may have
 * one, is waited for, and done without where it can't be loaded.
 */
export function decideLoanCentreState(situation: Situation): LoanCentreState {
  const { openLoanCount, loans, margins, eligibility, terms } = situation;
  if (openLoanCount === undefined) return loans.isError ? 'error' : 'loading';
  if (openLoanCount === 0 && !eligibility.mayBeEligible) {
    if (!eligibility.isLoading) return eligibility.isAskedAnew ? 'loading' : 'ineligible';
    return eligibility.isError ? 'error' : 'loading';
  }
  if (!margins.isKnown && !margins.isError) return 'loading';
  const isBeingFoundOut = eligibility.isLoading && !eligibility.isError;
  if (isBeingFoundOut || terms.isLoading) return 'loading';
  if (openLoanCount > 0) return 'active';
  return terms.isKnown ? 'empty' : 'error';
}
