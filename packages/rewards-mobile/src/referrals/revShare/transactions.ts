/*
 * Binds the referral transaction hooks to this app's initiator and adapts the history for display.
 */
import { createReferralTransactions } from '@frontend/rewards-core';
import { REWARDS_MOBILE_INITIATOR } from '../data/initiator';

/**
 * Created once when the module loads, so the exports below share one instance.
 */
const transactions = createReferralTransactions({ initiator: REWARDS_MOBILE_INITIATOR });

export const { fetchReferralTransactionsPage, useRevShareRewardsTotal } = transactions;

export const useReferralTransactionParams = (asset?: string) =>
  transactions.useReferralTransactionParams(asset);

/** Its list is missing until the first page is there. */
export function useRevShareReferralHistory(asset?: string) {
  // fetchNextPage is held back, so callers page through loadMore.
  const { transactionPages, fetchNextPage, ...history } =
    transactions.useRevShareReferralHistory(asset);
  return {
    ...history,
    transactions: transactionPages.length > 0 ? history.transactions : undefined,
  };
}
