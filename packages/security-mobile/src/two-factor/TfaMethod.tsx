/*
 * Draws the entry screen for a second factor and picks the input by method: a field for digits, a
 * field for a secret, or just an icon where nothing is typed. The code lives with the caller, who
 * gets changes through `setTfa` and sends the code from `onPressSubmit`; a code that is whole also
 * goes to `onComplete`. The only state held here is whether the last reading of a security key
 * failed.
 */
import {
  CircleIcon,
  FormScreen,
  OtherAction,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { type ReactNode, useState } from 'react';
import { WaitingScreen } from '../screens/WaitingScreen';
import { getYubiKeyOtp, yubiKitEnabled } from '../security-keys/yubiKey';
import { OneTimeCodeField, SecretField } from './codeFields';
import {
  isAuthenticatorMethod,
  isCompleteCode,
  isTypedMethod,
  TFA_METHODS_LIST_OPTION_ICONS,
  type TfaMethodType,
} from './methods';
import { TfaHeader } from './TfaHeader';
import { useTranslation } from './texts';

/** Each takes the place of the method's usual words. */
export interface TfaMethodTranslations {
  title?: string;
  text?: string;
  /** Also names the method in the header, unless it takes digits. */
  codeLabel?: string;
  submitButtonText?: string;
  /** Below the code that was refused. */
  errorText?: string;
  /** With `onPressTfaError`: the way out for a customer whose code was refused. */
  errorActionText?: string;
}

export interface TfaMethodProps {
  tfaMethod: TfaMethodType;
  tfa: string;
  setTfa: (code: string) => void;
  onPressSubmit: () => void;
  /** A one-time code is whole: it has all its digits, or a security key has given it. */
  onComplete?: (code: string) => void;
  onPressBack?: () => void;
  onPressClose?: () => void;
  onPressOther2FAMethod?: () => void;
  onPressTfaError?: () => void;
  isLoading?: boolean;
  /**
   * Only one of the two flags counts: this one, or the next when the master key is selected.
   */
  isLoadingMainChallenge?: boolean;
  isLoadingMasterChallenge?: boolean;
  /** Unless given: while the entry is not worth sending. */
  isSubmitButtonDisabled?: boolean;
  isMasterKeySelected?: boolean;
  isError?: boolean;
  isModal?: boolean;
  isSafeArea?: boolean;
  /** A failure that is not about the code. */
  notice?: string;
  translations?: TfaMethodTranslations;
  /** Below the entry. */
  children?: ReactNode;
}

/** While it isn’t known yet which second factors there are. */
export const TfaMethodLoading = WaitingScreen;

/** The entry of a second factor, whichever it is. */
export function TfaMethod(props: TfaMethodProps) {
  const { tfaMethod, tfa, setTfa, onPressSubmit, onComplete, translations = {} } = props;
  const { isLoading = false, isError = false, isMasterKeySelected = false } = props;
  const { t } = useTranslation();
  const [isKeyUnread, setIsKeyUnread] = useState(false);

  const takesDigits = isAuthenticatorMethod(tfaMethod);
  const isTyped = isTypedMethod(tfaMethod);
  // Both borrow the words and the icon of `webauthn`: for `webauthn_passwordless` the text is
  // `TFA.TEXTS.webauthn`, or `TFA.TEXTS.masterKey` when the master key is selected.
  const type =
    tfaMethod === 'none' || tfaMethod === 'webauthn_passwordless' ? 'webauthn' : tfaMethod;
  // Changes only the words and the header's icon; the field still follows `tfaMethod`, so a master
  // key that takes digits gets the digit field.
  const kind = isMasterKeySelected ? 'masterKey' : type;
  // For digits, `codeLabel` names the field alone and the header keeps the usual name of the
  // method.
  const name = (!takesDigits && translations.codeLabel) || t(`TFA.TFA_OPTIONS.${kind}`);
  // A caller's own value wins, even false. Otherwise a typed entry waits for a whole code, while a
  // passkey, with nothing to type, can be sent at once. The secret field gets no `onSubmit` while
  // this is true, so the field and the button obey one rule.
  const isDisabled = props.isSubmitButtonDisabled ?? (isTyped && !isCompleteCode(tfaMethod, tfa));
  const isPreparing = isMasterKeySelected
    ? props.isLoadingMasterChallenge
    : props.isLoadingMainChallenge;
  const wrongText = t(takesDigits ? 'SECURITY_PROBLEM.wrongCode' : 'SECURITY_PROBLEM.wrongSecret');
  const field = {
    code: tfa,
    setCode: setTfa,
    label: takesDigits ? (translations.codeLabel ?? t('TFA.CODE_LABEL')) : name,
    error: isError && (translations.errorText ?? wrongText),
    isBusy: isLoading,
  };

  // Passes the code to `onComplete` directly, since the new `tfa` only arrives with a later
  // render. A reading that fails or gives nothing leaves the entered code alone and shows its own
  // message, which hides `notice` until a reading succeeds.
  async function readKey() {
    const code = await getYubiKeyOtp().catch(() => undefined);
    setIsKeyUnread(!code);
    if (!code) return;
    setTfa(code);
    onComplete?.(code);
  }

  return (
    <FormScreen
      buttonText={translations.submitButtonText ?? t(isTyped ? 'TFA.SUBMIT' : 'TFA.USE_PASSKEY')}
      error={isKeyUnread ? t('TFA.KEY_NOT_READ') : props.notice}
      header={
        <TfaHeader
          isMasterKey={isMasterKeySelected}
          isSafeArea={props.isSafeArea}
          onPressBack={props.onPressBack}
          onPressClose={props.onPressClose}
          SubtitleIcon={TFA_METHODS_LIST_OPTION_ICONS[kind]}
          translations={{
            title: t('TFA.HEADER'),
            subtitle: name,
            masterKeySubtitle: t('TFA.TFA_OPTIONS.masterKey'),
          }}
        />
      }
      isModal={props.isModal}
      isSubmitDisabled={isDisabled}
      isSubmitting={isLoading || isPreparing === true}
      onSubmit={onPressSubmit}
      otherActions={
        props.onPressOther2FAMethod && (
          <OtherAction
            disabled={isLoading}
            onPress={props.onPressOther2FAMethod}
            text={t('TFA.OTHER_METHOD')}
          />
        )
      }
      testID="tfa-method"
      text={translations.text ?? t(`TFA.TEXTS.${kind}`)}
      title={translations.title ?? t('TFA.TITLE')}
    >
      {takesDigits && <OneTimeCodeField {...field} onComplete={onComplete} />}
      {isTyped && !takesDigits && (
        <SecretField {...field} onSubmit={isDisabled ? undefined : onPressSubmit} />
      )}
      {!isTyped && (
        <CircleIcon
          alignSelf="center"
          emphasis="low"
          icon={TFA_METHODS_LIST_OPTION_ICONS.webauthn}
          size="xxl"
          spacingTop={9}
          tone="brand"
        />
      )}
      {tfaMethod === 'yubikey' && yubiKitEnabled && (
        <TextLink onPress={readKey} text={t('TFA.READ_KEY')} />
      )}
      {isError && props.onPressTfaError && translations.errorActionText && (
        <TextLink onPress={props.onPressTfaError} text={translations.errorActionText} />
      )}
      {props.children}
    </FormScreen>
  );
}
