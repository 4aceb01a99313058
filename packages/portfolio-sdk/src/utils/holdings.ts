import type { PortfolioDetail, PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';

type Amount = string | undefined;

const sum = (...amounts: Amount[]) => Decimal.sum(0, ...amounts.map((amount) => amount || 0));

/** All of the asset that the customer owns: earning and staked units are part of the balance. */
export const getAssetTotalBalanceFromPortfolioDetail = ({
  cash_balance,
}: Pick<PortfolioDetailAsset, 'cash_balance'>): string => sum(cash_balance).toFixed();

export const getAssetTotalValueFromPortfolioDetail = ({
  cash_value,
  parachain_value,
}: Pick<PortfolioDetailAsset, 'cash_value' | 'parachain_value'>): string =>
  sum(cash_value, parachain_value).toFixed();

export interface AssetLockedFunds {
  /** In units of the asset. */
  lockedBalance: string;
}

/** What the customer owns and cannot trade now: on hold, staked or earning. */
export const getAssetLockedFundsFromPortfolioDetail = ({
  cash_balance,
  avail_trade,
}: PortfolioDetailAsset): AssetLockedFunds => ({
  lockedBalance: Decimal.max(
    0,
    sum(cash_balance).minus(avail_trade || cash_balance || 0),
  ).toFixed(),
});

export interface AssetAllocation {
  /** The asset's share of the whole portfolio, as a fraction of 1. */
  exposurePercentage: number;
}

/** An asset that is held under two classes counts once, with both. */
export function getAssetAllocations({
  assets,
}: Partial<Pick<PortfolioDetail, 'assets'>>): Record<string, AssetAllocation> | undefined {
  if (!assets) return undefined;
  const values = new Map<string, Decimal>();
  for (const entry of assets) {
    const value = getAssetTotalValueFromPortfolioDetail(entry);
    values.set(entry.asset, (values.get(entry.asset) ?? new Decimal(0)).plus(value));
  }
  const total = Decimal.sum(0, ...values.values());
  return Object.fromEntries(
    [...values].map(([asset, value]) => [
      asset,
      { exposurePercentage: total.isZero() ? 0 : value.div(total).toNumber() },
    ]),
  );
}

/** The profit or loss as a fraction of what was paid; 0 where nothing was. */
export const getUpnlPercentage = ({ upnl, costBasis }: { upnl: number; costBasis?: number }) =>
  costBasis ? upnl / costBasis : 0;

/** From a reference value to the current one; without a reference there is no fraction of it. */
export const getValueChange = (current: number, reference: number) => ({
  amount: current - reference,
  percentChange: reference === 0 ? undefined : (current - reference) / Math.abs(reference),
});
