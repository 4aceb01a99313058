/*
 * Shows an asset's row with the held amount and its worth on the right, in place of the live
 * price. The wrapper takes the balance options out of the row's props and hands them to the inner
 * component, which looks up the holding and formats both figures.
 */
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useFormattedAsset, useFormattedQuoteAsset } from '@frontend/formatting-core';
import { useHeldAsset } from '../holdings/portfolioObservables';
import { AssetRow, type AssetRowProps } from './AssetRow';

interface BalanceOptions {
  showZeroBalance?: boolean;
  /** Puts the worth above the amount. */
  showTotalFirst?: boolean;
  /** Leaves out what is locked, or promised to something under way. */
  showAvailable?: boolean;
}

function Balance({
  asset,
  showZeroBalance,
  showTotalFirst,
  showAvailable,
}: Pick<AssetRowProps, 'asset'> & BalanceOptions) {
  const { held, isKnown } = useHeldAsset(asset);
  const free = showAvailable ? held : undefined;
  // An unknown free amount falls back to the cash balance, and a missing holding to 0. A free
  // amount of 0 is kept: with 5 held and 0 free, this gives 0.
  const balance = free?.avail_trade ?? held?.cash_balance ?? 0;
  const value = free?.avail_trade_value ?? held?.total_cash_value ?? 0;
  const amount = useFormattedAsset(balance, asset, { isOwn: true });
  const worth = useFormattedQuoteAsset(value, { isOwn: true });
  // Tests the total, not the balance chosen above, so a holding with nothing free still shows its
  // 0.
  if (!isKnown || !(held?.total_cash_balance || showZeroBalance)) return null;
  return (
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{showTotalFirst ? worth : amount}</ListItem.RightPrimaryLabel>
      {/* Dollars are worth their own amount. */}
      {amount !== worth && (
        <ListItem.SecondaryLabel>{showTotalFirst ? amount : worth}</ListItem.SecondaryLabel>
      )}
    </ListItem.Right>
  );
}

/** An asset with what the customer holds of it. */
export const BalanceListItem = ({
  showZeroBalance,
  showTotalFirst,
  showAvailable,
  ...props
}: AssetRowProps & BalanceOptions) => (
  <AssetRow
    {...props}
    right={
      <Balance
        asset={props.asset}
        showAvailable={showAvailable}
        showTotalFirst={showTotalFirst}
        showZeroBalance={showZeroBalance}
      />
    }
    visibilityContext="balance"
  />
);
