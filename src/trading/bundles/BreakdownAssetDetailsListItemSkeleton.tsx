/*
 * Draws four placeholder rows, laid out with an icon and two lines on either side, while a
 * bundle's assets are loading. The asset given to the icon is the same in each row and says
 * nothing about the bundle.
 */
import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';
import { ListAssetIcon } from '../../markets/markets';

/**
 * These serve only as React keys, so they must differ; their number sets how many rows appear.
 */
const ROWS = ['first', 'second', 'third', 'fourth'];

/** Stands in for the list of a bundle's assets. */
export const BreakdownAssetDetailsListItemSkeleton = () => (
  <Layout aria-busy>
    {ROWS.map((row) => (
      <ListItem
        key={row}
        icon={<ListAssetIcon asset={{ asset: 'BTC', asset_class: 'currency' }} skeleton />}
        spacingHorizontal={0}
        verticalPaddingSize="md"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel skeleton />
          <ListItem.SecondaryLabel skeleton skeletonWidth={60} />
        </ListItem.Left>
        <ListItem.Right>
          <ListItem.RightPrimaryLabel skeleton />
          <ListItem.SecondaryLabel skeleton skeletonWidth={60} />
        </ListItem.Right>
      </ListItem>
    ))}
  </Layout>
);
