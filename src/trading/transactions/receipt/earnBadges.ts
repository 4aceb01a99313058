/*
 * Maps the states of an earn allocation in transit to their badge texts. The keys of `BADGES` also
 * decide what counts as pending.
 */
import type { Translate } from '@frontend/monorepo-intl-legacy';
import { lookUp } from '@frontend/portfolio-sdk';

const BADGES = {
  pending: 'EARN.PENDING_ALLOCATIONS.BADGE.PENDING',
  bonding: 'EARN.PENDING_ALLOCATIONS.BADGE.BONDING',
  exit_queue: 'EARN.PENDING_ALLOCATIONS.BADGE.EXIT_QUEUE',
  deallocating: 'EARN.PENDING_ALLOCATIONS.BADGE.DEALLOCATING',
  unbonding: 'EARN.PENDING_ALLOCATIONS.BADGE.UNBONDING',
} as const;

export const isPendingEarnStatus = (status: string) => Object.hasOwn(BADGES, status.toLowerCase());

/**
 * A status without an entry reads as unbonding, so test with `isPendingEarnStatus` first where
 * that would mislead.
 */
export const getBadgeText = (status: string, t: Translate<(typeof BADGES)[keyof typeof BADGES]>) =>
  t(lookUp(BADGES, status) ?? BADGES.unbonding);
