import { lazy, Suspense } from 'react';
import { Text } from 'react-native';

// The variable is inlined into the bundle, so that a release build drops the whole catalogue.
const Catalogue =
  process.env.EXPO_PUBLIC_CATALOGUE === '1' ? lazy(() => import('../catalogue')) : undefined;

const isCatalogue = () => globalThis.location?.pathname === '/catalogue';

export function AppWrapper() {
  if (Catalogue && isCatalogue()) {
    return (
      <Suspense fallback={null}>
        <Catalogue />
      </Suspense>
    );
  }
  return <Text>Vorlan</Text>;
}
