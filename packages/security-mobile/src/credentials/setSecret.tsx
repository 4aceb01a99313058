import { confirmAccountTfa, createAccountTfa } from '@frontend/accounts-sdk';
import { FormScreen } from '@frontend/design-system-ui-kit-mobile';
import { type ComponentProps, useState } from 'react';
import type { IdentityProvider } from '../identity-providers/identityProviders';
import { requestOptions as options } from '../initiator';
import type { SecurityProblem } from '../problems';
import { useIsFocusedRefCallback } from '../screenHooks';
import { useTranslation } from '../settings/texts';
import { showSuccessToast } from '../settings/toasts';
import { readCurrentSettings, useSettingsChange } from '../settings/useSettingsChange';
import type { StepUpProps, StepUpSuccessAction } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import { useChangePassword } from './changePassword';
import { NewPasswordFields, useNewPassword } from './NewPasswordFields';

interface SetSecretProps extends StepUpProps {
  onBack: () => void;
}

interface SecretFormProps extends SetSecretProps {
  action: StepUpSuccessAction;
  save: (secret: string, stepUpToken: string) => Promise<SecurityProblem | undefined>;
  texts: { title: string; text: string; buttonText: string };
  successText: string;
  labels?: ComponentProps<typeof NewPasswordFields>['labels'];
}

function SecretForm({ onBack, save, texts, successText, labels, ...stepUp }: SecretFormProps) {
  const { t } = useTranslation();
  const entry = useNewPassword();
  const isFocused = useIsFocusedRefCallback();
  const [problem, setProblem] = useState<SecurityProblem>();
  const { start, isChanging } = useGuardedChange({
    ...stepUp,
    change: (stepUpToken) => save(entry.password, stepUpToken),
    onProblem: setProblem,
    onSuccess() {
      if (isFocused()) onBack();
      showSuccessToast(successText);
    },
  });
  function submit() {
    setProblem(undefined);
    if (entry.validate()) start();
  }
  return (
    <FormScreen
      {...texts}
      error={problem && t(`SECURITY_PROBLEM.${problem}`)}
      isSubmitting={isChanging}
      onBack={onBack}
      onSubmit={submit}
      testID="set-secret"
    >
      <NewPasswordFields entry={entry} isBusy={isChanging} labels={labels} onSubmit={submit} />
    </FormScreen>
  );
}

/** For an account that was opened through an identity provider, and has no password yet. */
export function SetPassword({
  idpProvider,
  ...props
}: SetSecretProps & { idpProvider?: IdentityProvider }) {
  const { t } = useTranslation();
  const { mutateAsync: send } = useChangePassword();
  const { change } = useSettingsChange();
  return (
    <SecretForm
      {...props}
      action="stepup/setPassword"
      save={(new_password, step_up) =>
        change(
          () => send({ new_password, step_up }),
          async () => (await readCurrentSettings()).has_password === true,
        )
      }
      successText={t('SET_PASSWORD.SUCCESS')}
      texts={{
        title: t('SET_PASSWORD.TITLE'),
        text: t('SET_PASSWORD.TEXT', { context: idpProvider }),
        buttonText: t('SET_PASSWORD.SUBMIT'),
      }}
    />
  );
}

async function saveMasterKey(code: string, step_up: string) {
  const path = { id: 'secret' };
  await createAccountTfa({ path, payload: { step_up, type: 'password' }, options });
  await confirmAccountTfa({ path, payload: { step_up, code }, options });
}

export function SetMasterKey(props: SetSecretProps) {
  const { t } = useTranslation();
  const { addMethod } = useSettingsChange();
  return (
    <SecretForm
      {...props}
      action="stepup/setMasterKey"
      labels={{
        first: t('TFA.TFA_OPTIONS.masterKey'),
        second: t('SET_MASTER_KEY.REPEAT_LABEL'),
        rules: t('SET_MASTER_KEY.RULES_HEADER'),
      }}
      save={(masterKey, stepUpToken) => addMethod(() => saveMasterKey(masterKey, stepUpToken))}
      successText={t('SET_MASTER_KEY.SUCCESS')}
      texts={{
        title: t('SET_MASTER_KEY.TITLE'),
        text: t('SET_MASTER_KEY.TEXT'),
        buttonText: t('SET_MASTER_KEY.SUBMIT'),
      }}
    />
  );
}
