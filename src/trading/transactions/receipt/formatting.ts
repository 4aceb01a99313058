import { type AssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import type { ConsolidatedTransactionAmountDetail } from '@frontend/portfolio-sdk';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { toReference } from './receiptRules';

type Amount = ConsolidatedTransactionAmountDetail;

/** Money to the cent and coins to their last digit. The label tells the direction, so no sign does. */
export const useReceiptFormatter = (
  asset: Omit<Amount, 'amount'> | undefined,
  options?: AssetFormatterOptions,
) =>
  useAssetFormatter(asset ? toReference(asset) : null, {
    decimals: 'asset',
    sign: 'never',
    ...options,
  });

export function useAmountText(amount: Amount | undefined, options?: AssetFormatterOptions): string {
  const format = useReceiptFormatter(amount, options);
  const isVisible = useSelector(balancesVisibilitySelector);
  return (isVisible ? format : format.obscure)(amount?.amount);
}
