import { queryRequestParam } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useGetRecommendedReferenceBundles } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';

const FRESH_MS = 300_000;

/** The bundles of stocks whose risk suits what the customer has told of themselves. */
export const useRecommendedBundles = ({ enabled = true } = {}) =>
  useGetRecommendedReferenceBundles({
    params: { query: queryRequestParam },
    options: { enabled: useSelector(isAuthenticatedSelector) && enabled, staleTime: FRESH_MS },
  });
