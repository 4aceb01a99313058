/*
 * Lays out the notification settings: the push switch in one container and the price alerts in
 * another. The push row and the volatility row both take their state and their action from
 * usePushSwitch, so they show the same permission and move together. The row for custom alerts has
 * no switch, just a badge, and depends on the sign-in and the permission for its look.
 */
import { Activity, Bell, LineChartAxis } from '@frontend/design-system-icons';
import { Container, Layout, ListItem, Screen } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { isNotificationsEnabled } from '@frontend/notifications';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { ContainerHeader } from '../../../components/ContainerHeader';
import { useIsVolatilityAlertsEnabled } from '../../../markets/priceAlerts';

import { useTranslation } from '../texts';
import { ListItemWithSwitch } from './ListItemWithSwitch';
import { usePushSwitch } from './usePushSwitch';

/**
 * The spread supplies selected, skeleton and onChange; the icon and the text are all that this row
 * adds.
 */
function PushNotificationsListItem() {
  const { t } = useTranslation();
  return (
    <ListItemWithSwitch {...usePushSwitch()} icon={Bell} text={t('NOTIFICATIONS_SETTINGS.PUSH')} />
  );
}

/** These alerts have no setting of their own: they arrive whenever push notifications do. */
function VolatilityAlertsListItem() {
  const { t } = useTranslation();
  // Called before the early return below, because React needs the same hooks in the same order on
  // each render.
  const push = usePushSwitch();
  if (!useIsVolatilityAlertsEnabled()) return null;
  const text = t('NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.VOLATILITY');
  // Pressing this switch acts on the permission for all push notifications, not just on these
  // alerts.
  return <ListItemWithSwitch {...push} icon={Activity} text={text} />;
}

/**
 * Shown as disabled until the customer is signed in and notifications are enabled; either one
 * missing is enough.
 */
function CustomAlertsListItem() {
  const { t } = useTranslation();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isEnabled = useSelector(isNotificationsEnabled);
  return (
    <ListItem
      disabled={!isAuthenticated || !isEnabled}
      icon={<ListItem.CircleIcon icon={LineChartAxis} tone="neutral" />}
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel wrap>
          {t('NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_HEADING')}
        </ListItem.LeftPrimaryLabel>
        <ListItem.SecondaryLabel wrap>
          {t('NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.CUSTOM_ALERTS_DESCRIPTION')}
        </ListItem.SecondaryLabel>
      </ListItem.Left>
      <ListItem.Right>
        <ListItem.RightBadge
          text={t('NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.COMING_SOON')}
          tone="primary"
        />
      </ListItem.Right>
    </ListItem>
  );
}

/**
 * The heading stays even when the volatility row renders nothing, since the custom alerts row is
 * always there.
 */
function PriceAlertsSection() {
  const { t } = useTranslation();
  return (
    <>
      <ContainerHeader
        spacingHorizontal={0}
        text={t('NOTIFICATIONS_SETTINGS.PRICE_ALERTS_SECTION.HEADING')}
      />
      <VolatilityAlertsListItem />
      <CustomAlertsListItem />
    </>
  );
}

/**
 * Needs the navigation for its back button, and leaves the permission state to the rows, each of
 * which reads it for itself.
 */
export function NotificationsSettingsView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      header={
        <Screen.NavBar title={t('NOTIFICATIONS_SETTINGS.HEADING')} onBack={navigation.goBack} />
      }
      spacingHorizontal={5}
      testID="NotificationsSettingsView"
    >
      <Screen.ScrollView>
        <Layout gap={5} spacingTop={5}>
          <Container horizontalPaddingSize="md" verticalPaddingSize="none">
            <PushNotificationsListItem />
          </Container>
          <Container horizontalPaddingSize="md" verticalPaddingSize="none">
            <PriceAlertsSection />
          </Container>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
