/*
 * Runs the second step of a sign-in, where the customer types a code or uses a passkey. The
 * pending sign-in comes from the shared context, the chosen method from the route. Both ways to
 * submit go through one function, and the outcome leads either to handleSignInSuccess or to the
 * error handler, which may open another step or return a refusal. A refusal about the code marks
 * the field, any other one appears as a notice.
 */
import { useAsyncMutex } from '@frontend/hooks';
import {
  getCodeErrorKey,
  hasOtherMethods,
  isCodeProblem,
  isMasterKey,
  isTypedMethod,
  type SignInRefusal,
  SignInTrouble,
  signInChallengeWithPasskey,
  TfaMethod,
  useSignInTfa,
  useSignInTfaSubmit,
} from '@frontend/security-mobile';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../../../base/appLoading';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';

import { REFUSAL_TEXTS } from '../refusalTexts';
import { useTranslation } from '../texts';
import { useHandleSignInSuccess } from '../useHandleSignInSuccess';
import { useRequirePendingSignIn } from '../useRequirePendingSignIn';
import { useSignInErrorHandler } from '../useSignInErrorHandler';

export function SignInTfaScreen() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  const params = useRouteParams<'SignInTfa'>();
  const { tfaMethod, tfaMethodId } = params;
  const dispatch = useDispatch();
  const { signInTfaContext } = useSignInTfa();
  // Without a pending sign-in on arrival, this leads back to the form.
  useRequirePendingSignIn(Boolean(signInTfaContext));
  const [code, setCode] = useState('');
  const [refusal, setRefusal] = useState<SignInRefusal>();
  const [isLoading, setIsLoading] = useState(false);
  const { withMutex } = useAsyncMutex();
  const handleSignInSuccess = useHandleSignInSuccess();
  const handleSignInError = useSignInErrorHandler();

  // A right code ends the pending sign-in while this screen still shows, and must not change it.
  const [tfaData, setTfaData] = useState(signInTfaContext?.tfaData);
  // React allows setting state while rendering if a condition ends the loop, as the comparison
  // does here. A context that has become null is passed over, so the last known data stays.
  if (signInTfaContext && signInTfaContext.tfaData !== tfaData)
    setTfaData(signInTfaContext.tfaData);
  const { main, secret } = tfaData ?? {};
  // At most one secret option is offered: two main options and three secret ones make a list of
  // three.
  const methods = [...(main?.options ?? []), ...(secret?.options?.slice(0, 1) ?? [])];
  const isMasterKeySelected = isMasterKey(secret?.options, tfaMethodId);
  const current = { type: tfaMethod, id: tfaMethodId };
  const { username, password } = signInTfaContext ?? {};

  const submitCode = useSignInTfaSubmit({
    method: current,
    isMasterKey: isMasterKeySelected,
    availableTfaMethods: methods,
    onSuccess: handleSignInSuccess,
    onError: (failure) => {
      // A sign-in through a provider has no password, so the handler gets null instead of half a
      // pair.
      const credentials = username && password ? { username, password } : null;
      const reason = handleSignInError(failure, credentials);
      setRefusal(reason);
      // A code that the backend never judged may be sent again as it is.
      if (isCodeProblem(reason)) setCode('');
    },
    clearError: () => setRefusal(undefined),
    setIsLoading,
  });
  // The completed entry and the button both come through here, so one mutex covers both.
  const submit = (entered: string) =>
    withMutex(async () => {
      dispatch(setIsSigningIn(true));
      // For a method that isn't typed, the entered text is ignored and the passkey challenge takes
      // its place.
      await submitCode(isTypedMethod(tfaMethod) ? entered : signInChallengeWithPasskey);
    });

  const isWrongCode = isCodeProblem(refusal);
  return (
    <TfaMethod
      isError={isWrongCode}
      isLoading={isLoading}
      isMasterKeySelected={isMasterKeySelected}
      notice={refusal && !isWrongCode ? t(REFUSAL_TEXTS[refusal]) : undefined}
      onComplete={submit}
      onPressBack={navigation.goBack}
      onPressOther2FAMethod={
        hasOtherMethods(main?.options ?? [], secret?.options ?? [], current)
          ? () => navigation.navigate('SignInTfaChangeMethodPanel', params)
          : undefined
      }
      onPressSubmit={() => submit(code)}
      setTfa={(entered) => {
        setCode(entered);
        if (isWrongCode) setRefusal(undefined);
      }}
      tfa={code}
      tfaMethod={tfaMethod}
      translations={isWrongCode ? { errorText: t(getCodeErrorKey(refusal, tfaMethod)) } : undefined}
    >
      <SignInTrouble />
    </TfaMethod>
  );
}
