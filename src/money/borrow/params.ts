/** Which of the loan centre's figures is explained. */
export type LoanInfoSheetVariant = 'available' | 'limit' | 'interest';

export interface LoanParams {
  loanId: string;
}
