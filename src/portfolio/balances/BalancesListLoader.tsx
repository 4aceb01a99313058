import { Container, ListItem } from '@frontend/design-system-ui-kit-mobile';

const ROWS = ['first', 'second', 'third', 'fourth', 'fifth'];

/** Stands for the balances while they load. */
export const BalancesListLoader = () => (
  <Container paddingSize="none" spacingHorizontal={5} spacingTop={5}>
    {ROWS.map((row) => (
      <ListItem
        key={row}
        icon={<ListItem.AssetIcon asset="" skeleton />}
        spacingHorizontal={5}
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
