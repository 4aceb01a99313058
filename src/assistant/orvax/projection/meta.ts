import type { OrvaxMessagePart, OrvaxToolStatus } from '../runtime/types';
import type { JsonObject } from '../tools/types';
import type { ApprovalDecision, ItemMeta, ItemStatus } from './types';

/** What a projection may look at besides the part that it is given. */
export interface ProjectionContext {
  /** Oldest first. */
  messageParts: readonly OrvaxMessagePart[];
  isFiatAsset?: (asset: string) => boolean;
}

export const createMeta = (turnId: string, traceId: string): ItemMeta => ({ turnId, traceId });

export function getDecision(result: JsonObject | undefined): ApprovalDecision | undefined {
  if (result?.outcome === 'approved') return 'approved';
  return result?.outcome === 'declined' ? 'rejected' : undefined;
}

/** Whatever the customer decided, the approval is done. */
export function toApprovalStatus(status: OrvaxToolStatus): ItemStatus {
  if (status === 'completed' || status === 'declined') return 'done';
  return status === 'failed' ? 'failed' : 'running';
}
