import { flow$, useTap } from '@frontend/app-core';
import type { PortfolioDetail } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { FUTURES_PAYMENT_CURRENCY } from './constants';
import { futuresBalancesStore$ } from './futuresBalancesStore';
import { calculateValueWithFuturesMargin, shouldIncludeFuturesMargin$ } from './futuresMargin';
import { futuresStore$, hasFuturesSessionEnded$ } from './futuresStore';
import { useIsFuturesStarting } from './useIsFuturesEnabled';
import { knownConversionRate$ } from './userConversionRate';

const { overview, availableMargin } = futuresBalancesStore$;

/** What counts as the customer's dollars, though it lies in the futures account. */
const idleMargin$ = flow$(() => (shouldIncludeFuturesMargin$.get() ? availableMargin.get() : 0));

const value$ = flow$(() => {
  const whole = overview.get()?.portfolioValue;
  const rate = knownConversionRate$.get();
  if (whole === undefined || rate === undefined) return undefined;
  return Decimal.sub(whole, idleMargin$.get()).mul(rate).toFixed(2);
});

/** The worth of the open positions in the customer's own currency; nothing without an account. */
export const useFuturesValue = (): string | undefined => useTap(value$);

/** Whether the portfolio's total lacks what may lie in a futures account, for now or since that failed. */
export function useFuturesGap(): 'loading' | 'failed' | undefined {
  const isKnown = useFuturesValue() !== undefined;
  const hasSessionEnded = useTap(hasFuturesSessionEnded$);
  const hasFailed = useTap(futuresBalancesStore$.error);
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const isStarting = useIsFuturesStarting();
  if (isKnown) return undefined;
  if (hasSessionEnded || hasFailed) return 'failed';
  return isSignedIn || isStarting ? 'loading' : undefined;
}

/** In dollars, and in the customer's own currency. */
export const useIdleFuturesMargin = (): IdleMargin => {
  const margin = useTap(idleMargin$);
  const rate = useTap(knownConversionRate$);
  // Dollars of unknown worth would count as nothing, or as units of another currency.
  if (rate === undefined) return { margin: 0, worth: '0' };
  return { margin, worth: Decimal.mul(margin, rate).toFixed(2) };
};

/** Gives those dollars a line also where the customer has no others. */
export function withDollars(detail: PortfolioDetail, margin: number): PortfolioDetail {
  const { assets = [] } = detail;
  const hasLine = assets.some(({ asset }) => asset === FUTURES_PAYMENT_CURRENCY);
  if (hasLine || margin <= 0) return detail;
  const dollars = { asset: FUTURES_PAYMENT_CURRENCY, class: 'currency', cash_balance: '0' };
  return { ...detail, assets: [...assets, { ...dollars, cash_value: '0' }] };
}

interface IdleMargin {
  margin: number;
  worth: string;
}

interface CashLine {
  asset: { asset: string; asset_class: string };
  balance: string;
  reported: { value: string };
}

/** The dollars in the futures account that no position holds stand with the customer's others. */
export const withFuturesMargin = <Line extends CashLine>(
  lines: readonly Line[],
  { margin, worth }: IdleMargin,
): readonly Line[] =>
  margin > 0
    ? lines.map((line) => {
        const { asset, asset_class } = line.asset;
        if (asset !== 'USD' || asset_class !== 'currency') return line;
        const hasOthers = Number(line.balance) > 0;
        const value = hasOthers
          ? calculateValueWithFuturesMargin({
              asset,
              totalCashValue: Number(line.reported.value),
              totalCashBalance: Number(line.balance),
              futuresAvailableMargin: margin,
            })
          : worth;
        return {
          ...line,
          balance: new Decimal(line.balance).plus(margin).toFixed(),
          reported: { ...line.reported, value: String(value ?? line.reported.value) },
        };
      })
    : lines;
