import {
  getAssetTotalValueFromPortfolioDetail,
  type PortfolioDetailAsset,
} from '@frontend/portfolio-sdk';
import { Decimal } from 'decimal.js';

/** The value that earns rewards, and its share of the portfolio in per cent. */
export function getEarning(assets: readonly PortfolioDetailAsset[]) {
  const earning = Decimal.sum(
    0,
    ...assets.flatMap((held) => [held.earn_flex_value || 0, held.earn_locked_value || 0]),
  );
  const total = Decimal.sum(0, ...assets.map(getAssetTotalValueFromPortfolioDetail));
  return {
    value: earning.toFixed(),
    percent: total.gt(0) ? earning.div(total).mul(100).toNumber() : 0,
  };
}
