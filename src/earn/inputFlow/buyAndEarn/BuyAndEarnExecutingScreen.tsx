/*
 * Buys an asset and puts it to earn while the customer watches the steps go by. The first quoted
 * amount starts the run, which goes through useBuyAndAllocate under a mutex that retry and
 * checkAgain share. What is shown follows from the state of the two actions: a card check, an
 * unknown outcome, a failed purchase or price, and otherwise the loader. The flow is left once the
 * purchase has succeeded and the allocation has succeeded, failed or at least been accepted.
 */
import { parseExecuteQuoteError } from '@frontend/cts-core';
import { Warning } from '@frontend/design-system-icons';
import {
  Actions,
  MainAction,
  OtherAction,
  Screen,
  StateMessage,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useRefetchEarnQueries } from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useAsyncMutex } from '@frontend/hooks';
import { useEffect, useEffectEvent, useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../navigation';
import { CardCheck } from '../../../trade/review/cardCheck/CardCheck';
import { useEarnFlow } from '../EarnFlowContext';
import { DefiLoader } from '../hybrid/DefiLoader';
import { useStayWhileMoving } from '../submission/useStayWhileMoving';
import { useTranslation } from '../texts';
import { useLeaveEarnFlow } from '../useLeaveEarnFlow';
import { useBuyAndAllocate } from './useBuyAndAllocate';

const GROWING = { flexGrow: 1 };

/** Begins as soon as there is a price. Whoever can't allocate what they bought is told so outside. */
export function BuyAndEarnExecutingScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const leave = useLeaveEarnFlow();
  const refetchEarnQueries = useRefetchEarnQueries();
  const { asset, strategy } = useEarnFlow();
  const { spendAmount } = useRouteParams<'BuyAndEarnExecuting'>();
  const order = useBuyAndAllocate({ asset, spendAmount });
  const { quote, purchase, allocation, boughtAmount } = order;
  const formatSpend = useAssetFormatter(order.spendCurrency);
  const { withMutex, isExecuting } = useAsyncMutex();
  // Keeps a new quote from buying a second time: boughtAmount may change with it and set off the
  // effect again.
  const [hasBegun, setHasBegun] = useState(false);
  useStayWhileMoving(purchase);
  useStayWhileMoving(allocation);

  async function run() {
    const outcome = await order.run();
    // Read through getState, because purchase.state belongs to the render in which this run began
    // and is out of date after the await.
    const hasBought = purchase.getState().status === 'succeeded';
    // A purchase that failed or is unknown keeps the customer here, where the branches below offer
    // a retry or another check.
    if (!outcome || !hasBought) return;
    refetchEarnQueries();
    // An accepted allocation counts as good enough to leave with, marked as pending. A failed one
    // leaves too, with allocationFailed set, because the asset is already bought.
    const isAccepted = outcome.status === 'unknown' && outcome.wasAccepted;
    // Nobody knows yet whether it was put to earn: this screen can find out.
    if (outcome.status === 'unknown' && !isAccepted) return;
    leave({
      assetTicker: asset,
      strategy: { id: strategy.id },
      spendAmount: formatSpend(spendAmount),
      nativeAmount: boughtAmount,
      allocationFailed: outcome.status === 'failed',
      isPending: isAccepted,
    });
  }
  // As an effect event it sees the latest order without being a dependency, so the effect depends
  // on the amount alone.
  const begin = useEffectEvent(() => {
    if (hasBegun) return;
    setHasBegun(true);
    void withMutex(run);
  });
  useEffect(() => {
    // There is no amount until the quote has arrived, and nothing may be bought before that.
    if (boughtAmount !== undefined) begin();
  }, [boughtAmount]);

  async function retry() {
    // Once the purchase has succeeded the quote is left alone: boughtAmount, the amount put to
    // earn, is read from it.
    if (purchase.getState().status !== 'succeeded') await quote.refetch();
    await run();
  }
  async function checkAgain() {
    // The purchase is looked at first, since the allocation depends on it. After the check, run
    // takes up what is still to be done.
    const unknown = purchase.getState().status === 'unknown' ? purchase : allocation;
    await unknown.resume();
    await run();
  }

  // Comes before the other branches, because the purchase can't go on until the card check has
  // ended.
  if (purchase.challenge) {
    return <CardCheck html={purchase.challenge.html} onEnd={() => purchase.endChallenge()} />;
  }
  // An unknown outcome goes before the error branch, so that no retry is offered while the money
  // may already have moved.
  if (purchase.state.status === 'unknown' || allocation.state.status === 'unknown') {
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
  // A failed purchase takes precedence over a failed price. A failed allocation isn't looked at
  // here, since run leaves the flow with it.
  const error = purchase.state.status === 'failed' ? purchase.state.error : quote.error;
  // While a retry is running the old error may still be set; isExecuting makes way for the loader.
  if (error && !isExecuting) {
    const name = parseExecuteQuoteError(error)?.name;
    return (
      <Screen
        footer={
          <Actions>
            <MainAction
              onPress={() => void withMutex(retry)}
              text={t('EARN.HYBRID.FAILURE.RETRY')}
            />
            <OtherAction onPress={navigation.goBack} text={t('EARN.HYBRID.FAILURE.CHANGE')} />
          </Actions>
        }
        hasSafeArea
        spacingHorizontal={5}
      >
        <StateMessage
          accessibilityRole="alert"
          body={t('EARN.HYBRID.FAILURE.PURCHASE_BODY', { context: name })}
          mark={{ icon: Warning, tone: 'warning' }}
          size="screen"
          style={GROWING}
          title={t('EARN.HYBRID.FAILURE.PURCHASE_TITLE')}
        />
      </Screen>
    );
  }
  return (
    <DefiLoader
      steps={[
        t('EARN.HYBRID.STEPS.BUYING', { asset }),
        t('EARN.HYBRID.STEPS.SENDING', { asset }),
        t('EARN.HYBRID.STEPS.CONFIRMING', { asset }),
      ]}
      title={t('EARN.HYBRID.TITLE.buy', { amount: formatSpend(spendAmount), asset })}
    />
  );
}
