/*
 * Takes the code from an authenticator app that is being added and confirms the app with it, under
 * the step-up token held in memory. Typing and pasting fill the same code of `useCodeEntry`. The
 * button and a completed field both go through `submit`, which runs `add` and, on success, tracks
 * the setup and tells the caller.
 */
import { useConfirmAccountTfa } from '@frontend/accounts-sdk';
import { FormScreen, Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { getStringAsync } from 'expo-clipboard';
import { useTranslation } from '../../settings/texts';
import { useSettingsChange } from '../../settings/useSettingsChange';
import { useStepUpToken } from '../../step-up/useStepUpToken';
import { trackingPlan } from '../../trackingPlan';
import { OneTimeCodeField } from '../codeFields';
import { isValidOTP, OTP_LENGTH, type TfaConfigurationId } from '../methods';
import { useCodeEntry } from '../useCodeEntry';
import { AddAuthenticatorHeader } from './pieces';
import type { UserFlow } from './registration';

export interface AddAuthenticatorAppEnterCodeProps {
  slot?: TfaConfigurationId;
  userFlow: UserFlow;
  /** The id of a method that goes as the authenticator comes. */
  replaces?: string;
  onBack: () => void;
  onAddAuthenticatorAppSuccess: () => void;
  translations: {
    heading: string;
    text: string;
    codeLabel: string;
    pasteButtonText: string;
    enterButtonText: string;
    invalidCodeError: string;
  };
}

export function AddAuthenticatorAppEnterCode({
  slot = 'main',
  userFlow,
  replaces,
  onBack,
  onAddAuthenticatorAppSuccess,
  translations,
}: AddAuthenticatorAppEnterCodeProps) {
  const { t } = useTranslation();
  const { stepUpToken, setStepUpToken } = useStepUpToken();
  const { mutateAsync: confirm } = useConfirmAccountTfa(stepUpToken ?? '');
  const { addMethod } = useSettingsChange();
  const { code, edit, problem, isCodeRefused, attempt, isSubmitting } = useCodeEntry();

  async function add(entered: string) {
    const found = await addMethod(() => confirm({ slot, code: entered, replaces }));
    // An expired token is dropped for everything that reads it. After any other problem it stays,
    // so a corrected code can go out under the same step-up.
    if (found === 'stepUpExpired') setStepUpToken(null);
    return found;
  }
  // Takes the code as an argument because the field hands over a completed one through
  // `onComplete`, and `code` from this render may not hold it yet.
  const submit = (entered: string) =>
    attempt(
      () => add(entered),
      () => {
        void trackingPlan.authenticatorSetupCompleted({ userFlow, slot });
        onAddAuthenticatorAppSuccess();
      },
    );

  async function paste() {
    const text = await getStringAsync().catch(() => '');
    // Keeps the digits alone: `Code: 123 456` becomes `123456`, which is then cut to at most
    // `OTP_LENGTH`. The result goes through `edit`, as typing does.
    edit(text.replace(/\D/g, '').slice(0, OTP_LENGTH));
  }

  // A wrong code gets the caller's words, other problems the shared ones. `isCodeRefused` then
  // decides whether the message shows under the field or as the error of the form, not both.
  const message =
    problem === 'wrongCode'
      ? translations.invalidCodeError
      : problem && t(`SECURITY_PROBLEM.${problem}`);
  return (
    <FormScreen
      buttonText={translations.enterButtonText}
      error={isCodeRefused ? undefined : message}
      header={<AddAuthenticatorHeader onBack={onBack} step={2} />}
      isSubmitDisabled={!isValidOTP(code)}
      isSubmitting={isSubmitting}
      onSubmit={() => submit(code)}
      testID="add-authenticator-code"
      text={translations.text}
      title={translations.heading}
    >
      <OneTimeCodeField
        code={code}
        error={(isCodeRefused && message) || false}
        isBusy={isSubmitting}
        label={translations.codeLabel}
        onComplete={submit}
        setCode={edit}
      />
      <Layout align="start">
        <TextLink onPress={paste} text={translations.pasteButtonText} />
      </Layout>
    </FormScreen>
  );
}
