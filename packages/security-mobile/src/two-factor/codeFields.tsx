import {
  CodeInput,
  type CodeInputHandle,
  FieldError,
  PasswordInput,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef } from 'react';
import { OTP_LENGTH } from './methods';

interface FieldProps {
  code: string;
  setCode: (code: string) => void;
  label: string;
  error: string | boolean;
  isBusy: boolean;
}

export function OneTimeCodeField({
  code,
  setCode,
  label,
  error,
  isBusy,
  onComplete,
}: FieldProps & { onComplete?: (code: string) => void }) {
  const input = useRef<CodeInputHandle>(null);
  // The input keeps its own digits, and a refused code is cleared from outside.
  useEffect(() => input.current?.setValue(code), [code]);
  useEffect(() => {
    if (!isBusy) input.current?.focus();
  }, [isBusy]);
  return (
    <CodeInput
      accessibilityLabel={label}
      autoFocus
      disabled={isBusy}
      error={error}
      numberOfDigits={OTP_LENGTH}
      onChangeText={setCode}
      onFilled={onComplete}
      ref={input}
    />
  );
}

/** For a second password, a master key, or what a security key types. */
export function SecretField({
  code,
  setCode,
  label,
  error,
  isBusy,
  onSubmit,
}: FieldProps & { onSubmit?: () => void }) {
  const input = useRef<TextInputHandle>(null);
  // Pressing the button takes the focus, which the next try needs back.
  useEffect(() => {
    if (!isBusy) input.current?.focus();
  }, [isBusy]);
  return (
    <FieldError text={typeof error === 'string' ? error : undefined}>
      <PasswordInput
        autoComplete="off"
        autoFocus
        error={Boolean(error)}
        label={label}
        onChange={setCode}
        onSubmitEditing={onSubmit}
        readOnly={isBusy}
        ref={input}
        returnKeyType="go"
        value={code}
      />
    </FieldError>
  );
}
