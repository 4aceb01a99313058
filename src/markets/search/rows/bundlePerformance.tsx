/*
 * Shows the percentage by which a bundle has changed, either from a whole bundle entry or from its
 * allocations alone. Both labels get a performance object from a hook and pass it to one inner
 * component, which subscribes to the change.
 */
import { useTap } from '@frontend/app-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { BundleEntry } from '@frontend/trade-foundation';
import {
  type Allocations,
  type BundlePerformance,
  RowChange,
  useBundleAllocationObservable,
  useBundlePerformanceByType,
} from '../../markets';

const Performance = ({ performance }: { performance: BundlePerformance }) => (
  <RowChange change={useTap(performance.percentChange)} />
);

export const BundlePerformanceRightLabel = ({ bundle }: { bundle: BundleEntry }) => (
  <ListItem.Right>
    <Performance performance={useBundlePerformanceByType(bundle)} />
  </ListItem.Right>
);

interface PerformanceLabelProps {
  allocations: Allocations;
  skeleton?: boolean;
  skeletonWidth?: number;
}

export function BundlePerformanceLabel({ allocations, ...placeholder }: PerformanceLabelProps) {
  // Called ahead of the choice below, since a hook may not be skipped while the skeleton shows.
  const performance = useBundleAllocationObservable(allocations);
  return placeholder.skeleton ? (
    <ListItem.SecondaryLabel {...placeholder} />
  ) : (
    <Performance performance={performance} />
  );
}
