import { useMutation } from '@tanstack/react-query';
import { allocateStrategy, deallocateStrategy, requestOptions } from './operations';

interface DeallocateArgs {
  strategyId: string;
  /** In the strategy's asset. */
  amount: string;
  accountId?: string;
}

interface AllocateArgs extends DeallocateArgs {
  /** Of the conversion that pays for it. */
  quote_id?: string;
}

const toQuery = (accountId?: string) => (accountId === undefined ? {} : { account_id: accountId });

/** What is given with a call wins over `defaults`. It settles once the backend has accepted. */
export function useAllocateToHybridStrategy(defaults?: Partial<AllocateArgs>) {
  const { mutateAsync, isPending } = useMutation({
    mutationFn: async (args: Partial<AllocateArgs>): Promise<void> => {
      const { strategyId = '', amount = '', quote_id, accountId } = { ...defaults, ...args };
      await allocateStrategy({
        path: { strategyId },
        payload: { amount, quote_id },
        query: toQuery(accountId),
        options: requestOptions,
      });
    },
  });
  return { allocateToHybridStrategy: mutateAsync, isAllocatingToHybridStrategy: isPending };
}

export function useDeallocateHybridStrategy(defaults?: Partial<DeallocateArgs>) {
  const { mutateAsync, isPending } = useMutation({
    mutationFn: async (args: Partial<DeallocateArgs>): Promise<void> => {
      const { strategyId = '', amount = '', accountId } = { ...defaults, ...args };
      await deallocateStrategy({
        path: { strategyId },
        payload: { amount },
        query: toQuery(accountId),
        options: requestOptions,
      });
    },
  });
  return { deallocateHybridStrategy: mutateAsync, isDeallocatingHybridStrategy: isPending };
}
