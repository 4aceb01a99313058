/*
 * Shows the two ends of a password reset, a link that no longer works and a password that was
 * changed, both as a `MessageScreen` with one button. The texts and the ways out come from the
 * caller. Only the success screen touches shared state: it clears the reset that is kept in the
 * sign-in reset context.
 */
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { useEffect } from 'react';
import { SUCCESS_ILLUSTRATION, WARNING_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';
import { useSignInReset } from './SignInResetContext';

interface OutcomeProps {
  onClose: () => void;
  translations: { title: string; subtitle: string; buttonText: string };
}

export const CreateNewPasswordInvalidLink = ({
  onClose,
  onForgetPasswordPress,
  translations: { title, subtitle, buttonText },
}: OutcomeProps & { onForgetPasswordPress: () => void }) => (
  <MessageScreen
    actions={<MainAction onPress={onForgetPasswordPress} text={buttonText} />}
    illustration={WARNING_ILLUSTRATION}
    onClose={onClose}
    testID="create-new-password-invalid-link"
    text={subtitle}
    title={title}
  />
);

export function CreateNewPasswordSuccess({
  onClose,
  onPressSignIn,
  translations: { title, subtitle, buttonText },
}: OutcomeProps & { onPressSignIn: () => void }) {
  const { setPasswordResetContext } = useSignInReset();
  // Runs after the first render. From then on `useResetPassword` finds no reset to send, and its
  // `send` throws.
  useEffect(() => setPasswordResetContext(null), [setPasswordResetContext]);
  return (
    <MessageScreen
      actions={<MainAction onPress={onPressSignIn} text={buttonText} />}
      illustration={SUCCESS_ILLUSTRATION}
      onClose={onClose}
      testID="create-new-password-success"
      text={subtitle}
      title={title}
    />
  );
}
