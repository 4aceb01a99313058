import { usePriceFormatter } from '@frontend/formatting-core';

/** The text of `formatScheduledPrice`, with its currency. */
export const useFormattedScheduledPrice = (price: string | undefined, quoteAsset: string) =>
  usePriceFormatter(quoteAsset)(price);
