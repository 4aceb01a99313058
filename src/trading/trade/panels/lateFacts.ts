/*
 * Lists facts that load in the background, and gives each the same three parts: a check whether it
 * is known, a check whether it is loading, and the action that loads it. Code that waits for a
 * fact can thus treat them alike.
 */
import { createLoadingSelector } from '@frontend/monorepo-user-account-legacy';
import {
  getKycFlows,
  kycFlowLoadedSelector,
  type OnboardingStoreState,
} from '@frontend/onboarding-mobile';
import { loadPtlAssets } from '../../../base/appLoading';
import { ptlAssetsSelector } from '../../../base/observables';

export type LateFactsState = Parameters<typeof ptlAssetsSelector>[0] & OnboardingStoreState;

/** What decides whether a customer may trade, and can still be missing when they want to. */
export const LATE_FACTS = {
  tradableAssets: {
    // Undefined means not loaded yet. An empty result would count as known.
    isKnown: (state: LateFactsState) => ptlAssetsSelector(state) !== undefined,
    isLoading: createLoadingSelector(loadPtlAssets.type),
    load: loadPtlAssets,
  },
  verification: {
    isKnown: (state: LateFactsState) => kycFlowLoadedSelector(state),
    isLoading: createLoadingSelector(getKycFlows.type),
    load: getKycFlows,
  },
};

/**
 * These names also end the keys under INFO_PANEL.NOT_KNOWN_YET.TEXT, so a new fact needs a text of
 * its own.
 */
export type LateFact = keyof typeof LATE_FACTS;
