/*
 * Derives from the feature flag and the customer's cards whether the card hub or the onboarding
 * can be entered. The streams are built once, when the module loads, and each caller shares them.
 */
import { flow$ } from '@frontend/app-core';
import {
  createAuthenticatedZwebQueryObservableWithData,
  featureFlags$,
} from '@frontend/trade-foundation';
import { createGetUserQardsQueryOptions } from '@frontend/zweb-internal-handlers';

const isOffered$ = featureFlags$('vorlanCardEnabled');

const cards$ = createAuthenticatedZwebQueryObservableWithData(() =>
  createGetUserQardsQueryOptions({ options: { enabled: isOffered$.get() } }),
);

/**
 * Undefined means not offered or not known yet, while 0 means loaded without cards. The hub and
 * the onboarding are therefore both unavailable until the count is known.
 */
const cardCount = () => (isOffered$.get() ? cards$.get().data?.cards.length : undefined);

const context = {
  isInitialLoading$: flow$(() => isOffered$.get() && cards$.get().isLoading),
  isHubAvailable$: flow$(() => (cardCount() ?? 0) > 0),
  isOnboardingAvailable$: flow$(() => cardCount() === 0),
};

export const getDefaultVorlanCardDataContext = () => context;
