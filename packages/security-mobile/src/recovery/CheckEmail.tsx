/*
 * Sends the customer to their inbox after an e-mail was requested. The main action depends on the
 * platform: openEmailApp is a function in the native build and undefined on the web, where the
 * button closes the screen instead.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Documents } from '@frontend/design-system-mobile-illustrations';
import { MainAction, Notification } from '@frontend/design-system-ui-kit-mobile';
import { openEmailApp } from '../openEmailApp';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from '../texts';

interface CheckEmailProps {
  onClose: () => void;
  translations: { title: string; subtitle: string; notification?: string; buttonText: string };
}

export function CheckEmail({ onClose, translations }: CheckEmailProps) {
  const { t } = useTranslation();
  // The caller's buttonText is used only where an e-mail app can be opened. Without a notification
  // the screen shows just its title and subtitle.
  const { title, subtitle, notification, buttonText } = translations;
  return (
    <MessageScreen
      actions={
        openEmailApp ? (
          <MainAction onPress={openEmailApp} text={buttonText} />
        ) : (
          <MainAction onPress={onClose} text={t('SIGN_IN.CHECK_EMAIL.DONE')} />
        )
      }
      illustration={Documents}
      onClose={onClose}
      testID="check-email"
      text={subtitle}
      title={title}
    >
      {notification && <Notification icon={InfoCircle} text={notification} tone="info" />}
    </MessageScreen>
  );
}
