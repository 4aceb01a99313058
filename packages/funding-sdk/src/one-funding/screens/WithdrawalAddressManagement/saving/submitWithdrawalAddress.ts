/*
 * Carries a filled-in address form to the backend and turns the outcome into tracking calls,
 * machine events or a toast. submitWithdrawalAddressAndEmitMachineEvents builds the callbacks, and
 * createOrUpdate calls the one that fits the answer: stored, waiting for an e-mail, waiting for
 * approval, or failed. The hooks further down supply the handlers that useAddressSaving passes in
 * for errors and approval requests. useErrorToast also serves the e-mail confirmation screen on
 * its own.
 */
import { useLatestCallback } from '@frontend/hooks';
import { failureText } from '@frontend/monorepo-intl-legacy';
import { isTooManyRequests } from '@frontend/security-mobile';
import {
  type FundingSecondFactor,
  GoneError,
  type WithdrawalAddress,
} from '@frontend/zweb-internal-handlers';
import { ZWEB_ERROR_TYPE } from '../../../../core/constants';
import { getFirstZwebError } from '../../../../core/utils';
import { useOneFundingDepHooks } from '../../../context';
import type { OneFundingMachineEvent } from '../../../context/events';
import {
  type FundingTracking,
  useFundingTrackingWithDefaultProps,
  useOneFundingSend,
} from '../../shared';
import type { AddressFormValues } from '../form/useWithdrawalAddressForm';
import { useTranslation } from '../texts';
import type {
  ApprovalRequest,
  CreateOrUpdateWithdrawalAddress,
} from './useCreateOrUpdateWithdrawalAddress';

const getErrorMessage = (error: unknown) =>
  typeof error === 'string' ? error : getFirstZwebError(error)?.msg;

/**
 * An error without a readable message is passed on whole, so the tracking call still gets
 * something to report.
 */
export const trackFailure = (tracking: FundingTracking, error: unknown) =>
  tracking.withdrawalAddAddressApiRequestFailed({ message: getErrorMessage(error) || error });

/**
 * The key is present with the value undefined, because a spread copies that over an earlier value,
 * while a missing key would leave the earlier one in place.
 */
const toEventData = (address: WithdrawalAddress) => ({
  address,
  flowSpecific: { StandardFiatWithdrawal: undefined },
});

export function submitWithdrawalAddressAndEmitMachineEvents(
  { name, ...fields }: AddressFormValues,
  tracking: FundingTracking,
  createOrUpdate: CreateOrUpdateWithdrawalAddress,
  machineActorRef: { send: (event: OneFundingMachineEvent) => void },
  onError?: (error: unknown) => void,
  requestExtras?: FundingSecondFactor,
  onApprovalRequestCreated?: (request: ApprovalRequest) => void,
): Promise<void> {
  // Both calls come before the request, so an attempt is counted even if no answer arrives.
  tracking.withdrawalAddAddressFormSubmitCtaSelected();
  tracking.withdrawalAddAddressApiRequestAttempted();
  const callbacks = {
    onSuccess(address: WithdrawalAddress) {
      tracking.withdrawalAddAddressApiRequestSucceeded();
      machineActorRef.send({ type: 'SUCCESS', data: toEventData(address) });
    },
    onEmailConfirmationRequired(address: WithdrawalAddress) {
      // Tracking counts a pending confirmation as a failed request, although the address is stored
      // and the flow goes on.
      trackFailure(tracking, ZWEB_ERROR_TYPE.ADDRESS_VERIFICATION_NEEDED);
      machineActorRef.send({ type: 'CONFIRM_EMAIL', data: toEventData(address) });
    },
    onApprovalRequestCreated,
    onError:
      onError ??
      ((error: unknown) => {
        trackFailure(tracking, error);
        machineActorRef.send({ type: 'ERROR', routeParams: { error } });
      }),
  };
  // A failed request ends in onError and leaves this promise fulfilled; it rejects only when a
  // callback itself throws.
  return createOrUpdate(name, fields, callbacks, requestExtras);
}

export function useErrorToast(): (error: unknown) => void {
  const { t } = useTranslation();
  const notify = useOneFundingDepHooks().useNotification();
  return (error) => {
    // The backend's own words are English.
    const refusal = isTooManyRequests(error)
      ? t('OneFunding.Addresses.TooMany')
      : getErrorMessage(error);
    notify({
      tone: 'negative',
      text: failureText(error, refusal || t('OneFunding.Fail.SomethingWentWrong')),
    });
  };
}

/** The form stays on screen with its values, unless the address has been deleted elsewhere. */
export function useWithdrawalAddressFormDefaultOnErrorCallback() {
  const tracking = useFundingTrackingWithDefaultProps();
  const showError = useErrorToast();
  const send = useOneFundingSend();
  return useLatestCallback((error: unknown) => {
    // These two run for a GoneError as well, so the user is told why the form closes.
    trackFailure(tracking, error);
    showError(error);
    if (error instanceof GoneError) send({ type: 'BACK' });
  });
}

/** Leads to the screen that says what an organization's request waits for. */
export function useApprovalRequestProcessing() {
  const send = useOneFundingSend();
  return {
    // Only 'pending_email' has a screen of its own; every other status leads to the one for
    // pending approval.
    onApprovalRequestCreated: ({ status }: ApprovalRequest) =>
      send({
        type: status === 'pending_email' ? 'CONFIRM_APPROVAL_REQUEST_EMAIL' : 'PENDING_APPROVAL',
      }),
  };
}
