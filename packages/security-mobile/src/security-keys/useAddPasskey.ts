/*
 * Adds a passkey as a guarded settings change. `start` leads through the step-up, whose token goes
 * to `createPasskey` inside `addMethod`, and ends in `onAdded` or a failure toast.
 */
import type { SecurityProblem } from '../problems';
import { showFailureToast } from '../settings/toasts';
import { useSettingsChange } from '../settings/useSettingsChange';
import type { StepUpProps } from '../step-up/stepUpRequest';
import { useGuardedChange } from '../step-up/useGuardedChange';
import { isPasskeySupported, useCreatePasskey } from './passkeys';

export interface AddPasskeyTranslations {
  errorToastTitle: string;
  errorToastText: string;
}

interface AddPasskey extends StepUpProps {
  translations: AddPasskeyTranslations;
  /** The id of a method that goes as the passkey comes. */
  replaces?: string;
  onAdded: () => void;
}

/** The step-up, the device's prompt and the registration, in one press. */
export function useAddPasskey({ translations, replaces, onAdded, ...stepUp }: AddPasskey) {
  const createPasskey = useCreatePasskey();
  const { addMethod } = useSettingsChange();
  const tell = (problem: SecurityProblem) =>
    showFailureToast(translations.errorToastTitle, translations.errorToastText, problem);
  const { start, isChanging } = useGuardedChange({
    ...stepUp,
    action: 'stepup/addPasskey2FA',
    // The token exists only once the step-up is done, so the device's prompt cannot come before
    // it.
    change: (stepUpToken) => addMethod(() => createPasskey(stepUpToken, replaces)),
    onSuccess: onAdded,
    onProblem: tell,
  });
  // Support is checked before the step-up, so that nobody confirms who they are for a passkey the
  // device cannot make.
  return { start: () => (isPasskeySupported() ? start() : tell('passkeyUnsupported')), isChanging };
}
