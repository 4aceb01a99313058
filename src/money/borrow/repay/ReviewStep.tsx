/*
 * Shows what a repayment consists of, asks for confirmation and follows it to its end. The
 * controller does the work in two stages, an optional sale and then the closing of the loan, and
 * this step picks the page from their states: success, unknown outcome, sold but not repaid, or
 * the review itself. The order of these checks matters, since several can hold at once. On the
 * review a single main button changes its task with the problem found, and leaving is blocked
 * while money is moving.
 */
import { TfaError } from '@frontend/cts-core';
import { CheckCircle } from '@frontend/design-system-icons';
import {
  Actions,
  Card,
  Divider,
  ErrorNotice,
  holdPresses,
  InfoContent,
  KeyboardAwareScreen,
  Layout,
  MainAction,
  OtherAction,
  Screen,
  TableRow,
  Text,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useLeaveGuard } from '@frontend/hooks';
import type { OwedLoan } from '@frontend/zweb-internal-handlers';
import { useLayoutEffect, useState } from 'react';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { PriceHold, SuccessSheet, TradeCodeField } from '../../../trading/trade';

import { SelectedAssetRow } from '../LoanCentre/SelectedAssetRow';
import { useLoanAmountFormatter } from '../LoanCentre/useLoanAmountFormatter';
import { getRepayProblem } from './repayProblem';
import type { LoanRepayBalanceOption } from './repayTypes';
import { useTranslation } from './texts';
import { type LoanRepayController, useLoanRepayController } from './useLoanRepayController';

/**
 * Lets the content fill the screen, without which centring it would have no effect.
 */
const GROWING = { flexGrow: 1 };

/** The sale went through and the repayment did not: tells where the money is. */
function SoldNotRepaid({ repayment }: { repayment: LoanRepayController }) {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const format = useLoanAmountFormatter(repayment.borrowAsset);
  // Trying again uses the same submit as the review; the button shows as loading while that runs
  // or the closing is busy.
  const { receiveTotal, isSubmitting, closing } = repayment;
  return (
    <Screen
      footer={
        <Actions>
          <MainAction
            loading={isSubmitting || closing.isBusy}
            onPress={() => void repayment.submit()}
            text={t('LOAN_CENTRE.REPAY.SOLD.RETRY')}
          />
          <OtherAction
            disabled={isSubmitting}
            onPress={() => closeThen()}
            size="xxl"
            text={t('LOAN_CENTRE.REPAY.SOLD.LATER')}
          />
        </Actions>
      }
      hasSafeArea
      spacingHorizontal={5}
      testID="SoldNotRepaid"
    >
      <InfoContent
        accessibilityRole="alert"
        align="center"
        body={t('LOAN_CENTRE.REPAY.SOLD.BODY', {
          amount: format(receiveTotal),
          asset: repayment.borrowAsset,
        })}
        decoration={<InfoContent.Icon icon={CheckCircle} tone="warning" />}
        justify="center"
        style={GROWING}
        title={t('LOAN_CENTRE.REPAY.SOLD.TITLE')}
      />
    </Screen>
  );
}

/**
 * Shown when no clear answer came for the sale or for the closing. It offers to check again or to
 * look in the history, but not to submit anew, as the first attempt may have gone through.
 */
function UnknownRepayment({ repayment }: { repayment: LoanRepayController }) {
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { sale, closing, checkClosing, checkSale } = repayment;
  // The sale comes first, so if it is unknown, both the check and the reset are for it and not for
  // the closing.
  const isSaleUnknown = sale.state.status === 'unknown';
  const { reset } = isSaleUnknown ? sale : closing;
  // Closes before it resets: the unknown status is what keeps this page up, and clearing it first
  // would bring the review back with its confirm button.
  function leave(open?: () => void) {
    closeThen(open);
    reset();
  }
  return (
    <Screen header={<Screen.NavBar onClose={() => leave()} />}>
      <UnknownOutcome
        onCheckAgain={() => void (isSaleUnknown ? checkSale() : checkClosing())}
        onOpenHistory={() => leave(() => navigation.navigate('TransactionsHistory'))}
        wasAccepted={sale.state.status === 'unknown' && sale.state.wasAccepted}
      />
    </Screen>
  );
}

function Figures({ repayment }: { repayment: LoanRepayController }) {
  const { t } = useTranslation();
  // The rows about the sale need both a payload and a quote. A repayment from direct balances
  // alone sells nothing and shows only the debt.
  const { owed, borrowAsset, visibleSelectedAssets, quotePayload, quote, receiveTotal } = repayment;
  const format = useLoanAmountFormatter(borrowAsset);
  // The fee is read from the first asset received. It may be missing even when there is a quote,
  // and then the row stays without a value instead of claiming 0.
  const fee = quote.data?.receives?.[0]?.fee;
  return (
    <Layout gap={5} spacingVertical={4}>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          {visibleSelectedAssets.map(({ asset, amount }) => (
            <SelectedAssetRow amount={amount} asset={asset} key={asset.asset} />
          ))}
        </Layout>
      </Card>
      <Card paddingSize="none">
        <Layout spacingHorizontal={5} spacingVertical={2}>
          <TableRow.Fact label={t('LOAN_CENTRE.REPAY.BORROWED')} value={format(owed.borrowed)} />
          <TableRow.Fact label={t('LOAN_CENTRE.REPAY.INTEREST')} value={format(owed.interest)} />
          {owed.earlyFee > 0 && (
            <TableRow.Fact label={t('LOAN_CENTRE.REPAY.EARLY_FEE')} value={format(owed.earlyFee)} />
          )}
          <Divider />
          <TableRow.Fact label={t('LOAN_CENTRE.REPAY.TOTAL')} value={format(owed.total)} />
          {quotePayload && quote.data && (
            <>
              <Divider />
              <TableRow.Fact
                label={t('LOAN_CENTRE.REPAY.SALE_BRINGS')}
                value={format(receiveTotal)}
              />
              <TableRow.Fact
                label={t('LOAN_CENTRE.REPAY.SALE_FEE')}
                value={fee === undefined ? undefined : format(fee)}
              />
            </>
          )}
        </Layout>
      </Card>
      {quotePayload && (
        <Text textAlign="center" tone="neutral" type="body3">
          {t('LOAN_CENTRE.REPAY.LEFT_OVER')}
        </Text>
      )}
    </Layout>
  );
}

interface ReviewStepProps {
  loan: OwedLoan;
  assets: readonly LoanRepayBalanceOption[];
  onBack: () => void;
  /**
   * Tells the parent that the loan was closed in some other way, so that it can replace this step
   * with its notice.
   */
  onAlreadyRepaid: () => void;
}

export function ReviewStep({ loan, assets, onBack, onAlreadyRepaid }: ReviewStepProps) {
  const { t } = useTranslation();
  const repayment = useLoanRepayController({ loan, assets, onAlreadyRepaid });
  const { quote, sale, closing, quotePayload, owed, isSubmitting, secondFactor } = repayment;
  const navigation = useRootNavigation();
  const format = useLoanAmountFormatter(repayment.borrowAsset);
  // Either stage can end without a clear answer, and both lead to the same page.
  const isUnknown = sale.state.status === 'unknown' || closing.state.status === 'unknown';
  const isBusy = isSubmitting || sale.isBusy || closing.isBusy;
  const isSold = sale.state.status === 'succeeded';
  const quoteId = quote.data?.quote_id;
  // Remembers that the sale went through while the closing failed. The closing's status changes as
  // soon as it is tried again, so without this the customer would drop back to the review in the
  // middle of a retry.
  const [isOnlySold, setIsOnlySold] = useState(false);
  // Set during rendering, so React renders again before anything of the review is shown. The check
  // of isOnlySold keeps this from looping.
  if (isSold && closing.state.status === 'failed' && !isOnlySold) setIsOnlySold(true);

  // One button asks for a quote and confirms it: a double tap must not do both.
  useLayoutEffect(() => {
    // Runs before the new quote is painted, and again for each new quote id, so a second tap can't
    // land on a button that has just turned into confirm.
    if (quoteId) holdPresses();
  }, [quoteId]);
  // Nothing more will happen by itself in these states, so leaving is free again.
  const isOver = repayment.isRepaid || isUnknown;
  // A closing that has succeeded still counts as moving until isRepaid follows, which leaves no
  // moment in between when one could go back.
  const isMoving = isBusy || closing.state.status === 'succeeded';
  // Once the assets are sold there is no way back to the choice, even when nothing is running: the
  // balances it was made from have changed.
  useLeaveGuard({
    isBusy: isMoving && !isOver,
    onBack: isMoving || isOver || isSold ? undefined : onBack,
  });

  // Comes before the other pages, so a finished repayment shows its success whatever else the
  // states hold.
  if (repayment.isRepaid) {
    return (
      <SuccessSheet
        description={t('LOAN_CENTRE.REPAY.DONE.BODY', { amount: format(owed.total) })}
        onDismiss={() => navigation.popTo('LoanCentre')}
        testID="LoanRepaid"
        title={t('LOAN_CENTRE.REPAY.DONE.TITLE')}
      />
    );
  }
  // Has to come before the page for a failed closing: if the retry ends unknown, isOnlySold is
  // still set, and that page would invite another try.
  if (isUnknown) return <UnknownRepayment repayment={repayment} />;
  // Also while it is tried again.
  if (isOnlySold) return <SoldNotRepaid repayment={repayment} />;

  // Old errors are hidden while something runs. A paused quote has no error of its own, so one is
  // made up for it, and it takes precedence. A second-factor error of the sale is left out here.
  const problem =
    isBusy || quote.isFetching
      ? undefined
      : getRepayProblem({
          quoteError: quote.isPaused ? new Error('Offline') : quote.error,
          isExpired: quote.isExpired,
          isShort: repayment.isShort,
          saleError: sale.error instanceof TfaError ? undefined : sale.error,
          closeError: closing.state.status === 'failed' ? closing.state.error : undefined,
        });
  const amount = format(owed.total);
  // The keys are the remedies a problem can name, and without a problem it is confirm. Only
  // confirm waits for the second factor, so a missing code never blocks getting a new price or
  // going back.
  const buttons = {
    confirm: {
      text: t(`LOAN_CENTRE.REPAY.${quotePayload ? 'SELL_AND_SUBMIT' : 'SUBMIT'}`, { amount }),
      onPress: () => void repayment.submit(),
      disabled: secondFactor.isMissing,
    },
    newQuote: { text: t('LOAN_CENTRE.REPAY.NEW_PRICE'), onPress: () => void quote.refetch() },
    chooseAgain: { text: t('LOAN_CENTRE.REPAY.CHANGE'), onPress: onBack },
  };
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <ErrorNotice text={problem && t(`LOAN_CENTRE.REPAY.ERROR.${problem.text}`)} />
          {!problem && !isBusy && quote.data?.expires_at && (
            <PriceHold expiresAt={quote.data.expires_at} />
          )}
          <TradeCodeField factor={secondFactor} isBusy={isBusy} />
          <MainAction
            {...buttons[problem?.remedy ?? 'confirm']}
            loading={isBusy || repayment.isCheckingTotal || quote.isFetching}
          />
        </Actions>
      }
      header={
        <Screen.NavBar
          onBack={isBusy ? undefined : onBack}
          title={t('LOAN_CENTRE.REPAY.REVIEW_TITLE')}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="LoanRepayReview"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        <Figures repayment={repayment} />
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
