/*
 * Fetches the reference bundles and narrows them to those the user may trade, in the order asked
 * for. All of it happens in the query's `select`: status first, then normalizing, then the filter
 * for who is signed in, then sorting, and last the caller's own `select`.
 */
import { queryRequestParam } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { type BundleEntry, normalizeBundleData } from '@frontend/trade-foundation';
import { selectResult, useGetReferenceBundles } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { ptlAssetsMapSelector } from '../../base/observables';
import {
  isBundleTradable,
  isOfEquities,
  useBundlePerformanceCalculation,
  useIsBundlesEnabled,
} from './bundles';
import { useIsEquitiesEnabled } from './equities/equitiesConfig';

export const BundleSortingMethods = { default: 'default', performance: 'performance' } as const;
export type BundleSortingMethods = keyof typeof BundleSortingMethods;

/** A visitor has no instant-trade list, and is shown all that are offered. */
export function useGetTradableReferenceBundles<Selected = BundleEntry[]>({
  sortBy = 'default',
  enabled,
  select,
}: {
  sortBy?: BundleSortingMethods;
  enabled?: boolean;
  select?: (bundles: BundleEntry[]) => Selected;
} = {}) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const ptlAssets = useSelector(ptlAssetsMapSelector);
  const hasEquities = useIsEquitiesEnabled().usRiaEquitiesBundlesEnabled;
  const performanceOf = useBundlePerformanceCalculation();
  return useGetReferenceBundles({
    params: { query: queryRequestParam },
    options: {
      enabled: useIsBundlesEnabled({ enabled }),
      // Runs on the cached answer and is a new function at each render, so a change of login,
      // assets or flag takes effect without a new request.
      select: (answer) => {
        const bundles = selectResult(answer)
          .filter(({ status }) => status === 'tradable')
          .map(normalizeBundleData)
          .filter(
            (bundle) =>
              !isAuthenticated ||
              (isBundleTradable(bundle, ptlAssets) && (hasEquities || !isOfEquities(bundle))),
          );
        // Sorts in place, which leaves the cached answer alone because `filter` has made a new
        // array. The best comes first: 5 stands before 2.
        if (sortBy === 'performance')
          bundles.sort((one, other) => performanceOf(other) - performanceOf(one));
        // Without a `select`, `Selected` is the list.
        return select ? select(bundles) : (bundles as Selected);
      },
    },
  });
}
