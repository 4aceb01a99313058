/*
 * Takes the new password of a reset whose link has been checked. Without a master key on the
 * account it submits at once; otherwise it leaves the password in the reset context and moves on
 * to the master key screen, which submits both.
 */
import { FormScreen } from '@frontend/design-system-ui-kit-mobile';
import { NewPasswordFields, useNewPassword } from '../credentials/NewPasswordFields';
import { useTranslation } from '../texts';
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
  const entry = useNewPassword();
  const { password } = entry;
  // Without a reset in the context this is false, and save takes the direct way.
  const needsMasterKey = reset?.tfaData.secret !== undefined;

  const save = () => {
    if (!entry.validate()) return;
    if (!needsMasterKey) return void submit(password);
    // Stored before the move, since the next screen reads the password from here. The spread keeps
    // the link's key and tfaData.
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
      <NewPasswordFields entry={entry} isBusy={isSubmitting} onSubmit={save} />
    </FormScreen>
  );
}
