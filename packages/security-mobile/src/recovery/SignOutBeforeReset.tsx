/*
 * Asks the customer to sign out before a password reset can go on. The component keeps no state:
 * the caller ends the session in `onSignOut` and reports progress through `isSigningOut`, which
 * puts the button in its loading state. `onClose` is the way out that leaves the session alone.
 */
import { Security } from '@frontend/design-system-mobile-illustrations';
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from '../texts';

interface SignOutBeforeResetProps {
  isSigningOut: boolean;
  onSignOut: () => void;
  onClose: () => void;
}

/** Anyone can send a link, so a link alone must not end a session. */
export function SignOutBeforeReset({ isSigningOut, onSignOut, onClose }: SignOutBeforeResetProps) {
  const { t } = useTranslation();
  return (
    <MessageScreen
      actions={
        <MainAction
          loading={isSigningOut}
          onPress={onSignOut}
          text={t('NEW_PASSWORD.SIGN_OUT.BUTTON_TEXT')}
        />
      }
      illustration={Security}
      onClose={onClose}
      testID="sign-out-before-reset"
      text={t('NEW_PASSWORD.SIGN_OUT.TEXT')}
      title={t('NEW_PASSWORD.SIGN_OUT.TITLE')}
    />
  );
}
