/*
 * Draws the app preferences screen: two entries for notifications and communication on top, and
 * the shared PreferenceMenus below. The top entries are given to AccountMenu as data, each with an
 * icon, a label and a function that navigates when it is opened. PreferenceMenus takes no props
 * and reads its own state, so this screen passes nothing down and holds no settings itself.
 */
import { Bell, Mail } from '@frontend/design-system-icons';
import { Layout, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { AccountMenu } from '../AccountMenu';
import { useTranslation } from '../texts';
import { PreferenceMenus } from './PreferenceMenus';

export function AppPreferencesScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      header={<Screen.NavBar title={t('PREFERENCES.TITLE')} onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="AppPreferencesScreen"
    >
      <Screen.ScrollView>
        <Layout gap={4} spacingVertical={3}>
          <AccountMenu
            entries={[
              {
                icon: Bell,
                label: t('NOTIFICATIONS_SETTINGS.HEADING'),
                open: () => navigation.navigate('NotificationsSettings'),
              },
              {
                icon: Mail,
                label: t('PREFERENCES.ITEMS.COMMUNICATION'),
                open: () => navigation.navigate('PreferenceCenter'),
              },
            ]}
          />
          <PreferenceMenus />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
