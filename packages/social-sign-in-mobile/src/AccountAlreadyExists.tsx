/*
 * Tells the customer that an account already exists and offers signing in as the main action. It
 * does no sign-in or navigation itself: both ways out are callbacks of the parent. The provider
 * only selects the name that `PROVIDER_NAMES` puts into the text.
 */
import { Identity } from '@frontend/design-system-mobile-illustrations';
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { type IdentityProvider, MessageScreen, PROVIDER_NAMES } from '@frontend/security-mobile';
import { useTranslation } from './texts';

interface AccountAlreadyExistsProps {
  provider: IdentityProvider;
  handleClose: () => void;
  handleSignIn: () => void;
}

export function AccountAlreadyExists({
  provider,
  handleClose,
  handleSignIn,
}: AccountAlreadyExistsProps) {
  const { t } = useTranslation();
  return (
    <MessageScreen
      actions={<MainAction onPress={handleSignIn} text={t('ACCOUNT_ALREADY_EXISTS.SIGN_IN')} />}
      illustration={Identity}
      onClose={handleClose}
      testID="account-already-exists"
      text={t('ACCOUNT_ALREADY_EXISTS.TEXT', { provider: PROVIDER_NAMES[provider] })}
      title={t('ACCOUNT_ALREADY_EXISTS.TITLE')}
    />
  );
}
