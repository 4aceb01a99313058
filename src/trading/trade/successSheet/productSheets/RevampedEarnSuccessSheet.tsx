/*
 * Tells how a move into or out of Earn has ended: done, still under way, or bought but not moved.
 * The words come from the route's params together with what the strategy answers when it is asked
 * again, so a description can appear after the title. A purchase whose move failed gets a sheet of
 * its own with a retry, and other outcomes share the plain sheet.
 */
import { Warning } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import {
  EarnMode,
  getHeldAmounts,
  isLeavingStatus,
  useGetSingleStrategyAllocation,
} from '@frontend/earn-sdk';
import { useAssetFormatter, useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import { isSameDay } from 'date-fns/isSameDay';
import { useCloseThen, useRootNavigation } from '../../../../base/navigation';
import { SuccessSheet, type SuccessSheetProps } from '../pieces';
import type { EarnSuccessParams } from '../SuccessSheetParams';
import { useViewPortfolioAction } from '../successSheetActions';
import { useTranslation } from '../texts';
import { useInvalidateQueriesOnUnmount } from '../useInvalidateQueriesOnUnmount';

/**
 * What the strategy says of the amount that has just been moved, once it has been asked again. A wait
 * that ends today is none to tell of: most end as they begin.
 */
function useMovedAmount({ strategy, mode, nativeAmount }: EarnSuccessParams) {
  const now = useNow('day');
  const { data: allocation } = useGetSingleStrategyAllocation({ strategyId: strategy.id });
  // Finds the held amount that matches this move in direction and size. The sizes are compared as
  // numbers, so "2" equals "2.0", and a missing `nativeAmount` becomes NaN and matches nothing. An
  // amount without a date stays in, because an invalid date is never the same day as `now`.
  return (allocation ? getHeldAmounts(allocation) : []).find(
    ({ status, amount, until }) =>
      !isSameDay(until ?? '', now) &&
      isLeavingStatus(status) === (mode === EarnMode.deallocate) &&
      Number(amount.native) === Number(nativeAmount),
  );
}

function useEarnSuccessSheetParams(params: EarnSuccessParams): SuccessSheetProps {
  const {
    assetTicker: asset,
    mode,
    spendAmount,
    nativeAmount,
    allocationFailed,
    isPending,
  } = params;
  const moved = useMovedAmount(params);
  const { t } = useTranslation();
  const format = useAssetFormatter(asset, { decimals: 'asset' });
  const formatDay = useDateTimeFormatter('medium', 'date', { year: false });
  // Without an amount the title names the asset alone, as in "You moved SOL to Earn".
  const amount = nativeAmount ? format(nativeAmount) : asset;
  const actions = [useViewPortfolioAction()];
  // Comes after the last hook, so returning early is allowed, and before the pending case, so a
  // failure wins over `isPending`.
  if (allocationFailed)
    return {
      actions,
      hideIcon: true,
      title: t('EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.NOT_EARNING', { asset }),
      description: t('EARN_INPUT_FLOW.SUCCESS_REVAMP.ALLOCATION_FAILED'),
    };
  const isLeaving = mode === EarnMode.deallocate;
  const kind = isLeaving ? 'DEALLOCATE' : 'ALLOCATE';
  // The strategy's own date goes before the one from the params.
  const until = moved?.until ?? params.lockedUntil;
  const date = until === undefined ? undefined : formatDay(new Date(until));
  const wait = date ? 'LOCKED' : 'LOCKED_FOR_A_WHILE';
  // A withdrawal counts as under way as soon as a held amount or a date is known, even if
  // `isPending` is unset. With a date it says until when the amount is locked, and without one
  // that word will follow. `isPending` itself takes the text about a longer wait.
  if (isPending || (isLeaving && (moved || until)))
    return {
      actions,
      isPending: true,
      title: t(`EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.PENDING_${kind}`, { amount }),
      description: t(`EARN_INPUT_FLOW.SUCCESS_REVAMP.${isPending ? 'PENDING' : wait}`, { date }),
    };
  const note = moved?.status === 'locked' ? 'TERM' : 'BONDING';
  // Until the strategy has answered, or where nothing matches or no date is known, the sheet has a
  // title only.
  const description =
    moved && date && t(`EARN_INPUT_FLOW.SUCCESS_REVAMP.${note}`, { amount, date });
  if (spendAmount)
    return {
      actions,
      title: t('EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.BUY_AND_EARN', { spendAmount, asset }),
      description,
    };
  const title = t(`EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.${kind}`, { amount });
  return { actions, title, description };
}

type RetryProps = Required<
  Pick<EarnSuccessParams, 'assetTicker' | 'nativeAmount' | 'spendAmount' | 'strategy'>
>;

/** The retry allocates what was bought, and buys nothing again. */
function BuyAndEarnSuccessWithRetrySheet(props: RetryProps) {
  const { assetTicker: asset, spendAmount, nativeAmount, strategy } = props;
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const navigation = useRootNavigation();
  const retry = {
    text: t('EARN_INPUT_FLOW.SUCCESS_REVAMP.RETRY_ALLOCATION'),
    // The sheet closes before the flow opens. The flow starts at its executing screen with the
    // amount already bought, so nothing is entered again.
    onPress: () =>
      closeThen(() =>
        navigation.navigate('EarnAmountInputFlow', {
          mode: EarnMode.allocate,
          asset,
          strategyId: strategy.id,
          screen: 'EarnHybridExecuting',
          params: { nativeAmount },
        }),
      ),
  };
  return (
    <SuccessSheet
      hideIcon
      title={t('EARN_INPUT_FLOW.SUCCESS_REVAMP.TITLE.HYBRID_BUY_ONLY', { spendAmount, asset })}
    >
      <Notification
        buttonPropsList={[retry]}
        direction="inline"
        icon={Warning}
        size="sm"
        text={t('EARN_INPUT_FLOW.SUCCESS_REVAMP.ALLOCATION_FAILED')}
        tone="warning"
      />
    </SuccessSheet>
  );
}

export function RevampedEarnSuccessSheet(params: EarnSuccessParams) {
  const { assetTicker, strategy, spendAmount, nativeAmount, allocationFailed } = params;
  // Worked out even when the retry sheet is shown, since it calls hooks and can't be skipped.
  const content = useEarnSuccessSheetParams(params);
  useInvalidateQueriesOnUnmount({ enabled: Boolean(spendAmount) });
  // The retry needs both amounts. A failed move without a purchase falls to the plain sheet, which
  // says that the asset isn't earning yet.
  return allocationFailed && spendAmount && nativeAmount ? (
    <BuyAndEarnSuccessWithRetrySheet {...{ assetTicker, spendAmount, nativeAmount, strategy }} />
  ) : (
    <SuccessSheet {...content} />
  );
}
