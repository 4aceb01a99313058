import {
  FieldError,
  FormScreen,
  Layout,
  PasswordInput,
  PasswordRequirements,
  type TextInputHandle,
} from '@frontend/design-system-ui-kit-mobile';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useTranslation } from '../texts';
import { checkPassword, MIN_PASSWORD_LENGTH } from './passwordRules';
import { useSignInReset } from './SignInResetContext';
import { type ResetOutcomes, useResetPassword } from './useResetPassword';

interface CreateNewPasswordProps extends ResetOutcomes {
  onClose: () => void;
  onCreateNewPasswordMasterKey: () => void;
}

export function CreateNewPassword({
  onClose,
  onCreateNewPasswordMasterKey,
  ...outcomes
}: CreateNewPasswordProps) {
  const { t } = useTranslation();
  const { passwordResetContext: reset, setPasswordResetContext } = useSignInReset();
  const { submit, problem, isSubmitting } = useResetPassword(outcomes);
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [hasTried, setHasTried] = useState(false);
  const repeatField = useRef<TextInputHandle>(null);

  const rules = checkPassword(password);
  const isWeak = !Object.values(rules).every(Boolean);
  const isMismatch = !isWeak && password !== repeated;
  const needsMasterKey = reset?.tfaData.secret !== undefined;

  const save = () => {
    setHasTried(true);
    if (isWeak || isMismatch) return;
    Keyboard.dismiss();
    if (!needsMasterKey) return void submit(password);
    setPasswordResetContext({ ...reset, password });
    onCreateNewPasswordMasterKey();
  };

  return (
    <FormScreen
      buttonText={t(needsMasterKey ? 'NEW_PASSWORD.CONTINUE' : 'NEW_PASSWORD.SUBMIT')}
      error={problem && t(`NEW_PASSWORD.ERRORS.${problem}`)}
      isSubmitting={isSubmitting}
      onClose={onClose}
      onSubmit={save}
      testID="create-new-password"
      text={t('NEW_PASSWORD.TEXT')}
      title={t('NEW_PASSWORD.TITLE')}
    >
      <PasswordInput
        autoComplete="new-password"
        error={hasTried && isWeak}
        label={t('NEW_PASSWORD.LABEL')}
        onChange={setPassword}
        onSubmitEditing={() => repeatField.current?.focus()}
        readOnly={isSubmitting}
        returnKeyType="next"
        submitBehavior="submit"
        value={password}
      />
      {hasTried && isWeak && <FieldError text={t('NEW_PASSWORD.ERRORS.WEAK')} />}
      <PasswordInput
        autoComplete="new-password"
        error={hasTried && isMismatch}
        label={t('NEW_PASSWORD.REPEAT_LABEL')}
        onChange={setRepeated}
        onSubmitEditing={save}
        readOnly={isSubmitting}
        ref={repeatField}
        returnKeyType="go"
        value={repeated}
      />
      {hasTried && isMismatch && <FieldError text={t('NEW_PASSWORD.ERRORS.MISMATCH')} />}
      <Layout spacingTop={3}>
        <PasswordRequirements
          {...rules}
          translations={{
            header: t('NEW_PASSWORD.RULES.HEADER'),
            length: t('NEW_PASSWORD.RULES.LENGTH', { length: MIN_PASSWORD_LENGTH }),
            number: t('NEW_PASSWORD.RULES.NUMBER'),
            specialCharacter: t('NEW_PASSWORD.RULES.SPECIAL_CHARACTER'),
            letter: t('NEW_PASSWORD.RULES.LETTER'),
          }}
        />
      </Layout>
    </FormScreen>
  );
}
