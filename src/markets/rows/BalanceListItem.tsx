/*
 * Shows an asset's row with the customer's holding on its right, as an amount and its worth.
 * Balance reads the holding and the visibility preference itself, and BalanceListItem passes it to
 * AssetRow. The right side and the visibility context come after the caller's props, so they win
 * over them.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedQuoteAsset } from '@frontend/formatting-core';
import { useSelector } from 'react-redux';
import { balancesVisibilitySelector } from '../../preferences/preferencesSlice';
import { useHeldAsset } from '../holdings/portfolioObservables';
import { AssetRow, type AssetRowProps } from './AssetRow';

interface BalanceOptions {
  showZeroBalance?: boolean;
  /** Puts the worth above the amount. */
  showTotalFirst?: boolean;
}

function Balance({
  asset,
  showZeroBalance,
  showTotalFirst,
}: Pick<AssetRowProps, 'asset'> & BalanceOptions) {
  const { held, isKnown } = useHeldAsset(asset);
  // Hidden balances keep their labels, and the formatters obscure the text.
  const obscure = !useSelector(balancesVisibilitySelector);
  // These hooks run before the early return, with 0 for a missing holding, because hooks must run
  // in the same order on every render.
  const amount = useFormattedAsset(held?.cash_balance ?? 0, asset, { obscure });
  const worth = useFormattedQuoteAsset(held?.total_cash_value ?? 0, { obscure });
  // Even showZeroBalance shows nothing until the holdings are known, so an unknown balance is not
  // shown as 0.
  if (!isKnown || !(held?.total_cash_balance || showZeroBalance)) return null;
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{showTotalFirst ? worth : amount}</ListItem.RightPrimaryLabel>
      <ListItem.SecondaryLabel>{showTotalFirst ? amount : worth}</ListItem.SecondaryLabel>
    </ListItem.Right>
  );
}

/** An asset with what the customer holds of it. */
export const BalanceListItem = ({
  showZeroBalance,
  showTotalFirst,
  ...props
}: AssetRowProps & BalanceOptions) => (
  <AssetRow
    {...props}
    right={
      <Balance
        asset={props.asset}
        showTotalFirst={showTotalFirst}
        showZeroBalance={showZeroBalance}
      />
    }
    visibilityContext="balance"
  />
);
