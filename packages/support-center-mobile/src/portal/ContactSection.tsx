import { MessageEmpty } from '@frontend/design-system-icons';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { InAppSupportCenterRouteName } from '../routes';
import { useTranslation } from '../texts';
import { useContactSupport } from '../useContactSupport';
import { SupportContactCard } from './SupportContactCard';

export function ContactSection() {
  const { t } = useTranslation();
  const { loading, openMessaging, unreadMessageCount } = useContactSupport({
    screenName: InAppSupportCenterRouteName.SUPPORT_PORTAL_SCREEN,
  });
  return (
    <Layout gap={4}>
      <Text accessibilityRole="header" type="label2">
        {t('INAPP_SUPPORT_CENTER.COMMON.CONTACT_US')}
      </Text>
      <SupportContactCard
        description={t('INAPP_SUPPORT_CENTER.SUPPORT_PORTAL.CONTACT.SEND_MESSAGE_DESCRIPTION')}
        icon={MessageEmpty}
        isLoading={loading}
        onPress={() => openMessaging()}
        testID="support-contact-send-message"
        title={t('INAPP_SUPPORT_CENTER.COMMON.CHAT_WITH_US_SUBTITLE')}
        unreadCount={unreadMessageCount > 0 ? unreadMessageCount : undefined}
      />
    </Layout>
  );
}
