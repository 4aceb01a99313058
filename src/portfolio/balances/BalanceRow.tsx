import { Container } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset } from '@frontend/formatting-core';
import { AssetRow, RowFigures, useLiveFigure } from '../../markets';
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
  const worth = useFormattedAsset(value, quoteAsset, { obscure: balancesHidden });
  return <RowFigures change={change} figure={worth} testID="HoldingValue" />;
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
      <AssetRow
        asset={asset}
        name={name}
        onPress={onPress}
        right={<LiveValue {...props} />}
        spacingBottom={isLast ? 3 : 0}
        spacingHorizontal={5}
        subtitle={isQuote ? asset.asset : amount}
        visibilityContext="balance"
      />
    </Surface>
  );
}
