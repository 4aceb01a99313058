/*
 * Draws one row of filters as tabs, for the primary and the secondary filters alike, translating
 * their labels on the way.
 */
import { useTap } from '@frontend/app-core';
import { type Tab, Tabs, type TabsProps } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { isAutoEarnAvailable$ } from '../../../markets/earnRates';
import type { HomeFilterType } from './filterTypes';
import type { HomeFilter } from './homeFilters';
import { useTranslation } from './texts';

interface AssetFilterSelectorRowProps
  extends Omit<TabsProps<HomeFilterType>, 'tabs' | 'selectedTabId'> {
  /**
   * The label of a `Tab` is left out because a `HomeFilter` brings its label as a text key.
   */
  filters: readonly (HomeFilter & Omit<Tab<HomeFilterType>, 'label'>)[];
  selected: HomeFilterType;
}

export const AssetFilterSelectorRow = memo(function AssetFilterSelectorRow({
  filters,
  selected,
  size = 'lg',
  ...props
}: AssetFilterSelectorRowProps) {
  const { t } = useTranslation();
  const canEarn = useTap(isAutoEarnAvailable$);
  // `earning` is dropped while auto earn is unavailable; the other filters pass through in the
  // order given.
  const tabs = filters
    .filter(({ id }) => canEarn || id !== 'earning')
    .map((filter) => ({ ...filter, label: t(filter.label) }));
  return <Tabs {...props} selectedTabId={selected} size={size} tabs={tabs} />;
});
