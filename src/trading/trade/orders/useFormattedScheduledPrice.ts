import { useAssetForFormatting, useFormattedAsset } from '@frontend/formatting-core';
import { formatScheduledPrice } from './formatScheduledPrice';

/** A target is shown with every digit that decides when the order runs, also below a cent. */
export function useFormattedScheduledPrice(price: string | undefined, quoteAsset: string): string {
  const info = useAssetForFormatting(quoteAsset);
  const text = price && formatScheduledPrice(price, info);
  const decimals = Math.max(text?.split('.')[1]?.length ?? 0, info?.display_decimals ?? 0);
  return useFormattedAsset(text, quoteAsset, { decimals });
}
