/*
 * Gives an address form one save function, along with the notices and button props that go with
 * it. Saving first waits for the second factor where one is required, then submits, and sends a
 * failure to the error screen, to a field or to a toast. The user's rights and the step-up state
 * are read once here and drive the notices, the button and the device trust shortcut alike.
 * Passing `edited` turns creating into updating and relaxes some of the conditions.
 */
import { Lock } from '@frontend/design-system-icons';
import { readSecurityProblem } from '@frontend/security-mobile';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../../core/types';
import { useOneFundingDepComponents } from '../../../context';
import { useOrganizationUser } from '../../../data/account/useOrganizationUser';
import { isUserPromptedTfaButDismissed } from '../../../data/account/useTfaPromptHelper';
import { useFundingTrackingWithDefaultProps, useOneFundingSend } from '../../shared';
import { type AddressFormValues, hasSameDetails } from '../form/useWithdrawalAddressForm';
import { useTranslation } from '../texts';
import { StepUpTfaNotConfiguredNotification, useWithdrawalAddressStepUpTfa } from './stepUpTfa';
import {
  submitWithdrawalAddressAndEmitMachineEvents,
  trackFailure,
  useApprovalRequestProcessing,
  useWithdrawalAddressFormDefaultOnErrorCallback,
} from './submitWithdrawalAddress';
import { useCreateOrUpdateWithdrawalAddress } from './useCreateOrUpdateWithdrawalAddress';

/** What stands between every address form and the backend: the rights and the step-up. */
export function useAddressSaving(sdkMethod?: FundingSDKMethod, edited?: FundingSDKAddress) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const tracking = useFundingTrackingWithDefaultProps();
  const createOrUpdate = useCreateOrUpdateWithdrawalAddress(sdkMethod, edited);
  const onError = useWithdrawalAddressFormDefaultOnErrorCallback();
  const { onApprovalRequestCreated } = useApprovalRequestProcessing();
  const { canStart, isOrgUser, canAutoExecute } = useOrganizationUser('withdrawal_address');
  const { StepUpTfaPrompt, ...stepUp } = useWithdrawalAddressStepUpTfa({ sdkMethod });
  // Without a second factor set up, only adding is blocked; a saved address can still be opened
  // and changed.
  const lacksSecondFactor = stepUp.isStepUpTfaRequiredButNotConfigured && !edited;

  /** `showRefusal` says whether it has shown the error at a field. */
  async function save(values: AddressFormValues, showRefusal: (error: unknown) => boolean) {
    // A new name sends no money anywhere new.
    const isRenaming = edited && hasSameDetails(edited, values);
    // For a rename the answer stays undefined, so the three second-factor values below are
    // undefined too. Changed details of a saved account still go through the prompt.
    const answer = isRenaming ? undefined : await stepUp.waitStepUpTfaIfRequired();
    // Dismissing the prompt ends the save quietly: nothing is sent or tracked, and the form stays
    // as it was.
    if (answer && isUserPromptedTfaButDismissed(answer)) return;
    const { otp, otp_id, step_up } = answer ?? {};
    await submitWithdrawalAddressAndEmitMachineEvents(
      values,
      tracking,
      createOrUpdate,
      { send },
      (error) => {
        // The order counts. A lock goes to the error screen before any field can claim the error.
        // An error shown at a field needs only tracking, and onError does its own tracking besides
        // the toast.
        if (readSecurityProblem(error) === 'locked')
          send({ type: 'ERROR', routeParams: { error } });
        else if (showRefusal(error)) trackFailure(tracking, error);
        else onError(error);
      },
      { otp, otp_id, step_up },
      onApprovalRequestCreated,
    );
  }

  // An organization member who can't execute alone gets 'Request approval' when adding, but 'Save'
  // when editing.
  const needsApproval = isOrgUser && !canAutoExecute && !edited;
  return {
    save: (...args: Parameters<typeof save>) => save(...args).catch(onError),
    onError,
    /** Then the device's trust decides nothing. */
    isVouchedForOtherwise: stepUp.isStepUpTfaRequired || needsApproval,
    notices: (
      <>
        {lacksSecondFactor && <StepUpTfaNotConfiguredNotification />}
        {!canStart && (
          <Notification text={t('OneFunding.ApprovalRequest.NotAllowed')} tone="warning" />
        )}
        <StepUpTfaPrompt />
      </>
    ),
    buttonProps: {
      text: t(needsApproval ? 'OneFunding.ApprovalRequest.Submit' : 'OneFunding.Addresses.Save'),
      iconStart: stepUp.isStepUpTfaRequired && !edited ? Lock : undefined,
      disabled: !sdkMethod || !canStart || lacksSecondFactor,
    },
  };
}
