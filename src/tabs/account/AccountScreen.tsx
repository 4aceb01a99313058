/*
 * Shows the account screen of a signed-in customer: who they are, then a column of sections, then
 * the app's version. The menus are plain lists of entries handed to `AccountMenu`, and an entry
 * that depends on a gate, a route or the customer's state gets a falsy `open` when it doesn't
 * apply. The sections take no props; each reads what it needs through hooks. Each also sits in its
 * own error boundary, so one that throws while rendering doesn't take the rest of the screen with
 * it.
 */
import {
  Bell,
  BellPlus,
  Bixo,
  CalendarClock,
  CreditCard,
  CreditCardFront,
  FileText,
  LogOut,
  SettingsSlider,
  Shield,
  Trophy,
  UserCross,
  Users,
  VorlanPlus,
} from '@frontend/design-system-icons';
import { ErrorBoundary, Layout, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { NotificationPermissionRequestSource } from '@frontend/monorepo-preference-center-legacy';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { ReferrerAccountDetailsBanner } from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { appConfig } from '../../base/config';
import { useOptionalRoute, useRootNavigation } from '../../base/navigation';
import {
  AccountMenu,
  accountTexts,
  NotificationPromo,
  useVerificationEntry,
} from '../../customer/account';
import { useOpenSubscriptionPlan } from '../../customer/membershipStatus';
import { TieredSupportButton, UnreadMessages } from '../../customer/support';
import { PAY_SCHEME, useIsPayAppMigrationEnabled, useOpenBixo } from '../../money/pay';
import { useVorlanCardEntrypoint } from '../../money/vorlanCard';
import { LaunchpadChecklist } from '../launchpad';

import { HelpMenu } from './HelpMenu';
import { SecurityBadge } from './SecurityBadge';
import { UserAvatar } from './UserAvatar';
import { useIsConsumerPropsEnabled } from './useIsConsumerPropsEnabled';

const { useTranslation } = accountTexts;

/**
 * Until the settings arrive both lines are skeletons. Their fixed widths stand in for texts whose
 * length isn't known yet.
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
 * Binds the source here, because the section list renders its components without props.
 */
const PushPromo = () => <NotificationPromo source={NotificationPermissionRequestSource.Profile} />;

/**
 * The verification entry comes ready-made from its hook and stands first; the other three only
 * navigate.
 */
function Person() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const verification = useVerificationEntry();
  return (
    <AccountMenu
      entries={[
        verification,
        {
          icon: Shield,
          label: t('SECURITY_SETTINGS.TITLE'),
          rightElement: <SecurityBadge />,
          open: () => navigation.navigate('SecurityScreen'),
        },
        {
          icon: CreditCard,
          label: t('FUNDING.HEADING'),
          open: () => navigation.navigate('PaymentMethodsSettings'),
        },
        {
          icon: SettingsSlider,
          label: t('PREFERENCES.TITLE'),
          open: () => navigation.navigate('Preferences'),
        },
      ]}
    />
  );
}

/**
 * Hooks can't be called conditionally, so all of them run first and their results are combined in
 * `open`. With the props gate off, `open` is false; with the gate on it is whatever the optional
 * route gives, which may be undefined. The membership entry likewise gets false when there is no
 * offer.
 */
function Products() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const membership = useOpenSubscriptionPlan();
  // Decides where the card entry leads: 'hub' goes to the card's hub, 'onboarding' to its
  // onboarding, and for another value both halves of the `||` fail, which leaves `open` falsy.
  const card = useVorlanCardEntrypoint();
  const hasPayApp = useIsPayAppMigrationEnabled();
  const openBixo = useOpenBixo();
  const { enabled: hasProps } = useIsConsumerPropsEnabled();
  const openProps = useOptionalRoute('Props');
  return (
    <AccountMenu
      entries={[
        {
          icon: VorlanPlus,
          label: t('ACCOUNT.MEMBERSHIP'),
          open: !membership.hasNoSubscriptionOffer && membership.openSubscriptionPlan,
        },
        {
          icon: CreditCardFront,
          label: t('ACCOUNT.CARD'),
          open:
            (card === 'hub' && (() => navigation.navigate('VorlanCardHub'))) ||
            (card === 'onboarding' && (() => navigation.navigate('VorlanCardOnboarding'))),
        },
        { icon: Trophy, label: t('ACCOUNT.PROPS'), open: hasProps && openProps },
        { icon: Bixo, label: 'Bixo', open: hasPayApp && (() => void openBixo(PAY_SCHEME)) },
      ]}
    />
  );
}

function Records() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <AccountMenu
      entries={[
        {
          icon: CalendarClock,
          label: t('ORDERS.TITLE'),
          // The order type is passed explicitly, so the list isn't narrowed to one kind.
          open: () => navigation.navigate('ScheduledOrders', { orderType: 'all' }),
        },
        {
          icon: FileText,
          label: t('DOCUMENTS.TITLE'),
          open: () => navigation.navigate('Documents'),
        },
        {
          icon: BellPlus,
          label: t('NOTIFICATIONS.PRICE_ALERTS.TITLE'),
          open: () => navigation.navigate('ManageAlerts'),
        },
        {
          icon: Bell,
          label: t('NOTIFICATIONS_THREADED.TITLE'),
          open: () => navigation.navigate('Notifications'),
        },
      ]}
    />
  );
}

function Leaving() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Undefined while the settings are missing, which counts as not closing: the entry loses its
  // handler only once the settings say that a closure has been initiated.
  const isClosing = useSelector(accountSettingsSelector)?.account_closure_initiated;
  return (
    <AccountMenu
      entries={[
        {
          icon: Users,
          label: t('SWITCH_ACCOUNTS.TITLE'),
          open: () => navigation.navigate('SwitchManageAccounts'),
        },
        {
          icon: LogOut,
          label: t('ACCOUNT.SIGN_OUT'),
          open: () => navigation.navigate('SignOutSheet'),
        },
        {
          icon: UserCross,
          label: t('ACCOUNT.CLOSE'),
          open: !isClosing && (() => navigation.navigate('AccountClosure')),
        },
      ]}
    />
  );
}

const UnreadSupportMessages = () => <UnreadMessages screenName="Account" />;

/**
 * The order of the keys is the order on the screen. Each key also serves as the React key and as
 * the name of the section's error boundary, so renaming one changes the name that boundary
 * carries.
 */
const SECTIONS = {
  UnreadSupportMessages,
  PushPromo,
  LaunchpadChecklist,
  ReferrerAccountDetailsBanner,
  Person,
  Products,
  Records,
  HelpMenu,
  Leaving,
};

/**
 * A section that fails renders nothing, by `fallback={null}`, and its neighbours stay. The
 * customer's boundary sets no fallback of its own, so there the boundary's default applies.
 */
export function AccountScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Screen
      header={
        <Screen.NavBar
          headerRight={<TieredSupportButton />}
          title={t('ACCOUNT.TITLE')}
          onBack={navigation.goBack}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="AccountScreen"
    >
      <Screen.ScrollView>
        <ErrorBoundary name="Customer">
          <Customer />
        </ErrorBoundary>
        <Layout gap={4}>
          {Object.entries(SECTIONS).map(([name, Section]) => (
            <ErrorBoundary key={name} fallback={null} name={name}>
              <Section />
            </ErrorBoundary>
          ))}
        </Layout>
        <Text spacingTop={6} textAlign="center" tone="neutral" type="body3">
          {t('ACCOUNT.VERSION', { version: appConfig.bundleVersion })}
        </Text>
      </Screen.ScrollView>
    </Screen>
  );
}
