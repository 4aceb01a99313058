import {
  type BorvikLoan,
  getBorvikV1Loans,
  getBorvikV1Terms,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { isIn as isAccountIn } from '../account/situations';
import { isIn } from './situations';

const LOAN: BorvikLoan = {
  loan_id: 'loan-1',
  quantity: { asset: { name: 'USDG' }, amount: { value: '20000' } },
  period_days: 90,
};

const MOST_TO_BORROW = '20000';

/** What the portfolio's summary says of the customer's loans. */
export function loanSummaryOf(call: CustomerCall) {
  const hasLoan = isIn(call, 'marginCall');
  return {
    margin_summary: {
      discounted_equity: '0',
      available_margin: isAccountIn(call, 'mayBorrow') && !hasLoan ? MOST_TO_BORROW : '0',
      ...(hasLoan && { margin_level: '72' }),
    },
    borvik_loan_balance: hasLoan ? `-${LOAN.quantity.amount.value}` : '0',
  };
}

export const loanAnswers = [
  answer(getBorvikV1Terms, () => ({
    min_amount: '100',
    max_amount: MOST_TO_BORROW,
    max_withdrawal_amount: '10000',
  })),
  answer(getBorvikV1Loans, (call) => {
    const { status = 'active' } = call.query;
    return { loans: status === 'active' && isIn(call, 'marginCall') ? [LOAN] : [] };
  }),
];
