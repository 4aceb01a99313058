/*
 * Shows how an iDEAL payment is going, from the bank's approval to its end. useIdealPayment starts
 * the payment as the screen opens, and its state is reduced here to one stage that picks the
 * texts, the spinner and the buttons. An unknown outcome gets a view of its own, which can check
 * again or open the history.
 */
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import {
  Body,
  InfoMessage,
  OtherMethodButton,
  useOneFundingScreenCommonCallbacks,
} from '../shared';
import { useTranslation } from './texts';
import { readIdealEnding, useIdealPayment } from './useIdealPayment';

export function useFiatDepositIdealConnectingScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Spinner, UnknownOutcome } = useOneFundingDepComponents();
  const { onBack, onClose, onHelp } = useOneFundingScreenCommonCallbacks();
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const { state, resume } = useIdealPayment();

  // Neither back nor retry is given here: the money may have moved, and starting over could pay
  // twice.
  if (state.status === 'unknown') {
    return {
      onClose,
      onHelp,
      bodyMiddleContent: (
        <UnknownOutcome
          onCheckAgain={() => resume()}
          onOpenHistory={() => navigateToExitPoint({ type: 'transactions' })}
          wasAccepted={state.wasAccepted}
        />
      ),
    };
  }

  // Stays undefined for a failure that has no text here. The stage then falls to 'waiting', while
  // useIdealPayment sends ERROR.
  const ending = state.status === 'failed' ? readIdealEnding(state.error) : undefined;
  const isApproved = state.status === 'confirming' || state.status === 'succeeded';
  const stage = ending ?? (isApproved ? 'checking' : 'waiting');
  // Back appears only with an ending, not while the payment runs. Retry is onBack as well, because
  // a payment begins only when this screen opens. 'unavailable' gets no retry, and 'refused' gets
  // both buttons.
  return {
    variant: 'centered-info',
    onBack: ending && onBack,
    onClose,
    onHelp,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'Ideal' }}
        text={t(`OneFunding.Ideal.${stage}.Text`)}
        title={t(`OneFunding.Ideal.${stage}.Title`)}
      >
        {!ending && <Spinner size="lg" />}
      </InfoMessage>
    ),
    bodyBottomContent: ending && (
      <>
        {ending !== 'unavailable' && (
          <Body.BottomButton onPress={onBack} text={t('COMMON.RETRY')} />
        )}
        {(ending === 'unavailable' || ending === 'refused') && <OtherMethodButton />}
      </>
    ),
  };
}
