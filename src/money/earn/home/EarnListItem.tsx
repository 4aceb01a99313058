import type { SpacingStep } from '@frontend/design-system-core';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import type { AssetLike } from '@frontend/trade-foundation';
import type { ReactNode } from 'react';
import { AssetRow, ListItemAssetTicker } from '../../../markets/markets';

interface EarnListItemProps {
  /** "buy": an asset to be bought first; "allocate": one that is held; "earning": it earns. */
  type: 'buy' | 'allocate' | 'earning';
  asset: AssetLike;
  /** The rate. */
  tag?: ReactNode;
  /** What of it is held or earns: an amount of the display currency, and one of the asset. */
  amounts?: readonly [value: string, balance: string];
  onPress: () => void;
  /** 0 in a list that has margins of its own. */
  spacingHorizontal?: SpacingStep;
}

/** The row of every list of the earn screens. */
export const EarnListItem = ({
  type,
  asset,
  tag,
  amounts,
  onPress,
  spacingHorizontal = 5,
}: EarnListItemProps) => (
  <AssetRow
    asset={asset}
    onPress={onPress}
    right={
      <ListItem.Right>
        {amounts ? (
          <>
            <ListItem.RightPrimaryLabel>{amounts[0]}</ListItem.RightPrimaryLabel>
            <ListItem.SecondaryLabel>{amounts[1]}</ListItem.SecondaryLabel>
          </>
        ) : (
          tag
        )}
      </ListItem.Right>
    }
    spacingHorizontal={spacingHorizontal}
    subtitle={amounts && tag ? tag : <ListItemAssetTicker asset={asset} disableEarnInfo />}
    testID={`EarnListItem-${type}`}
  />
);
