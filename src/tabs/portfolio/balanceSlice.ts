/*
 * Keeps the chosen chart type and a portfolio notification in the store, with the actions that set
 * them and the selectors that read them. Signing out puts both back to their start.
 */
import { isSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { createAction, createReducer } from '@reduxjs/toolkit';

interface BalanceState {
  portfolioChartType: string;
  portfolioNotification?: unknown;
}

/**
 * The selectors look under this key, so the reducer must be mounted as balance.
 */
export interface StateWithBalance {
  balance: BalanceState;
}

export const setPortfolioChartType = createAction(
  'BALANCE/SET_PORTFOLIO_CHART_TYPE',
  (portfolioChartType: string) => ({ payload: { portfolioChartType } }),
);
export const setPortfolioViewNotification = createAction(
  'BALANCE/SET_PORTFOLIO_VIEW_NOTIFICATION',
  (portfolioNotification: unknown) => ({ payload: { portfolioNotification } }),
);

/**
 * Has no notification, so signing out removes one that was set.
 */
const initialState: BalanceState = { portfolioChartType: 'balance' };

export const balanceReducer = createReducer(initialState, (builder) => {
  // Redux Toolkit demands that cases come before matchers. Assigning to state is fine here, as
  // Immer turns it into a new object.
  builder
    .addCase(setPortfolioChartType, (state, { payload }) => {
      state.portfolioChartType = payload.portfolioChartType;
    })
    .addCase(setPortfolioViewNotification, (state, { payload }) => {
      state.portfolioNotification = payload.portfolioNotification;
    })
    .addMatcher(isSignOutAction, () => initialState);
});

export const portfolioChartTypeSelector = ({ balance }: StateWithBalance) =>
  balance.portfolioChartType;
export const portfolioViewNotificationSelector = ({ balance }: StateWithBalance) =>
  balance.portfolioNotification;
