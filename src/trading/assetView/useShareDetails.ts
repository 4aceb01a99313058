import { useEquityDetails } from '@frontend/equities-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';

/** Only what seldom changes, so that the price in each new answer renders nothing. */
export const useShareDetails = (symbol: string) =>
  useEquityDetails({
    isAuthenticated: useSelector(isAuthenticatedSelector),
    symbols: [symbol],
    type: 'full',
    select: ({ [symbol]: details }) => ({ status: details?.status, subclass: details?.subclass }),
  }).data;
