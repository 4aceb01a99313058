/*
 * Derives a customer's progress through the first steps from the Redux store and the portfolio
 * query. Store selectors and the query become observables, the derived values read those with
 * get(), and ftueInfo$ gathers them into one object that the hook subscribes to.
 */
import { flow$, fromObservableStore$, useTap } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  accountProfileSelector,
  hasIncompleteVerifySelector,
} from '@frontend/monorepo-user-account-legacy';
import {
  createPortfolioDetailQueryOptions,
  getAssetTotalValueFromPortfolioDetail,
  type PortfolioDetailAnswer,
} from '@frontend/portfolio-sdk';
import { createAuthenticatedZwebQueryObservableWithData } from '@frontend/trade-foundation';
import { createStoreObservable } from '../../base/observables';
import { displayCurrency$, isOwned } from '../../markets/markets';

const fromStore = (selector: Parameters<typeof createStoreObservable<boolean>>[0]) =>
  fromObservableStore$(createStoreObservable(selector));

const isAuthenticated$ = fromStore(isAuthenticatedSelector);
const hasProfile$ = fromStore((state) => Boolean(accountProfileSelector(state)));
const hasIncompleteVerify$ = fromStore(hasIncompleteVerifySelector);

/**
 * An answer without assets becomes an empty list, which means that nothing is owned. Undefined is
 * left to mean that there is no answer yet.
 */
const selectOwned = ({ data }: PortfolioDetailAnswer) =>
  data?.result?.assets?.filter(isOwned) ?? [];

const owned$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createPortfolioDetailQueryOptions({
    params: { quoteCurrency: displayCurrency$.get() },
    options: { select: selectOwned },
  }),
);

/** Nothing while that is not known. */
export const hasOwnedAssets$ = flow$(() => {
  // Signed out, the query isn't read at all and the result stays undefined. An empty list gives
  // false.
  const owned = isAuthenticated$.get() ? owned$.get().data : undefined;
  return owned && owned.length > 0;
});

/**
 * Owning isn't enough here: an asset worth 0 makes hasOwnedAssets$ true but leaves this false.
 */
const hasBalance$ = flow$(
  () =>
    hasOwnedAssets$.get() === true &&
    (owned$.get().data ?? []).some(
      (held) => Number(getAssetTotalValueFromPortfolioDetail(held)) > 0,
    ),
);

const isLoading$ = flow$(() => {
  if (!isAuthenticated$.get()) return false;
  const { data, errorUpdatedAt, isPaused } = owned$.get();
  // Loading ends with data, a first failure or a paused query, so being offline doesn't leave the
  // customer waiting. An empty list is truthy and counts as data. A missing profile keeps it
  // loading whatever the query says.
  return !hasProfile$.get() || !(data || errorUpdatedAt || isPaused);
});

/** How far a customer has come with the first steps: signing in, verifying, owning something. */
export const ftueInfo$ = flow$(() => ({
  isAuthenticated: isAuthenticated$.get(),
  isLoading: isLoading$.get(),
  isVerified: hasProfile$.get() && !hasIncompleteVerify$.get(),
  hasBalance: hasBalance$.get(),
}));

export const useFTUEInfo = () => useTap(ftueInfo$);
