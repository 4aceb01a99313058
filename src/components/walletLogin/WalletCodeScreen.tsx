/*
 * Tries the login as soon as the code input is filled, without a button. A login that resolves
 * hands over to onEntered; one that rejects keeps the customer here, names the kind of failure and
 * empties the input for another try. Opening the screen sends nothing, so the first code has to be
 * requested by whoever leads here. Resending runs through the sender that the caller passes in and
 * has a countdown of its own, apart from the mutex that guards the login.
 */
import {
  Actions,
  CodeInput,
  type CodeInputHandle,
  KeyboardAwareScreen,
  Layout,
  OtherAction,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { WrongCodeError } from '@frontend/embedded-wallet';
import { useAsyncMutex, useCountdown } from '@frontend/hooks';
import { backendNow } from '@frontend/zweb-request';
import { useRef, useState } from 'react';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';
import type { useSendWalletCode } from './useSendWalletCode';

const RESEND_AFTER_MS = 30_000;

interface WalletCodeProps {
  email: string;
  /** Says why there is a wallet, and where the code went. */
  body: string;
  /**
   * Has to reject when the login fails, since what it resolves to is not looked at.
   */
  loginWithCode: (login: { email: string; code: string }) => Promise<unknown>;
  sender: ReturnType<typeof useSendWalletCode>;
  onEntered: () => void;
}

function Resend({ email, sender }: Pick<WalletCodeProps, 'email' | 'sender'>) {
  const { t } = useTranslation();
  const { sendCode, isPending } = sender;
  // The wait starts with the screen, as a code is taken to be on its way already. React keeps this
  // first value, so the redraws of the countdown don't push the end further off.
  const [mayResendAt, setMayResendAt] = useState(() => backendNow() + RESEND_AFTER_MS);
  const { totalSeconds: seconds } = useCountdown(mayResendAt);
  async function resend() {
    // A failed sending gives undefined, after sendCode has shown its own toast. The wait is then
    // not started again, and the customer may retry at once.
    if (await sendCode(email)) setMayResendAt(backendNow() + RESEND_AFTER_MS);
  }
  return (
    <OtherAction
      disabled={seconds > 0}
      loading={isPending}
      onPress={() => void resend()}
      text={seconds > 0 ? t('EARN.HYBRID.OTP.RESEND_IN', { seconds }) : t('EARN.HYBRID.OTP.RESEND')}
    />
  );
}

/** Enters the wallet with the code from the e-mail, and goes on by itself. */
export function WalletCodeScreen(props: WalletCodeProps) {
  const { email, body, loginWithCode, sender, onEntered } = props;
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { withMutex, isExecuting } = useAsyncMutex();
  // The value is also the end of a text key: 'WRONG_CODE' is shown as EARN.HYBRID.OTP.WRONG_CODE.
  // A new kind of failure needs a text of that name.
  const [failure, setFailure] = useState<'WRONG_CODE' | 'NOT_CHECKED'>();
  const input = useRef<CodeInputHandle>(null);

  async function enter(code: string) {
    try {
      await loginWithCode({ email, code });
      onEntered();
    } catch (error) {
      setFailure(error instanceof WrongCodeError ? 'WRONG_CODE' : 'NOT_CHECKED');
      // The next code has to fill the input anew to be submitted. onChangeText passes over an
      // empty text, so this clearing doesn't take away the message set just before.
      input.current?.setValue('');
      input.current?.focus();
    }
  }
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <Resend email={email} sender={sender} />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      spacingHorizontal={5}
      testID="WalletCodeEntry"
    >
      <Layout gap={6} spacingTop={4}>
        <Layout gap={2}>
          <Text accessibilityRole="header" type="editorial4">
            {t('EARN.HYBRID.OTP.TITLE')}
          </Text>
          <Text tone="neutral">{body}</Text>
        </Layout>
        <CodeInput
          autoFocus
          disabled={isExecuting}
          error={failure && t(`EARN.HYBRID.OTP.${failure}`)}
          onChangeText={(code) => code && setFailure(undefined)}
          onFilled={(code) => void withMutex(() => enter(code))}
          ref={input}
        />
      </Layout>
    </KeyboardAwareScreen>
  );
}
