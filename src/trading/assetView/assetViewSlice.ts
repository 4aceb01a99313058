/*
 * Keeps the chart interval chosen on the asset pages in the Redux store, starting at 24H. The
 * action creator wraps the bare key in a payload object, the reducer stores it, and the selector
 * reads it back from under `assetView`.
 */
import type { SelectedChartIntervalKey } from '@frontend/asset-stats';
import { createAction, createReducer } from '@reduxjs/toolkit';

const initialState = { selectedIntervalKey: '24H' as SelectedChartIntervalKey };

export interface StateWithAssetView {
  assetView: typeof initialState;
}

export const setAssetViewChartInterval = createAction(
  'ASSET_VIEW/SET_CHART_INTERVAL',
  (intervalKey: SelectedChartIntervalKey) => ({ payload: { intervalKey } }),
);

export const assetViewReducer = createReducer(initialState, (builder) => {
  builder.addCase(setAssetViewChartInterval, (state, { payload }) => {
    state.selectedIntervalKey = payload.intervalKey;
  });
});

export const selectedIntervalKeySelector = ({ assetView }: StateWithAssetView) =>
  assetView.selectedIntervalKey;
