import { droplet$, flow$, useTap } from '@frontend/app-core';
import { useGetFuturesAccountInfo } from '@frontend/futures-handlers';
import { useHasPassed } from '@frontend/hooks';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { canMakeAuthenticatedRequests$ } from '@frontend/trade-foundation';
import type { PortfolioDetail } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { useEffect } from 'react';
import { FUTURES_PAYMENT_CURRENCY } from './constants';
import { futuresBalancesStore$ } from './futuresBalancesStore';
import { calculateValueWithFuturesMargin, shouldIncludeFuturesMargin$ } from './futuresMargin';
import { hasFuturesSessionEnded$ } from './futuresStore';
import { hours, seconds } from './time';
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

/** A total waits no longer than this for the venue, and then tells what it lacks. */
const PATIENCE_MS = seconds(10);

/** One moment for all who wait: the next screen doesn't begin anew. */
const waitingSince$ = droplet$<number | undefined>(undefined);
onAccountChange(() => waitingSince$.set((since) => since && Date.now()));

function useIsOverdue(isWaiting: boolean): boolean {
  useEffect(
    () => waitingSince$.set((since) => (isWaiting ? (since ?? Date.now()) : undefined)),
    [isWaiting],
  );
  const since = useTap(waitingSince$);
  return useHasPassed(since && since + PATIENCE_MS, Date.now) && isWaiting;
}

/** Not asked of the venue, which may be slow or away, and kept for the next start. */
function useHasNoFuturesAccount(isStarting: boolean): boolean {
  const { data } = useGetFuturesAccountInfo({
    options: {
      enabled: useTap(canMakeAuthenticatedRequests$) && isStarting,
      staleTime: Number.POSITIVE_INFINITY,
      gcTime: hours(24),
    },
  });
  return data?.has_account === false;
}

const hasFailed$ = flow$(() => hasFuturesSessionEnded$.get() || futuresBalancesStore$.error.get());
const isRateMissing$ = flow$(
  () => Boolean(overview.get()?.portfolioValue) && value$.get() === undefined,
);

/** Whether the portfolio's total lacks what lies in a futures account, for a moment or for longer. */
export function useFuturesGap(): 'loading' | 'failed' | undefined {
  const isKnown = useFuturesValue() !== undefined;
  const hasFailed = useTap(hasFailed$);
  const isStarting = useIsFuturesStarting();
  const hasNone = useHasNoFuturesAccount(isStarting);
  const isRateMissing = useTap(isRateMissing$);
  const isMissing = !isKnown && !hasNone;
  const isWaiting = isMissing && (isStarting || isRateMissing);
  const isOverdue = useIsOverdue(isWaiting);
  if (isMissing && (hasFailed || isOverdue)) return 'failed';
  return isWaiting ? 'loading' : undefined;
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
