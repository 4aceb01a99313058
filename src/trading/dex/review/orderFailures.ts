import { isZwebInternalHandlerErrorWithAtLeastOneError } from '@frontend/dex-trading';
import { NotOrderedError } from './orderOutcome';

const REASONS: Record<string, 'barred' | 'expired' | 'tooLittle' | undefined> = {
  'Quote expired': 'expired',
  'Quote already used': 'expired',
  'Insufficient funds': 'tooLittle',
  'User Locked': 'barred',
};

/** Says what was in the way. In each case nothing was bought or sold. */
export function toFailureKey(error: unknown) {
  if (error instanceof NotOrderedError) return `DEX.REVIEW.FAILED.${error.reason}` as const;
  const type = isZwebInternalHandlerErrorWithAtLeastOneError(error)
    ? error.zwebErrors[0]?.type
    : undefined;
  return `DEX.REVIEW.FAILED.${REASONS[type ?? ''] ?? 'failed'}` as const;
}
