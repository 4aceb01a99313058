/*
 * Runs a purchase followed by an allocation and shows how far it has come. A quote starts the
 * order by itself, through an effect keyed by the quote's id, and a mutex wraps each run and each
 * check of the outcome. The state of the purchase and of the allocation then picks the view: card
 * check, unknown outcome, second factor, failure, or else the loader. The order of these returns
 * matters, since an earlier one hides those after it.
 */
import { findStrayPayment, parseExecuteQuoteError, TfaError } from '@frontend/cts-core';
import { Lock, Warning } from '@frontend/design-system-icons';
import {
  Actions,
  KeyboardAwareScreen,
  MainAction,
  OtherAction,
  Screen,
  StateMessage,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex, useLeaveGuard } from '@frontend/hooks';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { CardCheck, TradeCodeField } from '../../../../trading/trade';

import { useEarnFlow } from '../EarnFlowContext';
import { DefiLoader } from '../hybrid/DefiLoader';
import { safelyGoBack } from '../submission/safelyGoBack';
import { useTranslation } from '../texts';
import { useBuyAndAllocate } from './useBuyAndAllocate';

const GROWING = { flexGrow: 1 };

/** Begins as soon as there is a price. Whoever can't allocate what they bought is told so outside. */
export function BuyAndEarnExecutingScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { asset } = useEarnFlow();
  const { spendAmount } = useRouteParams<'BuyAndEarnExecuting'>();
  // Holds the quote, the purchase and the allocation together; this screen only decides when `run`
  // is called and what is shown.
  const order = useBuyAndAllocate({
    asset,
    spendAmount,
    onCancel: () => safelyGoBack(navigation),
  });
  const { quote, purchase, lock, allocation, formattedSpend, secondFactor } = order;
  const { withMutex, isExecuting } = useAsyncMutex();
  // 'quoting' is the only step from which a price may start the purchase. 'offline' is left only
  // by a retry, so the user has to ask again.
  const [step, setStep] = useState<'quoting' | 'buying' | 'offline'>('quoting');
  // Guards against leaving while something runs. During a card check, going back ends the check
  // instead.
  useLeaveGuard({
    isBusy: isExecuting,
    onBack: purchase.challenge && purchase.endChallenge,
  });
  // A price that comes once the network is back must not buy by itself.
  if (step === 'quoting' && quote.isPaused) setStep('offline');

  // An effect event sees the current step and order without being a dependency, so changes of
  // these don't run the effect again.
  const begin = useEffectEvent(() => {
    // A later quote with another id, arriving while the purchase is under way or after it, stops
    // here and doesn't buy again.
    if (step !== 'quoting') return;
    setStep('buying');
    void withMutex(order.run);
  });
  const quoteId = quote.data?.quote_id;
  // Depends on the id alone, so fresh data for the same quote starts nothing.
  useEffect(() => {
    if (quoteId !== undefined) begin();
  }, [quoteId]);

  /** The last price can't be used again. */
  function retry() {
    // The step goes back first: `begin` ignores a new price unless it finds 'quoting'. The new id
    // then starts the purchase without another press.
    setStep('quoting');
    void quote.refetch();
  }
  async function checkAgain() {
    // An allocation in doubt means the purchase is behind it, so only the allocation is resumed.
    // Otherwise the purchase is asked about, and the order runs on only if it turns out to have
    // succeeded; anything else leaves the new state to be shown.
    if (allocation.getState().status === 'unknown') await allocation.resume();
    else if ((await purchase.resume())?.status === 'succeeded') await order.run();
  }

  // Comes before all other views, because the running purchase waits for this check to end.
  if (purchase.challenge) {
    return <CardCheck html={purchase.challenge.html} onEnd={() => purchase.endChallenge()} />;
  }
  // An allocation that was accepted but isn't confirmed yet isn't lost, so this view is skipped
  // for it.
  const isAllocationLost = allocation.state.status === 'unknown' && !allocation.state.wasAccepted;
  if (purchase.state.status === 'unknown' || isAllocationLost) {
    return (
      <Screen hasSafeArea>
        <UnknownOutcome
          onCheckAgain={() => void withMutex(checkAgain)}
          onOpenHistory={() => navigation.popTo('TransactionsHistory')}
          wasAccepted={purchase.state.status === 'unknown' && purchase.state.wasAccepted}
        />
      </Screen>
    );
  }
  // Only once the run has ended: while the code is being tried the old error may still be there,
  // and the loader is shown instead.
  if (purchase.error instanceof TfaError && !isExecuting) {
    return (
      <KeyboardAwareScreen
        footer={
          <Actions>
            <TradeCodeField factor={secondFactor} isBusy={false} />
            <MainAction
              disabled={secondFactor.isMissing}
              loading={quote.isFetching}
              // A new price buys as soon as it is there, with the code that was typed.
              onPress={() => (quote.isExpired ? retry() : void withMutex(order.run))}
              text={t('EARN.HYBRID.CONFIRM')}
            />
            <OtherAction onPress={navigation.goBack} text={t('EARN.HYBRID.FAILURE.CHANGE')} />
          </Actions>
        }
        hasSafeArea
        spacingHorizontal={5}
      >
        <StateMessage
          mark={{ icon: Lock }}
          size="screen"
          style={GROWING}
          title={t('EARN.HYBRID.TITLE.buy', { amount: formattedSpend, asset })}
        />
      </KeyboardAwareScreen>
    );
  }
  const purchaseError = purchase.state.status === 'failed' ? purchase.state.error : undefined;
  // Each step has its own sign of failure. An error of the quote counts only before buying and not
  // while a new price is loading, an error of the purchase only when nothing runs any more, and
  // being offline is a failure as such.
  const hasFailed = {
    quoting: quote.isError && !quote.isFetching,
    buying: purchaseError !== undefined && !isExecuting,
    offline: true,
  }[step];
  if (hasFailed) {
    // The purchase's error goes before the quote's, as it is the later and more telling one;
    // offline there may be neither, and the name is then undefined.
    const name = parseExecuteQuoteError(purchaseError ?? quote.error)?.name;
    // Set when the failed purchase left a payment behind. It takes away the retry and chooses the
    // wording of the message.
    const payment = findStrayPayment(purchaseError);
    return (
      <Screen
        footer={
          <Actions>
            {/* It would be paid a second time. */}
            {!payment && (
              <MainAction
                onPress={() => retry()}
                text={t('EARN.HYBRID.FAILURE.RETRY')}
                {...lock?.action}
              />
            )}
            <OtherAction onPress={navigation.goBack} text={t('EARN.HYBRID.FAILURE.CHANGE')} />
          </Actions>
        }
        hasSafeArea
        spacingHorizontal={5}
      >
        <StateMessage
          accessibilityRole="alert"
          body={lock?.title ?? t('EARN.HYBRID.FAILURE.PURCHASE_BODY', { context: payment ?? name })}
          mark={{ icon: Warning, tone: 'warning' }}
          size="screen"
          style={GROWING}
          title={t('EARN.HYBRID.FAILURE.PURCHASE_TITLE')}
        />
      </Screen>
    );
  }
  // What remains is work in progress: waiting for the price, buying, or allocating.
  return (
    <DefiLoader
      steps={[
        t('EARN.HYBRID.STEPS.BUYING', { asset }),
        t('EARN.HYBRID.STEPS.SENDING', { asset }),
        t('EARN.HYBRID.STEPS.CONFIRMING', { asset }),
      ]}
      title={t('EARN.HYBRID.TITLE.buy', { amount: formattedSpend, asset })}
    />
  );
}
