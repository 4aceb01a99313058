import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations';
import { useSignInTfa } from '../sign-in/SignInTfaContext';
import { getOtherMethods } from './methodLists';
import type { TfaMethodType, TfaOption } from './methods';
import { type TfaListLabels, TfaMethodListPanel } from './TfaMethodListPanel';

interface ChangeMethodProps {
  onPressMethod: (type: TfaMethodType, id: string) => void;
  tfaMethod: TfaMethodType;
  tfaMethodId: string;
  translations: Omit<TfaListLabels, 'webauthn_passwordless'>;
}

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
  const { main, secret } = useSignInTfa().signInTfaContext?.tfaData ?? {};
  return <OtherMethods {...props} main={main?.options} secret={secret?.options} />;
}

/** The account's other methods. Its master key only vouches for changes to the methods. */
export function StepUpTfaChangeMethod({
  stepUpScope,
  ...props
}: ChangeMethodProps & { stepUpScope: string }) {
  const { data } = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  const secret = stepUpScope === 'two-factor' ? data?.secret : undefined;
  return <OtherMethods {...props} main={data?.main} secret={secret} />;
}
