import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import { useTranslation } from './texts';
import { type ConfirmationSettings, useConfirmationScreenBase } from './useConfirmationScreenBase';
import type { FundingSubmit } from './useFundingSubmit';

export interface Confirmation extends Omit<ConfirmationSettings, 'isSubmitting'> {
  /** What `useFundingSubmit` gave. */
  submission: FundingSubmit;
  /** Takes the overview's place while the customer has something else to do. */
  step?: OneFundingScreenProps;
}

/** What every screen that sends needs: `prompt` and `checking` within it, and `orUnknown` around it. */
export function useSubmissionProgress({ TfaPrompt, state, checkAgain }: FundingSubmit) {
  const { t } = useTranslation();
  const { Text, UnknownOutcome } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  return {
    prompt: <TfaPrompt />,
    checking: state.status === 'confirming' && (
      <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body2">
        {t('OneFunding.Confirmation.Checking')}
      </Text>
    ),
    orUnknown: (screen: OneFundingScreenProps): OneFundingScreenProps =>
      state.status === 'unknown'
        ? {
            onClose: screen.onClose,
            onHelp: screen.onHelp,
            bodyMiddleContent: (
              <UnknownOutcome
                onCheckAgain={checkAgain}
                onOpenHistory={() => navigateToExitPoint({ type: 'transactions' })}
                wasAccepted={state.wasAccepted}
              />
            ),
          }
        : screen,
  };
}

function useSubmittingScreen(confirmation: Confirmation): OneFundingScreenProps {
  const { submission, extraContent, notice } = confirmation;
  const { isSubmitting } = submission;
  const { prompt, checking, orUnknown } = useSubmissionProgress(submission);
  const screen = useConfirmationScreenBase({
    ...confirmation,
    isSubmitting,
    notice: isSubmitting ? checking : notice,
    extraContent: (
      <>
        {extraContent}
        {prompt}
      </>
    ),
  });
  return confirmation.step ?? orUnknown(screen);
}

/** A method's confirmation: with the prompt for a second factor, the wait and the unknown outcome. */
export const createConfirmationScreen = (useConfirmation: () => Confirmation) =>
  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its chunk loads
  function useConfirmationScreen(): OneFundingScreenProps {
    'use no memo';
    return useSubmittingScreen(useConfirmation());
  };
