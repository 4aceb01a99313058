/*
 * Works out how far the customer has come in an airdrop and prepares the rows, amounts and status
 * for display. Transactions, current membership and subscription dates are read by hooks, folded
 * into a volume, a holding and a membership flag, and judged by `getTaskProgress` and
 * `getAirdropStatus`. Amounts are compared in the campaign's currency and converted only for
 * display. Because missing data looks like undone tasks, a caller has to read `isLoading` and
 * `isError` along with the status.
 */
import { Convert, VorlanPlus, Wallet } from '@frontend/design-system-icons';
import {
  type AirdropRecord,
  type AirdropTask,
  isTradeTaskMax,
  isTradeTaskMin,
} from '@frontend/explore-content';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useHasPassed } from '@frontend/hooks';
import { useConvertToUserQuoteCurrency } from '@frontend/rewards-core';
import {
  type UserSubscription,
  useUserHasSubscription,
  useUserSubscription,
} from '../../../customer/membershipStatus';
import { useAllTransactions } from '../../../money/membership';
import {
  hasSubscribedBeforeDeadline,
  useAirdropTradeStartDate,
  useDeadlineCheck,
} from '../../content';

import {
  foldTransactionsToHoldValueByDatetime,
  foldTransactionsToTradeVolume,
  isTradeVolumeKnown,
} from './folds';
import { type AirdropStatus, getAirdropStatus, getTaskProgress } from './progress';
import { useTranslation } from './texts';

/** A campaign asks the same of everybody, whatever currency they see values in. */
const CAMPAIGN_CURRENCY = 'USD';

/**
 * Keyed by `task_type`, so both kinds of trade task share one icon.
 */
const ICONS = { trade: Convert, hold: Wallet, subscription_required: VorlanPlus };

/**
 * Gives the middle part of the text keys. Whatever is neither a trade nor a hold task gets the
 * membership texts.
 */
function kindOf(task: AirdropTask) {
  if (task.task_type === 'trade') return isTradeTaskMax(task) ? 'TRADE_MAX' : 'TRADE_MIN';
  return task.task_type === 'hold' ? 'HOLD' : 'SUBSCRIPTION';
}

/** Whoever leaves after the deadline has done the task all the same. */
export const wasMemberAt = (
  deadline: Date,
  isMember: boolean,
  membership: Pick<UserSubscription, 'start_date' | 'end_date'> | undefined,
): boolean =>
  hasSubscribedBeforeDeadline(membership?.start_date, deadline) &&
  (isMember || Number(membership?.end_date) * 1000 >= deadline.getTime());

export function useAirdropTaskData({ airdrop }: { airdrop: AirdropRecord }) {
  const { t } = useTranslation();
  const { tasks, deadline, task_asset: asset } = airdrop;
  const { convert } = useConvertToUserQuoteCurrency({ baseAsset: CAMPAIGN_CURRENCY });
  // Converting 0 is a way to learn which currency the amounts come back in, so that the formatters
  // match them.
  const { asset: shownCurrency } = convert(0);
  const formatGoal = useAssetFormatter(shownCurrency);
  const formatVolume = useAssetFormatter(shownCurrency, { isOwn: true });
  const formatHolding = useAssetFormatter(asset);
  const membership = useUserHasSubscription();
  const subscription = useUserSubscription();
  // Quoted in the campaign's currency, so the summed worth can be compared with `trade_amount`
  // directly.
  const trades = useAllTransactions({
    assets: [{ asset, class: 'currency' }],
    quote: CAMPAIGN_CURRENCY,
  });
  const { transactions, isLoading: isFetchingTransactions } = trades;
  // What was read stands while it can't be read anew.
  const isListKnown = subscription.dataUpdatedAt > 0;
  // Once the subscription has been read, a failed refresh of it no longer makes the whole result
  // an error.
  const sources = isListKnown ? [trades, membership] : [trades, membership, subscription];
  const failed = sources.filter(({ error }) => error);
  const startDatetime = useAirdropTradeStartDate({ tasks });
  const window = { transactions, asset, startDatetime, endDatetime: deadline };
  const tradeVolume = foldTransactionsToTradeVolume(window);
  // `rows` is taken out here so that spreading `progress` below returns just the count and
  // `isQualified`.
  const { rows, ...progress } = getTaskProgress(tasks, {
    tradeVolume,
    holdValue: foldTransactionsToHoldValueByDatetime(transactions, asset, deadline),
    hasSubscribed: wasMemberAt(
      new Date(deadline),
      membership.hasActiveSubscriptionPlan,
      subscription.data,
    ),
  });

  const minTradeVolume = tasks.find(isTradeTaskMin)?.trade_amount;
  const maxTradeVolume = tasks.find(isTradeTaskMax)?.trade_amount;
  // The maximum wins when there is one; a missing or zero maximum falls back to the minimum.
  const goal = maxTradeVolume || minTradeVolume;
  // A trade of unknown worth may be all that is missing.
  const isUncertain = !progress.isQualified && !isTradeVolumeKnown(window);
  const isPastDeadline = useDeadlineCheck(deadline);
  const hasStarted = useHasPassed(startDatetime?.getTime());

  // Suppose 10 is required, 8 is known and one more trade has no worth. The formatted volume is
  // then made from undefined instead of a misleading 8. Before the deadline that is no error, but
  // afterwards the status reads FAILED and `isError` is set, since the customer may in fact have
  // qualified.
  return {
    ...progress,
    status: getAirdropStatus({ ...progress, hasStarted, isPastDeadline }),
    groupData: rows.map(({ task, completed, optional }) => {
      const type = task.task_type;
      const amount =
        type === 'hold'
          ? formatHolding(task.hold_amount)
          : formatGoal(convert(Number(task.trade_amount)).amount);
      return {
        id: task._key,
        type,
        completed,
        optional,
        icon: ICONS[type],
        labelPrimary: t(`AIRDROP.TASK.${kindOf(task)}.TITLE`, { amount, asset }),
        labelSecondary: t(`AIRDROP.TASK.${kindOf(task)}.BODY`),
        isLoading:
          type === 'subscription_required' ? subscription.isLoading : isFetchingTransactions,
      };
    }),
    tradeVolume,
    minTradeVolume,
    maxTradeVolume,
    goal,
    formattedGoal: formatGoal(goal && convert(goal).amount),
    formattedTradeVolume: formatVolume(isUncertain ? undefined : convert(tradeVolume).amount),
    isFetchingTransactions,
    /** Until all is known, a task that was done can look undone. */
    isLoading: sources.some(({ isLoading }) => isLoading),
    isError: failed.length > 0 || (isUncertain && isPastDeadline),
    // An unknown worth comes without an error on any source, so all of them are read again;
    // otherwise only those that failed. With neither, the promise resolves at once.
    refetch: () => Promise.all((isUncertain ? sources : failed).map(({ refetch }) => refetch())),
  };
}

/**
 * Runs the whole hook for the status alone, so the caller can't tell a real FAILED from one that
 * is due to data still loading.
 */
export const useAirdropStatusDetails = (campaign: { airdrop: AirdropRecord }): AirdropStatus =>
  useAirdropTaskData(campaign).status;
