import { onAccountChange } from '@frontend/monorepo-auth-native-legacy';
import { persistentStorage } from '@frontend/storage';

interface IntroGateOptions<Subject> {
  keyFor: (subject: Subject) => string;
  /** Otherwise a customer who comes back to the introduction can confirm once more. */
  clearAfterRun?: boolean;
}

/**
 * An introduction that stands before an action until this device has seen enough of it. Route
 * parameters can't hold a function, so the action waits here.
 */
export function createIntroGate<Subject = void>({
  keyFor,
  clearAfterRun = false,
}: IntroGateOptions<Subject>) {
  let pending: (() => void) | undefined;
  onAccountChange(() => {
    pending = undefined;
  });
  return {
    isDismissed: (subject: Subject) => persistentStorage.getBoolean(keyFor(subject)) === true,
    dismiss: (subject: Subject) => persistentStorage.set(keyFor(subject), true),
    hold: (onConfirm: () => void) => {
      pending = onConfirm;
    },
    confirm: () => {
      pending?.();
      if (clearAfterRun) pending = undefined;
    },
  };
}
