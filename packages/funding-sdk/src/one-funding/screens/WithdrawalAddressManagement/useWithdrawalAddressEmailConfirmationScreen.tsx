/*
 * Waits for the user to follow the link in the e-mail that confirms an address. While the screen
 * is visible, the addresses are read again at intervals, and SUCCESS is sent once the selected one
 * is verified. The button asks for a new link by submitting the saved address again.
 */
import { useAsyncMutex, useVisibleEffect, useVisibleInterval } from '@frontend/hooks';
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useFundingSelectedSDKMethod, useOneFundingDepHooks } from '../../context';
import { useInvalidateFundingSDK } from '../../data/fundingData/useInvalidateFundingSDK';
import { useFundingSelectedSDKAddress } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useApprovalRequestEmailConfirmationScreen } from './approvalScreens';
import { getSavedValues } from './form/useWithdrawalAddressForm';
import { useErrorToast } from './saving/submitWithdrawalAddress';
import { useCreateOrUpdateWithdrawalAddress } from './saving/useCreateOrUpdateWithdrawalAddress';
import { useTranslation } from './texts';

const POLL_INTERVAL_MS = 3000;

/** Goes on by itself once the link has been opened, on whichever device. */
export function useWithdrawalAddressEmailConfirmationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const notify = useOneFundingDepHooks().useNotification();
  const onError = useErrorToast();
  const invalidate = useInvalidateFundingSDK();
  const sdkAddress = useFundingSelectedSDKAddress();
  // No `edited` is passed, so a resend takes the create path even if the account had been edited.
  const create = useCreateOrUpdateWithdrawalAddress(useFundingSelectedSDKMethod());
  const { withMutex, isExecuting } = useAsyncMutex();

  // An edited account keeps its uid, so at first the store may still hold its former approval.
  const [hasAsked, setHasAsked] = useState(false);
  useVisibleInterval(
    () => void invalidate('ADDRESSES').then(() => setHasAsked(true)),
    POLL_INTERVAL_MS,
  );
  // Suppose an account was verified before its edit: the store still says so when the screen
  // opens, and without hasAsked the screen would be skipped at once. The store's word counts only
  // after the first refresh is through.
  const isVerified = hasAsked && sdkAddress?.isVerified;
  useVisibleEffect(() => {
    if (isVerified) send({ type: 'SUCCESS' });
  }, [isVerified, send]);

  // To the same address a second time, the backend answers with a new link.
  async function resend() {
    if (!sdkAddress) return;
    const { name, ...fields } = getSavedValues(sdkAddress);
    const text = t('OneFunding.FundingInputForm.EmailConfirmation.Resent');
    await create(name, fields, {
      // The address may have been confirmed between two polls; then the answer itself ends the
      // wait.
      onSuccess: () => send({ type: 'SUCCESS' }),
      onEmailConfirmationRequired: () => notify({ tone: 'positive', text }),
      onError,
    });
  }

  // Later spreads win: the common callbacks replace those of the approval screen, and the button
  // below replaces its bottom content.
  return {
    ...useApprovalRequestEmailConfirmationScreen(),
    ...useOneFundingScreenCommonCallbacks(),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="medium"
        loading={isExecuting}
        onPress={() => void withMutex(resend)}
        text={t('OneFunding.FundingInputForm.EmailConfirmation.Resend')}
      />
    ),
  };
}
