/*
 * Lets the customer declare that an address is theirs, by a checkbox and a confirmation.
 * Confirming a private wallet asks for a two-factor code first, while a hosted address is
 * submitted without one. The answer goes to useProofOutcome, which leads on or notifies, but a
 * refused code brings the prompt back instead.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { type OneFundingScreenProps, TfaPromptHelperContext } from '../../../core/kit';
import { useIsFocused, useOneFundingDepComponents, useOneFundingRouteParams } from '../../context';
import {
  isUserPromptedTfaButDismissed,
  useTfaPromptHelper,
} from '../../data/account/useTfaPromptHelper';
import { useFundingSDKTravelRuleEligibility } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { type CodeProblem, readCodeProblem } from '../shared/readCodeProblem';
import { useTranslation } from './texts';
import { Question, useProofOutcome, useSubmitTravelRuleSelfAttestation } from './verification';

export function useTravelRuleSelfAttestationScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Card, Checkbox, Layout } = useOneFundingDepComponents();
  // Without a classification in the route the stricter case applies: a private wallet, which needs
  // the code.
  const { addressClassification: classification = 'private' } = useOneFundingRouteParams();
  const address = useFundingSDKTravelRuleEligibility(useIsFocused())?.addressToVerify;
  const { TfaPrompt, waitForTfaPrompt } = useTfaPromptHelper(TfaPromptHelperContext.TravelRule);
  const { mutateAsync: attest } = useSubmitTravelRuleSelfAttestation();
  const { onAnswer, onError } = useProofOutcome();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [isDeclared, setIsDeclared] = useState(false);

  // Calls itself after a refused code, passing the problem on to the next prompt. That inner call
  // doesn't go through withMutex, so the whole series of attempts runs under the one lock taken by
  // the button.
  async function confirm(problem?: CodeProblem): Promise<void> {
    if (!address) return;
    const code = classification === 'private' ? await waitForTfaPrompt(problem) : undefined;
    // Dismissing the prompt is a choice and not a failure, so it ends quietly with the declaration
    // still ticked.
    if (code && isUserPromptedTfaButDismissed(code)) return;
    await attest({ address, classification, otp: code?.otp, otp_id: code?.otp_id }).then(
      onAnswer,
      (error) => {
        // Asking again makes sense only if a code was sent and the error is about that code. Other
        // errors go to onError and end the attempt.
        const refused = readCodeProblem(error);
        return code?.otp && refused ? confirm(refused) : onError(error);
      },
    );
  }

  return {
    ...useOneFundingScreenCommonCallbacks(),
    hasInputs: false,
    title: t('OneFunding.TravelRule.Common.OwnershipVerification'),
    bodyMiddleContent: (
      <Layout gap={6}>
        <Question address={address} title={t('OneFunding.TravelRule.SelfAttestation.Title')} />
        <Card>
          <Checkbox
            selected={isDeclared}
            label={t(`OneFunding.TravelRule.SelfAttestation.${classification}`)}
            onChange={() => setIsDeclared(!isDeclared)}
          />
        </Card>
        <TfaPrompt />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        disabled={!isDeclared || !address}
        loading={isExecuting}
        onPress={() => void withMutex(() => confirm()).catch(onError)}
        text={t('OneFunding.TravelRule.SelfAttestation.Confirm')}
      />
    ),
  };
}
