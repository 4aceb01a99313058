/*
 * Asks for the second factor of a pending sign-in and submits what is entered. The chosen method
 * comes from the route, while the methods on offer and the credentials come from the shared
 * sign-in context. A failure goes through the sign-in error handler, and the reason it returns
 * decides whether the field shows an error, a notice appears, or nothing is told.
 */
import {
  isMasterKey,
  type SignInRefusal,
  TfaMethod,
  useAsyncMutex,
  useSignInTfa,
  useSignInTfaSubmit,
} from '@frontend/security-mobile';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { setIsSigningIn } from '../security/securityActions';
import { REFUSAL_TEXTS } from './refusalTexts';
import type { SignInRouterParamList } from './routes';
import { useHandleSignInSuccess } from './useHandleSignInSuccess';
import { useSignInErrorHandler } from './useSignInErrorHandler';
import { useSignInNavigation } from './useSignInNavigation';

export function SignInTfaScreen() {
  const { t } = useTranslation();
  const navigation = useSignInNavigation();
  const { params } = useRoute<RouteProp<SignInRouterParamList, 'SignInTfa'>>();
  const { tfaMethod, tfaMethodId } = params;
  const dispatch = useDispatch();
  const { signInTfaContext } = useSignInTfa();
  const [code, setCode] = useState('');
  const [refusal, setRefusal] = useState<SignInRefusal>();
  const [isLoading, setIsLoading] = useState(false);
  const { withMutex } = useAsyncMutex();
  const handleSignInSuccess = useHandleSignInSuccess();
  const handleSignInError = useSignInErrorHandler();

  const { main, secret } = signInTfaContext?.tfaData ?? {};
  // At most the first secret option joins the list, so two main options and three secret ones give
  // three methods. The button for another method needs more than one.
  const methods = [...(main?.options ?? []), ...(secret?.options?.slice(0, 1) ?? [])];
  const isMasterKeySelected = isMasterKey(secret?.options, tfaMethodId);
  const { username, password } = signInTfaContext ?? {};

  const submitCode = useSignInTfaSubmit({
    method: { type: tfaMethod, id: tfaMethodId },
    isMasterKey: isMasterKeySelected,
    availableTfaMethods: methods,
    onSuccess: handleSignInSuccess,
    onError: (failure) => {
      // Both parts are needed. A sign-in through an identity provider stores no password, so it
      // passes null here.
      const credentials = username && password ? { username, password } : null;
      setRefusal(handleSignInError(failure, credentials));
      setCode('');
    },
    clearError: () => setRefusal(undefined),
    setIsLoading,
  });
  // Completing the code and pressing the button both end here, so the two share one mutex.
  const submit = (entered: string) =>
    withMutex(async () => {
      // Set again for each attempt, because the error handler sets it back to false on failure.
      dispatch(setIsSigningIn(true));
      await submitCode(entered);
    });

  const isWrongCode = refusal === 'wrongCode';
  // Picks the text only; TfaMethod still receives the real method type.
  const method = isMasterKeySelected ? 'masterKey' : tfaMethod;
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
        methods.length > 1
          ? () => navigation.navigate('SignInTfaChangeMethodPanel', params)
          : undefined
      }
      onPressSubmit={() => submit(code)}
      setCode={setCode}
      translations={{
        title: t('TFA.TITLE'),
        text: t(`TFA.TEXTS.${method}`),
        codeLabel: t('TFA.CODE_LABEL'),
        submitButtonText: t('TFA.SUBMIT'),
        otherMethodButtonText: t('TFA.OTHER_METHOD'),
        errorText: t('SIGN_IN.ERRORS.WRONG_CODE'),
      }}
    />
  );
}
