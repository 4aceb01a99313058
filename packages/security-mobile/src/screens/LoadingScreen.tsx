/*
 * Shows one centred spinner and, without a navigation bar, no way out.
 */
import { Layout, LoadingSpinner, Screen } from '@frontend/design-system-ui-kit-mobile';

export const LoadingScreen = () => (
  <Screen>
    <Layout align="center" flex={1} justify="center">
      <LoadingSpinner size="xl" />
    </Layout>
  </Screen>
);
