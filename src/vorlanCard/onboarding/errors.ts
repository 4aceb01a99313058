import { isRefusal } from '@frontend/money-action';

/**
 * "orderTimeout": it is accepted but not done. "orderRefused": no card was made. "orderFailed": the
 * answer was lost, so either may be true.
 */
export type VorlanCardOnboardingErrorKind = 'orderTimeout' | 'orderRefused' | 'orderFailed';

export class VorlanCardOnboardingError extends Error {
  constructor(readonly kind: VorlanCardOnboardingErrorKind) {
    super(kind);
  }
}

export const createVorlanCardOnboardingError = (kind: VorlanCardOnboardingErrorKind) =>
  new VorlanCardOnboardingError(kind);

export function getErrorKind(error: unknown): VorlanCardOnboardingErrorKind {
  if (error instanceof VorlanCardOnboardingError) return error.kind;
  return isRefusal(error) ? 'orderRefused' : 'orderFailed';
}
