import { RiskFlow, useTelemetrics } from '@frontend/fraud-sdk-shared';
import {
  FIRST_SCREEN_PARAMS,
  LoadFailure,
  type OneFundingParams,
  RegisterRoutingDriver,
  useOneFundingExternal,
  useOnUnmountOfAllScreens,
} from '@frontend/funding-mobile';
import { type EntrypointDescriptor, useOneFundingInternal } from '@frontend/funding-sdk';
import { useEffect, useState } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';

import { InitOneFunding } from './InitOneFunding';
import { VerificationGate } from './VerificationGate';

/** A browser's back and forward can bring back the route of a flow that has ended. */
const endedRuns = new WeakSet<EntrypointDescriptor>();

/** Gives the way to try again while the engine could not be loaded. */
function useStart(descriptor: EntrypointDescriptor): (() => void) | undefined {
  const { resolveDepsAndStartOneFunding } = useOneFundingInternal();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (hasFailed || endedRuns.has(descriptor)) return undefined;
    resolveDepsAndStartOneFunding(descriptor, { shouldClosePreviouslyOpened: true }).catch(() =>
      setHasFailed(true),
    );
  }, [descriptor, hasFailed, resolveDepsAndStartOneFunding]);
  useEffect(() => () => void endedRuns.add(descriptor), [descriptor]);
  return hasFailed ? () => setHasFailed(false) : undefined;
}

function Flow({ entrypointDescriptor, onEnd }: OneFundingParams) {
  const { machineActorRef } = useOneFundingInternal();
  const { stopOneFunding } = useOneFundingExternal();
  const { updateTelemetricsConfig } = useTelemetrics();
  const retry = useStart(entrypointDescriptor);
  useEffect(
    () => updateTelemetricsConfig({ flow: RiskFlow.TRANSACTION }),
    [updateTelemetricsConfig],
  );
  useOnUnmountOfAllScreens(() =>
    onEnd?.(machineActorRef.getSnapshot().context.oneFundingEntrypointRef.current?.resultPayload),
  );
  return (
    <FeatureStack
      initialParams={FIRST_SCREEN_PARAMS}
      initialRouteName="OneFundingMain"
      layout={({ children, navigation, state }) => (
        <>
          <RegisterRoutingDriver {...{ navigation, state }} onClose={stopOneFunding} />
          {retry ? <LoadFailure onRetry={retry} /> : children}
        </>
      )}
      name="OneFunding"
    />
  );
}

/** A flow, with all its selections and queries, lives exactly as long as this route. */
export function OneFundingRouter() {
  const { entrypointDescriptor, onEnd } = useRouteParams<'OneFunding'>();
  const { stopOneFunding } = useOneFundingExternal();
  const [hasEnded] = useState(() => !entrypointDescriptor || endedRuns.has(entrypointDescriptor));
  useEffect(() => {
    // Later than the navigator's own effects, which would write the route back.
    const timer = hasEnded ? setTimeout(stopOneFunding) : undefined;
    return () => clearTimeout(timer);
  }, [hasEnded, stopOneFunding]);
  if (hasEnded || !entrypointDescriptor) return null;
  return (
    <VerificationGate entry={entrypointDescriptor.type} onLeave={stopOneFunding}>
      <InitOneFunding>
        <Flow entrypointDescriptor={entrypointDescriptor} onEnd={onEnd} />
      </InitOneFunding>
    </VerificationGate>
  );
}
