/*
 * Builds the security settings page from a notice, sign-in details, second factors, sign-in
 * providers and a link to general information. SecurityScreen loads the list of second factors
 * once and hands it to the notice and to the section that shows them. The other sections render
 * without waiting for it. Rows open pages of the nested SecuritySettings navigator or screens of
 * the root, and most changes to sign-in details pass through unlessLocked first.
 */
import {
  isPasskey,
  useAreSettingsLocked,
  useListTwoFactorConfigurations,
} from '@frontend/accounts-sdk';
import {
  Book,
  CandleChart,
  Devices,
  Key,
  Lock,
  LockInput,
  Mail,
  Shield,
  Wallet,
  Yubikey,
} from '@frontend/design-system-icons';
import { Layout, Notification, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import {
  AuthenticatorApp2FASecurityItem,
  hasSeenPasskeyPromotionInLast30Days,
  type IdentityProvider,
  isPasskeySupported,
  Passkey2FASecurityItem,
  Password,
  SecurityItem,
  SecuritySection,
  SecuritySectionSkeletonLoader,
  SignInProviders,
  type TfaOption,
  useRefetchOnFocus,
} from '@frontend/security-mobile';
import { availableProviders } from '@frontend/social-sign-in-mobile';
import type { TwoFactorConfigurationList } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useUnlessLocked } from '../stepUp/useStepUpRequest';
import { useTranslation } from './texts';

/**
 * Screens of SecuritySettings that a row here opens by name alone. AuthenticatorApp can also take
 * a slot, which slotPage passes separately.
 */
type Page =
  | 'Passkeys'
  | 'AuthenticatorApp'
  | 'YubiKey'
  | 'StaticPassword'
  | 'MasterKey'
  | 'ChangePassword'
  | 'SetPassword'
  | 'SetUpYourEmailAddress'
  | 'ChangeEmailNewEmail'
  | 'ApprovedDevices';

/**
 * Returns a function that makes press handlers: page('YubiKey') navigates nowhere until it is
 * called, so it can be given to onPress or wrapped by unlessLocked.
 */
function useOpenPage() {
  const navigation = useRootNavigation();
  return (screen: Page) => () => navigation.navigate('SecuritySettings', { screen });
}

/** Why nothing can be changed, or else the one change that is overdue. */
function Notice({ main }: { main: readonly TfaOption[] | undefined }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const isLocked = useAreSettingsLocked();
  // A lock shows the notice whatever the methods are. Otherwise it appears when no main method is
  // better than a password: an empty list and [password] qualify, [password, yubikey] does not.
  // While the list is loading, main is undefined and the negation hides the notice, so it does not
  // flash up too early.
  if (!isLocked && !main?.every(({ type }) => type === 'password')) return null;
  // The lock wins over the promotion. Topic and route are chosen by the same condition and have to
  // stay in step, or the text would not fit the page its button opens.
  const topic = isLocked ? 'LOCK' : 'PROMOTION';
  const route = isLocked ? 'GlobalSecurityLockInfoSheet' : 'OnboardingTfaPromotionRouter';
  return (
    <Notification
      buttonPropsList={[
        {
          text: t(`SECURITY_SETTINGS.${topic}.BUTTON_TEXT`),
          onPress: () => navigation.navigate(route),
        },
      ]}
      direction="stacked"
      icon={isLocked ? Lock : Shield}
      text={t(`SECURITY_SETTINGS.${topic}.TEXT`)}
      title={t(`SECURITY_SETTINGS.${topic}.TITLE`)}
      tone="warning"
    />
  );
}

function SignInDetails() {
  const { t } = useTranslation();
  const page = useOpenPage();
  // Wraps the handlers that change the e-mail, password or provider. The list of approved devices
  // is opened without it.
  const unlessLocked = useUnlessLocked();
  const settings = useSelector(accountSettingsSelector);
  // Settings that are not loaded yet do not count as lacking an e-mail, so the row then leads to
  // ChangeEmailNewEmail. SetUpYourEmailAddress is used only for loaded settings without one.
  const lacksEmail = settings && !settings.email;
  return (
    <SecuritySection title={t('SECURITY_SETTINGS.SIGN_IN_SECTION')}>
      <SecurityItem
        icon={Mail}
        onPress={unlessLocked(page(lacksEmail ? 'SetUpYourEmailAddress' : 'ChangeEmailNewEmail'))}
        text={t('SECURITY_SETTINGS.EMAIL')}
      />
      <Password
        onPressChangePassword={unlessLocked(page('ChangePassword'))}
        onPressSetPassword={unlessLocked(page('SetPassword'))}
      />
      <SecurityItem
        icon={Devices}
        onPress={page('ApprovedDevices')}
        text={t('SECURITY_SETTINGS.DEVICES')}
      />
    </SecuritySection>
  );
}

/**
 * The constant types let the route names built from these prefixes be checked. A new provider
 * needs an entry here and both of its panels among the routes.
 */
const PROVIDER_PANELS = { apple: 'SignInWithApple', google: 'SignInWithGoogle' } as const;

function Providers() {
  const navigation = useRootNavigation();
  const unlessLocked = useUnlessLocked();
  // For example, apple when not connected gives SignInWithAppleNotConnectedPanel, and google when
  // connected gives SignInWithGoogleConnectedPanel.
  const openPanel = (provider: IdentityProvider, isConnected: boolean) =>
    navigation.navigate(`${PROVIDER_PANELS[provider]}${isConnected ? '' : 'Not'}ConnectedPanel`);
  return (
    <SignInProviders available={availableProviders} onPressProvider={unlessLocked(openPanel)} />
  );
}

function SecondFactors({ main, secret, funds, trade }: TwoFactorConfigurationList) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const page = useOpenPage();
  const enabled = t('SECURITY_SETTINGS.BADGE.ENABLED');
  const on = { text: enabled, tone: 'positive' } as const;
  // A slot that is missing or empty has no badge; one method in it is enough for the enabled
  // badge.
  const onWith = (methods: unknown[] | undefined) => (methods?.length ? on : undefined);
  // Decides whether the YubiKey and password rows exist at all. They appear only for a customer
  // who already has such a method, which is why their badge is constant, while the passkey and
  // authenticator rows are there for everyone.
  const has = (wanted: TfaOption['type']) => main.some(({ type }) => type === wanted);
  const method = {
    tfaMainOptions: main,
    badgesTranslations: { enabled, recommended: t('SECURITY_SETTINGS.BADGE.RECOMMENDED') },
  };

  // The promotion opens only if there is no passkey yet, it was not seen in the last 30 days and
  // the device supports passkeys. In every other case the row leads to the list of passkeys. This
  // is decided at the press, so a promotion seen since the last render counts.
  function openPasskeys() {
    const isNew = !main.some(isPasskey) && !hasSeenPasskeyPromotionInLast30Days();
    if (isNew && isPasskeySupported()) navigation.navigate('PasskeyPromotion');
    else page('Passkeys')();
  }
  // Opens the same page as the authenticator row above, with the slot telling it which extra
  // protection to manage.
  const slotPage = (slot: 'funds' | 'trade') => () =>
    navigation.navigate('SecuritySettings', { screen: 'AuthenticatorApp', params: { slot } });

  return (
    <Layout gap={6}>
      <SecuritySection title={t('SECURITY_SETTINGS.TFA_SECTION')}>
        <Passkey2FASecurityItem {...method} onPress={openPasskeys} text={t('PASSKEYS.TITLE')} />
        <AuthenticatorApp2FASecurityItem
          {...method}
          onPress={page('AuthenticatorApp')}
          text={t('AUTHENTICATOR_APP.TITLE')}
        />
        {has('yubikey') && (
          <SecurityItem
            badge={on}
            icon={Yubikey}
            onPress={page('YubiKey')}
            text={t('YUBIKEY.TITLE')}
          />
        )}
        {has('password') && (
          <SecurityItem
            badge={on}
            icon={LockInput}
            onPress={page('StaticPassword')}
            text={t('STATIC_PASSWORD.TITLE')}
          />
        )}
      </SecuritySection>
      <SecuritySection title={t('SECURITY_SETTINGS.EXTRA_SECTION')}>
        <SecurityItem
          badge={onWith(funds)}
          icon={Wallet}
          onPress={slotPage('funds')}
          text={t('AUTHENTICATOR_APP.TITLE_funds')}
        />
        <SecurityItem
          badge={onWith(trade)}
          icon={CandleChart}
          onPress={slotPage('trade')}
          text={t('AUTHENTICATOR_APP.TITLE_trade')}
        />
        <SecurityItem
          badge={onWith(secret)}
          icon={Key}
          onPress={page('MasterKey')}
          text={t('TFA.TFA_OPTIONS.masterKey')}
        />
      </SecuritySection>
    </Layout>
  );
}

export function SecurityScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const methods = useListTwoFactorConfigurations();
  // The pages opened from here can add or remove methods, so the list is fetched again when this
  // screen regains focus; otherwise badges and notice could show the state from before.
  useRefetchOnFocus(methods.refetch);
  return (
    <Screen
      header={<Screen.NavBar onBack={navigation.goBack} title={t('SECURITY_SETTINGS.TITLE')} />}
      scrollable
      spacingHorizontal={5}
      testID="SecurityScreen"
    >
      <Screen.ScrollView>
        <Layout gap={6} spacingVertical={4}>
          <Notice main={methods.data?.main} />
          <SignInDetails />
          <QueryState
            name="SecondFactors"
            query={methods}
            skeleton={<SecuritySectionSkeletonLoader numberOfItems={2} />}
          >
            {(list) => <SecondFactors {...list} />}
          </QueryState>
          <Providers />
          <SecuritySection>
            <SecurityItem
              icon={Book}
              onPress={() => navigation.navigate('SecurityAboveEverything')}
              text={t('SECURITY_ABOVE_EVERYTHING.TITLE')}
            />
          </SecuritySection>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
