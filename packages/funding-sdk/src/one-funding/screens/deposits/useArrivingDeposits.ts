import { useVisibleInterval } from '@frontend/hooks';
import { portfolioKeys } from '@frontend/money-action';
import { type FundingStatusEntry, invalidateOperations } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import {
  preferred_asset_name,
  FundingSDKTransactionStatus as Status,
} from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { useListDepositStatus } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useIsFocused } from '../../context';
import { FUNDING_QUERY_KEYS } from '../../data/fundingData/useInvalidateFundingSDK';
import { useOneFundingSend } from '../shared';

const LOOK_EVERY_MS = 5000;
/** How far the phone's clock may be ahead of the backend's. */
const CLOCK_TOLERANCE_MS = 60_000;

interface Opening {
  time: number;
  cached: readonly FundingStatusEntry[] | undefined;
}

/** The first answer can come later than the money, so it alone doesn't tell what is new. */
function hadArrived({ id, created_time = 0 }: FundingStatusEntry, { time, cached }: Opening) {
  const earlier = cached?.find((each) => each.id === id);
  // A cached list may be old: what it lacks need not be new.
  if (!earlier) return created_time * 1000 < time - CLOCK_TOLERANCE_MS;
  return earlier.status === Status.Success;
}

/**
 * Watches for the money while its details are shown. Gives the deposits that are under way, and
 * sends SUCCESS for one that arrives.
 */
export function useArrivingDeposits(method: FundingSDKMethod | undefined) {
  const queryClient = useQueryClient();
  const send = useOneFundingSend();
  const isFocused = useIsFocused();
  const { data, isFetchedAfterMount, isSuccess, refetch } = useListDepositStatus({
    params: {
      query: { asset: method?.asset, asset_class: method?.assetClass, preferred_asset_name },
      options: requestOptions,
    },
    options: { enabled: Boolean(method), refetchOnMount: 'always' },
  });
  useVisibleInterval(() => void refetch({ cancelRefetch: false }), method ? LOOK_EVERY_MS : null);

  const methodName = method?.name;
  const [opening] = useState((): Opening => ({ time: Date.now(), cached: data }));
  const statuses = isFetchedAfterMount && isSuccess ? data : undefined;
  const arrivedBefore = useRef<Set<string | undefined>>(undefined);
  useEffect(() => {
    if (!statuses || !isFocused) return;
    const arrived = statuses.filter(({ status }) => status === Status.Success);
    arrivedBefore.current ??= new Set(
      arrived.filter((each) => hadArrived(each, opening)).map(({ id }) => id),
    );
    const known = arrivedBefore.current;
    const deposit = arrived.find((each) => each.method === methodName && !known.has(each.id));
    if (!deposit) return;
    const { id: transactionId, amount, credited } = deposit;
    const routeParams = { transactionId, amount, credited, isPending: false };
    send({ type: 'SUCCESS', routeParams });
  }, [statuses, isFocused, methodName, opening, send]);

  const progress = data?.map(({ id, status }) => `${id} ${status}`).join();
  const lastProgress = useRef(progress);
  useEffect(() => {
    if (progress === undefined) return;
    if (progress !== (lastProgress.current ?? progress)) {
      void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
    }
    lastProgress.current = progress;
  }, [progress, queryClient]);

  return (data ?? []).filter(
    (each) =>
      each.method === methodName &&
      each.status !== Status.Success &&
      each.status !== Status.Failure,
  );
}
