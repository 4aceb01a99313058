import { queryRequestParam } from '@frontend/app-core';
import { useIsVisible } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useGetUserBundle } from '../../base/operations';
import {
  DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL,
  useDisplayCurrency,
} from '../../markets/markets';

/** What the customer holds of a bundle, in the display currency; empty for none. */
export const useUserBundle = (symbol: string) =>
  useGetUserBundle({
    params: {
      path: { symbol },
      query: { quote_asset: useDisplayCurrency(), ...queryRequestParam },
    },
    options: {
      enabled: useSelector(isAuthenticatedSelector),
      refetchInterval: useIsVisible() && DEFAULT_PORTFOLIO_DETAIL_REFETCH_INTERVAL,
    },
  });
