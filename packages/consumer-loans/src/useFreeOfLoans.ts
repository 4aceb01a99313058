import { quoteSelector } from '@frontend/app-core';
import type { AssetReference } from '@frontend/trading-utils';
import { useQuery } from '@tanstack/react-query';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useCollateralList, useConvertedLoanAvailableAmount } from './availableAmount';
import { findCollateralValue } from './collateral';
import { getBorvikLoanBalance } from './loanFigures';
import { getLoanPortfolioSummaryQueryOptions } from './loanQueries';

/** Prices may fall a little before the money leaves. */
const PRICE_MARGIN = 0.99;

interface Spending {
  spendAsset: AssetReference | undefined;
  /** What it buys; nothing where the money leaves the balance. */
  receiveAsset?: AssetReference;
  enabled?: boolean;
}

function useLoanCap({ spendAsset, receiveAsset, enabled = true }: Spending) {
  const borrowAsset = useSelector(quoteSelector);
  const isAsked = enabled && spendAsset !== undefined;
  // Home asks the same again and again, so that who owes nothing causes no request here.
  const options = { enabled: isAsked, staleTime: Number.POSITIVE_INFINITY };
  const { data: summary } = useQuery(
    getLoanPortfolioSummaryQueryOptions({ quoteAsset: borrowAsset, options }),
  );
  const isEligible = isAsked && getBorvikLoanBalance(summary) > 0;
  const { data: listed } = useCollateralList({ enabled: isEligible });
  const share = spendAsset && findCollateralValue(listed, spendAsset);
  const spare = useConvertedLoanAvailableAmount({
    targetAsset: spendAsset?.asset,
    borrowAsset,
    eligibility: { isEligible, isLoading: false },
    receiveAssetCode: receiveAsset?.asset,
    receiveAssetClass: receiveAsset?.asset_class,
    restrictToNonCollateralReceive: true,
    enabled: Boolean(share),
  });
  const free =
    share && spare.isLoansUser
      ? Decimal.max(0, Decimal.div(spare.availableAmount, share).mul(PRICE_MARGIN)).toNumber()
      : undefined;
  const isUnbound = isEligible ? listed !== undefined && !share : summary !== undefined;
  return { free, isKnown: free !== undefined || isUnbound };
}

/**
 * The most of a balance that may leave it, or turn into what secures no loan. Nothing where no loan
 * binds it, and until that is known.
 */
export const useFreeOfLoans = (spending: Spending) => useLoanCap(spending).free;

/** What of a balance can leave it, and whether loans hold the rest, once that is known. */
export function useSpendable(spendAsset: AssetReference | undefined, balance: string | undefined) {
  const { free, isKnown } = useLoanCap({ spendAsset });
  const isCappedByLoans =
    free !== undefined && balance !== undefined && new Decimal(balance).gt(free);
  const spendable = isCappedByLoans ? new Decimal(free).toFixed() : balance;
  return { spendable, isCappedByLoans, isKnown };
}
