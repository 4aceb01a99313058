import { ListItem } from '@frontend/design-system-ui-kit-mobile';

/** A row that only tells. */
export const DetailItem = ({ label, value }: { label: string; value: string }) => (
  <ListItem>
    <ListItem.Left>
      <ListItem.LeftPrimaryLabel wrap>{label}</ListItem.LeftPrimaryLabel>
    </ListItem.Left>
    <ListItem.Right>
      <ListItem.RightPrimaryLabel>{value}</ListItem.RightPrimaryLabel>
    </ListItem.Right>
  </ListItem>
);
