/*
 * Offers the ways on after a failed identity check: another try, a passkey or a manual review. It
 * reuses the choices of the first screen under other button texts, and passes uboId along so that
 * a new try is for the same owner. Closing completes the verification as cancelled.
 */
import { WARNING_ILLUSTRATION } from '../screens/illustrations';
import { CANCELLED } from './deviceVerificationFlowManager';
import { useVerificationCompletion } from './useVerificationCompletion';
import { type ChoiceNotices, VerificationChoices } from './VerificationChoices';
import { VerificationScreen } from './VerificationScreen';
import type { HeaderTranslations } from './VerifyDeviceHeader';

interface VerifyDevicePersonaFailureProps {
  navigateToVerifyDeviceValidation: () => void;
  navigateToInfoBottomSheet: () => void;
  onClose: () => void;
  /** The owner who tries again, of a company's account. */
  uboId?: string;
  translations: HeaderTranslations &
    ChoiceNotices & {
      verificationFailure: {
        title: string;
        body: string;
        tryAgainButtonText: string;
        orText: string;
        passkeyButtonText: string;
        manualVerificationButtonText: string;
      };
    };
}

/**
 * A further failure would lead to the screen that is already showing, so its route does nothing.
 */
const stayHere = () => {};

/**
 * What is left in choices is the two routes and uboId, which go to VerificationChoices unchanged.
 */
export function VerifyDevicePersonaFailure({
  onClose,
  translations,
  ...choices
}: VerifyDevicePersonaFailureProps) {
  const { completeVerification } = useVerificationCompletion({ onClose });
  // The failure texts are nested, whereas the header's labels and the choices' notices sit on
  // translations itself, which is why both are passed below.
  const texts = translations.verificationFailure;
  return (
    <VerificationScreen
      actions={
        <VerificationChoices
          {...choices}
          completeVerification={completeVerification}
          navigateToVerifyDevicePersonaFailure={stayHere}
          notices={translations}
          texts={{
            identity: texts.tryAgainButtonText,
            or: texts.orText,
            passkey: texts.passkeyButtonText,
            manual: texts.manualVerificationButtonText,
          }}
        />
      }
      illustration={WARNING_ILLUSTRATION}
      onClose={() => completeVerification(CANCELLED)}
      testID="verify-device-persona-failure"
      text={texts.body}
      title={texts.title}
      translations={translations}
    />
  );
}
