import type { Tone } from '@frontend/design-system-core';
import {
  EARN_ALLOCATION_TRANSACTION_TYPES,
  EARN_DEALLOCATION_TRANSACTION_TYPES,
  isOneOf,
} from './types';

const BADGE_TONES = {
  success: 'positive',
  in_progress: 'info',
  bonding: 'info',
  unbonding: 'info',
  pending_email_verification: 'warning',
  failed: 'negative',
  expired: 'neutral',
  cancelled: 'neutral',
} as const satisfies Record<string, Tone>;

/** The status that a badge shows. */
export type ConsolidatedTransactionStatus = keyof typeof BADGE_TONES;

export const getConsolidatedTransactionBadgeTone = (status: ConsolidatedTransactionStatus): Tone =>
  BADGE_TONES[status];

/** `status` is the transaction's overall status, or the finer state in its details. */
export function getConsolidatedTransactionStatus(
  type: string,
  status: string | null | undefined,
): ConsolidatedTransactionStatus | undefined {
  switch (status) {
    case 'success':
    case 'successful':
      return 'success';
    case 'settled':
      // Settled money has yet to be credited; settled shares are there.
      return type === 'equity_acats' ? 'success' : 'in_progress';
    case 'initial':
    case 'in_progress':
    case 'pending':
      if (isOneOf(EARN_ALLOCATION_TRANSACTION_TYPES, type)) return 'bonding';
      return isOneOf(EARN_DEALLOCATION_TRANSACTION_TYPES, type) ? 'unbonding' : 'in_progress';
    case 'failed':
    case 'failure':
      return 'failed';
    case 'pending_email_verification':
    case 'expired':
    case 'cancelled':
      return status;
    default:
      return undefined;
  }
}
