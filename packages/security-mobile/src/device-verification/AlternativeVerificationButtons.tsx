import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import {
  type CompleteVerification,
  deviceVerificationFlowManager,
} from './deviceVerificationFlowManager';
import { useTranslation } from './texts';

interface AlternativeVerificationButtonsProps {
  completeVerification: CompleteVerification;
  navigateToInfoBottomSheet: () => void;
  manualVerificationButtonText: string;
  disabled?: boolean;
  /** Off where the backend offers no manual review. */
  canVerifyManually?: boolean;
}

/** The caller's own ways out, or else the manual review. */
export function AlternativeVerificationButtons({
  completeVerification,
  navigateToInfoBottomSheet,
  manualVerificationButtonText,
  disabled,
  canVerifyManually = true,
}: AlternativeVerificationButtonsProps) {
  const { t } = useTranslation();
  // Held, so that the buttons don't change while the completed screen slides away.
  const [methods] = useState(deviceVerificationFlowManager.alternativeVerificationMethods);
  const buttons = methods.map((method) =>
    'onPress' in method
      ? { text: method.label, onPress: () => method.onPress(completeVerification) }
      : {
          text: t('TRUSTED_DEVICES.PERSONA_FAILURE.EMAIL_FALLBACK_BUTTON'),
          onPress: () => completeVerification({ type: 'FundingFlowEmailFallback' }),
        },
  );
  const manual = { text: manualVerificationButtonText, onPress: () => navigateToInfoBottomSheet() };
  return (buttons.length === 0 && canVerifyManually ? [manual] : buttons).map((button) => (
    <MainAction
      key={button.text}
      {...button}
      disabled={disabled}
      emphasis="medium"
      tone="neutral"
    />
  ));
}
