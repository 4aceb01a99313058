import { queryRequestParam } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useGetUserBundle } from '../api/operations';
import { useDisplayCurrency } from '../markets';

/** What the customer holds of a bundle, in the display currency; empty for none. */
export const useUserBundle = (symbol: string) =>
  useGetUserBundle({
    params: {
      path: { symbol },
      query: { quote_asset: useDisplayCurrency(), ...queryRequestParam },
    },
    options: { enabled: useSelector(isAuthenticatedSelector) },
  });
