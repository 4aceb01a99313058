import { isZwebInternalHandlerError } from '@frontend/zweb-internal-handlers';
import { isRefusal } from '@frontend/zweb-request';

/**
 * "orderTimeout": it is accepted but not done. "orderRefused": no card was made. "orderFailed": the
 * answer was lost, so either may be true.
 */
export type VorlanCardOnboardingErrorKind = 'orderTimeout' | 'orderRefused' | 'orderFailed';

class VorlanCardOnboardingError extends Error {
  constructor(readonly kind: VorlanCardOnboardingErrorKind) {
    super(kind);
  }
}

export const createVorlanCardOnboardingError = (kind: VorlanCardOnboardingErrorKind) =>
  new VorlanCardOnboardingError(kind);

/** A no to the session or to the haste of a repeat: the order before it may have gone through. */
const isBesideTheOrder = (error: unknown) =>
  isZwebInternalHandlerError(error) &&
  (error.reason === 'unauthenticated' || [401, 429].includes(error.response?.status ?? 0));

export function getErrorKind(error: unknown): VorlanCardOnboardingErrorKind {
  if (error instanceof VorlanCardOnboardingError) return error.kind;
  return isRefusal(error) && !isBesideTheOrder(error) ? 'orderRefused' : 'orderFailed';
}
