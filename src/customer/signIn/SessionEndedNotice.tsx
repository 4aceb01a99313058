import { LogOut } from '@frontend/design-system-icons';
import { Layout, type LayoutProps, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useSelector } from 'react-redux';
import { hasSessionEndedSelector } from '../../base/preferences';
import { useTranslation } from './texts';

/** Tells a customer who did not ask for it why they are signed out. */
export function SessionEndedNotice(props: LayoutProps) {
  const { t } = useTranslation();
  if (!useSelector(hasSessionEndedSelector)) return null;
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
