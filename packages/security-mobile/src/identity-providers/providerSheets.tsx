import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  type ButtonProps,
  ErrorNotice,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { IdentityProof } from '@frontend/zweb-internal-handlers';
import { useRef } from 'react';
import { requestOptions as options } from '../initiator';
import {
  linkIdentityProvider,
  unlinkIdentityProvider,
  useListIdentityProviderLinks,
  useReadSettings,
} from '../operations';
import { PROVIDER_NAMES, type ProveIdentity } from './identityProviders';
import { useTranslation } from './texts';
import { type LinkChangeProps, useLinkChange } from './useLinkChange';

interface ProviderSheetProps extends Pick<LinkChangeProps, 'provider' | 'onDismiss'> {
  email?: string;
  text: string;
  error?: string;
  button: ButtonProps;
}

function ProviderSheet({ provider, onDismiss, email, text, error, button }: ProviderSheetProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      dismissible={!button.loading}
      isScreensPanel
      onDismiss={onDismiss}
      title={t('SIGN_IN_PROVIDER.TITLE', { provider: PROVIDER_NAMES[provider] })}
    >
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Layout gap={2}>
          {email && (
            <Text textAlign="center" type="label2">
              {email}
            </Text>
          )}
          <Text textAlign="center" tone="neutral">
            {text}
          </Text>
        </Layout>
        <ErrorNotice text={error} />
        <Button size="xl" {...button} />
      </Layout>
    </BottomSheet>
  );
}

type NotConnectedProps = LinkChangeProps & { proveIdentity: ProveIdentity };

function NotConnected({ proveIdentity, ...props }: NotConnectedProps) {
  const proof = useRef<IdentityProof>(undefined);
  async function prove() {
    proof.current = await proveIdentity(props.provider);
    return proof.current;
  }
  const connect = async (step_up: string) =>
    linkIdentityProvider({
      payload: { ...(proof.current ?? (await prove())), step_up },
      options,
    });
  return <ProviderSheet {...props} {...useLinkChange('CONNECT', connect, props, prove)} />;
}

interface ConnectedProps extends LinkChangeProps {
  onHandleSetPassword: () => void;
  /** Given while the account's address is one that ends with the connection. */
  onHandleSetEmail?: () => void;
}

/** Offers the disconnection only to a customer who can still get in, and be reached, without it. */
function Connected({ onHandleSetPassword, onHandleSetEmail, ...props }: ConnectedProps) {
  const { t } = useTranslation();
  const { provider } = props;
  const { data: settings } = useReadSettings({ params: { options } });
  const { data: links } = useListIdentityProviderLinks();
  const disconnection = useLinkChange(
    'DISCONNECT',
    (step_up) => unlinkIdentityProvider({ path: { provider }, payload: { step_up }, options }),
    props,
  );
  const stepBefore = (step: 'SET_EMAIL' | 'SET_PASSWORD', onPress: () => void) => ({
    text: t(`SIGN_IN_PROVIDER.${step}.TEXT`, { provider: PROVIDER_NAMES[provider] }),
    button: { text: t(`SIGN_IN_PROVIDER.${step}.BUTTON_TEXT`), onPress },
  });
  function chooseStep() {
    if (settings && !settings.has_password) return stepBefore('SET_PASSWORD', onHandleSetPassword);
    return onHandleSetEmail ? stepBefore('SET_EMAIL', onHandleSetEmail) : disconnection;
  }
  const email = links?.find((link) => link.provider === provider)?.email;
  return <ProviderSheet {...props} {...chooseStep()} email={email} />;
}

export const SignInWithAppleConnectedBottomSheet = (props: Omit<ConnectedProps, 'provider'>) => (
  <Connected {...props} provider="apple" />
);

export const SignInWithGoogleConnectedBottomSheet = (
  props: Omit<ConnectedProps, 'provider' | 'onHandleSetEmail'>,
) => <Connected {...props} provider="google" />;

export const SignInWithAppleNotConnectedBottomSheet = (
  props: Omit<NotConnectedProps, 'provider'>,
) => <NotConnected {...props} provider="apple" />;

export const SignInWithGoogleNotConnectedBottomSheet = (
  props: Omit<NotConnectedProps, 'provider'>,
) => <NotConnected {...props} provider="google" />;
