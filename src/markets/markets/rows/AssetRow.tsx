import { ListItem, type ListItemProps } from '@frontend/design-system-ui-kit-mobile';
import { isFiat } from '@frontend/formatting-core';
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
  name?: string;
}

/** Cut at its end, so that the rows of a market are equally high. Of money, "Dollar" says too little. */
const Name = ({ asset, name }: NameProps) => (
  <ListItem.LeftPrimaryLabel skeleton={name === undefined} wrap={isFiat(asset)}>
    {name}
  </ListItem.LeftPrimaryLabel>
);

const ListedName = ({ asset }: NameProps) => <Name asset={asset} name={useListedName(asset)} />;
const FetchedName = ({ asset }: NameProps) => <Name asset={asset} name={useAssetName(asset)} />;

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
      {name ? <Name asset={asset} name={name} /> : <LookedUpName asset={asset} />}
      {typeof subtitle === 'string' ? (
        <ListItem.SecondaryLabel>{subtitle}</ListItem.SecondaryLabel>
      ) : (
        subtitle
      )}
    </ListItem.Left>
    {right}
  </ListItem>
);
