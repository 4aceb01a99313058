import type { PortfolioDetail, PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

const VALUE_FIELDS = [
  'cash_value',
  'parachain_value',
  'avail_trade_value',
  'earn_flex_value',
  'earn_locked_value',
  'staked_held_bonding_value',
  'staked_held_unbonding_value',
] as const satisfies readonly (keyof PortfolioDetailAsset)[];

const convertToRate = (value: string, rate: Decimal.Value) => Decimal.mul(value, rate).toFixed();

/** An empty or missing value stays as it is: there is nothing to convert. */
function convertEntry(entry: PortfolioDetailAsset, rate: Decimal.Value): PortfolioDetailAsset {
  const converted = { ...entry };
  for (const field of VALUE_FIELDS) {
    const value = entry[field];
    if (value) converted[field] = convertToRate(value, rate);
  }
  const { margin_summary: margin } = entry;
  if (margin?.collateral_value) {
    converted.margin_summary = {
      ...margin,
      collateral_value: convertToRate(margin.collateral_value, rate),
    };
  }
  return converted;
}

/** The same holdings in another currency; `rate` is what one unit of the present one is worth. */
export const convertPortfolioDetailToQuotedRate = (
  currency: string,
  rate: Decimal.Value,
  detail: PortfolioDetail,
): PortfolioDetail => ({
  ...detail,
  currency,
  assets: detail.assets?.map((entry) => convertEntry(entry, rate)),
});
