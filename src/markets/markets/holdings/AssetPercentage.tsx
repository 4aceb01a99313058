/*
 * Shows an asset's exposure as a percentage at the right of a row, following the allocations
 * computed from the polled portfolio.
 */
import { useTap } from '@frontend/app-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { memo } from 'react';
import { assetAllocation$ } from './portfolioObservables';

/** The right side of a row: the asset's share of the portfolio. */
export const AssetPercentage = memo(function AssetPercentage({ asset }: { asset: string }) {
  const allocation = useTap(assetAllocation$(asset));
  const format = usePercentFormatter({ decimals: 'narrow' });
  // Without an allocation the row stays empty and shows no zero. The hooks stand above this return
  // because they must run on every render.
  if (!allocation) return null;
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel type="label2">
        {format(allocation.exposurePercentage)}
      </ListItem.RightPrimaryLabel>
    </ListItem.Right>
  );
});
