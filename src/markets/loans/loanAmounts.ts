/*
 * Chains the loan hooks: the region picks the asset to borrow, eligibility and that asset give the
 * available amount, and the last step converts it into the target asset.
 */
import {
  type LoanAvailableAmount,
  useInTargetAsset,
  useLoanAvailableAmount,
} from '@frontend/consumer-loans';
import { useSelector } from 'react-redux';
import { isEEAUserSelector } from '../markets';
import { useLoanEligibility } from './useLoanEligibility';

export const useBorrowAsset = () => (useSelector(isEEAUserSelector) ? 'EURC' : 'USDG');

interface Options {
  targetAsset?: string;
  receiveAssetCode?: string;
  receiveAssetClass?: string;
  restrictToNonCollateralReceive?: boolean;
  enabled?: boolean;
}

/** What this customer could still borrow, in the target asset. */
export function useConvertedLoanAvailableAmount({
  targetAsset,
  enabled = true,
  ...received
}: Options): LoanAvailableAmount {
  const borrowAsset = useBorrowAsset();
  // `enabled` goes to each of these steps, because hooks can't be skipped by a condition. A caller
  // that needs no amount switches them off this way.
  const eligibility = useLoanEligibility({ enabled });
  const available = useLoanAvailableAmount({ ...received, borrowAsset, eligibility, enabled });
  return useInTargetAsset({ targetAsset, borrowAsset, available, enabled });
}
