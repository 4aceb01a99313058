import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../data/context';
import { useTranslation } from './texts';
import { type ConfirmationSettings, useConfirmationScreenBase } from './useConfirmationScreenBase';
import type { FundingSubmit } from './useFundingSubmit';

export interface Confirmation extends Omit<ConfirmationSettings, 'isSubmitting'> {
  /** What `useFundingSubmit` gave. */
  submission: FundingSubmit;
  /** Takes the overview's place while the customer has something else to do. */
  step?: OneFundingScreenProps;
}

function useSubmittingScreen(confirmation: Confirmation): OneFundingScreenProps {
  const { submission, extraContent, notice } = confirmation;
  const { TfaPrompt, state, isSubmitting, checkAgain } = submission;
  const { t } = useTranslation();
  const { Text, UnknownOutcome } = useOneFundingDepComponents();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const checking = state.status === 'confirming' && (
    <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body2">
      {t('OneFunding.Confirmation.Checking')}
    </Text>
  );
  const screen = useConfirmationScreenBase({
    ...confirmation,
    isSubmitting,
    notice: isSubmitting ? checking : notice,
    extraContent: (
      <>
        {extraContent}
        <TfaPrompt />
      </>
    ),
  });
  if (confirmation.step) return confirmation.step;
  if (state.status !== 'unknown') return screen;
  return {
    onClose: screen.onClose,
    onHelp: screen.onHelp,
    bodyMiddleContent: (
      <UnknownOutcome
        onCheckAgain={checkAgain}
        onOpenHistory={() => navigateToExitPoint({ type: 'transactions' })}
        wasAccepted={state.wasAccepted}
      />
    ),
  };
}

/** A method's confirmation: with the prompt for a second factor, the wait and the unknown outcome. */
export const createConfirmationScreen = (useConfirmation: () => Confirmation) =>
  // biome-ignore lint/correctness/noComponentHookFactories: made once, as its chunk loads
  function useConfirmationScreen(): OneFundingScreenProps {
    'use no memo';
    return useSubmittingScreen(useConfirmation());
  };
