/*
 * Configures `MethodList` for each kind of method: which configurations it accepts, its article,
 * icon and texts, and whether one can be added. Screens with an add button pass it a `start` from
 * a hook or a callback from the caller, while edit and remove presses go straight to the caller.
 * The shared props are spread first, so that the values set after them win.
 */
import { isAuthenticator, isPasskey } from '@frontend/accounts-sdk';
import { type AddPasskeyTranslations, useAddPasskey } from '../security-keys/useAddPasskey';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useAuthenticatorStepUp } from '../two-factor/authenticator/useAuthenticatorStepUp';
import type { TfaConfigurationId } from '../two-factor/methods';
import { MethodList, type MethodListTranslations, type MethodParams } from './MethodList';
import { useTranslation } from './texts';
import { showSuccessToast } from './toasts';

type Open = (method: MethodParams) => void;

/**
 * `Translations` adds the texts that one screen needs to those that every `MethodList` needs, so
 * both arrive in a single object.
 */
interface MethodScreenProps<Translations> {
  onBack: () => void;
  onPressCannotRemoveLast2FAMethod: () => void;
  translations: MethodListTranslations & Translations;
}

/**
 * Has neither `add` nor `onPressEdit`: there is no footer button, and an Edit entry, shown if the
 * translations hold `menuButtons`, would call nothing.
 */
export const StaticPassword = ({
  onPressRemoveStaticPassword,
  ...screen
}: MethodScreenProps<{ staticPasswordItemTitle: string }> & {
  onPressRemoveStaticPassword: Open;
}) => (
  <MethodList
    {...screen}
    accepts={({ type }) => type === 'password'}
    article="staticPassword"
    itemTitle={screen.translations.staticPasswordItemTitle}
    kind="password"
    onPressRemove={onPressRemoveStaticPassword}
  />
);

export const YubiKey = ({
  onPressEditYubiKey,
  onPressRemoveYubiKey,
  ...screen
}: MethodScreenProps<{ yubiKeyItemTitle: string }> & {
  onPressEditYubiKey: Open;
  onPressRemoveYubiKey: Open;
}) => (
  <MethodList
    {...screen}
    accepts={({ type }) => type === 'yubikey'}
    article="securityKey"
    itemTitle={screen.translations.yubiKeyItemTitle}
    kind="yubikey"
    onPressEdit={onPressEditYubiKey}
    onPressRemove={onPressRemoveYubiKey}
  />
);

interface AuthenticatorAppProps
  extends StepUpProps,
    MethodScreenProps<{
      authenticatorAppItemTitle: string;
      addAuthenticatorAppButtonText: string;
      replaceAuthenticatorAppButtonText: string;
    }> {
  /**
   * Undefined falls back to 'main' in `MethodList`, as a default parameter also applies to a prop
   * passed as undefined.
   */
  slot?: TfaConfigurationId;
  onPressAddAuthenticatorApp: () => void;
  onPressEditAuthenticatorApp: Open;
  onPressRemoveAuthenticatorApp: Open;
}

export function AuthenticatorApp(props: AuthenticatorAppProps) {
  const { translations } = props;
  // `onPressAddAuthenticatorApp` goes to the step-up hook, and the button gets the hook's `start`,
  // so a press doesn't reach the callback directly. Adding and replacing share this path; only the
  // button text differs.
  const start = useAuthenticatorStepUp(props, props.onPressAddAuthenticatorApp);
  return (
    <MethodList
      {...props}
      accepts={isAuthenticator}
      add={{
        text: translations.addAuthenticatorAppButtonText,
        replaceText: translations.replaceAuthenticatorAppButtonText,
        onPress: start,
      }}
      article="authenticatorApp"
      itemTitle={translations.authenticatorAppItemTitle}
      kind="google_auth_totp"
      onPressEdit={props.onPressEditAuthenticatorApp}
      onPressRemove={props.onPressRemoveAuthenticatorApp}
    />
  );
}

interface PasskeysProps
  extends StepUpProps,
    MethodScreenProps<{
      passkeyItemTitle: string;
      addPasskeyButtonText: string;
      addPasskey: AddPasskeyTranslations & { successToastTitle: string };
    }> {
  onPressEditPasskey: Open;
  onPressRemovePasskey: Open;
}

export function Passkeys(props: PasskeysProps) {
  const { addPasskey, addPasskeyButtonText, passkeyItemTitle } = props.translations;
  // `translations` has to come after the spread, because the hook takes the nested `addPasskey`
  // texts and not those of the screen. `isChanging` keeps the add button loading during the
  // change.
  const { start, isChanging } = useAddPasskey({
    ...props,
    translations: addPasskey,
    onAdded: () => showSuccessToast(addPasskey.successToastTitle),
  });
  return (
    <MethodList
      {...props}
      accepts={isPasskey}
      add={{ text: addPasskeyButtonText, onPress: start, isLoading: isChanging }}
      article="passkeys"
      itemTitle={passkeyItemTitle}
      kind="webauthn"
      onPressEdit={props.onPressEditPasskey}
      onPressRemove={props.onPressRemovePasskey}
    />
  );
}

/**
 * Lists the 'secret' slot, so whatever is found there is accepted. The last-method rule covers
 * only 'main', hence no callback for a refused removal is needed. The translations have no
 * `menuButtons`, so the row shows the remove button alone.
 */
export function MasterKey({
  onPressSet,
  ...screen
}: {
  onBack: () => void;
  onPressSet: () => void;
  onPressRemove: Open;
}) {
  const { t } = useTranslation();
  // Used both as the heading and as the title of the row.
  const title = t('TFA.TFA_OPTIONS.masterKey');
  return (
    <MethodList
      {...screen}
      accepts={() => true}
      add={{ text: t('MASTER_KEY.ADD'), replaceText: t('MASTER_KEY.REPLACE'), onPress: onPressSet }}
      article="masterKey"
      itemTitle={title}
      kind="masterKey"
      slot="secret"
      translations={{
        title,
        text: t('MASTER_KEY.TEXT'),
        learnMoreLink: t('MASTER_KEY.LEARN_MORE_LINK'),
        sectionTitle: t('MASTER_KEY.SECTION_TITLE'),
      }}
    />
  );
}
