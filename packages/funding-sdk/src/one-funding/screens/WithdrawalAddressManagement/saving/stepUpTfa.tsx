/*
 * Decides whether saving an address for this method needs a second factor, and supplies the prompt
 * for it. The method's verification setting starts everything: only if it is "step-up-tfa" are the
 * customer's two-factor methods fetched, the prompt rendered and the wait a real one. The
 * notification is for customers who would need the prompt but have no two-factor method set up.
 */
import { selectResult } from '@frontend/zweb-internal-handlers';
import { type ComponentType, useMemo } from 'react';
import {
  TfaPromptHelperContext,
  type TfaPromptResult,
  TfaPromptResultStatus,
} from '../../../../core/kit';
import type { FundingSDKMethod } from '../../../../core/types';
import { v1Helpers } from '../../../../core/utils';
import { useListTwoFactorConfigurations } from '../../../../operations';
import { requestOptions } from '../../../../requestOptions';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../../context';
import { useTfaPromptHelper } from '../../../data/account/useTfaPromptHelper';
import { useTranslation } from '../texts';

export interface StepUpTfaState {
  isStepUpTfaRequired: boolean;
  /** False until the customer's two-factor methods are known. */
  isStepUpTfaRequiredButNotConfigured: boolean;
  /**
   * Stays false where no two-factor method is configured, so that the form doesn't seem busy with
   * a prompt that can't be answered.
   */
  isStepUpTfaLoading: boolean;
  StepUpTfaPrompt: ComponentType;
  waitStepUpTfaIfRequired(): Promise<TfaPromptResult>;
}

/** The form renders `StepUpTfaPrompt`, and awaits `waitStepUpTfaIfRequired` before it sends. */
export function useWithdrawalAddressStepUpTfa({
  sdkMethod,
}: {
  sdkMethod?: FundingSDKMethod;
}): StepUpTfaState {
  'use no memo';
  // No method yet counts as not required, so the result can change once one is selected.
  const isStepUpTfaRequired =
    sdkMethod !== undefined &&
    v1Helpers.getAddressVerificationMethod(sdkMethod.models.method) === 'step-up-tfa';
  // `enabled` spares the request for methods that don't need the prompt.
  const { data: configurations } = useListTwoFactorConfigurations({
    params: { options: requestOptions },
    options: { enabled: isStepUpTfaRequired, select: (answer) => selectResult(answer)?.main },
  });
  const { TfaPrompt, waitForTfaPrompt, isWaitingForTfa } = useTfaPromptHelper(
    TfaPromptHelperContext.WithdrawalAddress,
  );
  // React tells components apart by identity: a new function on each render would unmount the
  // prompt and lose what was typed into it. The memo changes the component only when the
  // requirement or `TfaPrompt` itself changes.
  const StepUpTfaPrompt = useMemo(
    () =>
      Object.assign(() => (isStepUpTfaRequired ? <TfaPrompt /> : null), {
        displayName: 'StepUpTfaPrompt',
      }),
    [isStepUpTfaRequired, TfaPrompt],
  );

  // While the list is loading, or if it couldn't be read, `configurations` is `undefined` and the
  // comparison fails, so the warning needs a list that is known to be empty.
  const isStepUpTfaRequiredButNotConfigured = isStepUpTfaRequired && configurations?.length === 0;
  return {
    isStepUpTfaRequired,
    isStepUpTfaRequiredButNotConfigured,
    isStepUpTfaLoading:
      isStepUpTfaRequired && !isStepUpTfaRequiredButNotConfigured && isWaitingForTfa,
    StepUpTfaPrompt,
    // Where no prompt is needed, this resolves at once with `NotRequired`, so the form can await
    // it in every case and then look at the status.
    waitStepUpTfaIfRequired: async () =>
      isStepUpTfaRequired ? waitForTfaPrompt() : { status: TfaPromptResultStatus.NotRequired },
  };
}

/**
 * Checks nothing itself; whoever renders it has to look at `isStepUpTfaRequiredButNotConfigured`
 * first.
 */
export function StepUpTfaNotConfiguredNotification() {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('OneFunding.StepUpTfa.GoToSecuritySettings'),
          emphasis: 'high',
          size: 'xs',
          onPress: () => navigateToExitPoint({ type: 'twoFactorSetup' }),
        },
      ]}
      direction="stacked"
      size="md"
      text={t('OneFunding.StepUpTfa.NotConfiguredText')}
      title={t('OneFunding.StepUpTfa.NotConfiguredTitle')}
      tone="warning"
    />
  );
}
