import { Container, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedPercent } from '@frontend/formatting-core';
import { memo } from 'react';
import { getValueChangeTone } from '../performance/trend';
import type { BalanceListItemData } from './listItems';

interface BalanceRowProps {
  item: BalanceListItemData;
  balancesHidden: boolean;
  quoteAsset: string;
}

/** One holding: how much of it there is, what that is worth, and how its price moved today. */
export const BalanceRow = memo(function BalanceRow({
  item: { holding, isLast },
  balancesHidden,
  quoteAsset,
}: BalanceRowProps) {
  const { asset, assetClass, name, balance, value, change } = holding;
  const obscure = balancesHidden;
  const reference = { asset, asset_class: assetClass };
  const amount = useFormattedAsset(balance, reference, { obscure });
  const worth = useFormattedAsset(value, quoteAsset, { obscure });
  const percent = useFormattedPercent(change, { sign: 'exceptZero' });
  const Surface = isLast ? Container.Bottom : Container.Mid;

  return (
    <Surface paddingSize="none" spacingHorizontal={5}>
      <ListItem
        icon={<ListItem.AssetIcon asset={asset} />}
        spacingHorizontal={5}
        verticalPaddingSize="md"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>{amount}</ListItem.SecondaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          <ListItem.RightPrimaryLabel>{worth}</ListItem.RightPrimaryLabel>
          {change !== undefined && (
            <ListItem.SecondaryLabel tone={getValueChangeTone(change)}>
              {percent}
            </ListItem.SecondaryLabel>
          )}
        </ListItem.Right>
      </ListItem>
    </Surface>
  );
});
