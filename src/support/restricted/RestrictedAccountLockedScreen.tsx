/*
 * Fills a modal that tells a customer their account is restricted and offers two ways on:
 * messaging support, or reading the same article the banner opens. The explanation scrolls while
 * both buttons stay in the screen's footer. Closing goes back in the root navigation.
 */
import { Shield } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useRootNavigation } from '../../navigation';
import { openRestrictionArticle } from './RestrictedAccountLockedBanner';
import { useTranslation } from './texts';

/**
 * The title uses the banner's text key, so a change to that text shows in both places, while the
 * body has a longer text of its own.
 */
export function RestrictedAccountLockedScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { openMessaging } = useContactSupport({ screenName: 'RestrictedAccountLocked' });
  return (
    <Screen
      footer={
        <Layout gap={3} spacing={5}>
          <Button
            onPress={() => openMessaging()}
            size="xxl"
            text={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT')}
          />
          <Button
            emphasis="none"
            onPress={openRestrictionArticle}
            size="xxl"
            text={t('INAPP_SUPPORT_CENTER.COMMON.LEARN_MORE')}
          />
        </Layout>
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      testID="RestrictedAccountLocked"
    >
      <Screen.ScrollView>
        <StateMessage
          body={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BODY')}
          illustration={Shield}
          size="screen"
          title={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.BANNER.TITLE')}
        />
      </Screen.ScrollView>
    </Screen>
  );
}
