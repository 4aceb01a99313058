import { queryRequestParam } from '@frontend/app-core';
import { useMoneyAction, type Verdict } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import {
  type BorvikLoan,
  closeBorvikV1Loan,
  getBorvikV1LedgerCacheKeys,
  getBorvikV1LoanDetail,
  getBorvikV1LoanDetailCacheKeys,
  getBorvikV1LoansCacheKeys,
  getBorvikV1TermsCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';

export interface LoanClosing {
  loanId: string;
  preferredAssetName: string;
}

/** Long enough for a request that was on its way to take effect. */
const READINGS_OF_AN_OPEN_LOAN = 3;

export const readLoan = async (loanId: string) =>
  selectResult(await getBorvikV1LoanDetail({ path: { loanId }, query: queryRequestParam })).loan;

async function close({ loanId, preferredAssetName }: LoanClosing): Promise<Verdict<BorvikLoan>> {
  try {
    const answer = await closeBorvikV1Loan({
      path: { loanId },
      payload: { preferred_asset_name: preferredAssetName },
    });
    return { status: 'succeeded', result: selectResult(answer).loan };
  } catch (error) {
    // An earlier request, whose answer was lost, has done it.
    const loan = getApiErrorCode(error) === 'Loan is closed' ? await readLoan(loanId) : undefined;
    if (loan?.status === 'closed') return { status: 'succeeded', result: loan };
    throw error;
  }
}

/** Repays a loan from the balance. The backend takes the money for one loan only once. */
export const useCloseLoan = () =>
  useMoneyAction<LoanClosing, BorvikLoan>({
    referenceOf: ({ loanId }) => loanId,
    submit: close,
    async readStatus(loanId, { attempt }) {
      const loan = await readLoan(loanId);
      if (loan?.status === 'closed') return { status: 'succeeded', result: loan };
      return attempt < READINGS_OF_AN_OPEN_LOAN
        ? { status: 'pending' }
        : { status: 'failed', error: new Error('The loan is still open') };
    },
    refreshes: [
      getBorvikV1LoansCacheKeys(),
      getBorvikV1LoanDetailCacheKeys(),
      getBorvikV1TermsCacheKeys(),
      getBorvikV1LedgerCacheKeys(),
    ],
  });
