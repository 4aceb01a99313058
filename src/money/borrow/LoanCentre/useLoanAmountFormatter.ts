import { type Rounding, useAssetFormatter } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { getDisplayAsset } from '../borrowTypes';

/** Writes an amount of the borrowed coin as the money that it stands for. */
export const useLoanAmountFormatter = (borrowAsset: string, rounding?: Rounding) =>
  useAssetFormatter(getDisplayAsset(borrowAsset) ?? borrowAsset, {
    decimals: 'display',
    smallNumber: 'lt',
    rounding,
  });

/** The same for what the customer has, owes or could borrow, which they may have hidden. */
export function useLoanBalanceFormatter(borrowAsset: string, rounding?: Rounding) {
  const format = useLoanAmountFormatter(borrowAsset, rounding);
  return useSelector(balancesVisibilitySelector) ? format : format.obscure;
}
