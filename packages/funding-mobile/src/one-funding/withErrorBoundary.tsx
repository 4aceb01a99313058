// biome-ignore-all lint/correctness/noComponentHookFactories: called once, as a file loads
import { ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { useOneFundingInternal, useOneFundingLogger } from '@frontend/funding-sdk';
import type { ComponentType } from 'react';

/** A screen that throws ends the flow: what it has half done must not be carried on. */
export function withErrorBoundary<Props extends object>(Component: ComponentType<Props>) {
  function Guarded(props: Props) {
    const { machineActorRef, routingDriver } = useOneFundingInternal();
    const { logErrorWithExtras } = useOneFundingLogger();
    function endFlow(error: unknown) {
      machineActorRef.send({ type: 'CLOSE' });
      routingDriver.close();
      logErrorWithExtras(error, 'ErrorBoundary caught an error');
    }
    return (
      <ErrorBoundary fallback={null} name="A funding screen" onError={endFlow}>
        <Component {...props} />
      </ErrorBoundary>
    );
  }
  Guarded.displayName = 'ErrorBoundary';
  return Guarded;
}
