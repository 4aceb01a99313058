import { Layout, type LayoutProps, Text } from '@frontend/design-system-ui-kit-mobile';

/** One state or variant in a section, under a small title. */
export function Example({ title, children, ...layoutProps }: LayoutProps & { title: string }) {
  return (
    <Layout gap={4}>
      <Text type="caption1" tone="neutral">
        {title}
      </Text>
      <Layout gap={4} {...layoutProps}>
        {children}
      </Layout>
    </Layout>
  );
}
