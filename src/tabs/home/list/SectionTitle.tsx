import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';

/** Opens a section of Home, and keeps it apart from the one above. */
export const SectionTitle = ({ title, note }: { title: string; note?: string }) => (
  <Layout
    align="center"
    horizontal
    justify="between"
    spacingBottom={4}
    spacingHorizontal={5}
    spacingTop={7}
  >
    <Text accessibilityRole="header" type="heading5">
      {title}
    </Text>
    {note ? (
      <Text tone="neutral" type="body3">
        {note}
      </Text>
    ) : null}
  </Layout>
);
