/**
 * Sorts a borrower into one of five disclosure variants: by currency first, then by whether they
 * have borrowed before, and by the checkbox flag last.
 */
export type BorrowDisclosureVariant =
  | 'usdg-returning'
  | 'usdg-first-time'
  | 'eurc-returning'
  | 'eurc-first-checkbox'
  | 'eurc-first-simple';

interface Borrower {
  borrowCurrency: string;
  hasEverBorrowed: boolean;
  isEeaCheckboxFlagEnabled: boolean;
}

/** What the customer has to accept before the loan. */
export function getBorrowDisclosureVariant(borrower: Borrower): BorrowDisclosureVariant {
  const { borrowCurrency, hasEverBorrowed, isEeaCheckboxFlagEnabled } = borrower;
  if (borrowCurrency === 'USDG') return hasEverBorrowed ? 'usdg-returning' : 'usdg-first-time';
  // Every currency but USDG gets this far, and the flag doesn't matter to a returning borrower.
  if (hasEverBorrowed) return 'eurc-returning';
  return isEeaCheckboxFlagEnabled ? 'eurc-first-checkbox' : 'eurc-first-simple';
}
