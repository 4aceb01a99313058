/*
 * Tells a customer that the verification link has expired, with a button back to sign-in. Closing
 * and going back are separate callbacks, so the caller decides where both lead.
 */
import { isPay } from '@frontend/design-system-core';
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { WARNING_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';

interface VerifyDeviceLinkExpiredProps {
  onPressClose: () => void;
  onPressBackToSignIn: () => void;
  translations: { title: string; text: string; backToSignInButtonText: string };
}

/**
 * An undefined maxIllustrationSize leaves the size to MessageScreen; the limit of 160 applies when
 * isPay is set.
 */
export const VerifyDeviceLinkExpired = ({
  onPressClose,
  onPressBackToSignIn,
  translations: { title, text, backToSignInButtonText },
}: VerifyDeviceLinkExpiredProps) => (
  <MessageScreen
    actions={<MainAction onPress={onPressBackToSignIn} text={backToSignInButtonText} />}
    illustration={WARNING_ILLUSTRATION}
    maxIllustrationSize={isPay ? 160 : undefined}
    onClose={onPressClose}
    testID="verify-device-link-expired"
    text={text}
    title={title}
  />
);
