import type { EarnStrategy } from '@frontend/zweb-internal-handlers';
import { isHybridStrategy, isOnChainStrategy, isRestakingStrategy } from '../model/predicates';

export const EarnMode = { allocate: 'allocate', deallocate: 'deallocate' } as const;
export type EarnMode = (typeof EarnMode)[keyof typeof EarnMode];

/** What the input flow is doing, as its texts name it. */
export type DerivedEarnMode = 'allocate' | 'stake' | 'restake' | 'deallocate' | 'unstake';

export function getDerivedEarnMode(
  mode: EarnMode | undefined,
  strategy: Pick<EarnStrategy, 'lock_type' | 'tags' | 'yield_source'>,
): DerivedEarnMode | undefined {
  const isStaking = isOnChainStrategy(strategy) && !isHybridStrategy(strategy);
  if (mode === EarnMode.deallocate) return isStaking ? 'unstake' : 'deallocate';
  if (mode !== EarnMode.allocate) return undefined;
  if (!isStaking) return 'allocate';
  return isRestakingStrategy(strategy) ? 'restake' : 'stake';
}

export const useDerivedEarnMode = ({
  mode,
  strategy,
}: {
  mode: EarnMode | undefined;
  strategy: Pick<EarnStrategy, 'lock_type' | 'tags' | 'yield_source'>;
}) => getDerivedEarnMode(mode, strategy);
