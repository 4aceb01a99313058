/*
 * Lists the earning parts of one asset's holdings in a card and connects each to its actions. The
 * breakdown hook splits the strategies into entries, and a wrapper for each entry works out what
 * is allowed before it hands on to AllocationBreakdownItem.
 */
import { Card } from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnStrategyWithAllocation,
  isInstantStrategy,
  useUnavailableHybridAllocations,
} from '@frontend/earn-sdk';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';
import { AllocationBreakdownItem } from './AllocationBreakdownItem';
import type { BreakdownEntry } from './breakdown';
import { useAllocationBreakdown } from './useAllocationBreakdown';
import { useBreakdownAction } from './useBreakdownAction';
import { useStrategyAllocateInfo } from './useStrategyAllocateInfo';

/**
 * A component of its own because its hooks depend on the entry's strategy, and hooks can't be
 * called inside the loop over the entries.
 */
function AllocationBreakdownWrapper({ entry, asset }: { entry: BreakdownEntry; asset: string }) {
  const { strategy } = entry;
  const { canAllocate, canAllocateAboveMinAllocationAmount, canDeallocate } =
    useStrategyAllocateInfo(strategy?.id);
  const { isUnavailableHybridStrategy } = useUnavailableHybridAllocations({ asset });
  // Passed on with the choice as well, so that pressing allocate on a closed vault can be answered
  // differently.
  const isClosed = strategy !== undefined && isUnavailableHybridStrategy(strategy.id);
  const choose = useBreakdownAction(asset);
  return (
    <AllocationBreakdownItem
      areOptionsDisabled={strategy !== undefined && isInstantStrategy(strategy)}
      asset={asset}
      entry={entry}
      highestRate={entry.apr.high}
      onOption={(option) => choose(entry, option, isClosed)}
      options={{
        // A closed vault says why, and offers to take the money out.
        canAllocate: isClosed || (canAllocate && canAllocateAboveMinAllocationAmount),
        canDeallocate,
      }}
      variant="sheet"
    />
  );
}

/**
 * Expected to hold the strategies of this one asset; nothing here filters them by it.
 */
interface Props {
  assetInfo: Pick<AssetInfo, 'asset'>;
  strategies: readonly EarnStrategyWithAllocation[];
}

/** The parts of the holdings that earn; nothing where there are none. */
export function AssetRewardsBreakdown({ assetInfo, strategies }: Props) {
  // What is merely available earns nothing yet, so it is dropped.
  const entries = useAllocationBreakdown({ assetInfo, strategies }).filter(
    ({ type }) => type !== 'available',
  );
  // An empty list yields false, which React draws as nothing. Label and description together form
  // the key, so two entries must not share both.
  return (
    entries.length > 0 && (
      <Card>
        {entries.map((entry) => (
          <AllocationBreakdownWrapper
            key={`${entry.label}-${entry.description}`}
            asset={assetInfo.asset}
            entry={entry}
          />
        ))}
      </Card>
    )
  );
}
