/*
 * Changes the account's e-mail address in steps: an introduction, a form for the new address, and
 * a form for the code sent to it. The second step stores the address in the ChangeEmail context
 * and requests the code behind a step-up; the third reads the address from there, to show it, to
 * resend the code and to recognise a completed change. Both forms therefore need the same
 * ChangeEmailProvider above them. Requests hand back a security problem as a value, which the
 * forms turn into a text.
 */
import { isPay } from '@frontend/design-system-core';
import { Security, Shield } from '@frontend/design-system-mobile-illustrations';
import { FormScreen, MainAction, OtherAction, Text } from '@frontend/design-system-ui-kit-mobile';
import { TextField, useZodForm } from '@frontend/forms';
import { useState } from 'react';
import { z } from 'zod';
import { requestOptions as options } from '../initiator';
import { confirmEmailChange, requestEmailChange } from '../operations';
import { readSecurityProblem, type SecurityProblem } from '../problems';
import { looksLikeEmail } from '../recovery/EmailRequestForm';
import { useIsFocusedRefCallback } from '../screenHooks';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from '../settings/texts';
import { showSuccessToast } from '../settings/toasts';
import { readCurrentSettings, useSettingsChange } from '../settings/useSettingsChange';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import { OneTimeCodeField } from '../two-factor/codeFields';
import { isValidOTP } from '../two-factor/methods';
import { useCodeEntry } from '../two-factor/useCodeEntry';
import { useChangeEmail } from './ChangeEmailContext';

interface StepProps {
  onPressBack: () => void;
  onPressContinue: () => void;
}

/**
 * Resolves to undefined once the code is requested and to the problem otherwise, so that both the
 * guarded change and the resend can treat it alike.
 */
const sendCode = (email: string, step_up?: string) =>
  requestEmailChange({ payload: { email, step_up }, options }).then(
    () => undefined,
    readSecurityProblem,
  );

/**
 * Only explains what follows: nothing is sent or stored until the next step.
 */
export function SetUpYourEmailAddress({ onPressBack, onPressContinue }: StepProps) {
  const { t } = useTranslation();
  return (
    <MessageScreen
      actions={
        <MainAction onPress={onPressContinue} text={t('SET_UP_YOUR_EMAIL_ADDRESS.BUTTON_TEXT')} />
      }
      illustration={isPay ? Security : Shield}
      leadsBack
      onClose={onPressBack}
      testID="set-up-email"
      text={t('SET_UP_YOUR_EMAIL_ADDRESS.TEXT')}
      title={t('SET_UP_YOUR_EMAIL_ADDRESS.TITLE')}
    />
  );
}

export function ChangeEmailNewEmail({
  onPressBack,
  onPressContinue,
  ...stepUp
}: StepProps & StepUpProps) {
  const { t } = useTranslation();
  const { setChangeEmailContext } = useChangeEmail();
  // Lets the callback below ask for the focus at the moment when the request ends, rather than at
  // the last render.
  const isFocused = useIsFocusedRefCallback();
  const [problem, setProblem] = useState<SecurityProblem>();
  const { control, getValues, submit } = useZodForm({
    schema: z.object({
      email: z.string().trim().refine(looksLikeEmail, t('CHANGE_EMAIL.INVALID')),
    }),
    defaultValues: { email: '' },
    onSubmit(): void {
      // Clears the message of the last attempt, so that it does not stand beside a new one in
      // progress.
      setProblem(undefined);
      // start is declared further down, which works because this runs only on a submit, after the
      // whole component body has been evaluated.
      start();
    },
  });
  const { start, isChanging } = useGuardedChange({
    ...stepUp,
    action: 'stepup/changeEmail',
    change(stepUpToken) {
      // Trimmed as in the schema, so that the address sent is the one that was checked.
      const email = getValues('email').trim();
      // Stored before the request, so that the next step has it as soon as onSuccess leads there.
      // After a failure it stays, until the next attempt overwrites it.
      setChangeEmailContext({ email });
      return sendCode(email, stepUpToken);
    },
    onProblem: setProblem,
    // If the customer has left this screen while the request ran, the flow does not pull them on
    // to the code.
    onSuccess: () => isFocused() && onPressContinue(),
  });
  return (
    <FormScreen
      buttonText={t('CHANGE_EMAIL.CONTINUE')}
      error={problem && t(`SECURITY_PROBLEM.${problem}`)}
      isSubmitting={isChanging}
      onBack={onPressBack}
      onSubmit={submit}
      testID="change-email"
      text={t('CHANGE_EMAIL.TEXT')}
      title={t('CHANGE_EMAIL.TITLE')}
    >
      <TextField
        autoCapitalize="none"
        autoComplete="email"
        autoCorrect={false}
        control={control}
        inputMode="email"
        label={t('CHANGE_EMAIL.LABEL')}
        name="email"
        onSubmitEditing={submit}
        readOnly={isChanging}
      />
      <Text tone="neutral" type="body3">
        {t('CHANGE_EMAIL.WALLETS')}
      </Text>
    </FormScreen>
  );
}

interface ChangeEmailVerificationProps {
  onPressBack: () => void;
  onChangeEmailSuccess: () => void;
}

export function ChangeEmailVerification({
  onPressBack,
  onChangeEmailSuccess,
}: ChangeEmailVerificationProps) {
  const { t } = useTranslation();
  const email = useChangeEmail().changeEmailContext?.email ?? '';
  const { change } = useSettingsChange();
  const { code, edit, problem, isCodeRefused, attempt, isSubmitting } = useCodeEntry();

  // The second function reads the settings anew and tells whether the new address is already in
  // force. Case is ignored on both sides, so an address that comes back in other capitals still
  // counts as the same.
  const confirm = (verification_code: string) =>
    change(
      () => confirmEmailChange({ payload: { verification_code }, options }),
      async () => (await readCurrentSettings()).email?.toLowerCase() === email.toLowerCase(),
    );
  // Takes the code as an argument because the field hands it over on completion, when the state
  // may not hold the last digit yet. The button passes the code from the state.
  const submit = (entered: string) =>
    attempt(
      () => confirm(entered),
      () => {
        // The flow moves on before the toast is shown.
        onChangeEmailSuccess();
        showSuccessToast(t('CHANGE_EMAIL.SUCCESS'));
      },
    );
  // Goes through the same attempt as submit, so isSubmitting blocks both while either runs, and a
  // problem appears in the same form. No step-up token is passed this time.
  const resend = () =>
    attempt(
      () => sendCode(email),
      () => showSuccessToast(t('CHANGE_EMAIL.RESENT')),
    );

  // One text with two places: a refused code is explained at the code field, any other problem at
  // the form as a whole, so it never shows twice.
  const message = problem && t(`SECURITY_PROBLEM.${problem}`);
  return (
    <FormScreen
      buttonText={t('CHANGE_EMAIL.CONFIRM')}
      error={isCodeRefused ? undefined : message}
      isSubmitDisabled={!isValidOTP(code)}
      isSubmitting={isSubmitting}
      onBack={onPressBack}
      onSubmit={() => submit(code)}
      otherActions={
        <OtherAction disabled={isSubmitting} onPress={resend} text={t('CHANGE_EMAIL.RESEND')} />
      }
      testID="change-email-verification"
      text={t('CHANGE_EMAIL.VERIFICATION_TEXT', { email })}
      title={t('CHANGE_EMAIL.VERIFICATION_TITLE')}
    >
      <OneTimeCodeField
        code={code}
        error={(isCodeRefused && message) || false}
        isBusy={isSubmitting}
        label={t('CHANGE_EMAIL.CODE_LABEL')}
        onComplete={submit}
        setCode={edit}
      />
    </FormScreen>
  );
}
