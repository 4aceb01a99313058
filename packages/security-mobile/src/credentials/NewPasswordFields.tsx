/*
 * Keeps a new password and its repetition, and draws the two fields with the rules beneath. The
 * screen calls useNewPassword, hands the result to NewPasswordFields as entry, and calls validate
 * before it sends anything. Faults stay hidden until that first call; from then on they follow the
 * text as it is typed.
 */
import {
  FieldError,
  Layout,
  PasswordInput,
  PasswordRequirements,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { checkPassword, isStrongPassword, MIN_PASSWORD_LENGTH } from '../recovery/passwordRules';
import { useTranslation } from '../texts';

export function useNewPassword() {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [hasTried, setHasTried] = useState(false);
  const isWeak = !isStrongPassword(password);
  // A weak password hides the mismatch, so the customer sees one fault at a time and repeats only
  // a password that can be accepted.
  const isMismatch = !isWeak && password !== repeated;

  /** Whether it may be sent. From now on the fields say what is wrong with it. */
  function validate(): boolean {
    // Takes effect with the next render, and is not reset here. The check below therefore uses the
    // plain flags; the returned ones are still false on a first try, even for a weak password.
    setHasTried(true);
    if (isWeak || isMismatch) return false;
    // Reached only when the entry may be sent, so after a fault the keyboard stays up for the
    // correction.
    Keyboard.dismiss();
    return true;
  }

  return {
    password,
    setPassword,
    repeated,
    setRepeated,
    validate,
    isWeak: hasTried && isWeak,
    isMismatch: hasTried && isMismatch,
  };
}

/**
 * Judges the password on every render, whether or not a submit was tried, so the marks change with
 * the typing.
 */
export function PasswordRules({ password, header }: { password: string; header?: string }) {
  const { t } = useTranslation();
  return (
    <Layout spacingTop={3}>
      <PasswordRequirements
        {...checkPassword(password)}
        translations={{
          header: header ?? t('NEW_PASSWORD.RULES.HEADER'),
          length: t('NEW_PASSWORD.RULES.LENGTH', { length: MIN_PASSWORD_LENGTH }),
          number: t('NEW_PASSWORD.RULES.NUMBER'),
          specialCharacter: t('NEW_PASSWORD.RULES.SPECIAL_CHARACTER'),
          letter: t('NEW_PASSWORD.RULES.LETTER'),
        }}
      />
    </Layout>
  );
}

interface NewPasswordFieldsProps {
  /**
   * State lives with the caller, which needs the password for its request and validate for its own
   * submit button.
   */
  entry: ReturnType<typeof useNewPassword>;
  isBusy: boolean;
  onSubmit: () => void;
  /** The backend's objection, below the second field. */
  error?: string;
  /** For a secret that is not called a password. */
  labels?: { first: string; second: string; rules: string };
}

/** A new password, its repetition, and the rules that it meets. */
export function NewPasswordFields({
  entry,
  isBusy,
  onSubmit,
  error,
  labels,
}: NewPasswordFieldsProps) {
  const { t } = useTranslation();
  // Lets the next key of the first field move on to the second. That field's submit behaviour
  // keeps the keyboard open in between.
  const repeatField = useRef<TextInputHandle>(null);
  // A mismatch found here takes precedence over the backend's objection, which concerns an earlier
  // attempt.
  const repeatError = entry.isMismatch ? t('NEW_PASSWORD.ERRORS.MISMATCH') : error;
  // A password manager would file another secret as the account's password.
  const autoComplete = labels ? 'off' : 'new-password';
  return (
    <>
      <FieldError text={entry.isWeak ? t('NEW_PASSWORD.ERRORS.WEAK') : undefined}>
        <PasswordInput
          autoComplete={autoComplete}
          error={entry.isWeak}
          label={labels?.first ?? t('NEW_PASSWORD.LABEL')}
          onChange={entry.setPassword}
          onSubmitEditing={() => repeatField.current?.focus()}
          readOnly={isBusy}
          returnKeyType="next"
          submitBehavior="submit"
          value={entry.password}
        />
      </FieldError>
      <FieldError text={repeatError}>
        <PasswordInput
          autoComplete={autoComplete}
          error={Boolean(repeatError)}
          label={labels?.second ?? t('NEW_PASSWORD.REPEAT_LABEL')}
          onChange={entry.setRepeated}
          onSubmitEditing={onSubmit}
          readOnly={isBusy}
          ref={repeatField}
          returnKeyType="go"
          value={entry.repeated}
        />
      </FieldError>
      <PasswordRules header={labels?.rules} password={entry.password} />
    </>
  );
}
