import { getRecoveryDelay, mayPass } from '@frontend/app-core';
import type { QueryResultOptimized } from '@frontend/hooks';
import { useEffect, useMemo, useState } from 'react';
import type { AsyncValue } from '../../../core/types';

interface Outcome<Data> {
  of: () => Promise<Data | undefined>;
  data?: Data;
  error?: unknown;
  isError: boolean;
}

/**
 * Runs `compute` whenever it is another function, and is loading from that very render on. With
 * `keepsPrevious` the last value stands in meanwhile; a late answer of an earlier run is dropped. A
 * failure that may pass is tried again by itself.
 */
export function useAsyncValue<Data>(
  compute: () => Promise<Data | undefined>,
  enabled: boolean,
  keepsPrevious: boolean,
): AsyncValue<Data> {
  const [outcome, setOutcome] = useState<Outcome<Data>>();
  if (outcome && outcome.of !== compute && !(enabled && keepsPrevious)) setOutcome(undefined);

  useEffect(() => {
    if (!enabled) return undefined;
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    async function run(failures: number): Promise<void> {
      try {
        const data = await compute();
        if (isWanted) setOutcome({ of: compute, data, isError: false });
      } catch (error) {
        if (!isWanted) return;
        setOutcome({ of: compute, error, isError: true });
        if (mayPass(error)) timer = setTimeout(run, getRecoveryDelay(failures + 1), failures + 1);
      }
    }
    void run(0);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [compute, enabled]);

  return useMemo(() => {
    if (outcome?.of !== compute) return { data: outcome?.data, isLoading: enabled };
    const { data, error, isError } = outcome;
    return { data, error, isError, isLoading: false, isSuccess: !isError };
  }, [outcome, compute, enabled]);
}

const doNothing = () => {};

export const getQueryResultOptimizedFromAsyncValue = <Data>({
  data,
  isLoading,
  isSuccess = false,
  isError = false,
  error,
}: AsyncValue<Data>): QueryResultOptimized<Data | undefined> => ({
  data,
  isLoading,
  isFetching: isLoading,
  isSuccess,
  isError,
  error: (error as Error | undefined) ?? null,
  errorUpdatedAt: 0,
  refetch: doNothing,
});
