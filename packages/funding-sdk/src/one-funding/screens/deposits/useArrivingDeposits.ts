import { useVisibleInterval } from '@frontend/hooks';
import { portfolioKeys } from '@frontend/money-action';
import { type FundingStatusEntry, invalidateOperations } from '@frontend/zweb-internal-handlers';
import { backendNow, toBackendTime } from '@frontend/zweb-request';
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
import { isFinal } from './useFollowedDeposit';

const LOOK_EVERY_MS = 5000;
/** Whoever is copying an address isn't troubled with a few looks that fail. */
const OUT_OF_SIGHT_MS = 30_000;
/** How far the phone's clock may be ahead of the backend's. */
const CLOCK_TOLERANCE_MS = 60_000;
/** Screens that stay open read their lists anew this often. */
const RECENT_MS = 5 * 60_000;

interface Opening {
  time: number;
  cached: readonly FundingStatusEntry[] | undefined;
  cachedAt: number;
}

const hasEnded = ({ status }: FundingStatusEntry) => isFinal(status);

/** The first answer can come later than the money, so it alone doesn't tell what is new. */
function hadEnded(deposit: FundingStatusEntry, { time, cached, cachedAt }: Opening) {
  const earlier = cached?.find(({ id }) => id === deposit.id);
  if (earlier) return hasEnded(earlier);
  // A cached list may be old: what it lacks need not be new.
  if (deposit.created_time === undefined) return cachedAt < time - RECENT_MS;
  return deposit.created_time * 1000 < time - CLOCK_TOLERANCE_MS;
}

/**
 * Watches for the money while its details are shown. Gives the deposits that are under way and
 * those that have failed meanwhile, and sends SUCCESS for one that arrives.
 */
export function useArrivingDeposits(method: FundingSDKMethod | undefined) {
  const queryClient = useQueryClient();
  const send = useOneFundingSend();
  const isFocused = useIsFocused();
  const { data, dataUpdatedAt, errorUpdatedAt, isFetchedAfterMount, isSuccess, refetch } =
    useListDepositStatus({
      params: {
        query: { asset: method?.asset, asset_class: method?.assetClass, preferred_asset_name },
        options: requestOptions,
      },
      options: { enabled: Boolean(method), refetchOnMount: 'always' },
    });
  useVisibleInterval(() => void refetch({ cancelRefetch: false }), method ? LOOK_EVERY_MS : null);

  const methodName = method?.name;
  const readAt = toBackendTime(dataUpdatedAt);
  const [opening] = useState(
    (): Opening => ({ time: backendNow(), cached: data, cachedAt: readAt }),
  );
  const statuses = isFetchedAfterMount && isSuccess ? data : undefined;
  const [endedBefore, setEndedBefore] = useState<ReadonlySet<string | undefined>>();
  if (statuses && !endedBefore) {
    const ended = statuses.filter((each) => hasEnded(each) && hadEnded(each, opening));
    setEndedBefore(new Set(ended.map(({ id }) => id)));
  }
  // One that doesn't say how it came may be the one that is waited for.
  const isOfMethod = ({ method: name = methodName }: FundingStatusEntry) => name === methodName;
  const isNew = (each: FundingStatusEntry) =>
    isOfMethod(each) && endedBefore?.has(each.id) === false;
  const deposit = statuses?.find((each) => each.status === Status.Success && isNew(each));
  useEffect(() => {
    if (!deposit || !isFocused) return;
    const { id: transactionId, amount, credited } = deposit;
    const routeParams = { transactionId, amount, credited, isPending: false };
    send({ type: 'SUCCESS', routeParams });
  }, [deposit, isFocused, send]);

  const progress = data?.map(({ id, status }) => `${id} ${status}`).join();
  const lastProgress = useRef(progress);
  useEffect(() => {
    if (progress === undefined) return;
    if (progress !== (lastProgress.current ?? progress)) {
      void invalidateOperations(queryClient, [...portfolioKeys(), ...FUNDING_QUERY_KEYS.MOVEMENTS]);
    }
    lastProgress.current = progress;
  }, [progress, queryClient]);

  return {
    underWay: (data ?? []).filter((each) => isOfMethod(each) && !hasEnded(each)),
    failed: (statuses ?? []).filter((each) => each.status === Status.Failure && isNew(each)),
    /** What has come for a request, whatever became of it since. */
    findFor: (requestId: string) => data?.find((each) => each.request_id === requestId),
    /** When the backend last told what has come, by its clock and in milliseconds. */
    readAt,
    hasFailedToRead:
      toBackendTime(errorUpdatedAt) > Math.max(readAt, opening.time) + OUT_OF_SIGHT_MS,
    readAgain: refetch,
  };
}
