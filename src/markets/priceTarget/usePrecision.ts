import { type FormattableAsset, useAssetForFormatting } from '@frontend/formatting-core';
import { type Precision, precisionOf } from './precision';

/** Of a price near this one. Yen have no cents. */
export const usePrecision = (quote: FormattableAsset, price: number | undefined): Precision =>
  precisionOf(price, useAssetForFormatting(quote)?.display_decimals);
