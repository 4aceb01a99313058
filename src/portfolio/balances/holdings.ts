import { getCommonAssetName } from '@frontend/formatting-core';
import {
  getAssetTotalBalanceFromPortfolioDetail,
  getAssetTotalValueFromPortfolioDetail,
} from '@frontend/portfolio-sdk';
import type {
  AssetInfo,
  PortfolioDetail,
  PortfolioDetailAsset,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { AssetPrice } from '../prices/conversionPath';
import { type BalanceSectionKey, getSectionKey, SECTION_ORDER } from './sectionKeys';

/** Fees that are still to be charged stand among the assets, but nobody owns them. */
const FEE = 'FEE';

/** Prices of currencies and coins, by name. */
type Prices = Record<string, AssetPrice | undefined>;

export interface Holding {
  asset: string;
  assetClass: string;
  name: string;
  section: BalanceSectionKey;
  /** In units of the asset. */
  balance: string;
  /** In the currency of the portfolio. */
  value: string;
  /** Of the price, over the last 24 hours, as a fraction; missing without a live price. */
  change?: number;
  /** What the balance cost, where the backend knows its average price. */
  costBasis?: string;
}

/** The live price counts; without one, the value that the backend gave last. */
function toHolding(
  entry: PortfolioDetailAsset,
  info: AssetInfo | undefined,
  prices: Prices,
): Holding {
  const { asset, class: assetClass = 'currency', avg_entry_price, parachain_value } = entry;
  const balance = getAssetTotalBalanceFromPortfolioDetail(entry);
  const live = assetClass === 'currency' ? prices[asset] : undefined;
  return {
    asset,
    assetClass,
    name: info?.name ?? asset,
    section: getSectionKey({ asset, assetClass }, info),
    balance,
    value: live
      ? live.price
          .mul(balance)
          .plus(parachain_value || 0)
          .toFixed()
      : getAssetTotalValueFromPortfolioDetail(entry),
    change: live?.change,
    costBasis: avg_entry_price && new Decimal(avg_entry_price).mul(balance).toFixed(),
  };
}

/** All that the customer owns, the most valuable first. */
export function toHoldings(
  detail: Pick<PortfolioDetail, 'assets'>,
  assets: Record<string, AssetInfo>,
  prices: Prices,
): Holding[] {
  // Live prices do not change the order: rows would swap places under the customer's finger.
  const rank = (entry: PortfolioDetailAsset) =>
    -Number(getAssetTotalValueFromPortfolioDetail(entry));
  return (detail.assets ?? [])
    .filter(({ asset }) => asset !== FEE)
    .sort((one, other) => rank(one) - rank(other))
    .map((entry) => toHolding(entry, assets[getCommonAssetName(entry.asset)], prices));
}

export const sumValues = (holdings: readonly Holding[]): string =>
  Decimal.sum(0, ...holdings.map(({ value }) => value)).toFixed();

export interface PortfolioSection {
  key: BalanceSectionKey;
  value: string;
  holdings: Holding[];
}

/** A customer sees only the sections in which there is something. */
export const toSections = (holdings: readonly Holding[]): PortfolioSection[] =>
  SECTION_ORDER.flatMap((key) => {
    const own = holdings.filter(({ section }) => section === key);
    return own.length > 0 ? [{ key, value: sumValues(own), holdings: own }] : [];
  });

export interface ExchangePnl {
  upnl: number;
  costBasis: number;
}

/** The unrealised profit or loss on all that has a known cost; nothing where nothing has. */
export function getExchangePnl(holdings: readonly Holding[]): ExchangePnl | undefined {
  const bought = holdings.filter(({ costBasis }) => costBasis !== undefined);
  if (bought.length === 0) return undefined;
  const costBasis = Decimal.sum(...bought.map((holding) => holding.costBasis ?? 0));
  const upnl = new Decimal(sumValues(bought)).minus(costBasis);
  return { upnl: upnl.toNumber(), costBasis: costBasis.toNumber() };
}
