/*
 * Last step of a reset for an account with a master key: sends the key typed here together with
 * the password that CreateNewPassword left in the context.
 */
import { useState } from 'react';
import { SignInTrouble } from '../sign-in/SignInTrouble';
import { useTranslation } from '../texts';
import { TfaMethod } from '../two-factor/TfaMethod';
import { useSignInReset } from './SignInResetContext';
import { type ResetOutcomes, useResetPassword } from './useResetPassword';

/** An account with a master key gives its password up to no e-mailed link alone. */
export function CreateNewPasswordMasterKey({
  onPressBack,
  ...outcomes
}: ResetOutcomes & { onPressBack: () => void }) {
  const { t } = useTranslation();
  const { passwordResetContext: reset } = useSignInReset();
  const { submit, problem, isSubmitting } = useResetPassword(outcomes);
  // Lives in this screen only, so a customer who leaves and comes back types it again.
  const [code, setCode] = useState('');
  // A wrong key is marked at the field, with errorText. Other problems, which don't blame the
  // entry, appear as a notice instead, so one failure is never shown twice.
  const isWrong = problem === 'WRONG_MASTER_KEY';
  return (
    <TfaMethod
      tfa={code}
      isError={isWrong}
      isMasterKeySelected
      isLoading={isSubmitting}
      tfaMethod={reset?.tfaData.secret?.type ?? 'password'}
      notice={problem && !isWrong ? t(`NEW_PASSWORD.ERRORS.${problem}`) : undefined}
      onPressBack={onPressBack}
      onPressSubmit={() => submit(reset?.password, code)}
      setTfa={setCode}
      translations={{
        title: t('NEW_PASSWORD.MASTER_KEY.TITLE'),
        text: t('NEW_PASSWORD.MASTER_KEY.TEXT'),
        codeLabel: t('NEW_PASSWORD.MASTER_KEY.LABEL'),
        submitButtonText: t('NEW_PASSWORD.SUBMIT'),
        errorText: t('NEW_PASSWORD.ERRORS.WRONG_MASTER_KEY'),
      }}
    >
      <SignInTrouble />
    </TfaMethod>
  );
}
