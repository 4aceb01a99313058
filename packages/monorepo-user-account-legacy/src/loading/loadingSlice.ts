import { moduleManager } from '@frontend/app-core';
import { createAction, createReducer } from '@reduxjs/toolkit';

/** Types of the actions whose work is under way, once for each run. */
type LoadingState = string[];

export interface StateWithLoading {
  loading: LoadingState;
}

export const addLoadingAction = createAction<string>('LOADING/ADD');
export const removeLoadingAction = createAction<string>('LOADING/REMOVE');

const initialState: LoadingState = [];

const loadingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(addLoadingAction, (state, { payload }) => {
      state.push(payload);
    })
    .addCase(removeLoadingAction, (state, { payload }) => {
      const at = state.indexOf(payload);
      if (at >= 0) state.splice(at, 1);
    });
});

export const createLoadingSelector =
  (type: string) =>
  ({ loading }: StateWithLoading): boolean =>
    loading.includes(type);

moduleManager.defineModule('loading', () => ({ reducers: { loading: loadingReducer } }));
