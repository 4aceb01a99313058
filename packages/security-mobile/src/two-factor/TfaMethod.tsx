import { FormScreen, OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { OneTimeCodeField, SecretField } from './codeFields';
import {
  isAuthenticatorMethod,
  isCompleteCode,
  isTypedMethod,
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
  isSafeArea?: boolean;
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
  isSafeArea,
  notice,
  translations,
}: TfaMethodProps) {
  const isComplete = isCompleteCode(method, code);
  const field = {
    code,
    setCode,
    label: translations.codeLabel,
    error: isError && (translations.errorText ?? true),
    isBusy: isSubmitButtonLoading,
  };
  return (
    <FormScreen
      buttonText={translations.submitButtonText}
      error={notice}
      isModal={isModal}
      isSafeArea={isSafeArea}
      isSubmitDisabled={!isComplete}
      isSubmitting={isSubmitButtonLoading}
      onBack={onPressBack}
      onClose={onPressClose}
      onSubmit={onPressSubmit}
      otherActions={
        onPressOtherMethod &&
        translations.otherMethodButtonText && (
          <OtherAction
            disabled={isSubmitButtonLoading}
            onPress={onPressOtherMethod}
            text={translations.otherMethodButtonText}
          />
        )
      }
      testID="tfa-method"
      text={translations.text}
      title={translations.title}
    >
      {isAuthenticatorMethod(method) ? (
        <OneTimeCodeField {...field} onComplete={onComplete} />
      ) : (
        isTypedMethod(method) && (
          <SecretField {...field} onSubmit={isComplete ? onPressSubmit : undefined} />
        )
      )}
    </FormScreen>
  );
}
