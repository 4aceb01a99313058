/*
 * Keeps the futures balances in one shared store, with a setter for each field and a hook for the
 * available margin. The setters work independently: setting a balance clears neither isLoading nor
 * error, so whoever loads the data has to set those too.
 */
import { droplet$, useTap } from '@frontend/app-core';
import type { FuturesBalancesAnswer, FuturesFlexAccount } from '@frontend/futures-handlers';
import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';

export const FLEX_FUTURES_ACCOUNT = 'flex_futures';

export type FuturesBalance = NonNullable<FuturesBalancesAnswer['accounts']>[string] & {
  isStale: boolean;
};
export type FuturesAssetBalance = NonNullable<FuturesBalancesAnswer['assets']>[number];

/** In US dollars. */
export interface FuturesOverview {
  portfolioValue: number;
  /** What the open positions hold. */
  usedMargin: number;
  profitAndLoss: number;
  unrealizedFunding: number;
}

export interface FuturesBalancesState {
  isLoading: boolean;
  error: boolean;
  balance: FuturesBalance | undefined;
  assetBalances: readonly FuturesAssetBalance[];
  overview: FuturesOverview | undefined;
  /**
   * It is 0 both before anything is set and when no margin is free. The overview can tell these
   * apart, being undefined until it is set.
   */
  availableMargin: number;
}

const NOTHING: FuturesBalancesState = {
  isLoading: false,
  error: false,
  balance: undefined,
  assetBalances: [],
  overview: undefined,
  availableMargin: 0,
};

export const futuresBalancesStore$ = droplet$<FuturesBalancesState>(NOTHING);
// Registered once, when the module loads. Without it the next account would start with the
// balances of the one before.
onAccountChange(() => futuresBalancesStore$.set(NOTHING));

// One by one: the bundler misses exports that are taken out of a nested pattern.
export const setBalancesLoading = futuresBalancesStore$.isLoading.set;
export const setError = futuresBalancesStore$.error.set;
export const setBalance = futuresBalancesStore$.balance.set;
export const setAssetBalances = futuresBalancesStore$.assetBalances.set;
export const setOverview = futuresBalancesStore$.overview.set;
export const setAvailableMargin = futuresBalancesStore$.availableMargin.set;

/**
 * Renames the account's fields for the overview. The defaults stand in for undefined only: a
 * portfolioValue of 1000 with an initialMargin of 200 and nothing else gives a usedMargin of 200,
 * and 0 for profit and funding.
 */
export const calculateOverviewDataFromRest = ({
  portfolioValue,
  initialMargin = 0,
  pnl = 0,
  unrealizedFunding = 0,
}: FuturesFlexAccount): FuturesOverview => ({
  portfolioValue,
  usedMargin: initialMargin,
  profitAndLoss: pnl,
  unrealizedFunding,
});

export const useFuturesAvailableMargin = (): number =>
  useTap(futuresBalancesStore$.availableMargin);
