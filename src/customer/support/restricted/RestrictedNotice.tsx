/*
 * Lays out the notice shared by the two restricted screens: an illustration with title and body
 * that scrolls, and a footer with two buttons that stays in place. Contact with support is built
 * in and the same for both, while the caller supplies the texts and the second button.
 */
import { Warning } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useContactSupport } from '@frontend/support-center-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';

/**
 * The name does double duty: it is the test ID and the screen name given to support, so a new
 * notice has to be added to this union first.
 */
interface RestrictedNoticeProps {
  /** Its route, by which support learns where the customer came from. */
  name: 'RestrictedAccountLocked' | 'RestrictedAccountLockedCrypto';
  title: string;
  body: string;
  /**
   * Spread onto the second button, so its keys have to be named as that button's props are.
   */
  more: { text: string; onPress: () => void };
}

/** Covers the screen: what is restricted, and the way to a person. */
export function RestrictedNotice({ name, title, body, more }: RestrictedNoticeProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // `loading` goes to the contact button, to show there that messaging is being opened; the second
  // button and the close button don't depend on it.
  const { openMessaging, loading } = useContactSupport({ screenName: name });
  return (
    <Screen
      footer={
        <Layout gap={3} spacing={5}>
          <Button
            loading={loading}
            onPress={() => openMessaging()}
            size="xxl"
            text={t('INAPP_SUPPORT_CENTER.RESTRICTED_ACCOUNT.LOCKED.CONTACT')}
          />
          <Button emphasis="none" {...more} size="xxl" />
        </Layout>
      }
      header={<Screen.NavBar onClose={navigation.goBack} />}
      scrollable
      testID={name}
    >
      <Screen.ScrollView>
        <StateMessage body={body} illustration={Warning} size="screen" title={title} />
      </Screen.ScrollView>
    </Screen>
  );
}
