import { type Chunk, useChunk } from '@frontend/app-core';
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType, ReactNode } from 'react';
import type { RegisteredRoute } from '../registry';
import { RouteFailure, RouteLoading } from './routePlaceholders';
import { ScreenQueries } from './ScreenQueries';

interface FeatureScreenProps {
  registered: RegisteredRoute;
  route: object;
}

type Screen = ComponentType<{ route: object }>;

interface ChunkGateProps<Module> {
  chunk: Chunk<Module>;
  kind: RegisteredRoute['kind'];
  children: (module: Module) => ReactNode;
}

/** A wait, or a failure with a retry, until the chunk is there. */
export function ChunkGate<Module>({ chunk, kind, children }: ChunkGateProps<Module>) {
  const { module, hasFailed, isLoading = false } = useChunk(chunk);
  if (hasFailed) return <RouteFailure isRetrying={isLoading} kind={kind} retry={chunk.load} />;
  return module ? children(module) : <RouteLoading />;
}

/** A route's screen. One that can't be fetched, or throws, takes only itself away. */
export const FeatureScreen = ({
  registered: { chunk, kind, name, navigator },
  route,
}: FeatureScreenProps) => (
  <ErrorBoundary
    fallback={(failure) => <RouteFailure {...failure} kind={kind} />}
    name={name}
    size="screen"
  >
    <ChunkGate chunk={chunk} kind={kind}>
      {({ screens }) => {
        const entry = screens[name] as Screen & Record<string, Screen>;
        const Screen = entry[navigator] ?? entry;
        return (
          <ScreenQueries>
            <Screen route={route} />
          </ScreenQueries>
        );
      }}
    </ChunkGate>
  </ErrorBoundary>
);
