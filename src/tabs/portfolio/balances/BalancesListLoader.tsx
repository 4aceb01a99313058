import { Nft } from '@frontend/design-system-icons';
import { Container, Layout, ListItem, Skeleton } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';

/**
 * The names serve only as React keys; their number sets how many rows are drawn.
 */
const ROWS = ['first', 'second', 'third', 'fourth', 'fifth'];
const LARGE_FIGURE = { width: 120, height: 38 };

/**
 * Both props are plain booleans, so memo can skip the row whenever its parent renders again.
 */
export const AssetListLoaderItem = memo(function AssetListLoaderItem({
  largeRight = false,
  noRight = false,
}: {
  largeRight?: boolean;
  /**
   * Wins over largeRight: with both set, the right side is left out.
   */
  noRight?: boolean;
}) {
  // Either one block of 120 by 38, or two short lines for a value and its change.
  const right = largeRight ? (
    <Skeleton style={LARGE_FIGURE} />
  ) : (
    <>
      <ListItem.RightPrimaryLabel skeleton skeletonWidth={68} />
      <ListItem.SecondaryLabel skeleton skeletonWidth={68} />
    </>
  );
  return (
    <ListItem icon={<ListItem.CircleIcon icon={Nft} skeleton />} verticalPaddingSize="xl">
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel skeleton skeletonWidth={92} />
        <ListItem.SecondaryLabel skeleton skeletonWidth={52} />
      </ListItem.Left>
      {!noRight && <ListItem.Right>{right}</ListItem.Right>}
    </ListItem>
  );
});

/** Stands for the balances while they load. */
export const BalancesListLoader = () => (
  <Container paddingSize="none" spacingHorizontal={5} spacingTop={5}>
    <Layout spacingHorizontal={5}>
      {ROWS.map((row) => (
        <AssetListLoaderItem key={row} largeRight />
      ))}
    </Layout>
  </Container>
);
