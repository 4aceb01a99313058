import { persistSlice } from '@frontend/app-core';
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import {
  AutoEarnEnrollmentKey,
  autoEarnEnrollmentSelector,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

const initialState = {
  hasEvaluatedAutoEarnPanel: false,
  /** Worked out by what can't be part of the start, for the tab navigator. */
  isTabAvailable: false,
};

export interface StateWithEarn {
  earn: typeof initialState;
}

export const setHasEvaluatedAutoEarnPanel = createAction('EARN/SET_HAS_EVALUATED_AUTO_EARN_PANEL');
export const setIsEarnTabAvailable = createAction<boolean>('EARN/SET_IS_TAB_AVAILABLE');

export const earnReducer = persistSlice<typeof initialState>(
  // Read before the first paint, which shows the tabs.
  { key: 'earn', version: 0, fields: ['isTabAvailable'] },
  createReducer(initialState, (builder) => {
    builder
      // The panel is weighed once for each launch, whoever signs in.
      .addCase(setHasEvaluatedAutoEarnPanel, (state) => {
        state.hasEvaluatedAutoEarnPanel = true;
      })
      .addCase(setIsEarnTabAvailable, (state, { payload }) => {
        state.isTabAvailable = payload;
      })
      .addMatcher(isSignOutAction, (state) => {
        state.isTabAvailable = false;
      });
  }),
);

export const hasEvaluatedAutoEarnPanelSelector = ({ earn }: StateWithEarn) =>
  earn.hasEvaluatedAutoEarnPanel;
export const isEarnTabAvailableSelector = ({ earn }: StateWithEarn) => earn.isTabAvailable;

export const autoEarnCanadaEnrollmentSelector = (state: StateWithUserAccount) =>
  autoEarnEnrollmentSelector(state)?.[AutoEarnEnrollmentKey.AutoEarnCanada];
