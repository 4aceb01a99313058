import { quoteSelector } from '@frontend/app-core';
import { useVisibleEffect } from '@frontend/hooks';
import {
  type TransactionListItem,
  usePaginatedTransactionsV2ListData,
} from '@frontend/portfolio-sdk';
import { useEffectEvent, useRef } from 'react';
import { useSelector } from 'react-redux';

const DEPOSITS = {
  sorting: { order: 'descending' },
  statuses: ['in_progress', 'successful'],
  areas: ['funding'],
  categories: ['deposit'],
} as const;

type Deposit = Pick<TransactionListItem, 'status' | 'state' | 'refId'> & {
  primary?: Pick<NonNullable<TransactionListItem['primary']>, 'amount' | 'asset'>;
};

/** `deposits` stand newest first. Once any has arrived, no other one is the first. */
export function getFirstDeposit(deposits: readonly Deposit[]) {
  // Until the customer has approved it at their bank, nothing has left there.
  const inProgress = deposits.find(
    ({ status, state }) => status === 'in_progress' && state !== 'initial',
  );
  const hasAnyArrived = deposits.some(({ status }) => status === 'successful');
  return {
    isFirstDepositInProgress: !hasAnyArrived && inProgress !== undefined,
    depositAmount: hasAnyArrived ? null : inProgress?.primary?.amount,
    depositAsset: inProgress?.primary?.asset,
    depositRefId: inProgress?.refId,
  };
}

/** Whether the customer's first deposit is still on its way; asked anew as the screen comes back. */
export function useFirstDepositTransaction({ enabled = true } = {}) {
  const quote = useSelector(quoteSelector);
  const { data, rawData, isLoading, refetch } = usePaginatedTransactionsV2ListData({
    params: { quote, ...DEPOSITS },
    options: { enabled },
  });
  const wasLeft = useRef(false);
  const askAgain = useEffectEvent(() => {
    // Several parts of the screen follow it: the first one asks for all.
    if (enabled) void refetch({ cancelRefetch: false });
  });
  useVisibleEffect(() => {
    if (wasLeft.current) askAgain();
    return () => {
      wasLeft.current = true;
    };
  }, []);
  return {
    ...getFirstDeposit(data?.flatMap((row) => row ?? []) ?? []),
    /** Without the list, a deposit on its way can't be told from none. */
    isKnown: rawData !== undefined && !isLoading,
  };
}
