/*
 * Shows dividers as plain, dashed and labelled lines, upright between the items of a row, and with
 * vertical spacing. The spaced one sits in a layout of its own, so that the distance seen comes
 * from the divider rather than from the example's gap.
 */
import { Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

export default function DividerSection() {
  return (
    <>
      <Example title="Plain, dashed, with a label">
        <Divider />
        <Divider dashed />
        <Divider label="or" labelType="body2" />
        <Divider label="Monday, 4 May" labelType="caption1" dashed />
      </Example>
      <Example title="Between items of a row" horizontal align="center">
        <Text type="body2">24 h volume</Text>
        <Divider vertical />
        <Text type="body2">Market cap</Text>
      </Example>
      <Example title="Spaced">
        <Layout>
          <Text type="body2">Above</Text>
          <Divider spacingVertical={5} />
          <Text type="body2">Below</Text>
        </Layout>
      </Example>
    </>
  );
}
