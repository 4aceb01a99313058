import { util } from '@frontend/cts-core';
import { limitSignificantDigits } from '@frontend/formatting-core';

const PRICE_DECIMALS = 18;

/** A price as plain decimal text, without the digits that say nothing. */
export function formatScheduledPrice(
  price: string | number,
  assetInfo: { display_decimals?: number } | undefined,
  { decimals = assetInfo?.display_decimals }: { decimals?: number } = {},
): string {
  if (Number(price) === 0) return '0';
  return limitSignificantDigits(util.trimDecimals(price, { decimals: PRICE_DECIMALS }), decimals);
}
