/*
 * Shows a warning on the sign-in side while the stored `hasLostSession` flag is set, and draws
 * nothing otherwise.
 */
import { LogOut } from '@frontend/design-system-icons';
import { Layout, type LayoutProps, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useStoredValue } from '@frontend/storage';
import { hasLostSession } from '../../base/appLoading';
import { useTranslation } from './texts';

/** Tells a customer who did not ask for it why they are signed out. */
export function SessionEndedNotice(props: LayoutProps) {
  const { t } = useTranslation();
  const [isShown] = useStoredValue(hasLostSession);
  // The caller's layout props go down with the notice, so no empty spaced box stays behind when it
  // is hidden.
  if (!isShown) return null;
  return (
    <Layout {...props} accessibilityRole="alert">
      <Notification
        icon={LogOut}
        text={t('SESSION_ENDED.BODY')}
        title={t('SESSION_ENDED.TITLE')}
        tone="warning"
      />
    </Layout>
  );
}
