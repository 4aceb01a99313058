/*
 * Draws the account page: who the customer is, the launchpad checklist, rows that lead to other
 * screens, and the app's version, with the sign-out button in the footer. The identity comes from
 * the account settings in the redux store, and the labels from the account's texts. Rows hold no
 * state and change nothing themselves; a press navigates by route name through the root
 * navigation. Appearance is the exception, as its control sits directly on the page.
 */
import {
  Bell,
  BellPlus,
  CalendarClock,
  CreditCard,
  FileText,
  Globe,
  LogOut,
  Shield,
  ThemeAuto,
  UserCross,
  Users,
} from '@frontend/design-system-icons';
import {
  Button,
  Container,
  ErrorBoundary,
  Layout,
  ListItem,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { appConfig } from '../config';
import { LaunchpadChecklist } from '../home/launchpad/LaunchpadChecklist';
import { useRootNavigation } from '../navigation';
import { AccountListItem } from './AccountListItem';
import { AppearanceControl } from './AppearanceControl';
import { useSelectLanguage } from './language/useSelectLanguage';
import { useTranslation } from './texts';
import { UserAvatar } from './UserAvatar';

/**
 * The settings can be missing at first. Until they arrive, both texts show skeletons of fixed
 * width, and the optional chaining keeps the reads from throwing. The e-mail is held to one line
 * so that a long address cannot push the layout down, while the account id is selectable so that
 * it can be copied.
 */
function Customer() {
  const settings = useSelector(accountSettingsSelector);
  return (
    <Layout align="center" gap={2} spacingVertical={7}>
      <UserAvatar size="xl" spacingBottom={3} />
      <Text numberOfLines={1} skeleton={!settings} skeletonWidth={180} type="heading5">
        {settings?.email}
      </Text>
      <Text selectable skeleton={!settings} skeletonWidth={140} tone="neutral" type="body2">
        {settings?.account_id}
      </Text>
    </Layout>
  );
}

/**
 * These rows differ only in icon, label and target. ScheduledOrders is the one opened with a
 * parameter, orderType 'all'; the others are opened by name alone. AccountScreen gives this group
 * no error boundary of its own, so an error thrown while it renders passes to whatever boundary
 * lies above the screen.
 */
function Records() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Container horizontalPaddingSize="md" spacingBottom={4} verticalPaddingSize="none">
      <AccountListItem
        icon={CalendarClock}
        label={t('ORDERS.TITLE')}
        showNavigationHint
        onPress={() => navigation.navigate('ScheduledOrders', { orderType: 'all' })}
      />
      <AccountListItem
        icon={FileText}
        label={t('DOCUMENTS.TITLE')}
        showNavigationHint
        onPress={() => navigation.navigate('Documents')}
      />
      <AccountListItem
        icon={BellPlus}
        label={t('NOTIFICATIONS.PRICE_ALERTS.TITLE')}
        showNavigationHint
        onPress={() => navigation.navigate('ManageAlerts')}
      />
      <AccountListItem
        icon={Bell}
        label={t('NOTIFICATIONS_THREADED.TITLE')}
        showNavigationHint
        onPress={() => navigation.navigate('Notifications')}
      />
    </Container>
  );
}

/**
 * The first group leads to other screens. The second is edited in place: its row has no onPress
 * and no navigation hint, because it only labels the AppearanceControl beneath it.
 */
function Preferences() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // May be undefined, in which case the language row keeps its label and its right side stays
  // blank.
  const { selectedLanguage } = useSelectLanguage();
  return (
    <Layout gap={4}>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        <AccountListItem
          icon={Shield}
          label={t('SECURITY_SETTINGS.TITLE')}
          showNavigationHint
          onPress={() => navigation.navigate('SecurityScreen')}
        />
        <AccountListItem
          icon={CreditCard}
          label={t('FUNDING.HEADING')}
          showNavigationHint
          onPress={() => navigation.navigate('PaymentMethodsSettings')}
        />
        <AccountListItem
          icon={Users}
          label={t('SWITCH_ACCOUNTS.TITLE')}
          showNavigationHint
          onPress={() => navigation.navigate('SwitchManageAccounts')}
        />
        <AccountListItem
          icon={Globe}
          label={t('PREFERENCES.ITEMS.LANGUAGE')}
          rightElement={
            <ListItem.SecondaryLabel>{selectedLanguage?.displayName}</ListItem.SecondaryLabel>
          }
          showNavigationHint
          onPress={() => navigation.navigate('Language')}
        />
      </Container>
      <Container horizontalPaddingSize="md" verticalPaddingSize="none">
        <AccountListItem icon={ThemeAuto} label={t('ACCOUNT.APPEARANCE')} />
        <Layout spacingBottom={5}>
          <AppearanceControl />
        </Layout>
      </Container>
    </Layout>
  );
}

/**
 * Puts the sections in order and decides how far an error reaches. Customer and Preferences each
 * have a boundary with the default fallback, so one can fail while the other still shows. The
 * launchpad's fallback is null, so a failing checklist leaves no trace on the page.
 */
export function AccountScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The footer is handed to Screen and not placed in the ScrollView, which keeps it apart from the
  // scrolled content. Its button only opens SignOutSheet, so a press here does not yet end the
  // session. The last text fills the {{version}} placeholder with the bundle version.
  return (
    <Screen
      footer={
        <Button
          emphasis="medium"
          iconStart={LogOut}
          size="xxl"
          spacing={5}
          text={t('ACCOUNT.SIGN_OUT')}
          tone="negative"
          onPress={() => navigation.navigate('SignOutSheet')}
        />
      }
      header={<Screen.NavBar title={t('ACCOUNT.TITLE')} onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="AccountScreen"
    >
      <Screen.ScrollView>
        <ErrorBoundary name="Customer">
          <Customer />
        </ErrorBoundary>
        <ErrorBoundary fallback={null} name="Launchpad">
          <LaunchpadChecklist />
        </ErrorBoundary>
        <Records />
        <ErrorBoundary name="Preferences">
          <Preferences />
        </ErrorBoundary>
        <Container horizontalPaddingSize="md" spacingTop={4} verticalPaddingSize="none">
          <AccountListItem
            icon={UserCross}
            label={t('ACCOUNT.CLOSE')}
            showNavigationHint
            onPress={() => navigation.navigate('AccountClosure')}
          />
        </Container>
        <Text spacingTop={6} textAlign="center" tone="neutral" type="body3">
          {t('ACCOUNT.VERSION', { version: appConfig.bundleVersion })}
        </Text>
      </Screen.ScrollView>
    </Screen>
  );
}
