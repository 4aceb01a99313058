/*
 * Exposes three observables for the card's entry: whether the answer is still loading, whether the
 * hub is available and whether onboarding is. The queries run in steps: cards and access keys once
 * the flag is on, the profile only for a listed customer without a card. With two cards, for
 * example, the hub is available, onboarding is not, and nothing counts as loading.
 */
import { flow$, mayPass } from '@frontend/app-core';
import {
  createAuthenticatedZwebQueryObservableWithData,
  featureFlags$,
} from '@frontend/trade-foundation';
import {
  createGetUserAccessListKeysQueryOptions,
  createGetUserProfileForQardQueryOptions,
  createGetUserQardsQueryOptions,
} from '@frontend/zweb-internal-handlers';
import { CARD_ACCESS_KEY } from './onboarding/onboardingState';

const isOffered$ = featureFlags$('vorlanCardEnabled');

const cards$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createGetUserQardsQueryOptions({ options: { enabled: isOffered$.get() } }),
);

const access$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createGetUserAccessListKeysQueryOptions({ options: { enabled: isOffered$.get() } }),
);

/**
 * Undefined means unknown or not offered, and zero means known to have none; isListed relies on
 * that difference.
 */
const cardCount = () => (isOffered$.get() ? cards$.get().data?.cards.length : undefined);

const isListed = () =>
  cardCount() === 0 && Boolean(access$.get().data?.keys.includes(CARD_ACCESS_KEY));

/** Who is on the list may still live where no cards are issued. */
const profile$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createGetUserProfileForQardQueryOptions({ options: { enabled: isListed() } }),
);

/** Also after a failure: what isn't known yet is not "no". A refusal is. */
const isAwaited = ({ data, error }: { data?: unknown; error: unknown }) =>
  data === undefined && (!error || mayPass(error));

const context = {
  isInitialLoading$: flow$(
    () =>
      isOffered$.get() &&
      !cardCount() &&
      (isAwaited(cards$.get()) ||
        isAwaited(access$.get()) ||
        (isListed() && isAwaited(profile$.get()))),
  ),
  isHubAvailable$: flow$(() => (cardCount() ?? 0) > 0),
  isOnboardingAvailable$: flow$(() => {
    const eligibility = profile$.get().data?.eligibility;
    // The list is checked here as well, because a profile already fetched says nothing of a card
    // ordered since.
    return isListed() && (eligibility === 'eligible' || eligibility === 'needs_verification');
  }),
};

export const getDefaultVorlanCardDataContext = () => context;
