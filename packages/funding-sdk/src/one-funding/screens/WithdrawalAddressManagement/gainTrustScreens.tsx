/*
 * Covers two screens between the form for a crypto address and its saving. The first shows the
 * trust check and sends `SUBMIT_ADDRESS` or `BACK`; the second takes the address from the flow's
 * state, submits it as soon as it is mounted, and shows a spinner meanwhile. They share no state
 * directly: the flow's events and its `newAddress` connect them.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef } from 'react';
import { FundingFlowKey } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKFlowSpecificState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import {
  useFundingTrackingWithDefaultProps,
  useLoadingScreenProps,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import {
  submitWithdrawalAddressAndEmitMachineEvents,
  useApprovalRequestProcessing,
  useWithdrawalAddressFormDefaultOnErrorCallback,
} from './saving/submitWithdrawalAddress';
import { useCreateOrUpdateWithdrawalAddress } from './saving/useCreateOrUpdateWithdrawalAddress';
import { useTranslation } from './texts';

export function useCryptoWithdrawalAddressGainTrustScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { GainTrustContent } = useOneFundingDepComponents();
  const { onBack, onClose } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  // Success and a close with the "email" fallback both lead on to the submission. Any other close,
  // even one without a result, goes back.
  return {
    hasInputs: false,
    title: t('OneFunding.GainTrust.Title'),
    onBack,
    onClose,
    bodyMiddleContent: (
      <GainTrustContent
        onClose={(result) =>
          send({ type: result?.fallback === 'email' ? 'SUBMIT_ADDRESS' : 'BACK' })
        }
        onSuccess={() => send({ type: 'SUBMIT_ADDRESS' })}
      />
    ),
  };
}

/** Sends what the form left behind, once. A failure leads back to the form, which still holds it. */
export function useCryptoWithdrawalAddressGainTrustSubmittingScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const tracking = useFundingTrackingWithDefaultProps();
  const createOrUpdate = useCreateOrUpdateWithdrawalAddress(useFundingSelectedSDKMethod());
  const showError = useWithdrawalAddressFormDefaultOnErrorCallback();
  const { onApprovalRequestCreated } = useApprovalRequestProcessing();
  // The form has to store `newAddress` before the flow gets here.
  const [values] = useFundingSDKFlowSpecificState(
    FundingFlowKey.StandardCryptoWithdrawal,
    'newAddress',
  );

  // A ref outlives renders and changes without causing one. React's strict mode runs effects twice
  // in development, and without this guard the address would be sent twice.
  const hasSubmitted = useRef(false);
  const submit = useLatestCallback(() => {
    if (hasSubmitted.current) return;
    // Set before anything is sent, so that a second call returns even while the first request is
    // under way.
    hasSubmitted.current = true;
    // With nothing to send, there is nothing to wait for either, so the customer goes back instead
    // of facing an endless spinner.
    if (!values) return send({ type: 'BACK' });
    void submitWithdrawalAddressAndEmitMachineEvents(
      values,
      tracking,
      createOrUpdate,
      { send },
      (error) => {
        // The form screen comes up next, so the error is reported from here, where it is known.
        showError(error);
        send({ type: 'BACK' });
      },
      undefined,
      onApprovalRequestCreated,
    );
  });
  useEffect(() => submit(), [submit]);

  return useLoadingScreenProps({
    preSpinnerContent: <Text type="heading5">{t('OneFunding.Addresses.Saving')}</Text>,
  });
}
