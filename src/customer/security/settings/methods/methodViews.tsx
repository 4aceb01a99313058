/*
 * Connects the screens that list the sign-in and confirmation methods to navigation, texts and
 * step-up requests. useMethodNavigation makes the handlers and useListTexts the texts that these
 * screens have in common. A pressed edit or remove button hands its method to the handler, which
 * puts it in the params of the panel's route, and the panel reads it from there.
 */
import * as security from '@frontend/security-mobile';
import { useRouteParams, useStackNavigation } from '../../../../base/navigation';
import { useStepUpRequest, useUnlessLocked } from '../../stepUp/useStepUpRequest';
import type { EditRoute, RemovalRoute } from '../panels/tables';
import { useTranslation } from './texts';

function useMethodNavigation() {
  const navigation = useStackNavigation<'SecuritySettings'>();
  const unlessLocked = useUnlessLocked();
  return {
    navigation,
    // Works in two stages: panel('EditPasskeyPanel') returns a handler, and that handler later
    // receives the method and navigates with it. Wrapping it in unlessLocked here covers the edit
    // and removal panels in one place.
    panel: (route: EditRoute | RemovalRoute) =>
      unlessLocked((method: security.MethodParams) => navigation.navigate(route, method)),
    shared: {
      onBack: navigation.goBack,
      // This panel only informs and changes nothing, so it opens without unlessLocked.
      onPressCannotRemoveLast2FAMethod: () => navigation.navigate('CannotRemoveLast2FAMethodPanel'),
    },
  };
}

/**
 * The context picks a variant of the title and text: 'funds' reads AUTHENTICATOR_APP.TITLE_funds,
 * "Funding code", and undefined reads the plain "Authenticator app". The link and section title
 * are the same for each slot.
 */
function useListTexts(
  prefix: 'AUTHENTICATOR_APP' | 'PASSKEYS' | 'YUBIKEY' | 'STATIC_PASSWORD',
  context?: string,
) {
  const { t } = useTranslation();
  // STATIC_PASSWORD has no menu texts, so its keys must not be asked for. The condition is then
  // false, and spreading false adds nothing.
  return {
    title: t(`${prefix}.TITLE`, { context }),
    text: t(`${prefix}.TEXT`, { context }),
    learnMoreLink: t(`${prefix}.LEARN_MORE_LINK`),
    sectionTitle: t(`${prefix}.SECTION_TITLE`),
    ...(prefix !== 'STATIC_PASSWORD' && {
      menuButtons: {
        edit: t(`${prefix}.MENU_BUTTONS.EDIT`),
        remove: t(`${prefix}.MENU_BUTTONS.REMOVE`),
      },
    }),
  };
}

/**
 * The hooks called among the props run on each render in the same order, so they must not be moved
 * behind a condition.
 */
export function Passkeys() {
  const { t } = useTranslation();
  const { panel, shared } = useMethodNavigation();
  return (
    <security.Passkeys
      {...shared}
      {...useStepUpRequest('stepup/addPasskey2FA')}
      onPressEditPasskey={panel('EditPasskeyPanel')}
      onPressRemovePasskey={panel('RemovePasskeyPanel')}
      translations={{
        ...useListTexts('PASSKEYS'),
        passkeyItemTitle: t('PASSKEYS.PASSKEY_ITEM_TITLE'),
        addPasskeyButtonText: t('PASSKEYS.ADD_PASSKEY_BUTTON_TEXT'),
        addPasskey: {
          successToastTitle: t('PASSKEYS.ADD_PASSKEY.SUCCESS_TOAST_TITLE'),
          errorToastTitle: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TITLE'),
          errorToastText: t('PASSKEYS.ADD_PASSKEY.ERROR_TOAST_TEXT'),
        },
      }}
    />
  );
}

export function AuthenticatorApp() {
  const { t } = useTranslation();
  const { navigation, panel, shared } = useMethodNavigation();
  // The slot goes to the list, to the route that adds an app and to the texts, so the three speak
  // of the same authenticator. Without params it is undefined, which means that of the sign-in.
  const slot = useRouteParams<'AuthenticatorApp'>()?.slot;
  return (
    <security.AuthenticatorApp
      {...shared}
      {...useStepUpRequest('stepup/addAuthenticatorApp2FA')}
      onPressAddAuthenticatorApp={() => navigation.navigate('AddAuthenticatorAppQRCode', { slot })}
      onPressEditAuthenticatorApp={panel('EditAuthenticatorAppPanel')}
      onPressRemoveAuthenticatorApp={panel('RemoveAuthenticatorAppPanel')}
      slot={slot}
      translations={{
        ...useListTexts('AUTHENTICATOR_APP', slot),
        authenticatorAppItemTitle: t('AUTHENTICATOR_APP.AUTHENTICATOR_APP_ITEM_TITLE'),
        addAuthenticatorAppButtonText: t('AUTHENTICATOR_APP.ADD_AUTHENTICATOR_APP_BUTTON_TEXT'),
        replaceAuthenticatorAppButtonText: t(
          'AUTHENTICATOR_APP.REPLACE_AUTHENTICATOR_APP_BUTTON_TEXT',
        ),
      }}
    />
  );
}

/**
 * Offers no way to add a key and so makes no step-up request here. Existing keys can be edited or
 * removed.
 */
export function YubiKey() {
  const { t } = useTranslation();
  const { panel, shared } = useMethodNavigation();
  return (
    <security.YubiKey
      {...shared}
      onPressEditYubiKey={panel('EditYubiKeyPanel')}
      onPressRemoveYubiKey={panel('RemoveYubiKeyPanel')}
      translations={{
        ...useListTexts('YUBIKEY'),
        warningNotificationText: t('YUBIKEY.WARNING_NOTIFICATION_TEXT'),
        yubiKeyItemTitle: t('YUBIKEY.YUBIKEY_ITEM_TITLE'),
      }}
    />
  );
}

/**
 * A second password can only be removed here, as it has no edit panel and no menu texts.
 */
export function StaticPassword() {
  const { t } = useTranslation();
  const { panel, shared } = useMethodNavigation();
  return (
    <security.StaticPassword
      {...shared}
      onPressRemoveStaticPassword={panel('RemoveStaticPasswordPanel')}
      translations={{
        ...useListTexts('STATIC_PASSWORD'),
        warningNotificationText: t('STATIC_PASSWORD.WARNING_NOTIFICATION_TEXT'),
        staticPasswordItemTitle: t('STATIC_PASSWORD.STATIC_PASSWORD_ITEM_TITLE'),
      }}
    />
  );
}

/**
 * Takes only the way back from the shared handlers. Setting a key has its own unlessLocked,
 * because panel() accepts edit and removal routes only and passes a method, which SetMasterKey
 * does not take.
 */
export function MasterKey() {
  const { navigation, panel } = useMethodNavigation();
  const unlessLocked = useUnlessLocked();
  return (
    <security.MasterKey
      onBack={navigation.goBack}
      onPressRemove={panel('RemoveMasterKeyPanel')}
      onPressSet={unlessLocked(() => navigation.navigate('SetMasterKey'))}
    />
  );
}
