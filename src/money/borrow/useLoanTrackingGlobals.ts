/*
 * Gathers the number of open loans, a bucketed portfolio value and the country of the profile for
 * loan events.
 */
import { useBorvikLoans, useLoanPortfolioSummary } from '@frontend/consumer-loans';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { useBorrowAsset } from '../../markets/loans';
import { bucketPortfolioValue } from './loanHealth';

/** What every event about loans carries. */
export function useLoanTrackingGlobals({ enabled = true } = {}) {
  const { loans } = useBorvikLoans({ status: 'active', enabled });
  const { data } = useLoanPortfolioSummary({ quoteAsset: useBorrowAsset(), enabled });
  const country = useSelector(accountProfileCountrySelector);
  const value = data?.portfolio_value;
  // The count is 0 until the loans are there, the same as for a customer without any, whereas the
  // portfolio bucket stays undefined until its value is known.
  const openLoanCount = loans?.length ?? 0;
  return useMemo(
    () => ({
      openLoanCount,
      portfolioValueBucket: value === undefined ? undefined : bucketPortfolioValue(Number(value)),
      geo: country ?? undefined,
    }),
    [openLoanCount, value, country],
  );
}
