/*
 * A screen that activates an account with an address, a password and a code typed together.
 * Submitting looks for the first gap and either shows it or passes all three to `activate`, whose
 * own error appears in the same place. A key from the route fills in the code but does not submit
 * it, since the address and the password are still to be typed.
 */
import { Layout, PasswordInput, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { looksLikeEmail } from '@frontend/security-mobile';
import { useEffect, useState } from 'react';
import { Navbar } from '../components/frame';
import { OnboardingTextInput, SignUpScreenWrapper } from '../components/slots';
import type { ActivationParams } from '../navigation';
import { type Activation, enterWithTypedPassword } from '../session/activation';
import type { SignUpTextKey } from '../session/failures';
import { useActivation } from '../session/useActivation';
import { useTranslation } from '../texts';
import { isActivationCode, ResendCodeButton } from './activationCode';
import { EmailField } from './EmailField';
import { useStartSignUpOver } from './useStartSignUpOver';
import { useTypedPassword } from './useTypedPassword';

/**
 * Reports one gap at a time, in the order of the fields on the screen: with a bad address and no
 * password, only the address is named. Undefined means that all three can be sent.
 */
function findGap({ email, password, code }: Activation): SignUpTextKey | undefined {
  if (!looksLikeEmail(email)) return 'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID';
  if (!password) return 'ONBOARDING.ACTIVATION_SIGNIN.PASSWORD_MISSING';
  return isActivationCode(code) ? undefined : 'ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE';
}

/** The activation after a restart, or on a device that never saw the password. */
export function OnboardingActivationSignin({ route }: { route: { params: ActivationParams } }) {
  const { t } = useTranslation();
  const startOver = useStartSignUpOver();
  const [email, setEmail] = useState('');
  const [password, setPassword] = useTypedPassword();
  const [code, setCode] = useState('');
  const { activate, isActivating, error, setError } = useActivation(enterWithTypedPassword);

  const key = route.params?.key;
  // A key that arrives while the screen is open replaces the typed code; without one the field is
  // left alone.
  useEffect(() => {
    if (key) setCode(key);
  }, [key]);

  function submit() {
    // The password is not trimmed, since a space may be part of it. For the code it matters: '
    // 123456 ' passes the six-digit check once trimmed, while '12345' is reported as incomplete.
    const activation = { email: email.trim(), password, code: code.trim() };
    const gap = findGap(activation);
    if (gap) setError(t(gap));
    else activate(activation);
  }

  return (
    <SignUpScreenWrapper
      error={error}
      footer={
        <ResendCodeButton code={code} email={email.trim()} setCode={setCode} setError={setError} />
      }
      isLoading={isActivating}
      navBar={<Navbar />}
      onPrimaryPress={submit}
      route="OnboardingActivationSignin"
      text={t('ONBOARDING.ACTIVATION_SIGNIN.TEXT')}
    >
      <EmailField onChange={setEmail} readOnly={isActivating} value={email} />
      <PasswordInput
        label={t('ONBOARDING.EMAIL.PASSWORD_LABEL')}
        onChange={setPassword}
        onSubmitEditing={submit}
        readOnly={isActivating}
        value={password}
      />
      <OnboardingTextInput
        autoComplete="one-time-code"
        keyboardType="number-pad"
        label={t('ONBOARDING.VERIFY_EMAIL.CODE_LABEL')}
        onChange={setCode}
        onSubmitEditing={submit}
        readOnly={isActivating}
        value={code}
      />
      <Layout align="start">
        <TextLink
          onPress={() => startOver(email.trim())}
          text={t('ONBOARDING.ACTIVATION_SIGNIN.START_OVER')}
        />
      </Layout>
    </SignUpScreenWrapper>
  );
}
