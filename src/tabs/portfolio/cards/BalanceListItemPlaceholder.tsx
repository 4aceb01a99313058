/*
 * Draws an asset's usual row with a formatted zero where the holding would stand, and the asset's
 * code as its subtitle. The memo compares props shallowly, so a caller that builds the asset
 * object inline renders the row anew each time.
 */
import { Layout, ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import type { AssetReference } from '@frontend/trading-utils';
import { memo } from 'react';
import { AssetRow } from '../../../markets/markets';

/**
 * These are spread after the row's defaults and so win over them: a spacingBottom of 0 replaces
 * the 3.
 */
interface PlaceholderProps extends Omit<ListItemProps, 'children' | 'icon'> {
  asset: AssetReference;
}

/** The row of an asset of which nothing is held. */
export const BalanceListItemPlaceholder = memo(function BalanceListItemPlaceholder({
  asset,
  ...props
}: PlaceholderProps) {
  const zero = useFormattedAsset(0, asset);
  return (
    <AssetRow
      asset={asset}
      right={
        <ListItem.Right>
          <Layout spacingStart={5}>
            <ListItem.RightPrimaryLabel>{zero}</ListItem.RightPrimaryLabel>
          </Layout>
        </ListItem.Right>
      }
      spacingBottom={3}
      spacingHorizontal={7}
      subtitle={asset.asset}
      {...props}
    />
  );
});
