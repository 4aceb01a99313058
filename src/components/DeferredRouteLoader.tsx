import { Layout, LoadingSpinner, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useState } from 'react';
import { useRootNavigation } from '../base/navigation';
import { useTranslation } from './texts';

/** By then, something that the link needs can't be loaded at the moment. */
const PATIENCE_MS = 5000;

/** Stands in while a link, or the end of a step, finds out where it leads. */
export function DeferredRouteLoader() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Screen header={<Screen.NavBar onClose={navigation.goBack} />} scrollable>
      <Layout align="center" gap={5} grow justify="center" spacingHorizontal={7}>
        {/* A screen reader passes over what changes within something busy. */}
        <Layout aria-busy>
          <LoadingSpinner size="xl" tone="neutral" />
        </Layout>
        <Text aria-live="polite" textAlign="center" tone="neutral" type="body2">
          {isLate && t('LINK.LATE')}
        </Text>
      </Layout>
    </Screen>
  );
}
