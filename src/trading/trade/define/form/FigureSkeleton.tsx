import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';

/** Until it is known what an amount is in. */
export const FigureSkeleton = () => (
  <Layout align="center" aria-busy gap={4} spacingTop={10}>
    <Text skeleton skeletonWidth={160} type="heroNumber" />
    <Text skeleton skeletonWidth={120} type="body1" />
  </Layout>
);
