import { isObject } from '@frontend/guards';

export const PasskeyErrorCode = {
  /** Browsers report a device without a fitting passkey alike, so that no page can probe for one. */
  UserCancelled: 'UserCancelled',
  NotSupported: 'NotSupported',
  AlreadyRegistered: 'AlreadyRegistered',
  Failed: 'Failed',
} as const;
export type PasskeyErrorCode = (typeof PasskeyErrorCode)[keyof typeof PasskeyErrorCode];

export class PasskeyError extends Error {
  readonly code: PasskeyErrorCode;

  constructor(code: PasskeyErrorCode) {
    super(`Passkey: ${code}`);
    this.code = code;
  }
}

/** Browsers put the reason in the error's name, iOS in its code, and Android in its message. */
const REASONS: [RegExp, PasskeyErrorCode][] = [
  [/cancel|abort|not_?allowed|no_?credential/i, PasskeyErrorCode.UserCancelled],
  [/not_?supported|not_?configured/i, PasskeyErrorCode.NotSupported],
  [/invalid_?state/i, PasskeyErrorCode.AlreadyRegistered],
];

export function toPasskeyError(error: unknown): PasskeyError {
  const words = isObject(error) ? `${error.name} ${error.code} ${error.message}` : '';
  const reason = REASONS.find(([pattern]) => pattern.test(words));
  return new PasskeyError(reason?.[1] ?? PasskeyErrorCode.Failed);
}
