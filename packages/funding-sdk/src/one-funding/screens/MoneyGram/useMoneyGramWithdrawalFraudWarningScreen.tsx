/*
 * Shows the fraud warnings and, on confirmation, submits the withdrawal for the accepted quote.
 * The quote supplies the amount and the transaction id, and the submission supplies progress,
 * problems and prompts. A lapsed quote sends the flow back for review, except while a submission
 * is running or its outcome is unknown.
 */
import { backendNow } from '@frontend/zweb-request';
import { COUNTRIES } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents } from '../../context';
import { useSubmissionProgress } from '../Confirmation';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { useSubmitWithdrawal } from '../Withdrawal/useSubmitWithdrawal';
import { WithdrawalProblemNotice } from '../Withdrawal/WithdrawalProblemNotice';
import { FraudWarningList } from './FraudWarningList';
import { useTranslation } from './texts';
import { useAcceptedMoneyGramQuote, useReviewAnew } from './useMoneyGramQuote';

const PREFIX = 'OneFunding.MoneyGram.FraudWarning';

/** The last step: it sends exactly what the quote says. */
export function useMoneyGramWithdrawalFraudWarningScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const { quote, hasLapsed, refetch, expiresAt, total, arriving, collected, sdkMethod } =
    useAcceptedMoneyGramQuote();
  // The new quote leads back to the review.
  const { submission, withdraw, problem, isChecking, warning } = useSubmitWithdrawal({
    total: quote?.send.total,
    arriving,
    // Only an expired quote is answered with a new one. Its id differs from the accepted one, so
    // the quote counts as lapsed and the flow is sent EXPIRED once the submission has settled.
    onProblem(refusal) {
      if (refusal === 'quoteExpired') void refetch();
    },
  });
  const { isSubmitting, state } = submission;
  // The review would say that nothing was sent, so it waits until that is certain.
  useReviewAnew(hasLapsed && !isSubmitting && state.status !== 'unknown');
  const { prompt, checking, orUnknown } = useSubmissionProgress(submission);
  const isLoading = !quote || isChecking;

  // Checks the expiry against the backend's clock at the moment of the press. If the time is up,
  // it fetches a new quote and submits nothing. The amount sent is the quote's total, not what the
  // customer typed, so that it agrees with the transaction id beside it.
  function confirm() {
    if (!quote || !sdkMethod) return;
    // The app may have slept through the renewal.
    if (expiresAt <= backendNow()) return void refetch();
    void withdraw({
      asset: sdkMethod.asset,
      method: sdkMethod.name,
      amount: quote.send.total,
      meta: { moneygram_transaction_id: quote.transactionId },
    });
  }

  // A method whose settings name no country gets the general warnings.
  const isInUS = sdkMethod?.models.readSettings?.country === COUNTRIES.US;
  return orUnknown({
    ...callbacks,
    isSending: isSubmitting,
    title: t(`${PREFIX}.Title`),
    bodyMiddleContent: (
      <>
        <FraudWarningList variant={isInUS ? 'US' : 'general'} />
        {prompt}
      </>
    ),
    bodyBottomContent: (
      <Layout gap={3}>
        {!isSubmitting && (problem ? <WithdrawalProblemNotice problem={problem} /> : warning)}
        {checking || (
          <Text textAlign="center" type="body2">
            {!hasLapsed &&
              total &&
              collected &&
              t(`${PREFIX}.Summary`, { total, amount: collected })}
          </Text>
        )}
        <Body.BottomButton
          disabled={isLoading && !isSubmitting}
          loading={isLoading || isSubmitting}
          onPress={confirm}
          text={t(`${PREFIX}.Confirm`)}
        />
      </Layout>
    ),
  });
}
