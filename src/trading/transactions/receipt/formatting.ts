import {
  type AssetFormatterOptions,
  type OwnAssetFormatterOptions,
  useAssetFormatter,
} from '@frontend/formatting-core';
import type { ConsolidatedTransactionAmountDetail } from '@frontend/portfolio-sdk';
import { toReference } from './receiptRules';

type Amount = ConsolidatedTransactionAmountDetail;

/** Money to the cent and coins to their last digit. The label tells the direction, so no sign does. */
export const useReceiptFormatter = (
  asset: Omit<Amount, 'amount'> | undefined,
  options?: OwnAssetFormatterOptions,
) =>
  useAssetFormatter(asset ? toReference(asset) : null, {
    decimals: 'asset',
    sign: 'never',
    ...options,
  });

export const useAmountText = (amount: Amount | undefined, options?: AssetFormatterOptions) =>
  useReceiptFormatter(amount, { ...options, isOwn: true })(amount?.amount);
