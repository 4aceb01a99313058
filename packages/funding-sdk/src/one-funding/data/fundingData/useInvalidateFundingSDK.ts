import {
  getUserDepositMatchDataCacheKeys,
  invalidateOperations,
  listIncentivePlansCacheKeys,
  operationKeyPrefix,
} from '@frontend/zweb-internal-handlers';
import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import * as api from '../../../operations';

const forBothDirections = (keyOf: (request: { path: { direction: string } }) => QueryKey) =>
  ['deposit', 'withdraw'].map((direction) => keyOf({ path: { direction } }));

const METHODS = [
  api.getDepositMethodsCacheKeys(),
  api.getWithdrawalMethodsCacheKeys(),
  ...forBothDirections(api.listFundingMethodsV1CacheKeys),
];

const ADDRESSES = [
  api.getDepositAddressesCacheKeys(),
  api.listWithdrawalAddressesCacheKeys(),
  api.listFundingAddressesV1CacheKeys(),
  api.listFundingClaimedAddressesV1CacheKeys(),
];

/** What a deposit or a withdrawal changes. A method's record says how much of its limits is used. */
const MOVEMENTS = [
  ...METHODS,
  api.getDepositsLimitsCacheKeys(),
  api.getWithdrawalsLimitsCacheKeys(),
  api.listFundingWithdrawalHoldsCacheKeys(),
  api.listDepositStatusCacheKeys(),
  api.getWithdrawalStatusCacheKeys(),
  api.listPlaidAccountBalancesCacheKeys(),
  // A promotion may count deposits.
  listIncentivePlansCacheKeys(),
  getUserDepositMatchDataCacheKeys(),
];

const TRAVEL_RULE = [api.getTravelRuleEligibilityCacheKeys()];

const FEES = [api.getWithdrawalFeeCacheKeys(), api.calculateFundingFeesV1CacheKeys()];

/** The keys of each scope, as a money action's `refreshes` takes them. */
export const FUNDING_QUERY_KEYS = {
  METHODS,
  ADDRESSES,
  /** A linked bank also pays for trades. */
  LINKED_BANKS: [...METHODS, api.instantMethodsCacheKeys()],
  MOVEMENTS,
  TRAVEL_RULE,
  FEES,
  FX_RATES: [api.directFundingStartSessionCacheKeys()],
  ALL_FUNDING: [
    ...MOVEMENTS,
    ...ADDRESSES,
    ...TRAVEL_RULE,
    ...FEES,
    ...forBothDirections(api.listFundingAssetsV1CacheKeys),
    api.instantMethodsCacheKeys(),
    api.checkFundingAccountNamesCacheKeys(),
  ],
} satisfies Record<string, QueryKey[]>;

export type FundingQueryScope = keyof typeof FUNDING_QUERY_KEYS;

/** With `shouldForget` the old answers are gone at once, and not shown while the new ones come. */
export function useInvalidateFundingSDK() {
  const queryClient = useQueryClient();
  return useCallback(
    async (scope: FundingQueryScope, shouldForget = false): Promise<void> => {
      const keys = FUNDING_QUERY_KEYS[scope];
      // A quote is made anew for each reading: a second one would change it under the customer.
      const isQuote = scope === 'FEES' || scope === 'FX_RATES';
      if (!shouldForget && !isQuote) return invalidateOperations(queryClient, keys);
      await Promise.allSettled(
        keys.map((key) => {
          const filters = { queryKey: operationKeyPrefix(key) };
          return shouldForget
            ? queryClient.resetQueries(filters)
            : queryClient.invalidateQueries(filters);
        }),
      );
    },
    [queryClient],
  );
}
