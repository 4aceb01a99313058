/*
 * Draws one registered route: an error boundary outside, then a gate that waits for the feature's
 * chunk, then the screen with a query client of its own. A failed import ends in the gate's
 * placeholder, whose retry loads the chunk again, while an error thrown in rendering reaches the
 * boundary.
 */
import { type Chunk, useChunk } from '@frontend/app-core';
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import type { ComponentType, ReactNode } from 'react';
import type { RegisteredRoute } from '../registry';
import { RouteFailure, RouteWait } from './routePlaceholders';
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
  const { module, hasFailed = false, isLoading = false } = useChunk(chunk);
  if (module) return children(module);
  return <RouteWait {...{ kind, hasFailed, isRetrying: isLoading, retry: chunk.load }} />;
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
        // An entry is either the component itself or a table of components by navigator, for a
        // name that several navigators use. With `{ root: A, HomeTabs: B }` the root gets A; a
        // plain component has no such key and is taken as it is.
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
