/*
 * Asks for the second factor of a pending sign-in, submits it, and tells why it was refused. The
 * route says which method is in use, while the shared sign-in context supplies the available
 * methods and the credentials. The screen keeps its own copy of the method data, because a
 * successful submit ends the context before the screen is gone. Refusals come back from the error
 * handler: a wrong code marks the field, other reasons show as a notice, and no reason means that
 * the handler needs nothing told here.
 */
import { useAsyncMutex } from '@frontend/hooks';
import {
  getOtherMethods,
  isAuthenticatorMethod,
  isMasterKey,
  isTypedMethod,
  type SignInRefusal,
  TfaMethod,
  useSignInTfa,
  useSignInTfaSubmit,
} from '@frontend/security-mobile';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useRouteParams, useStackNavigation } from '../../navigation';
import { setIsSigningIn } from '../../security/securityActions';
import { REFUSAL_TEXTS } from '../refusalTexts';
import { hasText, useTranslation } from '../texts';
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
  useRequirePendingSignIn(Boolean(signInTfaContext));
  const [code, setCode] = useState('');
  const [refusal, setRefusal] = useState<SignInRefusal>();
  const [isLoading, setIsLoading] = useState(false);
  const { withMutex } = useAsyncMutex();
  const handleSignInSuccess = useHandleSignInSuccess();
  const handleSignInError = useSignInErrorHandler();

  // A right code ends the pending sign-in while this screen still shows, and must not change it.
  const [tfaData, setTfaData] = useState(signInTfaContext?.tfaData);
  // Copies only while a context exists, so the last data outlive its removal. The comparison stops
  // this state update during render from repeating endlessly.
  if (signInTfaContext && signInTfaContext.tfaData !== tfaData)
    setTfaData(signInTfaContext.tfaData);
  const { main, secret } = tfaData ?? {};
  const methods = [...(main?.options ?? []), ...(secret?.options?.slice(0, 1) ?? [])];
  const isMasterKeySelected = isMasterKey(secret?.options, tfaMethodId);
  const current = { type: tfaMethod, id: tfaMethodId };
  // Either clause is enough. With a main method in use and a secret option present, the second one
  // alone offers the change, even if getOtherMethods finds nothing.
  const hasOtherMethods =
    getOtherMethods(main?.options ?? [], secret?.options ?? [], current).length > 0 ||
    (Boolean(secret?.options?.length) && !isMasterKeySelected);
  // Read from the live context, not from the kept copy, so the credentials are gone once the
  // sign-in is no longer pending.
  const { username, password } = signInTfaContext ?? {};

  const submitCode = useSignInTfaSubmit({
    method: current,
    isMasterKey: isMasterKeySelected,
    availableTfaMethods: methods,
    onSuccess: handleSignInSuccess,
    onError: (failure) => {
      // An identity provider sign-in stores a username but no password, which gives null here.
      const credentials = username && password ? { username, password } : null;
      const reason = handleSignInError(failure, credentials);
      setRefusal(reason);
      // A code that the backend never judged may be sent again as it is.
      if (reason === 'wrongCode') setCode('');
    },
    clearError: () => setRefusal(undefined),
    setIsLoading,
  });
  // Shared by onComplete and the submit button, so both pass through the same mutex.
  const submit = (entered: string) =>
    withMutex(async () => {
      // The error handler sets this to false, so a retry has to raise it again.
      dispatch(setIsSigningIn(true));
      await submitCode(entered);
    });

  const isWrongCode = refusal === 'wrongCode';
  // True for typed methods that are not authenticator codes. These get their own field label, if a
  // text for it exists, and their own error text.
  const isSecret = isTypedMethod(tfaMethod) && !isAuthenticatorMethod(tfaMethod);
  const method = isMasterKeySelected ? 'masterKey' : tfaMethod;
  const methodName = `TFA.TFA_OPTIONS.${method}`;
  return (
    <TfaMethod
      code={code}
      isError={isWrongCode}
      isSubmitButtonLoading={isLoading}
      method={tfaMethod}
      notice={refusal && !isWrongCode ? t(REFUSAL_TEXTS[refusal]) : undefined}
      onComplete={submit}
      onPressBack={navigation.goBack}
      onPressOtherMethod={
        hasOtherMethods
          ? () => navigation.navigate('SignInTfaChangeMethodPanel', params)
          : undefined
      }
      onPressSubmit={() => submit(code)}
      setCode={(entered) => {
        // Typing removes the wrong-code mark, but other notices stay. onError clears the field
        // through the plain state setter instead, so the mark it has just set is not lost.
        setCode(entered);
        if (isWrongCode) setRefusal(undefined);
      }}
      translations={{
        title: t('TFA.TITLE'),
        text: method === 'none' ? '' : t(`TFA.TEXTS.${method}`),
        codeLabel: t(isSecret && hasText(methodName) ? methodName : 'TFA.CODE_LABEL'),
        submitButtonText: t('TFA.SUBMIT'),
        otherMethodButtonText: t('TFA.OTHER_METHOD'),
        errorText: t(isSecret ? 'SIGN_IN.ERRORS.WRONG_SECRET' : 'SIGN_IN.ERRORS.WRONG_CODE'),
      }}
    />
  );
}
