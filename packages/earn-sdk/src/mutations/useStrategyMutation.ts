/*
 * Sends allocations to a strategy and deallocations from it. Each exported hook hands a request
 * and a status cache key to one shared hook, which adds the account and, after a success,
 * invalidates the list of allocations and the status of that strategy. The strategy id is merged
 * into each result because the refresh reads it from there.
 */
import {
  allocateStrategy,
  deallocateStrategy,
  getAllocateStrategyStatusCacheKeys,
  getDeallocateStrategyStatusCacheKeys,
  invalidateOperations,
  listAllocationsCacheKeys,
} from '@frontend/zweb-internal-handlers';
import {
  type QueryKey,
  type UseMutationOptions,
  useMutation,
  useQueryClient,
} from '@tanstack/react-query';
import { useAccountId } from '../EarnSDKProvider';
import type { AnswerOf } from '../queries/types';
import { requestOptions } from '../requestOptions';

type Result = AnswerOf<typeof allocateStrategy>['data'] & { strategyId: string };

interface AllocateVariables {
  strategyId: string;
  /** In the strategy's asset. */
  amount: string;
}

interface DeallocateVariables extends AllocateVariables {
  /** Receives the amount in place of the balance. */
  targetStrategyId?: string;
}

/**
 * `send` receives `undefined` as its query when there is no account id, and then has to leave the
 * query out of the request.
 */
function useStrategyMutation<Variables extends AllocateVariables>(
  send: (variables: Variables, query: { account_id: string } | undefined) => Promise<Result>,
  statusKeyOf: (request: { path: { strategyId: string } }) => QueryKey,
  options?: UseMutationOptions<Result, Error, Variables>,
) {
  const queryClient = useQueryClient();
  const accountId = useAccountId();
  // The caller's options are spread last, so a `mutationFn` among them would replace the request
  // as well.
  return useMutation<Result, Error, Variables>({
    mutationFn: (variables) =>
      send(variables, accountId === null ? undefined : { account_id: accountId }),
    // `void` keeps the refresh out of the mutation's promise: the mutation settles without waiting
    // for the refetches, and their failure doesn't make it fail.
    onSuccess: ({ strategyId }) =>
      void invalidateOperations(queryClient, [
        listAllocationsCacheKeys(),
        statusKeyOf({ path: { strategyId } }),
      ]),
    ...options,
  });
}

/** A caller's own `onSuccess` takes the place of the refresh. */
export const useAllocateStrategyMutation = (
  options?: UseMutationOptions<Result, Error, AllocateVariables>,
) =>
  useStrategyMutation(
    async ({ strategyId, amount }, query) => {
      const { data } = await allocateStrategy({
        path: { strategyId },
        payload: { amount },
        ...(query && { query }),
        options: requestOptions,
      });
      // The id stands after the spread, so the one that was asked for wins over any in the answer.
      return { ...data, strategyId };
    },
    getAllocateStrategyStatusCacheKeys,
    options,
  );

/** The same holds here. */
export const useDeallocateStrategyMutation = (
  options?: UseMutationOptions<Result, Error, DeallocateVariables>,
) =>
  useStrategyMutation(
    async ({ strategyId, amount, targetStrategyId }, query) => {
      // Without a target the transfer field is absent from the payload, not sent as undefined.
      const { data } = await deallocateStrategy({
        path: { strategyId },
        payload: {
          amount,
          ...(targetStrategyId !== undefined && { transfer_target_strategy_id: targetStrategyId }),
        },
        ...(query && { query }),
        options: requestOptions,
      });
      return { ...data, strategyId };
    },
    getDeallocateStrategyStatusCacheKeys,
    options,
  );
