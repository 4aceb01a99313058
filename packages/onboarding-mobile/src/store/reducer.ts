/*
 * Holds the onboarding part of the store: the tier table, the KYC flows and the verification
 * documents. All three reducers go back to their initial state on sign-out, so one customer's data
 * doesn't carry over to the next. Of the flows' state only the dismissed ids are named for
 * persistence; the flows themselves have to be loaded anew.
 */
import { persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import type { KycFlow, Tier, VerificationDocuments } from '@frontend/zweb-internal-handlers';
import { combineReducers, createReducer } from '@reduxjs/toolkit';
import {
  clearTierTable,
  dismissedKycFlowBanner,
  getKycFlows,
  resetKycFlows,
  setDocuments,
  setKycFlows,
  setTierTable,
  setTierTableLoadError,
} from './actions';

interface KycFlowState {
  flows: KycFlow[] | null;
  flowsLoaded: boolean;
  dismissedFlowIds: string[];
  getKycFlowsActionStatus: 'NOT_SET' | 'LOADING' | 'SUCCESS';
}

const NO_FLOWS: KycFlowState = {
  flows: null,
  flowsLoaded: false,
  dismissedFlowIds: [],
  getKycFlowsActionStatus: 'NOT_SET',
};

export const kycFlowReducerFunction = createReducer(NO_FLOWS, (builder) => {
  // Redux Toolkit throws when `addCase` follows `addMatcher`, so the sign-out matcher has to stay
  // last.
  builder
    .addCase(getKycFlows, (state) => {
      // Flows from an earlier load and `flowsLoaded` keep their values during a reload, so
      // selectors go on answering from the earlier list.
      state.getKycFlowsActionStatus = 'LOADING';
    })
    .addCase(setKycFlows, (state, { payload }) => {
      state.flows = payload.kycFlows;
      state.flowsLoaded = true;
      state.getKycFlowsActionStatus = 'SUCCESS';
    })
    .addCase(dismissedKycFlowBanner, ({ dismissedFlowIds }, { payload }) => {
      // The destructured array is still Immer's draft, so the push is recorded. Dismissing the
      // same id twice leaves one entry.
      if (!dismissedFlowIds.includes(payload.flowId)) dismissedFlowIds.push(payload.flowId);
    })
    .addCase(resetKycFlows, (state) => {
      // A copy with the same flows changes the reference, so selectors memoized on the list
      // compute again. Null stays null.
      state.flows &&= [...state.flows];
    })
    .addMatcher(isSignOutAction, () => NO_FLOWS);
});

export const kycFlowReducer = persistSlice<KycFlowState>(
  { key: 'kycFlowReducer', version: 0, fields: ['dismissedFlowIds'], timeout: 0 },
  kycFlowReducerFunction,
);

const NO_DOCUMENTS: { documents?: VerificationDocuments } = {};

export const verificationReducer = createReducer(NO_DOCUMENTS, (builder) => {
  builder
    .addCase(setDocuments, (_state, { payload }) => payload)
    .addMatcher(isSignOutAction, () => NO_DOCUMENTS);
});

/** A country may have no tiers: `isLoaded` says that none are still to come. */
const NO_TIERS = { config: [] as Tier[], loadError: false, isLoaded: false };

export const tierTableReducer = createReducer(NO_TIERS, (builder) => {
  builder
    .addCase(setTierTable, (state, { payload }) => ({ ...state, ...payload, isLoaded: true }))
    .addCase(setTierTableLoadError, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(clearTierTable, () => NO_TIERS)
    .addMatcher(isSignOutAction, () => NO_TIERS);
});

export const onboardingReducer = combineReducers({
  tierTable: tierTableReducer,
  kycFlow: kycFlowReducer,
  verification: verificationReducer,
});

export interface StateWithOnboarding {
  onboarding: ReturnType<typeof onboardingReducer>;
}
