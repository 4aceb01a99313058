import { moduleManager } from '@frontend/app-core';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ChartIntervalKey } from './chartIntervals';
import { sharedLanguages } from './lang';

interface HistoricalBalancesState {
  selectedIntervalKey: ChartIntervalKey;
}

interface StateWithHistoricalBalances {
  historicalBalances: HistoricalBalancesState;
}

const slice = createSlice({
  name: 'historicalBalances',
  initialState: { selectedIntervalKey: '1W' } as HistoricalBalancesState,
  reducers: {
    setPortfolioChartIntervalKey(state, { payload }: PayloadAction<ChartIntervalKey>) {
      state.selectedIntervalKey = payload;
    },
  },
});

export const { setPortfolioChartIntervalKey } = slice.actions;

export const portfolioChartSelectedIntervalKeySelector = (state: StateWithHistoricalBalances) =>
  state.historicalBalances.selectedIntervalKey;

export const historicalBalancesReducer = slice.reducer;

moduleManager.defineModule('historicalBalances', () => ({
  reducers: { historicalBalances: historicalBalancesReducer },
  translations: sharedLanguages,
  effects: [],
}));
