/*
 * Loads the asset list, the trading pairs and the market caps into the store, each through an epic
 * that answers its own load action. The start of the app dispatches two of those actions; pairs
 * wait until something asks for them. Requests go through the shared query client, whose cache can
 * supply an asset list before the network does. Failures become actions too, so the state hears of
 * both outcomes.
 */
import { appReady, assetListParam, type Effect, queryRequestParam } from '@frontend/app-core';
import { createLoadingStateEpic } from '@frontend/monorepo-user-account-legacy';
import {
  createGetAssetInfoQueryOptions,
  createGetMarketCapQueryOptions,
  createGetPairsQueryOptions,
  type getAssetInfo,
} from '@frontend/zweb-internal-handlers';
import { concat, distinctUntilKeyChanged, filter, mergeMap } from 'rxjs';
import {
  loadAssetMarketCaps,
  loadAssets,
  loadAssetsError,
  loadPairs,
  loadPairsError,
  marketCapsFetchedAtSelector,
  type StateWithAssets,
  setAssetMarketCaps,
  setAssets,
  setPairs,
} from '../../base/appLoading';

import { queryClient } from '../../base/queryClient';
import { updateAssetsColorCode } from './assetColorCodes';

const MINUTE_MS = 60_000;
/**
 * 1,440 minutes, or 86,400,000 ms. The asset list's lifetime adds one more minute to it, which
 * makes 86,460,000 ms.
 */
const DAY_MS = 24 * 60 * MINUTE_MS;

const params = { query: queryRequestParam };

const loadAssets$ = createLoadingStateEpic(
  loadAssets,
  () => {
    const options = createGetAssetInfoQueryOptions({ params: { query: assetListParam } });
    // Used before the request and after it, so both values come from the same cache entry and
    // their `data` can be compared by reference. With nothing cached it gives undefined, which has
    // to be filtered out before the comparison reads a key of it.
    const read = () =>
      queryClient.getQueryData<Awaited<ReturnType<typeof getAssetInfo>>>(options.queryKey);
    // What the device holds stands until the answer is in, and after it if nothing has changed.
    return concat([read()], queryClient.fetchQuery(options).then(read)).pipe(
      filter((answer) => answer !== undefined),
      distinctUntilKeyChanged('data'),
    );
  },
  ({ data }) => [setAssets(updateAssetsColorCode(data.result))],
  {
    onFailure: (error) => [loadAssetsError(error)],
    isNeeded: true,
    // Counted from the stored list: the answer that came after it has to be a day old too.
    lifetimeMs: DAY_MS + MINUTE_MS,
  },
);

const loadPairs$ = createLoadingStateEpic(
  loadPairs,
  () => queryClient.fetchQuery(createGetPairsQueryOptions({ params })),
  ({ data }) => [setPairs(data.result)],
  { onFailure: (error) => [loadPairsError(error)] },
);

const loadAssetMarketCaps$ = createLoadingStateEpic(
  loadAssetMarketCaps,
  () => queryClient.fetchQuery(createGetMarketCapQueryOptions({ params })),
  ({ data: { result } }) => [setAssetMarketCaps(Date.now(), result.data, result.global)],
  {
    // With a limit of 10, caps fetched 9 minutes ago are kept (540,000 ms is below 600,000) and
    // those fetched 10 minutes ago are loaded again. Without a fetch time they are loaded in any
    // case.
    filter({ payload: { maxAgeInMins } }, state: StateWithAssets) {
      const fetchedAt = marketCapsFetchedAtSelector(state);
      return fetchedAt === undefined || Date.now() - fetchedAt >= maxAgeInMins * MINUTE_MS;
    },
    // A failure uses the same action as a success, with undefined for both results. The reducer
    // must take that as "keep what is there", not as an empty answer.
    onFailure: (error) => [setAssetMarketCaps(Date.now(), undefined, undefined, [error])],
    isNeeded: true,
    lifetimeMs: DAY_MS,
  },
);

/**
 * Dispatches the load actions instead of fetching, so the start passes through the same filters
 * and failure handling as later loads.
 */
const loadListsAtStart$: Effect = (action$) =>
  action$.pipe(
    filter(appReady.match),
    mergeMap(() => [loadAssets(), loadAssetMarketCaps()]),
  );

export const assetsEffects = [loadAssets$, loadPairs$, loadAssetMarketCaps$, loadListsAtStart$];
