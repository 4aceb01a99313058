/*
 * Holds the state of the step where a customer confirms a loan: whether the terms are
 * acknowledged, and whether a request is running. The returned submit passes create to the mutex,
 * create sends the loan through useCreateBorvikLoan, and the caller gets the loan's id with its
 * amount, or 'error'. A failure is reported and returned as a value here, and not thrown.
 */
import { toPlainText } from '@frontend/formatting-core';
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { reportLoanError } from '../reportLoanError';
import { useCreateBorvikLoan } from './useCreateBorvikLoan';

interface Loan {
  borrowAmount: number;
  borrowAsset: string;
  termInDays: number;
}

export function useBorrowConfirmCapability({ borrowAmount, borrowAsset, termInDays }: Loan) {
  const [acknowledged, setAcknowledged] = useState(false);
  const { createLoan, isPending, ...creation } = useCreateBorvikLoan();
  const { withMutex } = useAsyncMutex();
  const canSubmit = acknowledged && !isPending;
  const amount = toPlainText(borrowAmount) ?? '0';

  async function create() {
    try {
      const payload = { asset: borrowAsset, amount, term_in_days: termInDays };
      const loanId = (await createLoan({ payload }))?.result.loan_id;
      // createLoan gives undefined where the outcome is neither a success nor a failure, so that
      // case ends in 'error' as well.
      if (!loanId) throw new Error('Missing loan_id in create response');
      return { loanId, amount };
    } catch (error) {
      reportLoanError('borrow-confirm-create', error, { asset: borrowAsset, amount, termInDays });
      return 'error';
    }
  }

  return {
    acknowledged,
    toggleAcknowledged: () => setAcknowledged(!acknowledged),
    /** Gives nothing while a loan is being created, or before the terms are accepted. */
    submit: async () => (canSubmit ? withMutex(create) : undefined),
    isSubmitting: isPending,
    canSubmit,
    /** How it stands with the backend: "error" also means that this isn't known. */
    creation,
  };
}
