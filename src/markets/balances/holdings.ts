import { getCommonAssetName } from '@frontend/formatting-core';
import {
  getAssetTotalBalanceFromPortfolioDetail,
  getAssetTotalValueFromPortfolioDetail,
} from '@frontend/portfolio-sdk';
import type { AssetReference } from '@frontend/trading-utils';
import type { AssetInfo, PortfolioDetail } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { findConversionPath, type IsMarket, isOwned, type PathStep } from '../markets';
import { type BalanceSectionKey, getSectionKey } from './sectionKeys';

const USUAL_DECIMALS = 2;

/** What the customer owns of one asset. No price tick changes it; `valuation.ts` adds those. */
export interface Holding {
  asset: AssetReference;
  section: BalanceSectionKey;
  /** In units of the asset. */
  balance: string;
  /** The backend's own valuation, in the currency of the portfolio. */
  reported: { value: string; parachainValue: string; time: number };
  /** What the balance cost, where the backend knows its average price. */
  costBasis?: string;
  /** The markets that give its price; missing where there are none. */
  path?: readonly PathStep[];
  /** Those that tell how it moved: against the dollar, where nothing trades against the currency. */
  changePath?: readonly PathStep[];
  /** The places with which the currency of the portfolio is shown. */
  decimals: number;
}

interface Market {
  assets: Record<string, AssetInfo | undefined>;
  isMarket: IsMarket;
}

/** All that the customer owns, the most valuable first; `time` is when the detail came. */
export function toHoldings(
  { assets: entries = [], currency }: PortfolioDetail,
  time: number,
  { assets, isMarket }: Market,
): Holding[] {
  const holdings = entries.filter(isOwned).map((entry): Holding => {
    const { avg_entry_price: entryPrice, parachain_value: parachainValue } = entry;
    const asset = { asset: entry.asset, asset_class: entry.class ?? 'currency' };
    const balance = getAssetTotalBalanceFromPortfolioDetail(entry);
    const value = getAssetTotalValueFromPortfolioDetail(entry);
    const path = findConversionPath(asset, currency, isMarket);
    return {
      asset,
      section: getSectionKey(asset, assets[getCommonAssetName(entry.asset)]),
      balance,
      reported: { value, parachainValue: parachainValue || '0', time },
      costBasis: entryPrice ? new Decimal(entryPrice).mul(balance).toFixed() : undefined,
      path,
      changePath: path ?? findConversionPath(asset, 'USD', isMarket),
      decimals: assets[currency]?.display_decimals ?? USUAL_DECIMALS,
    };
  });
  // By the reported value: with live prices, rows would swap places under the customer's finger.
  return holdings.sort((one, other) => Number(other.reported.value) - Number(one.reported.value));
}
