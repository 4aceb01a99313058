import type { OwnerPrompt, PasscodePrompt } from '@frontend/monorepo-auth-native-legacy';

export interface PasscodeRequest {
  fits: (passcode: string) => Promise<boolean>;
  /** Without a passcode, the session is given up. */
  answer: (passcode?: string) => void;
}

let show: (request: PasscodeRequest) => void;

/** Settles once at most, at a start that finds the stored session locked. */
export const passcodeRequested = new Promise<PasscodeRequest>((resolve) => {
  show = resolve;
});

/** Giving up at the lock ends the session for all of the maker's apps. */
async function orEndAll<Given>(asked: Promise<Given | undefined>): Promise<Given | undefined> {
  const given = await asked;
  if (given === undefined) await (await import('./endSharedSession')).endSharedSession();
  return given;
}

export const askForPasscode: PasscodePrompt = (fits) =>
  orEndAll(new Promise((answer) => show({ fits, answer })));

export interface UnlockRequest {
  read: () => Promise<string | null>;
  /** Without an argument, the session is given up. */
  answer: (session?: string | null) => void;
}

let lock: (request: UnlockRequest) => void;

/** Settles once at most, at a start whose prompt the device's owner has not passed. */
export const unlockRequested = new Promise<UnlockRequest>((resolve) => {
  lock = resolve;
});

export const askOwner: OwnerPrompt = (read) =>
  orEndAll(new Promise((answer) => lock({ read, answer })));
