import { moduleManager } from '@frontend/app-core';
import { createAction, createReducer, type UnknownAction } from '@reduxjs/toolkit';

/** Types of the actions whose work is under way, once for each run. */
type LoadingState = string[];

export interface StateWithLoading {
  loading: LoadingState;
}

export const addLoadingAction = createAction<string>('LOADING/ADD');
export const removeLoadingAction = createAction<string>('LOADING/REMOVE');
/** The app asks again for what it can't do without. */
export const neededLoadFailed = createAction(
  'LOADING/NEEDED_LOAD_FAILED',
  (load: UnknownAction, error: unknown) => ({ payload: { load, error } }),
);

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
