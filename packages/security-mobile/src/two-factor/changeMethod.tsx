/*
 * Lets the customer swap the current second factor for another one, during sign-in or a step-up.
 * The two exported lists differ only in their source: the pending sign-in's context or a query of
 * the account's configurations. Both hand their options to `OtherMethods`, which filters them and
 * passes the chosen type and id to `onPressMethod`.
 */
import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import { useSignInTfa } from '../sign-in/SignInTfaContext';
import { TWO_FACTOR_SCOPE } from '../step-up/stepUpRequest';
import { getOtherMethods } from './methodLists';
import type { TfaMethodType, TfaOption } from './methods';
import { type TfaListLabels, TfaMethodListPanel } from './TfaMethodListPanel';
import { useTranslation } from './texts';

interface ChangeMethodProps {
  onPressMethod: (type: TfaMethodType, id: string) => void;
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  /**
   * `OtherMethods` fills in the passwordless label from `webauthn`, so callers needn't supply it.
   */
  translations: Omit<TfaListLabels, 'webauthn_passwordless'>;
}

export function useTfaMethodLabels(): ChangeMethodProps['translations'] {
  const { t } = useTranslation();
  return {
    google_auth_hotp: t('TFA.TFA_OPTIONS.google_auth_hotp'),
    google_auth_totp: t('TFA.TFA_OPTIONS.google_auth_totp'),
    masterKey: t('TFA.TFA_OPTIONS.masterKey'),
    password: t('TFA.TFA_OPTIONS.password'),
    webauthn: t('TFA.TFA_OPTIONS.webauthn'),
    yubikey: t('TFA.TFA_OPTIONS.yubikey'),
  };
}

/**
 * The master options go to the panel as rows of their own, and to `getOtherMethods` to tell
 * whether the current method is the master key. With keys A and B and password C in `main`,
 * leaving key A offers only C. The empty defaults cover options that haven't loaded.
 */
const OtherMethods = ({
  onPressMethod,
  tfaMethod,
  tfaMethodId,
  translations,
  main = [],
  secret = [],
}: ChangeMethodProps & { main?: readonly TfaOption[]; secret?: readonly TfaOption[] }) => (
  <TfaMethodListPanel
    currentTfaId={tfaMethodId}
    selectTFA={onPressMethod}
    tfaMasterOptions={secret}
    tfaOptions={getOtherMethods(main, secret, { type: tfaMethod, id: tfaMethodId })}
    translations={{ listLabels: { ...translations, webauthn_passwordless: translations.webauthn } }}
  />
);

/** The other methods that the backend offered for the pending sign-in. */
export function SignInTfaChangeMethod(props: ChangeMethodProps) {
  // With no pending sign-in, or none that carries `tfaData`, the empty object leaves both lists
  // undefined, and `OtherMethods` treats them as empty.
  const { main, secret } = useSignInTfa().signInTfaContext?.tfaData ?? {};
  return <OtherMethods {...props} main={main?.options} secret={secret?.options} />;
}

/** The account's other methods. Its master key only vouches for changes to the methods. */
export function StepUpTfaChangeMethod({
  stepUpScope,
  ...props
}: ChangeMethodProps & { stepUpScope: string }) {
  const { data } = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  const secret = stepUpScope === TWO_FACTOR_SCOPE ? data?.secret : undefined;
  return <OtherMethods {...props} main={data?.main} secret={secret} />;
}
