import { useChunk } from '@frontend/app-core';
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType } from 'react';
import type { RegisteredRoute } from '../registry';
import { RouteFailure, RouteLoading } from './routePlaceholders';

interface FeatureScreenProps {
  registered: RegisteredRoute;
  route: object;
}

type Screen = ComponentType<{ route: object }>;

function LoadedScreen({ registered: { chunk, kind, name, navigator }, route }: FeatureScreenProps) {
  const { module, hasFailed, isLoading = false } = useChunk(chunk);
  if (hasFailed) return <RouteFailure isRetrying={isLoading} kind={kind} retry={chunk.load} />;
  if (!module) return <RouteLoading />;
  const entry = module.screens[name] as Screen & Record<string, Screen>;
  const Screen = entry[navigator] ?? entry;
  return <Screen route={route} />;
}

/** A route's screen. One that can't be fetched, or throws, takes only itself away. */
export const FeatureScreen = (props: FeatureScreenProps) => (
  <ErrorBoundary
    fallback={(failure) => <RouteFailure {...failure} kind={props.registered.kind} />}
    name={props.registered.name}
    size="screen"
  >
    <LoadedScreen {...props} />
  </ErrorBoundary>
);
