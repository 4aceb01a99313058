import { ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import type { AssetLike } from '@frontend/trade-foundation';
import type { ReactNode } from 'react';
import { TradeListAssetIcon } from '../icons/listIcons';
import { isListedName, useAssetName, useListedName } from '../useAssetName';
import { AssetRowPrice } from './AssetRowPrice';
import { ListItemAssetTicker } from './ListItemAssetTicker';

export interface AssetRowProps extends Omit<ListItemProps, 'children' | 'icon'> {
  asset: AssetLike;
  /** Spares the row looking it up. */
  name?: string;
  /** In place of the ticker; a text gets the usual label. */
  subtitle?: ReactNode;
  /** In place of the live price; null leaves the side empty. */
  right?: ReactNode;
  visibilityContext?: 'balance';
}

interface NameProps {
  asset: AssetLike;
}

const ListedName = ({ asset }: NameProps) => (
  <ListItem.LeftPrimaryLabel>{useListedName(asset)}</ListItem.LeftPrimaryLabel>
);

function FetchedName({ asset }: NameProps) {
  const name = useAssetName(asset);
  return (
    <ListItem.LeftPrimaryLabel skeleton={name === undefined}>{name}</ListItem.LeftPrimaryLabel>
  );
}

const LookedUpName = ({ asset }: NameProps) =>
  isListedName(asset) ? <ListedName asset={asset} /> : <FetchedName asset={asset} />;

/** The row of every list of assets: icon, name, ticker and live price. */
export const AssetRow = ({
  asset,
  name,
  subtitle = <ListItemAssetTicker asset={asset} />,
  right = <AssetRowPrice asset={asset} />,
  visibilityContext,
  ...props
}: AssetRowProps) => (
  <ListItem
    verticalPaddingSize="md"
    {...props}
    icon={
      <TradeListAssetIcon
        asset={asset.asset}
        assetClass={asset.asset_class}
        tone={props.disabled ? 'disabled' : undefined}
        visibilityContext={visibilityContext}
      />
    }
  >
    <ListItem.Left>
      {name ? (
        <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
      ) : (
        <LookedUpName asset={asset} />
      )}
      {typeof subtitle === 'string' ? (
        <ListItem.SecondaryLabel>{subtitle}</ListItem.SecondaryLabel>
      ) : (
        subtitle
      )}
    </ListItem.Left>
    {right}
  </ListItem>
);
