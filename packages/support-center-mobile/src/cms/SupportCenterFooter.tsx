/*
 * Asks whether more help is needed and offers a button that opens messaging with support. The
 * caller's `options` say which screen and article the customer comes from, and go unchanged to the
 * contact hook.
 */
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';
import { type ContactSupportParams, useContactSupport } from '../useContactSupport';

/** For whom the article has not helped. */
export function SupportCenterFooter({ options }: { options: ContactSupportParams }) {
  const { t } = useTranslation();
  // The hook owns the loading state, which the button shows while it lasts.
  const { loading, openMessaging } = useContactSupport(options);
  return (
    <Layout align="center" gap={3} spacing={5}>
      <Text tone="neutral" type="body2">
        {t('INAPP_SUPPORT_CENTER.FOOTER.QUESTION')}
      </Text>
      <Button
        alignSelf="stretch"
        emphasis="medium"
        loading={loading}
        onPress={() => openMessaging()}
        size="xl"
        text={t('COMMON.CONTACT_SUPPORT')}
      />
    </Layout>
  );
}
