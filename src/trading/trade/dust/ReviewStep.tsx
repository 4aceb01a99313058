/*
 * Shows the quote for the picked balances and lets the customer confirm it. The quote and the
 * execution come from the parent, so they outlive this step; it adds the second factor, the check
 * for a locked account and the choice of what the main button does. That button confirms while
 * there is no problem, and otherwise offers the remedy that getSweepProblem names. Success and
 * unknown outcomes are drawn by the parent.
 */
import { type BulkQuote, type flows, parseExecuteQuoteError, TfaError } from '@frontend/cts-core';
import {
  Actions,
  Card,
  Divider,
  ErrorNotice,
  holdPresses,
  KeyboardAwareScreen,
  Layout,
  LoadingSpinner,
  MainAction,
  Screen,
  TableRow,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { useLayoutEffect } from 'react';
import { PriceTitle } from '../components/PriceTitle';
import { PriceHold } from '../review/OrderProgress';
import { TradeCodeField } from '../review/SecondFactor';
import { useTradeCode } from '../review/useTradeCode';
import { useRefusalCheck } from '../router/useRefusalCheck';
import { getSweepProblem } from './sweepProblem';
import { useTranslation } from './texts';

/**
 * A component of its own because the formatter is a hook, and hooks can't be called inside the
 * loop over the spends. The value arrives already formatted.
 */
function SpendRow({ asset, amount, value }: BulkQuote['spends'][number]) {
  return (
    <TableRow.Fact label={useAssetFormatter(asset, { decimals: 'asset' })(amount)} value={value} />
  );
}

/**
 * Fee, values and proceeds are taken from the quote as they are and shown in the asset received;
 * nothing is added up here.
 */
function Figures({ spends, fee, receive }: BulkQuote) {
  const { t } = useTranslation();
  const format = useAssetFormatter(receive.asset, { decimals: 'asset' });
  return (
    <Layout gap={5} spacingTop={5}>
      <Layout align="center" gap={1}>
        <PriceTitle price={receive.amount} receiveAsset={receive.asset} />
        <Text tone="neutral">{t('DUST.REVIEW.SUBTITLE', { count: spends.length })}</Text>
      </Layout>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          {spends.map((spend) => (
            <SpendRow key={spend.asset} {...spend} value={format(spend.value)} />
          ))}
          <TableRow.Fact label={t('DUST.REVIEW.FEE')} value={format(fee.amount)} />
          <Divider />
          <TableRow.Fact label={t('DUST.REVIEW.RECEIVE')} value={format(receive.amount)} />
        </Layout>
      </Card>
    </Layout>
  );
}

type Sweep = ReturnType<typeof flows.dustSweeper.useDustSweeperV2>;

export function ReviewStep({ quote, execute, onBack }: Sweep & { onBack: () => void }) {
  const { t } = useTranslation();
  const secondFactor = useTradeCode();
  const { checkRefusal, lock } = useRefusalCheck();
  // While the sweep is being executed there is no way back: going back resets the execution, and
  // its outcome would be lost from view.
  useLeaveGuard({ isBusy: execute.isBusy, onBack: execute.isBusy ? undefined : onBack });
  // No problem is reported during a fetch, so an old error goes away as soon as a new quote is
  // asked for. A paused query has no error of its own, so being offline is passed in as one and
  // ends up as the general text for a missing quote. A TfaError is left out because the code field
  // deals with it, and the button must go on confirming.
  const problem = quote.isFetching
    ? undefined
    : getSweepProblem({
        quoteError: quote.isPaused ? new Error('Offline') : quote.error,
        executionError: execute.error instanceof TfaError ? undefined : execute.error,
        isExpired: quote.isExpired,
      });
  const quoteId = quote.data?.quote_id;
  // One button asks for a quote and confirms it: a double tap must not do both.
  useLayoutEffect(() => {
    // A layout effect runs before the new button is painted, so the hold is there before it can be
    // tapped. It depends on the quote's id, so other renders don't hold presses again.
    if (quoteId) holdPresses();
  }, [quoteId]);
  async function confirm() {
    const outcome = await execute.submit({
      funding_type: 'balance',
      ...secondFactor.confirmation,
    });
    // An outcome can be missing, and success or an unknown end need nothing more here.
    if (outcome?.status !== 'failed') return;
    secondFactor.isAskedBy(outcome.error);
    if (parseExecuteQuoteError(outcome.error)?.name === 'UserLockedError') checkRefusal();
  }
  // Keyed by the remedies of getSweepProblem, plus confirm for when there is no problem. A new
  // remedy there needs an entry here.
  const buttons = {
    confirm: {
      text: t('DUST.REVIEW.CONFIRM'),
      onPress: () => void confirm(),
      disabled: secondFactor.isMissing,
    },
    newQuote: { text: t('DUST.REVIEW.NEW_QUOTE'), onPress: () => void quote.refetch() },
    chooseAgain: { text: t('DUST.REVIEW.CHANGE'), onPress: onBack },
  };
  // The lock is spread after the chosen button and its title comes before the problem's text, so a
  // locked account wins over both.
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <ErrorNotice text={lock?.title ?? (problem && t(problem.text))} />
          {!lock && <TradeCodeField factor={secondFactor} isBusy={execute.isBusy} />}
          <MainAction
            {...buttons[problem?.remedy ?? 'confirm']}
            {...lock?.action}
            loading={quote.isFetching || execute.isBusy}
          />
        </Actions>
      }
      header={
        <Screen.NavBar
          onBack={execute.isBusy ? undefined : onBack}
          title={t('DUST.REVIEW.TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        {quote.data ? (
          <Layout gap={5}>
            <Figures {...quote.data} />
            {!problem && !execute.isBusy && quote.data.expires_at && (
              <PriceHold expiresAt={quote.data.expires_at} />
            )}
          </Layout>
        ) : (
          !problem && (
            <Layout align="center" spacingTop={9}>
              <LoadingSpinner />
            </Layout>
          )
        )}
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
