import { useTap } from '@frontend/app-core';
import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedPercent } from '@frontend/formatting-core';
import type { BundleEntry } from '@frontend/trade-foundation';
import { changeTrend } from '../../markets';
import {
  type Allocations,
  type BundlePerformance,
  useBundleAllocationObservable,
  useBundlePerformanceByType,
} from '../../trade/bundles/useBundlePerformance';
import { PriceTrendArrow } from '../../trade/PriceTrendArrow';
import { useTranslation } from '../texts';

interface PercentageProps {
  /** As a fraction. */
  change: number | undefined;
  isDisabled?: boolean;
  isLoading?: boolean;
}

/** The figure has no sign: arrow and colour tell the direction, and a label tells it aloud. */
export function SearchListItemPercentage({ change, isDisabled, isLoading }: PercentageProps) {
  const { t } = useTranslation();
  const percent = useFormattedPercent(change, { decimals: 'long', sign: 'never' });
  if (typeof change !== 'number') return null;
  const tone = changeTrend(change);
  return (
    <Layout
      accessibilityLabel={t(`ACCESSIBILITY.SEARCH.CHANGE.${tone}`, { percent })}
      align="center"
      gap={1}
      horizontal
      role="img"
    >
      <PriceTrendArrow disabled={isDisabled} tone={tone} />
      <ListItem.SecondaryLabel skeleton={isLoading} skeletonWidth={60} tone={tone}>
        {percent}
      </ListItem.SecondaryLabel>
    </Layout>
  );
}

const Performance = ({ performance }: { performance: BundlePerformance }) => (
  <SearchListItemPercentage change={useTap(performance.percentChange)} />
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
  const performance = useBundleAllocationObservable(allocations);
  return placeholder.skeleton ? (
    <ListItem.SecondaryLabel {...placeholder} />
  ) : (
    <Performance performance={performance} />
  );
}
