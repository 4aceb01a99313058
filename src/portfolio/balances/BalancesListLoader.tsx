/*
 * Draws a container with a skeleton header and four skeleton rows, which the portfolio screen
 * shows until a first balance is known.
 */
import { Container, Layout, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';

/**
 * The length sets the number of rows. The strings serve as React keys and to find the last row:
 * 'fourth' gets a bottom spacing of 3, the others 0, as in the real list.
 */
const ROWS = ['first', 'second', 'third', 'fourth'];

/** Stands for the balances while they load. */
export const BalancesListLoader = () => (
  <Container paddingSize="none" spacingHorizontal={5} spacingTop={4}>
    <Layout spacingHorizontal={5} spacingVertical={4}>
      <Text type="label1" skeleton skeletonWidth={64} />
    </Layout>
    {ROWS.map((row) => (
      <ListItem
        key={row}
        icon={<ListItem.AssetIcon asset="" skeleton />}
        spacingHorizontal={5}
        spacingBottom={row === ROWS.at(-1) ? 3 : 0}
        verticalPaddingSize="md"
      >
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel skeleton skeletonWidth={92} />
          <ListItem.SecondaryLabel skeleton skeletonWidth={52} />
        </ListItem.Left>
        <ListItem.Right>
          <ListItem.RightPrimaryLabel skeleton skeletonWidth={68} />
          <ListItem.SecondaryLabel skeleton skeletonWidth={68} />
        </ListItem.Right>
      </ListItem>
    ))}
  </Container>
);
