import {
  type FormattableValue,
  type FormattedAssetOptions,
  useFormattedQuoteAsset,
} from '@frontend/formatting-core';

/** What is too small to show is "<" the smallest amount, and not nothing. */
export const useFormattedReward = (
  amount: FormattableValue,
  options?: FormattedAssetOptions,
): string => useFormattedQuoteAsset(amount, { smallNumber: 'lt', ...options });
