import { Layout, LoadingSpinner, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../base/navigation';

/** Stands in while a link finds out where it leads. */
export function DeferredRouteLoader() {
  const navigation = useRootNavigation();
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />} scrollable>
      <Layout align="center" aria-busy grow justify="center">
        <LoadingSpinner size="xl" tone="neutral" />
      </Layout>
    </Screen>
  );
}
