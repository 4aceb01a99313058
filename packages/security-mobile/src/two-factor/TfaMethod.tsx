import { Button, TextInput } from '@frontend/design-system-ui-kit-mobile';
import { FieldError } from '../screens/FieldError';
import { FormScreen } from '../screens/FormScreen';
import {
  isAuthenticatorMethod,
  isCompleteCode,
  isTypedMethod,
  OTP_LENGTH,
  type TfaMethodType,
} from './methods';

export interface TfaMethodTranslations {
  title: string;
  text: string;
  codeLabel: string;
  submitButtonText: string;
  otherMethodButtonText?: string;
  /** Below the code that was refused. */
  errorText?: string;
}

export interface TfaMethodProps {
  method: TfaMethodType;
  code: string;
  setCode: (code: string) => void;
  onPressSubmit: () => void;
  /** A one-time code has all its digits. */
  onComplete?: (code: string) => void;
  onPressBack?: () => void;
  onPressClose?: () => void;
  onPressOtherMethod?: () => void;
  isSubmitButtonLoading?: boolean;
  isError?: boolean;
  isModal?: boolean;
  /** A failure that is not about the code. */
  notice?: string;
  translations: TfaMethodTranslations;
}

/** The entry of a second factor, whichever it is. */
export function TfaMethod({
  method,
  code,
  setCode,
  onPressSubmit,
  onComplete,
  onPressBack,
  onPressClose,
  onPressOtherMethod,
  isSubmitButtonLoading = false,
  isError = false,
  isModal,
  notice,
  translations,
}: TfaMethodProps) {
  const isOneTimeCode = isAuthenticatorMethod(method);
  const change = (text: string) => {
    // Authenticator apps show their codes in groups, and so does a pasted one.
    const next = isOneTimeCode ? text.replace(/\D/g, '').slice(0, OTP_LENGTH) : text;
    setCode(next);
    if (isOneTimeCode && next !== code && isCompleteCode(method, next)) onComplete?.(next);
  };
  return (
    <FormScreen
      buttonText={translations.submitButtonText}
      error={notice}
      isModal={isModal}
      isSubmitDisabled={!isCompleteCode(method, code)}
      isSubmitting={isSubmitButtonLoading}
      onBack={onPressBack}
      onClose={onPressClose}
      onSubmit={onPressSubmit}
      otherActions={
        onPressOtherMethod &&
        translations.otherMethodButtonText && (
          <Button
            disabled={isSubmitButtonLoading}
            emphasis="none"
            fullWidth
            onPress={onPressOtherMethod}
            text={translations.otherMethodButtonText}
            tone="brand"
          />
        )
      }
      testID="tfa-method"
      text={translations.text}
      title={translations.title}
    >
      {isTypedMethod(method) && (
        <TextInput
          autoCapitalize="none"
          autoComplete={isOneTimeCode ? 'one-time-code' : 'off'}
          autoCorrect={false}
          autoFocus
          error={isError}
          inputMode={isOneTimeCode ? 'numeric' : 'text'}
          label={translations.codeLabel}
          onChange={change}
          onSubmitEditing={isCompleteCode(method, code) ? onPressSubmit : undefined}
          readOnly={isSubmitButtonLoading}
          returnKeyType="go"
          secureTextEntry={method === 'password'}
          value={code}
        />
      )}
      {isError && <FieldError text={translations.errorText} />}
    </FormScreen>
  );
}
