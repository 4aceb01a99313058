/** The backend books what is borrowed as a negative balance. */
export function getBorvikLoanBalance(entry: object | null | undefined): number {
  const balance = entry && 'borvik_loan_balance' in entry ? Number(entry.borvik_loan_balance) : 0;
  return Number.isFinite(balance) ? Math.abs(balance) : 0;
}
