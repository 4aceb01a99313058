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
  eligibility: LookUp & { isEligible: boolean };
  /** They tell whether a further loan can be had, which decides where the customer is led. */
  terms: { isLoading: boolean; isKnown: boolean };
}

/** Who has a loan sees it, whether they may borrow more or not. */
export function decideLoanCentreState(situation: Situation): LoanCentreState {
  const { openLoanCount, loans, margins, eligibility, terms } = situation;
  if (openLoanCount === undefined) return loans.isError ? 'error' : 'loading';
  if (openLoanCount === 0 && !eligibility.isEligible) {
    if (!eligibility.isLoading) return 'ineligible';
    return eligibility.isError ? 'error' : 'loading';
  }
  if (!margins.isKnown) return margins.isError ? 'error' : 'loading';
  const isBeingFoundOut = eligibility.isLoading && !eligibility.isError;
  if (isBeingFoundOut || terms.isLoading) return 'loading';
  if (openLoanCount > 0) return 'active';
  return terms.isKnown ? 'empty' : 'error';
}
