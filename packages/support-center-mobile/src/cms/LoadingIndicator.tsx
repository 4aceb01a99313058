/*
 * Centres a large spinner in the space that the content would fill.
 */
import { Layout, LoadingSpinner } from '@frontend/design-system-ui-kit-mobile';

export const LoadingIndicator = () => (
  <Layout align="center" flex justify="center" spacingVertical={9} testID="support-cms-loading">
    <LoadingSpinner size="xl" tone="primary" />
  </Layout>
);
