/*
 * Carries out a move into or out of a vault and shows how it stands. The screen starts the move as
 * it opens, with the params of its route and the strategy of the surrounding flow, and then
 * chooses its view by the state of the move: a failure that can be retried, an outcome that can be
 * checked, or the loader. Start and retry take the same path, which first makes sure that the
 * agreed price still holds.
 */
import { Warning } from '@frontend/design-system-icons';
import {
  Actions,
  MainAction,
  OtherAction,
  Screen,
  StateMessage,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { EarnMode } from '@frontend/earn-sdk';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { useEarnFlow } from '../EarnFlowContext';
import { OnlyConvertedError } from '../submission/conversionOutcome';
import { getErrorMessageKey } from '../submission/earnErrors';
import { safelyGoBack } from '../submission/safelyGoBack';
import { useTranslation } from '../texts';
import { useAmountTexts } from '../useAmountTexts';
import { useReturnToEarn } from '../useLeaveEarnFlow';
import { DefiLoader } from './DefiLoader';
import { useHybridMove } from './useHybridMove';

const GROWING = { flexGrow: 1 };

/**
 * Converting is a step only on the way in and only when a quote pays for it: with one the list has
 * three steps, without it two. A withdrawal has two in either case.
 */
function useSteps(isConverting: boolean): string[] {
  const { t } = useTranslation();
  const { mode, asset } = useEarnFlow();
  const names =
    mode === EarnMode.allocate
      ? ([...(isConverting ? (['CONVERTING'] as const) : []), 'SENDING', 'CONFIRMING'] as const)
      : (['RELEASING', 'RETURNING'] as const);
  return names.map((name) => t(`EARN.HYBRID.STEPS.${name}`, { asset }));
}

function Failure({
  error,
  lock,
  amount,
  onRetry,
}: Pick<ReturnType<typeof useHybridMove>, 'lock'> & {
  error: unknown;
  amount: string;
  onRetry: () => void;
}) {
  const { t } = useTranslation();
  const returnToEarn = useReturnToEarn();
  // After this error the money is already in the strategy's own asset, so the text names the
  // amount instead of a general failure.
  const isConverted = error instanceof OnlyConvertedError;
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            onPress={() => onRetry()}
            text={t('EARN.HYBRID.FAILURE.RETRY')}
            {...lock?.action}
          />
          <OtherAction onPress={returnToEarn} text={t('EARN.HYBRID.FAILURE.LEAVE')} />
        </Actions>
      }
      hasSafeArea
      spacingHorizontal={5}
      testID="EarnHybridFailure"
    >
      <StateMessage
        accessibilityRole="alert"
        body={
          isConverted
            ? t('EARN.HYBRID.FAILURE.CONVERTED_BODY', { amount })
            : (lock?.title ?? t(`EARN_INPUT_FLOW.ERROR.${getErrorMessageKey(error)}`))
        }
        mark={{ icon: Warning, tone: 'warning' }}
        size="screen"
        style={GROWING}
        title={t(`EARN.HYBRID.FAILURE.${isConverted ? 'CONVERTED_TITLE' : 'TITLE'}`)}
      />
    </Screen>
  );
}

/** Begins as it opens, and stays until the vault has answered. */
export function EarnHybridExecutingScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const params = useRouteParams<'EarnHybridExecuting'>();
  const { nativeAmount } = params;
  const { mode, asset } = useEarnFlow();
  const { formatNative } = useAmountTexts(asset);
  // A quote id in the params means that other assets are converted first.
  const steps = useSteps(params.quoteId !== undefined);
  const { state, lock, submit, resume, needsNewQuote } = useHybridMove(params);

  function attempt() {
    // A move whose quote was used up by an earlier conversion needs no new one, so its retry
    // passes here and only allocates.
    if (!needsNewQuote()) return void submit();
    // It took longer than the price holds, and nobody has read the next one.
    ToastService.show({ text: t('EARN.HYBRID.PRICE_EXPIRED'), tone: 'warning' });
    // Back on the review a new price can be read and agreed to; submitting here would convert at
    // one that nobody saw.
    safelyGoBack(navigation);
  }
  // The effect event sees the latest values without being a dependency, so the effect can run on
  // mount alone and a new render does not send the move again.
  const begin = useEffectEvent(attempt);
  useEffect(() => begin(), []);

  if (state.status === 'failed') {
    return (
      <Failure
        amount={formatNative(nativeAmount)}
        error={state.error}
        lock={lock}
        onRetry={attempt}
      />
    );
  }
  // Once the move was accepted, an unknown outcome keeps the loader below; only without that
  // acceptance is the customer asked to check.
  if (state.status === 'unknown' && !state.wasAccepted) {
    return (
      <Screen hasSafeArea>
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={() => navigation.popTo('TransactionsHistory')}
        />
      </Screen>
    );
  }
  return (
    <DefiLoader
      steps={steps}
      title={t(`EARN.HYBRID.TITLE.${mode}`, { amount: formatNative(nativeAmount) })}
    />
  );
}
