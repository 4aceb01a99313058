import { Container, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedPercent } from '@frontend/formatting-core';
import { getValueChangeTone } from '../performance/trend';
import { useArePricesLive, useLiveFigure } from '../prices/useLiveFigure';
import type { BalanceListItemData } from './listItems';
import { getDailyChange, getValue } from './valuation';

interface BalanceRowProps {
  item: BalanceListItemData;
  balancesHidden: boolean;
  quoteAsset: string;
  onPress?: () => void;
}

/** The only part of a row that a price tick renders again. */
function LiveValue({ item, balancesHidden, quoteAsset }: BalanceRowProps) {
  const value = useLiveFigure((prices) => getValue(item, prices));
  const change = useLiveFigure((prices) => getDailyChange(item, prices));
  const isUpToDate = useArePricesLive();
  const worth = useFormattedAsset(value, quoteAsset, { obscure: balancesHidden });
  const percent = useFormattedPercent(change, { sign: 'exceptZero', decimals: 'long' });
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel testID="HoldingValue">{worth}</ListItem.RightPrimaryLabel>
      {change !== undefined && (
        <ListItem.SecondaryLabel tone={isUpToDate ? getValueChangeTone(change) : 'dimmed'}>
          {percent}
        </ListItem.SecondaryLabel>
      )}
    </ListItem.Right>
  );
}

/** One holding: how much of it there is, what that is worth, and how its price moved today. */
export function BalanceRow({ onPress, ...props }: BalanceRowProps) {
  const { asset, name, balance, isLast } = props.item;
  const amount = useFormattedAsset(balance, asset, { obscure: props.balancesHidden });
  // Its amount would only repeat its value.
  const isQuote = asset.asset === props.quoteAsset;
  const Surface = isLast ? Container.Bottom : Container.Mid;
  return (
    <Surface paddingSize="none" spacingHorizontal={5} testID={`Holding-${asset.asset}`}>
      <ListItem
        icon={<ListItem.AssetIcon asset={asset.asset} />}
        onPress={onPress}
        spacingHorizontal={5}
        spacingBottom={isLast ? 3 : 0}
        verticalPaddingSize="md"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>{isQuote ? asset.asset : amount}</ListItem.SecondaryLabel>
        </ListItem.Left>
        <LiveValue {...props} />
      </ListItem>
    </Surface>
  );
}
