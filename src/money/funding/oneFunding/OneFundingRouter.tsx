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
import { useEffect, useReducer, useState } from 'react';
import { useRouteParams } from '../../../base/navigation';
import { FeatureStack } from '../../../base/router';

import { InitOneFunding } from './InitOneFunding';
import { VerificationGate } from './VerificationGate';

/** A browser's back and forward can bring back the route of a flow that has ended. */
const endedRuns = new WeakSet<EntrypointDescriptor>();

function useStart(descriptor: EntrypointDescriptor) {
  const { resolveDepsAndStartOneFunding } = useOneFundingInternal();
  const [attempt, retry] = useReducer((count: number) => count + 1, 0);
  const [failedAttempt, setFailedAttempt] = useState<number>();
  useEffect(() => {
    if (endedRuns.has(descriptor)) return;
    resolveDepsAndStartOneFunding(descriptor, { shouldClosePreviouslyOpened: true }).then(
      () => setFailedAttempt(undefined),
      () => setFailedAttempt(attempt),
    );
  }, [attempt, descriptor, resolveDepsAndStartOneFunding]);
  useEffect(() => () => void endedRuns.add(descriptor), [descriptor]);
  // The message stays while the engine, which could not be loaded, is asked for again.
  const hasFailed = failedAttempt !== undefined;
  return { hasFailed, isRetrying: failedAttempt !== attempt, retry };
}

function Flow({ entrypointDescriptor, onEnd }: OneFundingParams) {
  const { machineActorRef } = useOneFundingInternal();
  const { stopOneFunding } = useOneFundingExternal();
  const { updateTelemetricsConfig } = useTelemetrics();
  const { hasFailed, ...retrying } = useStart(entrypointDescriptor);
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
          {hasFailed ? <LoadFailure {...retrying} /> : children}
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
