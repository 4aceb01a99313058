/*
 * Follows up on an order whose end was not seen and tells the customer how it went. On mount it
 * resumes the flow named by the route's `kind`, and the flow's state then drives what is drawn: a
 * waiting sheet, a result, or an offer to check again. If the sheet is closed before the answer
 * comes, a toast tells it instead. Closing also resets the flow and notifies the opener.
 */
import {
  flows,
  toTradeOutcome,
  useExecuteBulkQuote,
  useSaveScheduledOrder,
} from '@frontend/cts-core';
import { CheckCircle, Clock, WarningCircle } from '@frontend/design-system-icons';
import {
  BottomSheet,
  InfoSheet,
  LoadingSpinner,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import type { MoneyOutcome } from '@frontend/money-action';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useRouteParams } from '../../../navigation';
import { isLateDeposit } from '../failures';
import { useTranslation } from '../texts';
import { openOrderHistory } from './openOrderHistory';

/**
 * The keys are also parts of the translation keys, so renaming one means renaming its texts.
 */
const ENDS = {
  SUCCEEDED: { icon: CheckCircle, tone: 'positive' },
  FAILED: { icon: WarningCircle, tone: 'negative' },
  DEPOSITED: { icon: WarningCircle, tone: 'warning' },
} as const;

/**
 * Gives undefined while the outcome is neither a success nor a failure. A failure by an expired
 * deposit quote becomes `DEPOSITED`, shown as a warning; any other becomes `FAILED`.
 */
function toEnd(outcome: MoneyOutcome<unknown>) {
  const told = toTradeOutcome(outcome);
  if (told.status !== 'failed') return told.status === 'succeeded' ? 'SUCCEEDED' : undefined;
  return isLateDeposit(told.error) ? 'DEPOSITED' : 'FAILED';
}

/** Reads the status of an order that was sent earlier. It sends nothing. */
export function UnsettledOrderSheet() {
  const { t } = useTranslation();
  const { kind, onClosed } = useRouteParams<'UnsettledOrderSheet'>();
  const instant = flows.instant.executeQuote.useExecuteQuote();
  const bulk = useExecuteBulkQuote();
  const scheduled = useSaveScheduledOrder();
  // All three hooks run on each render, as React requires, and the kind only picks which result is
  // used.
  const { state, resume, reset } = { instant, bulk, scheduled }[kind];
  const openHistory = () => openOrderHistory({ isScheduled: kind === 'scheduled' });
  // A ref and not state, because `check` reads it after an await and must see the value of that
  // moment, not of the render it began in.
  const isOpen = useRef(false);

  async function check() {
    const outcome = await resume();
    // `resume` may give no outcome, and then there is nothing to tell.
    const end = outcome && toEnd(outcome);
    // While the sheet is open it shows the end itself, so a toast would say it twice.
    if (!end || isOpen.current) return;
    ToastService.show({ ...ENDS[end], text: t(`PTL.UNSETTLED.${end}.TITLE`) });
  }

  // Returns the clean-up for the effect below. As an effect event it needn't be listed as a
  // dependency, so a new `reset` or `onClosed` doesn't start the check again.
  const follow = useEffectEvent(() => {
    isOpen.current = true;
    void check();
    return () => {
      // Must come first, so that an answer arriving from now on is told by toast.
      isOpen.current = false;
      // The customer has seen that it isn't known. While it is being read, this does nothing.
      reset();
      onClosed?.();
    };
  });
  // The empty list ties the check to mounting and the clean-up to unmounting.
  useEffect(() => follow(), []);

  // The status could not be determined. The customer can run the same check again or look in the
  // order history.
  if (state.status === 'unknown') {
    return (
      <BottomSheet accessibilityLabel={t('PTL.UNSETTLED.CHECKING.TITLE')} isScreensPanel scrollable>
        <UnknownOutcome
          onCheckAgain={check}
          onOpenHistory={openHistory}
          wasAccepted={state.wasAccepted}
        />
      </BottomSheet>
    );
  }
  // Only a settled state is turned into an end. In every other state `topic` is `CHECKING`, with a
  // clock, a spinner and no close text.
  const end = state.status === 'succeeded' || state.status === 'failed' ? toEnd(state) : undefined;
  const topic = end ?? 'CHECKING';
  // The history action has a handler only after a success.
  return (
    <InfoSheet
      {...(end ? ENDS[end] : { icon: Clock })}
      actions={[
        {
          text: t('PTL.UNSETTLED.HISTORY'),
          onPress: end === 'SUCCEEDED' ? openHistory : undefined,
        },
      ]}
      body={t(`PTL.UNSETTLED.${topic}.BODY`)}
      closeText={end ? t('COMMON.GOT_IT') : null}
      testID="UnsettledOrderSheet"
      title={t(`PTL.UNSETTLED.${topic}.TITLE`)}
    >
      {!end && <LoadingSpinner size="lg" spacingBottom={5} />}
    </InfoSheet>
  );
}
