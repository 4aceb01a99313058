/*
 * Changes the password after asking for the current one and, twice, for the new one. A submit
 * checks the fields, then either sends the change directly or goes through the step-up, depending
 * on the second factors that are set up. Both ways share the same change function, which shows its
 * own failures in the form and passes the kind of problem on to whoever called it.
 */
import {
  FieldError,
  FormScreen,
  Notification,
  PasswordInput,
} from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { getApiErrors, parseApiError } from '@frontend/monorepo-api-legacy';
import { useState } from 'react';
import { requestOptions } from '../initiator';
import { useListTwoFactorConfigurations } from '../operations/fixed';
import { readSecurityProblem } from '../problems';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import { useTranslation } from '../two-factor/texts';
import {
  type ChangePasswordErrors,
  type ChangePasswordFailureTranslations,
  handleChangePasswordFailure,
  useChangePassword,
} from './changePassword';
import { NewPasswordFields, useNewPassword } from './NewPasswordFields';

interface ChangePasswordProps extends StepUpProps {
  onBack: () => void;
  onChangePasswordSuccess: () => void;
  translations: ChangePasswordFailureTranslations & {
    title: string;
    text: string;
    currentPasswordLabel: string;
    currentPasswordMissing: string;
    submitButtonText: string;
  };
}

export function ChangePassword({ translations, onBack, ...props }: ChangePasswordProps) {
  const { t } = useTranslation();
  const { mutateAsync: send } = useChangePassword();
  const { data: methods } = useListTwoFactorConfigurations({ params: { options: requestOptions } });
  const { withMutex, isExecuting } = useAsyncMutex();
  const entry = useNewPassword();
  const [current, setCurrent] = useState('');
  const [errors, setErrors] = useState<ChangePasswordErrors>({});

  function showFailure(error: Error) {
    const problem = readSecurityProblem(error);
    // Not shown as an error, because the caller answers it: the direct way in submit starts the
    // step-up instead.
    if (problem === 'stepUpExpired') return problem;
    const shown = handleChangePasswordFailure(
      getApiErrors(error),
      parseApiError(error),
      translations,
    );
    // The general message leaves open whether the password was saved; here it surely wasn't.
    const isBarred = problem === 'locked' || problem === 'tooManyRequests';
    // For example, 'locked' shows SECURITY_PROBLEM.locked, while other problems keep the texts
    // worked out from the API's errors.
    setErrors(isBarred ? { notificationText: t(`SECURITY_PROBLEM.${problem}`) } : shown);
    return problem;
  }

  // Resolves to undefined on success and to the problem on failure. The two handlers sit in one
  // then, so an error thrown by onChangePasswordSuccess is not reported as a failed change.
  const change = (step_up?: string) =>
    send({ password: current, new_password: entry.password, step_up }).then(
      () => void props.onChangePasswordSuccess(),
      showFailure,
    );
  // No onProblem is passed, since showFailure has already put the problem into the form.
  const guarded = useGuardedChange({ ...props, action: 'stepup/changePassword', change });

  function submit() {
    setErrors(current ? {} : { currentPasswordText: translations.currentPasswordMissing });
    // validate comes first so that it runs even when the current password is missing; the other
    // way round, the faults of the new password would stay hidden until the next try.
    if (!entry.validate() || !current) return;
    // Until the methods are loaded the length is undefined, which also differs from 0, so the
    // step-up is the default. Only a known, empty list takes the direct way.
    if (methods?.main.length !== 0) return guarded.start();
    // Without a second factor, the step-up would only ask for the current password once more.
    void withMutex(async () => (await change()) === 'stepUpExpired' && guarded.start());
  }

  // Covers both ways of sending, so the fields stay read-only throughout.
  const isBusy = isExecuting || guarded.isChanging;
  return (
    <FormScreen
      buttonText={translations.submitButtonText}
      isSubmitting={isBusy}
      onBack={onBack}
      onSubmit={submit}
      testID="change-password"
      text={translations.text}
      title={translations.title}
    >
      {errors.notificationText && (
        <Notification
          buttonPropsList={errors.notificationButtonPropsList}
          text={errors.notificationText}
          title={errors.notificationTitle}
          tone="negative"
        />
      )}
      <FieldError text={errors.currentPasswordText}>
        <PasswordInput
          error={Boolean(errors.currentPasswordText)}
          label={translations.currentPasswordLabel}
          onChange={(text) => {
            setCurrent(text);
            setErrors({});
          }}
          readOnly={isBusy}
          value={current}
        />
      </FieldError>
      <NewPasswordFields
        entry={entry}
        error={errors.retypePasswordText}
        isBusy={isBusy}
        onSubmit={submit}
      />
    </FormScreen>
  );
}
