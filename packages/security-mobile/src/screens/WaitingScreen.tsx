import { Layout, LoadingSpinner, Screen } from '@frontend/design-system-ui-kit-mobile';

/** For the moment in which a road finds out where it leads. */
export const WaitingScreen = ({ onClose }: { onClose?: () => void }) => (
  <Screen header={<Screen.NavBar onClose={onClose} />}>
    <Layout align="center" grow justify="center">
      <LoadingSpinner size="xl" tone="neutral" />
    </Layout>
  </Screen>
);
