import { isPay, isPro } from '@frontend/design-system-core';
import { MessageEmpty } from '@frontend/design-system-icons';
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { type ContactSupportParams, useContactSupport } from '../useContactSupport';
import { UnreadCountBadge } from './UnreadCountBadge';

const otherSides = isPro ? 2 : 6;

interface UnreadSupportNotificationProps {
  contactSupportParams: ContactSupportParams;
  testID?: string;
}

/** The desk has written: one tap opens the conversation. */
export function UnreadSupportNotification({
  contactSupportParams,
  testID,
}: UnreadSupportNotificationProps) {
  const { t } = useTranslation();
  const {
    isAvailable,
    openMessaging,
    unreadMessageCount: count,
  } = useContactSupport(contactSupportParams);
  if (!isAvailable || count <= 0) return null;
  return (
    <Layout spacingHorizontal={isPay ? 0 : otherSides} spacingVertical={2}>
      <Notification
        addon={<UnreadCountBadge count={count} size="md" />}
        direction="inline"
        icon={MessageEmpty}
        onPress={() => openMessaging()}
        size="sm"
        testID={testID}
        title={t('INAPP_SUPPORT_CENTER.ACTIVE_CHAT_UNREAD', { count })}
        tone="primary"
      />
    </Layout>
  );
}
