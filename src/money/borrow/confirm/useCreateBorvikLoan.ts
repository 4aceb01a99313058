import { queryRequestParam } from '@frontend/app-core';
import { type Reading, useMoneyAction, type Verdict } from '@frontend/money-action';
import { defineStoredValue, textOrNull } from '@frontend/storage';
import {
  type CreateLoanRequest,
  createBorvikV1Loan,
  getBorvikV1LedgerCacheKeys,
  getBorvikV1LoanRequest,
  getBorvikV1LoansCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { isNotFound } from '@frontend/zweb-request';
import { randomUUID } from 'expo-crypto';

/** The request of a loan that was sent, until the customer has learnt what came of it. */
export const unsettledLoan = defineStoredValue<string | null>('borrow.unsettledLoan', {
  default: null,
  owner: 'customer',
  schema: textOrNull,
});

const MISSING_ID = 'Missing loan_id in create response';

interface Order {
  requestId: string;
  payload: CreateLoanRequest;
}

async function send({ requestId, payload }: Order): Promise<Verdict<string>> {
  const query = { ...queryRequestParam, request_id: requestId };
  const answer = selectResult(await createBorvikV1Loan({ query, payload }));
  // The loan may well be there: what came of the request is read before anything is said.
  if (!answer?.loan_id) throw new Error(MISSING_ID);
  return { status: 'succeeded', result: answer.loan_id };
}

async function readStatus(requestId: string): Promise<Reading<string>> {
  try {
    const { loan_id } = selectResult(await getBorvikV1LoanRequest({ path: { requestId } }));
    return loan_id
      ? { status: 'succeeded', result: loan_id }
      : { status: 'notMade', error: new Error(MISSING_ID) };
  } catch (error) {
    // Nobody may ever say more. The customer finds the loan among theirs, and the next one waits for nothing.
    if (isNotFound(error)) unsettledLoan.reset();
    throw error;
  }
}

/** Borrows once, however often it is tapped and whatever becomes of the answer. */
export function useCreateBorvikLoan() {
  const { submit, isBusy, state, resume } = useMoneyAction<Order, string>({
    referenceOf: ({ requestId }) => requestId,
    submit: send,
    readStatus,
    refreshes: [getBorvikV1LoansCacheKeys(), getBorvikV1LedgerCacheKeys()],
    unsettled: unsettledLoan,
  });

  async function createLoan({ payload }: { payload: CreateLoanRequest }) {
    const outcome = await submit({ requestId: randomUUID(), payload });
    if (outcome?.status === 'failed') throw outcome.error;
    return outcome?.status === 'succeeded' ? { result: { loan_id: outcome.result } } : undefined;
  }
  return { createLoan, isPending: isBusy, state, resume };
}
