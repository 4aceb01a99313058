// biome-ignore-all lint/correctness/noComponentHookFactories: called once, as a file loads
import { useOneFundingInternal, useOneFundingLogger } from '@frontend/funding-sdk';
import type { ComponentType } from 'react';
import { ErrorBoundary, type RenderFailure } from '../provider/ErrorBoundary';

/** A screen that throws ends the flow: what it has half done must not be carried on. */
export function withErrorBoundary<Props extends object>(Component: ComponentType<Props>) {
  function Guarded(props: Props) {
    const { machineActorRef, routingDriver } = useOneFundingInternal();
    const { logErrorWithExtras } = useOneFundingLogger();
    function endFlow({ error, errorInfo }: RenderFailure) {
      machineActorRef.send({ type: 'CLOSE' });
      routingDriver.close();
      logErrorWithExtras(error, 'ErrorBoundary caught an error', {
        componentStack: errorInfo?.componentStack,
      });
    }
    return (
      <ErrorBoundary onError={endFlow}>
        <Component {...props} />
      </ErrorBoundary>
    );
  }
  Guarded.displayName = 'ErrorBoundary';
  return Guarded;
}
