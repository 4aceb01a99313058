/*
 * Turns two feature flags into chart ranges, one flag for each screen, so that the 24-hour range
 * can be switched on for either alone. The home screen gets a single key, the portfolio a list to
 * choose from.
 */
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { ChartIntervalKey } from '@frontend/portfolio-sdk';

export const useEnable24HIntervalInHomeScreen = () =>
  useBooleanFlag('enable24HIntervalInHomeScreen');
export const useEnable24HIntervalOnPortfolioScreen = () =>
  useBooleanFlag('enable24HIntervalOnPortfolioScreen');

/** The range of the balance that the home screen shows. */
export function useHomeIntervalKey(): {
  is24HIntervalEnabled: boolean;
  intervalKey: ChartIntervalKey;
} {
  const is24HIntervalEnabled = useEnable24HIntervalInHomeScreen();
  return { is24HIntervalEnabled, intervalKey: is24HIntervalEnabled ? '24H.ROLLING' : '1M' };
}

/**
 * Shared by both answers of usePortfolioIntervals; with the flag off, callers get this very array
 * on each render.
 */
const LONG_INTERVALS = ['1W', '1M', '3M', '1Y', 'ALL'] as const satisfies ChartIntervalKey[];

/** The ranges that the portfolio's chart offers. */
export const usePortfolioIntervals = (): readonly ChartIntervalKey[] =>
  useEnable24HIntervalOnPortfolioScreen() ? ['24H', ...LONG_INTERVALS] : LONG_INTERVALS;
