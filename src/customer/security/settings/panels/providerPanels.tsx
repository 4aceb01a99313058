/*
 * Fills the sheets that connect or disconnect Apple and Google sign-in. usePanel gives each one
 * its step-up request and its way to close. The connected panels can also lead on to setting a
 * password or an email through useOpenPage, and the others get a way to prove identity.
 */
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import * as security from '@frontend/security-mobile';
import { isApplePrivateEmail } from '@frontend/social-sign-in-mobile/appleEmail';
import { useSelector } from 'react-redux';
import { useCloseThen, useRootNavigation } from '../../../../base/navigation';
import { useStepUpRequest } from '../../stepUp/useStepUpRequest';
import { useProveIdentity } from '../../useProveIdentity';

function usePanel(action: security.StepUpSuccessAction) {
  // close takes an optional callback, so the wrapper keeps an argument of onDismiss from being
  // taken for one.
  const close = useCloseThen();
  return { ...useStepUpRequest(action), onDismiss: () => close() };
}

/** The panels stand over "SecurityScreen", and give way to the page that they lead to. */
function useOpenPage() {
  const navigation = useRootNavigation();
  const close = useCloseThen();
  // Navigation is handed to close as its follow-up, so the panel gives way first.
  // setPassword('apple') returns a handler, while setEmail is one already.
  return {
    setPassword: (idpProvider: security.IdentityProvider) => () =>
      close(() =>
        navigation.navigate('SecuritySettings', { screen: 'SetPassword', params: { idpProvider } }),
      ),
    setEmail: () =>
      close(() => navigation.navigate('SecuritySettings', { screen: 'SetUpYourEmailAddress' })),
  };
}

export function SignInWithAppleConnectedPanel() {
  const { setPassword, setEmail } = useOpenPage();
  // A missing email or a private Apple one brings the offer to set an email. With another address
  // the handler is undefined.
  const email = useSelector(accountSettingsSelector)?.email;
  return (
    <security.SignInWithAppleConnectedBottomSheet
      {...usePanel('stepup/signInWithAppleDisconnect')}
      onHandleSetEmail={!email || isApplePrivateEmail(email) ? setEmail : undefined}
      onHandleSetPassword={setPassword('apple')}
    />
  );
}

export const SignInWithAppleNotConnectedPanel = () => (
  <security.SignInWithAppleNotConnectedBottomSheet
    {...usePanel('stepup/signInWithApple')}
    proveIdentity={useProveIdentity()}
  />
);

/**
 * Offers a password but no email step, unlike the Apple panel.
 */
export const SignInWithGoogleConnectedPanel = () => (
  <security.SignInWithGoogleConnectedBottomSheet
    {...usePanel('stepup/signInWithGoogleDisconnect')}
    onHandleSetPassword={useOpenPage().setPassword('google')}
  />
);

export const SignInWithGoogleNotConnectedPanel = () => (
  <security.SignInWithGoogleNotConnectedBottomSheet
    {...usePanel('stepup/signInWithGoogle')}
    proveIdentity={useProveIdentity()}
  />
);
