import { queryRequestParam } from '@frontend/app-core';
import { useMoneyAction, type Verdict } from '@frontend/money-action';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import {
  closeBorvikV1Loan,
  getBorvikV1LedgerCacheKeys,
  getBorvikV1LoanDetailCacheKeys,
  getBorvikV1Loans,
  getBorvikV1LoansCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';

export interface LoanClosing {
  loanId: string;
  preferredAssetName: string;
}

const REPAID = { status: 'succeeded', result: undefined } as const;

/** Throws where it may be the one that can't be read. */
export async function isLoanOpen(loanId: string): Promise<boolean> {
  const query = { status: 'active', ...queryRequestParam };
  const { loans = [], isIncomplete } = selectResult(await getBorvikV1Loans({ query }));
  const isOpen = loans.some(({ loan_id }) => loan_id === loanId);
  if (isIncomplete && !isOpen) throw new Error('An open loan cannot be read');
  return isOpen;
}

async function close({ loanId, preferredAssetName }: LoanClosing): Promise<Verdict<void>> {
  try {
    await closeBorvikV1Loan({
      path: { loanId },
      payload: { preferred_asset_name: preferredAssetName },
    });
  } catch (error) {
    // An earlier request, whose answer was lost, has done it.
    if (getApiErrorCode(error) !== 'Loan is closed') throw error;
  }
  return REPAID;
}

/** Repays a loan from the balance. The backend takes the money for one loan only once. */
export const useCloseLoan = () =>
  useMoneyAction<LoanClosing, void>({
    referenceOf: ({ loanId }) => loanId,
    submit: close,
    readStatus: async (loanId) =>
      (await isLoanOpen(loanId))
        ? { status: 'notMade', error: new Error('The loan is still open') }
        : REPAID,
    refreshes: [
      getBorvikV1LoansCacheKeys(),
      getBorvikV1LoanDetailCacheKeys(),
      getBorvikV1LedgerCacheKeys(),
    ],
  });
