/*
 * Picks and translates the label for the wait until money is back: bonded strategies without
 * opt-in rewards get the unstaking text, and everything else the deallocation one.
 */
import { type EarnStrategy, isBondedStrategy, isOptInRewardsStrategy } from '@frontend/earn-sdk';
import type { Translate } from '@frontend/monorepo-intl-legacy';

const KEYS = [
  'EARN_INPUT_FLOW.REVIEW.INFO.UNSTAKING_TIME',
  'EARN_INPUT_FLOW.REVIEW.INFO.DEALLOCATION_WAIT_TIME',
] as const;

/** What the wait until the money is back is called. */
export function getUnstakingLabel(
  strategy: EarnStrategy,
  t: Translate<(typeof KEYS)[number]>,
): string {
  const isStaked = isBondedStrategy(strategy) && !isOptInRewardsStrategy(strategy);
  return t(KEYS[isStaked ? 0 : 1]);
}
