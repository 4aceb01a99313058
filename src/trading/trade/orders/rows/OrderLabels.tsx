import { Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';

interface OrderLabelsProps {
  name: string;
  amount: string;
  when: string;
  note?: string;
}

/** Each line has the row's whole width, so that a long amount never cuts a target price short. */
export const OrderLabels = ({ name, amount, when, note }: OrderLabelsProps) => (
  <ListItem.Left>
    <Layout alignSelf="stretch" gap={3} horizontal justify="between">
      <Layout flex>
        <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
      </Layout>
      <ListItem.RightPrimaryLabel>{amount}</ListItem.RightPrimaryLabel>
    </Layout>
    <ListItem.SecondaryLabel wrap>{note ? `${when} · ${note}` : when}</ListItem.SecondaryLabel>
  </ListItem.Left>
);
