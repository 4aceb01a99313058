/*
 * The sign-up form for an address and a password, with social sign-up below. The typed values live
 * here, while `useCreateAccount` checks and sends them and gives back problems by field: the one
 * for the form goes to the wrapper, the others to their inputs. The footer button and the submit
 * key of the password field run the same `submit`. A notice from the store, if there is one,
 * stands above the fields.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import {
  FieldError,
  Layout,
  Notification,
  OtherAction,
  PasswordInput,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { PasswordRules } from '@frontend/security-mobile';
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { FooterCTA, Navbar } from '../components/frame';
import { OnboardingFinraDisclaimer } from '../components/legal';
import { Suggestions } from '../components/Suggestions';
import { SignUpScreenWrapper } from '../components/slots';
import { type SignUpParams, useParentNavigation } from '../navigation';
import { emailViewErrorSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { EmailField } from './EmailField';
import { SocialSignUp } from './SocialSignUp';
import { useCreateAccount } from './useCreateAccount';
import { useTypedPassword } from './useTypedPassword';

export function OnboardingEmail({ route }: { route: { params: SignUpParams } }) {
  const { t } = useTranslation();
  const { navigateToSignIn } = useParentNavigation();
  const notice = useSelector(emailViewErrorSelector);
  // The address from the route only seeds the state; a later change of the params does not reach
  // the field.
  const [email, setEmail] = useState(route.params?.email ?? '');
  const [password, setPassword] = useTypedPassword();
  // Lets the submit key of the address field move the focus on to the password.
  const passwordField = useRef<TextInputHandle>(null);
  const { create, isCreating, problems, clearProblem } = useCreateAccount();

  // Trimmed here once, so the checks, the request and the stored credentials all get the same
  // address. The password goes as typed.
  const submit = () => create({ email: email.trim(), password });

  // Editing takes away the problem of this field alone; those of the password and the form stay
  // until the next attempt or their own edit. A picked suggestion comes through here too, so it is
  // treated like typing.
  function editEmail(text: string) {
    setEmail(text);
    clearProblem('email');
  }

  function editPassword(text: string) {
    setPassword(text);
    clearProblem('password');
  }

  // The wrapper's own primary button is hidden because the footer brings one, next to the way to
  // sign in. Suggestions need some text, no '@' and no problem at the address: 'me' shows them,
  // 'me@' or a blank field does not.
  return (
    <SignUpScreenWrapper
      error={problems.form && t(problems.form)}
      footer={
        <>
          <FooterCTA isLoading={isCreating} onNext={submit} />
          <OtherAction
            onPress={() => navigateToSignIn(email.trim())}
            text={t('ONBOARDING.EMAIL.SIGN_IN')}
          />
        </>
      }
      hidePrimaryButton
      navBar={<Navbar />}
      route="OnboardingEmail"
      text={t('ONBOARDING.EMAIL.TEXT')}
    >
      {notice && (
        <Layout accessibilityRole="alert">
          <Notification
            icon={WarningCircle}
            text={notice.notificationText}
            title={notice.notificationTitle}
            tone="negative"
          />
        </Layout>
      )}
      <FieldError text={problems.email ? t(problems.email) : undefined}>
        <EmailField
          error={Boolean(problems.email)}
          onChange={editEmail}
          onSubmitEditing={() => passwordField.current?.focus()}
          readOnly={isCreating}
          value={email}
        />
      </FieldError>
      {!problems.email && email.trim() !== '' && !email.includes('@') && (
        <Suggestions emailText={email.trim()} setEmailText={editEmail} />
      )}
      <FieldError text={problems.password ? t(problems.password) : undefined}>
        <PasswordInput
          autoComplete="new-password"
          error={Boolean(problems.password)}
          label={t('ONBOARDING.EMAIL.PASSWORD_LABEL')}
          onChange={editPassword}
          onSubmitEditing={submit}
          readOnly={isCreating}
          ref={passwordField}
          returnKeyType="go"
          value={password}
        />
      </FieldError>
      <PasswordRules password={password} />
      <SocialSignUp />
      <Layout spacingTop={4}>
        <OnboardingFinraDisclaimer />
      </Layout>
    </SignUpScreenWrapper>
  );
}
