/*
 * Tells the customer that something went wrong and offers another try, which is left wholly to the
 * caller's `retryFn`. The alert role lets screen readers announce it.
 */
import { isPro } from '@frontend/design-system-core';
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

/**
 * `retryFn` is called without arguments, so the press event never reaches it.
 */
export function CmsRetryView({ retryFn }: { retryFn: () => void }) {
  const { t } = useTranslation();
  return (
    <Layout
      accessibilityRole="alert"
      align="center"
      flex
      gap={3}
      justify="center"
      spacingVertical={9}
      testID="support-cms-retry"
    >
      <Text type="body1">{t('INAPP_SUPPORT_CENTER.COMMON.SOMETHING_WENT_WRONG')}</Text>
      <Button
        emphasis="high"
        onPress={() => retryFn()}
        size={isPro ? 'lg' : 'xxl'}
        text={t('INAPP_SUPPORT_CENTER.CMS.RETRY')}
        tone="warning"
      />
    </Layout>
  );
}
