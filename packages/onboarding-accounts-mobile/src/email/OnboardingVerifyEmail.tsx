/*
 * Takes the code from the e-mail and activates the account with the credentials still held in the
 * store. A code comes from the field once it is complete, from the primary button, or from the
 * route's key, and each way ends in `submit`. When the credentials are gone and no activation
 * explains it, the screen gives way to the one that asks for everything again.
 */
import { Layout, Text, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useLatestCallback, useLatestDefinedValue } from '@frontend/hooks';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { OneTimeCodeField } from '@frontend/security-mobile';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { Navbar } from '../components/frame';
import { SignUpScreenWrapper } from '../components/slots';
import { useActivationScreenExperimentEnabled } from '../experiments/flagExperiments';
import { type ActivationParams, useSignUpNavigation } from '../navigation';
import { enterWithKnownPassword } from '../session/activation';
import { useActivation } from '../session/useActivation';
import { credentialsSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { isActivationCode, ResendCodeButton } from './activationCode';
import { useStartSignUpOver } from './useStartSignUpOver';

export function OnboardingVerifyEmail({ route }: { route: { params: ActivationParams } }) {
  const { t } = useTranslation();
  const navigation = useSignUpNavigation();
  const credentials = useSelector(credentialsSelector);
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  // Keeps the last known address for the text and the resend button when the credentials leave the
  // store.
  const email = useLatestDefinedValue(credentials?.email) ?? '';
  const showsSpamHint = useActivationScreenExperimentEnabled();
  const [code, setCode] = useState('');
  const { activate, isActivating, error, setError } = useActivation(enterWithKnownPassword);
  const startOver = useStartSignUpOver();

  // Keeps one identity over renders, so the effect below runs for a new key and not after each
  // render. A complete code without credentials sends nothing; the effect on `isForgotten` deals
  // with that case.
  const submit = useLatestCallback((entered: string) => {
    if (!isActivationCode(entered)) setError(t('ONBOARDING.CREATE_ACCOUNT.ERROR.CODE_INCOMPLETE'));
    else if (credentials) activate({ ...credentials, code: entered });
  });

  const key = route.params?.key;
  // The key is handed to `submit` directly, since `code` holds its former value until the next
  // render.
  useEffect(() => {
    if (!key) return;
    setCode(key);
    submit(key);
  }, [key, submit]);

  // A sign-up that was left for too long has forgotten its password.
  const isForgotten = !credentials && !isActivating && !isAuthenticated;
  // Credentials may be missing during an activation or after signing in, which is why both are
  // ruled out above. The focus check keeps this screen from resetting the navigation while another
  // one is on top, and the reset leaves no way back to a screen that cannot work.
  useEffect(() => {
    if (isForgotten && navigation.isFocused())
      navigation.reset({ routes: [{ name: 'OnboardingActivationSignin' }] });
  }, [isForgotten, navigation]);

  // A repeat of the same text keeps the error; only a real change takes it away.
  function edit(text: string) {
    if (text !== code) setError(undefined);
    setCode(text);
  }

  // The link to change the address is absent during an activation, since starting over would reset
  // the sign-up beneath it.
  return (
    <SignUpScreenWrapper
      footer={<ResendCodeButton code={code} email={email} setCode={setCode} setError={setError} />}
      isLoading={isActivating}
      navBar={<Navbar />}
      onPrimaryPress={() => submit(code)}
      route="OnboardingVerifyEmail"
      text={t('ONBOARDING.VERIFY_EMAIL.TEXT', { email })}
    >
      <OneTimeCodeField
        code={code}
        error={error ?? false}
        isBusy={isActivating}
        label={t('ONBOARDING.VERIFY_EMAIL.CODE_LABEL')}
        onComplete={submit}
        setCode={edit}
      />
      {!isActivating && (
        <Layout align="start">
          <TextLink
            onPress={() => startOver(email)}
            text={t('ONBOARDING.VERIFY_EMAIL.CHANGE_ADDRESS')}
          />
        </Layout>
      )}
      {showsSpamHint && (
        <Text tone="neutral" type="body2">
          {t('ONBOARDING.VERIFY_EMAIL.SPAM_HINT')}
        </Text>
      )}
    </SignUpScreenWrapper>
  );
}
