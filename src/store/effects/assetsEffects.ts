import { appReady, type Effect, queryRequestParam } from '@frontend/app-core';
import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import {
  createGetAssetInfoQueryOptions,
  createGetPairsQueryOptions,
} from '@frontend/zweb-internal-handlers';
import { filter, map, switchMap } from 'rxjs';
import { queryClient } from '../../queryClient';
import { updateAssetsColorCode } from '../assetColorCodes';
import {
  loadAssets,
  loadAssetsError,
  loadPairs,
  loadPairsError,
  setAssets,
  setPairs,
} from '../reducers/appLoading';
import { retryLoad } from './appLoadingEffects';

const params = { query: queryRequestParam };
const assetParams = { query: { ...queryRequestParam, include_tokenized_assets: true } };

const loadAssets$ = createLoadingStateEpic(
  loadAssets,
  () => queryClient.fetchQuery(createGetAssetInfoQueryOptions({ params: assetParams })),
  ({ data }) => [setAssets(updateAssetsColorCode(data.result))],
  { onFailure: (error) => [loadAssetsError(error)] },
);

const loadPairs$ = createLoadingStateEpic(
  loadPairs,
  () => queryClient.fetchQuery(createGetPairsQueryOptions({ params })),
  ({ data }) => [setPairs(data.result)],
  { onFailure: (error) => [loadPairsError(error)] },
);

const loadAssetsAtStart$: Effect = (action$) =>
  action$.pipe(
    filter(appReady.match),
    map(() => loadAssets()),
  );

/** Nothing else asks for the list, so one failure would leave the whole launch without it. */
const retryAssets$: Effect = (action$) =>
  action$.pipe(
    filter(loadAssetsError.match),
    switchMap((_action, earlierFailures) => retryLoad(loadAssets(), earlierFailures)),
  );

export const assetsEffects = [loadAssets$, loadPairs$, loadAssetsAtStart$, retryAssets$];
