/*
 * Keeps the futures balances of the current customer in one store, together with the loading and
 * error flags of fetching them. Whoever fetches writes through the exported setters, and
 * components read through taps such as the hook at the end. A change of account puts everything
 * back to the empty state.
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
  availableMargin: number;
}

/**
 * Both the starting state and what an account change returns to, so it must not be altered in
 * place.
 */
const NOTHING: FuturesBalancesState = {
  isLoading: false,
  error: false,
  balance: undefined,
  assetBalances: [],
  overview: undefined,
  availableMargin: 0,
};

export const futuresBalancesStore$ = droplet$<FuturesBalancesState>(NOTHING);
onAccountChange(() => futuresBalancesStore$.set(NOTHING));

/**
 * One setter for each field, so that a write to one leaves the others as they are.
 */
export const {
  isLoading: { set: setLoading },
  error: { set: setError },
  balance: { set: setBalance },
  assetBalances: { set: setAssetBalances },
  overview: { set: setOverview },
  availableMargin: { set: setAvailableMargin },
} = futuresBalancesStore$;

/**
 * The portfolio value is taken as it comes, while a missing margin, profit or funding counts as 0.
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
