/*
 * Remembers whether the auto-earn panel has been weighed, and reads the customer's enrollment from
 * the account state.
 */
import {
  AutoEarnEnrollmentKey,
  autoEarnEnrollmentSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

/**
 * Nothing in this reducer sets the flag back to false.
 */
const initialState = { hasEvaluatedAutoEarnPanel: false };

export interface StateWithEarn {
  earn: typeof initialState;
}

export const setHasEvaluatedAutoEarnPanel = createAction('EARN/SET_HAS_EVALUATED_AUTO_EARN_PANEL');

/** The panel is weighed once for each launch, whoever signs in. */
export const earnReducer = createReducer(initialState, (builder) => {
  builder.addCase(setHasEvaluatedAutoEarnPanel, (state) => {
    // The assignment is fine here, as createReducer works on an Immer draft.
    state.hasEvaluatedAutoEarnPanel = true;
  });
});

export const hasEvaluatedAutoEarnPanelSelector = ({ earn }: StateWithEarn) =>
  earn.hasEvaluatedAutoEarnPanel;

/**
 * Undefined while the account state holds no enrollments.
 */
export const autoEarnCanadaEnrollmentSelector = (state: StateWithUserAccount) =>
  autoEarnEnrollmentSelector(state)?.[AutoEarnEnrollmentKey.AutoEarnCanada];
