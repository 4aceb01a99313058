import { type OwnAssetFormatterOptions, useAssetFormatter } from '@frontend/formatting-core';
import { getDisplayAsset } from '../borrowTypes';

/** Writes an amount of the borrowed coin as the money that it stands for. */
export const useLoanAmountFormatter = (
  borrowAsset: string,
  options?: Pick<OwnAssetFormatterOptions, 'rounding' | 'isOwn'>,
) =>
  useAssetFormatter(getDisplayAsset(borrowAsset) ?? borrowAsset, {
    decimals: 'display',
    smallNumber: 'lt',
    ...options,
  });
