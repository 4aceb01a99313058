/*
 * Shows the start title, a line that depends on whether the customer is signed in, and a notice
 * when the app is offline. Both states come from the store, so the texts follow it.
 */
import { appConnectionStatusSelector } from '@frontend/app-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';

export function StartScreen() {
  const { t } = useTranslation();
  // Only DISCONNECTED counts; under another status the notice stays away.
  const isOffline = useSelector(appConnectionStatusSelector) === 'DISCONNECTED';
  const isSignedIn = useSelector(isAuthenticatedSelector);
  return (
    <Layout flex justify="center" spacingHorizontal={6} gap={3}>
      <Text type="editorial3">{t('START.TITLE')}</Text>
      <Text tone="neutral">{t(isSignedIn ? 'START.SIGNED_IN' : 'START.SIGNED_OUT')}</Text>
      {isOffline && (
        <Layout spacingTop={5} gap={2} accessibilityRole="alert">
          <Text type="label1" tone="negative">
            {t('START.OFFLINE.TITLE')}
          </Text>
          <Text tone="neutral">{t('START.OFFLINE.BODY')}</Text>
        </Layout>
      )}
    </Layout>
  );
}
