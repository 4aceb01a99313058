/*
 * Shows the sign-in form and runs the ways to sign in that start from it: password, passkey and
 * outside providers. Password and passkey attempts share one mutex and end in the same success and
 * error handlers. Whatever goes wrong lands in the single `problem` state, from which the render
 * derives the field errors, the general error and the button for an unconfirmed account. The
 * username can also come from the route or from a remembered account, and it travels on to the
 * recovery and confirmation screens.
 */
import { useIsDense } from '@frontend/design-system-core';
import { Fingerprint } from '@frontend/design-system-icons';
import {
  FieldError,
  FormScreen,
  Layout,
  OtherAction,
  PasswordInput,
  TextInput,
  type TextInputHandle,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { setCredentials } from '@frontend/onboarding-accounts-mobile';
import {
  chooseAccountToSignIn,
  isPasskeySupported,
  looksLikeEmail,
  type SignInRefusal,
  SignInTrouble,
  usePasskeySignIn,
  usePasswordSignIn,
  useRememberedAccounts,
  useSignInReset,
} from '@frontend/security-mobile';
import { SocialSignInSection, useInitialiseSocialSignIn } from '@frontend/social-sign-in-mobile';
import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../base/appLoading';
import { useRouteParams, useStackNavigation } from '../../base/navigation';

import { CreateAccountButton } from './CreateAccountButton';
import { useConfirmEmailNavigation } from './confirmEmailNavigation';
import { LoadingLayer } from './LoadingLayer';
import { REFUSAL_TEXTS } from './refusalTexts';
import { SignInFinraDisclaimer } from './SignInFinraDisclaimer';
import { useExplainSessionSharing } from './sharedSession';
import { useTranslation } from './texts';
import { useForgetPendingSignIn } from './useForgetPendingSignIn';
import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useProviderSignIn } from './useProviderSignIn';
import { useSignInErrorHandler } from './useSignInErrorHandler';

/** In a low window, the other ways to sign in would else lie below its edge. */
const LINKS_IN_ROWS = { gap: 5, horizontal: true, style: { rowGap: 0 }, wrap: true } as const;
const BUTTONS_IN_ROWS = { horizontal: true, justify: 'center', wrap: true } as const;

/**
 * Holds one trouble at a time: a refusal that came back from an attempt, or an empty field that
 * `submit` found before anything was sent.
 */
type Problem = SignInRefusal | 'usernameMissing' | 'passwordMissing';

export function SignInScreen() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const dispatch = useDispatch();
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [problem, setProblem] = useState<Problem>();
  const usernameField = useRef<TextInputHandle>(null);
  const passwordField = useRef<TextInputHandle>(null);
  // Shared by the password and passkey attempts. While either runs, `isExecuting` makes both
  // fields read-only, disables the passkey button and stops touches on the provider section.
  const { withMutex, isExecuting } = useAsyncMutex();
  const signIn = usePasswordSignIn();
  const signInWithPasskey = usePasskeySignIn();
  const handleSignInSuccess = useHandleSignInSuccess();
  const handleSignInError = useSignInErrorHandler();
  const { setEmail } = useSignInReset();
  const navigateToConfirmEmail = useConfirmEmailNavigation();
  const offersProviders = useInitialiseSocialSignIn();
  // The provider hook reports into the same `problem` as the other attempts. Its loading flag is
  // split off for the covering layer, and the rest is handed to SocialSignInSection as props.
  const { isLoading: isAskingProvider, ...providers } = useProviderSignIn(setProblem);
  // The route may be opened without params, hence the fallback to an empty object.
  const { username: given } = useRouteParams<'SignIn', 'SignInRouter'>() ?? {};
  // Follows the param instead of seeding the state, so a name that reaches an already mounted
  // screen is taken over too. Without a name, what the customer typed stays.
  useEffect(() => {
    if (given) setUsername(given);
  }, [given]);
  useForgetPendingSignIn();
  useExplainSessionSharing();
  const { accounts = [], toSignIn } = useRememberedAccounts();
  // Takes over a remembered account that was picked. It stands after the effect for `given`, so if
  // both fire together the picked account wins.
  useEffect(() => {
    if (!toSignIn) return;
    setUsername(toSignIn.displayName);
    // A password typed so far was meant for another name.
    setPassword('');
    // Uses up the choice. Otherwise the next mount of this screen would find it again and
    // overwrite the fields, and picking the same account twice would not count as a change.
    chooseAccountToSignIn(undefined);
  }, [toSignIn]);

  const attempt = async () => {
    // Only the name is trimmed, since spaces may belong to a password: " ann " with "x y " is sent
    // as "ann" with "x y ".
    const credentials = { username: username.trim(), password };
    // Takes away the message of the last attempt, which would otherwise stay on screen while this
    // one runs.
    setProblem(undefined);
    dispatch(setIsSigningIn(true));
    try {
      await signIn(credentials);
      // Inside the `try` on purpose of its effect: a failure after the password was accepted is
      // also passed to the error handler and shown on the form.
      await handleSignInSuccess();
    } catch (error) {
      const failed = { error, type: 'username_password', username: credentials.username } as const;
      // The handler's answer becomes the new problem; when it gives no reason, the form shows no
      // error.
      setProblem(handleSignInError(failed, credentials));
    }
  };

  const attemptPasskey = async () => {
    setProblem(undefined);
    dispatch(setIsSigningIn(true));
    try {
      await signInWithPasskey();
      await handleSignInSuccess();
    } catch (error) {
      // There is no name or password to pass on here, so the handler gets null for the
      // credentials.
      setProblem(handleSignInError({ error, type: 'passkey' }, null));
    }
  };

  // Checks the fields from top to bottom and focuses the first empty one, so with both empty only
  // the username is reported. A name of nothing but spaces counts as empty, while a password of
  // spaces is sent.
  const submit = () => {
    if (!username.trim()) {
      setProblem('usernameMissing');
      usernameField.current?.focus();
    } else if (!password) {
      setProblem('passwordMissing');
      passwordField.current?.focus();
    } else void withMutex(attempt);
  };

  const recover = (route: 'SignInForgotPassword' | 'SignInForgotUsername') => {
    // Carries the name over to the recovery screens only if it has the form of an e-mail address.
    // A plain username leaves the e-mail kept by SignInResetProvider as it was.
    if (looksLikeEmail(username.trim())) setEmail(username.trim());
    navigation.navigate(route);
  };

  // Reached from the button that replaces CreateAccountButton after an `unconfirmedAccount`
  // refusal. Typing in either field clears that problem, and with it the button.
  const activate = () => {
    // Must come before the navigation, which reads the store at that moment to choose between the
    // two confirmation screens.
    dispatch(setCredentials({ email: username.trim(), password }));
    navigateToConfirmEmail();
  };

  const isDense = useIsDense();
  const isWrong = problem === 'wrongCredentials';
  // Splits the problems by where they appear. These three are shown at the fields; the others go
  // through REFUSAL_TEXTS into the form's general error.
  const isAboutFields = isWrong || problem === 'usernameMissing' || problem === 'passwordMissing';
  const missingPassword = problem === 'passwordMissing' ? 'PASSWORD_MISSING' : undefined;
  // The end of a text key: 'WRONG_CREDENTIALS' becomes `SIGN_IN.ERRORS.WRONG_CREDENTIALS`. Wrong
  // credentials mark both fields, but their text stands only below the password.
  const passwordProblem = isWrong ? 'WRONG_CREDENTIALS' : missingPassword;
  // Sending takes the focus, which the next try needs back.
  useEffect(() => {
    // Waits for the attempt to end, because the field is read-only until then. With
    // `selectTextOnFocus` on for this problem, the refused password is selected and the next key
    // replaces it.
    if (isWrong && !isExecuting) passwordField.current?.focus();
  }, [isWrong, isExecuting]);
  // Wraps a field's setter so that typing also clears a problem the new text may solve. Other
  // refusals do not depend on what is typed and stay until the next attempt.
  const edit = (setField: (text: string) => void) => (text: string) => {
    setField(text);
    if (isAboutFields || problem === 'unconfirmedAccount') setProblem(undefined);
  };

  // The loading layer comes after the form as its sibling, which puts it on top of the whole form.
  return (
    <>
      <FormScreen
        buttonText={t('SIGN_IN.SUBMIT')}
        error={problem && !isAboutFields ? t(REFUSAL_TEXTS[problem]) : undefined}
        isSubmitting={isExecuting}
        onClose={navigation.canGoBack() ? navigation.goBack : undefined}
        onSubmit={submit}
        otherActions={
          <Layout {...(isDense ? BUTTONS_IN_ROWS : { gap: 3 })}>
            {isPasskeySupported() && (
              <OtherAction
                disabled={isExecuting}
                iconStart={Fingerprint}
                onPress={() => withMutex(attemptPasskey)}
                text={t('TFA.USE_PASSKEY')}
              />
            )}
            {problem === 'unconfirmedAccount' ? (
              <OtherAction onPress={activate} text={t('SIGN_IN.ENTER_ACTIVATION_CODE')} />
            ) : (
              <CreateAccountButton />
            )}
          </Layout>
        }
        testID="sign-in"
        text={t('SIGN_IN.TEXT')}
        title={t('SIGN_IN.TITLE')}
      >
        <FieldError
          text={problem === 'usernameMissing' ? t('SIGN_IN.ERRORS.USERNAME_MISSING') : undefined}
        >
          <TextInput
            autoCapitalize="none"
            autoComplete="username"
            autoCorrect={false}
            error={isWrong || problem === 'usernameMissing'}
            inputMode="email"
            label={t('SIGN_IN.USERNAME_LABEL')}
            onChange={edit(setUsername)}
            onSubmitEditing={() => passwordField.current?.focus()}
            readOnly={isExecuting}
            ref={usernameField}
            returnKeyType="next"
            submitBehavior="submit"
            value={username}
          />
        </FieldError>
        <FieldError text={passwordProblem && t(`SIGN_IN.ERRORS.${passwordProblem}`)}>
          <PasswordInput
            error={isWrong || problem === 'passwordMissing'}
            label={t('SIGN_IN.PASSWORD_LABEL')}
            onChange={edit(setPassword)}
            onSubmitEditing={submit}
            readOnly={isExecuting}
            ref={passwordField}
            returnKeyType="go"
            selectTextOnFocus={isWrong}
            value={password}
          />
        </FieldError>
        <Layout {...(isDense ? LINKS_IN_ROWS : { align: 'start' })}>
          <TextLink
            onPress={() => recover('SignInForgotPassword')}
            text={t('SIGN_IN.FORGOT_PASSWORD')}
          />
          <TextLink
            onPress={() => recover('SignInForgotUsername')}
            text={t('SIGN_IN.FORGOT_USERNAME')}
          />
          {accounts.length > 0 && (
            <TextLink
              onPress={() => navigation.navigate('ManageAccounts')}
              text={t('SIGN_IN.SAVED_ACCOUNTS')}
            />
          )}
        </Layout>
        {offersProviders && (
          <SocialSignInSection {...providers} style={isExecuting && { pointerEvents: 'none' }} />
        )}
        <SignInTrouble />
        <SignInFinraDisclaimer i18nKey="SIGN_IN.FINRA_DISCLAIMER" />
      </FormScreen>
      {isAskingProvider && <LoadingLayer />}
    </>
  );
}
