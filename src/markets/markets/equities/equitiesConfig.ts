/*
 * Decides what a customer may see and do with stocks and with tokenized assets. For stocks, the
 * flag, profile, onboarding state and account query flow into `equitiesConfig$`, which hooks and
 * other observables read. Its checks run from the broadest to the most personal, and each can end
 * the decision early. Tokenized assets need no stock account, so their hook combines flags,
 * country and onboarding on its own.
 */
import {
  flow$,
  fromObservableStore$,
  mayPass,
  queryRequestParam,
  useTap,
} from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import {
  equitiesTraderOnboardingFlowSelector,
  isOnboardingRequiredSelector,
  kycFlowLoadedSelector,
  mayHoldStocksSelector,
  tokenizedAssetsOnboardingFlowSelector,
} from '@frontend/onboarding-mobile';
import {
  type AssetLike,
  canMakeAuthenticatedRequests$,
  createAuthenticatedZwebQueryObservableWithData,
  featureFlags$,
  isEtf,
} from '@frontend/trade-foundation';
import { createGetEquityAccountInfoQueryOptions } from '@frontend/zweb-internal-handlers';
import { appStore$, createStoreObservable } from '../../../base/observables';

import { isEEACountry, isEEAUserSelector, livesOutsideUSSelector } from './region';

/**
 * Both the answer for "no stocks" and the base of the others, which spread it and switch on what
 * applies. A new field starts as false here and gets its type from this object.
 */
const NO_EQUITIES = {
  enabled: false,
  usRiaEquitiesBundlesEnabled: false,
  canOnboard: false,
  canTrade: false,
  isStockLendingEnrollmentEnabled: false,
  isQueueingWhenMarketIsHaltedEnabled: false,
  isLoading: false,
  isFetching: false,
  canSeeETFs: false,
};

export type EquitiesConfig = typeof NO_EQUITIES;

const country$ = fromObservableStore$(appStore$.profileCountry);
const isEEAUser$ = fromObservableStore$(createStoreObservable(isEEAUserSelector));
const hasProfile$ = fromObservableStore$(
  createStoreObservable((state) => Boolean(accountProfileSelector(state))),
);
const hasTokenizedFlow$ = fromObservableStore$(
  createStoreObservable((state) => Boolean(tokenizedAssetsOnboardingFlowSelector(state))),
);
const livesOutsideUS$ = fromObservableStore$(createStoreObservable(livesOutsideUSSelector));
/**
 * The application for a stock account comes with the verification. In the United States everybody is
 * promised one until then, and elsewhere nobody.
 */
const canNeverApply$ = fromObservableStore$(
  createStoreObservable(
    (state) =>
      !mayHoldStocksSelector(state) &&
      !equitiesTraderOnboardingFlowSelector(state) &&
      (livesOutsideUSSelector(state) ||
        (kycFlowLoadedSelector(state) && !isOnboardingRequiredSelector(state))),
  ),
);
const isOffered$ = featureFlags$('equitiesEnabled');

/** What a customer is offered depends on their country, so it waits for their profile. */
const isAwaitingProfile$ = flow$(() => canMakeAuthenticatedRequests$.get() && !hasProfile$.get());

/**
 * Asks nothing while stocks are switched off by the flag. Reading the flag inside the callback
 * makes the query follow it.
 */
const account$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createGetEquityAccountInfoQueryOptions({
    params: { query: queryRequestParam },
    options: { enabled: isOffered$.get() },
  }),
);

export const equitiesConfig$ = flow$((): EquitiesConfig => {
  if (!isOffered$.get()) return NO_EQUITIES;
  // Loading without being enabled is the state that `isAwaitingOffer` recognises. It keeps "not
  // known yet" apart from a plain no.
  if (isAwaitingProfile$.get()) return { ...NO_EQUITIES, isLoading: true };
  const { data: account, error, isFetching } = account$.get();
  // The account number is what counts: an answer without one means that the customer can still
  // apply, not trade.
  const canTrade = Boolean(account?.alpaca_account_number);
  // Outside the United States the country is enough to decide. Inside, the account has to be known
  // first, so that a slow or failed request doesn't hide stocks from somebody who holds them.
  const isKnown = account !== undefined || livesOutsideUS$.get();
  // An existing account outweighs the rest: whoever can trade keeps stocks even where nobody can
  // apply any more.
  if (isKnown && !canTrade && canNeverApply$.get()) return NO_EQUITIES;
  const visible = { ...NO_EQUITIES, enabled: true, canSeeETFs: !isEEAUser$.get() };
  // Visitors who aren't signed in may look at stocks, but every permission stays false and nothing
  // is loading for them.
  if (!canMakeAuthenticatedRequests$.get()) return visible;

  return {
    ...visible,
    usRiaEquitiesBundlesEnabled:
      country$.get() === 'US' && featureFlags$('usRiaEquitiesBundles').get(),
    canOnboard: account !== undefined && !canTrade,
    canTrade,
    isStockLendingEnrollmentEnabled: canTrade && featureFlags$('stockLendingEnrollment').get(),
    isQueueingWhenMarketIsHaltedEnabled: featureFlags$('equitiesQueueingWhenHalted').get(),
    // After a failure nothing is known yet: only a refusal means that there is no account.
    isLoading: account === undefined && (!error || mayPass(error)),
    isFetching,
  };
});

/** For what needs to know only whether stocks are offered, not what the customer's account may do. */
export const isAwaitingOffer = ({ enabled, isLoading }: EquitiesConfig): boolean =>
  isLoading && !enabled;

/** Whether a customer may be shown an asset that editors or a catalogue name. */
export function useIsOffered(): (asset: AssetLike) => boolean {
  const equities = useTap(equitiesConfig$);
  // Other asset classes pass at once. Stocks pass while the offer is still awaited, and after that
  // only if they are enabled; a fund also needs `canSeeETFs`, which is false for customers in the
  // EEA.
  return (asset) =>
    asset.asset_class !== 'equity' ||
    isAwaitingOffer(equities) ||
    (equities.enabled && (equities.canSeeETFs || !isEtf(asset)));
}

/**
 * Gives `useTap` something to follow when the caller has switched the hook off, so that the hook
 * neither subscribes to the real configuration nor breaks the rule that hooks run on each render.
 */
const noEquities$ = flow$(() => NO_EQUITIES);

export const useIsEquitiesEnabled = ({ enabled = true }: { enabled?: boolean } = {}) =>
  useTap(enabled ? equitiesConfig$ : noEquities$);

/** Tokenized assets are traded from the exchange account; in some countries a test comes first. */
export function useTokenizedAssetsConfig({ enabled: isAsked = true }: { enabled?: boolean } = {}) {
  const isOffered = useBooleanFlag('tokenizedAssetsEnabled') && isAsked;
  const hasBundles = useBooleanFlag('bundlesEnabled');
  const queuesWhenHalted = useBooleanFlag('equitiesQueueingWhenHalted');
  const isAwaitingProfile = useTap(isAwaitingProfile$);
  // Waits for the profile only if there is an offer to decide on. With the flag off, the result is
  // a final no instead of an endless wait.
  const isLoading = isAwaitingProfile && isOffered;
  const isSignedIn = useTap(canMakeAuthenticatedRequests$);
  const country = useTap(country$);
  const enabled = isOffered && !isLoading;
  // An open onboarding flow blocks trading, so `canOnboard` and `canTrade` are never both true. A
  // visitor who isn't signed in can have `enabled` without `canTrade`.
  const canOnboard = useTap(hasTokenizedFlow$) && enabled;
  const canTrade = enabled && isSignedIn && !canOnboard;
  return {
    enabled,
    canOnboard,
    canTrade,
    canConvert: canTrade,
    canQueueOrders: canTrade,
    isQueueingWhenMarketIsHaltedEnabled: canTrade && queuesWhenHalted,
    bundlesEnabled: enabled && hasBundles,
    canShowRegulatoryNotification: enabled && isEEACountry(country),
    hasLoadedPrefsAndOnboarding: isAsked && isSignedIn && !isAwaitingProfile,
    isLoading,
  };
}
