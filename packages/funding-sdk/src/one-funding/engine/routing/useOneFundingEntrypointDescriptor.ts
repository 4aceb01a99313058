/*
 * Gives components the descriptor the flow was entered with and a way to store a result for it,
 * and offers helpers that recognise the first route after loading. The entrypoint lives in a ref
 * on the machine's context, so it is read through the snapshot and written in place.
 */
import { useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { useRef } from 'react';
import type { EntrypointDescriptor, EntrypointResultPayload } from '../../../core/types';
import { useOneFundingInternal } from '../../data/context';
import type { DeferredMachineActor } from '../frame/deferredMachineActor';
import { toDotNotation } from '../machine/stateValues';
import type { RouteDescriptor, RoutingDriver } from './types';

export const INITIALIZATION_SCREEN = 'FundingInitializationLoading';

export function useOneFundingEntrypointDescriptor() {
  'use no memo';
  const { machineActorRef } = useOneFundingInternal();
  // A function rather than a value, so each use reads the ref from the latest snapshot.
  const getEntrypointRef = () => machineActorRef.getSnapshot().context.oneFundingEntrypointRef;
  const kept = useRef<EntrypointDescriptor>(undefined);
  // The first descriptor found is kept for the component's life, even if the ref changes later.
  // While there is none, each render looks again.
  kept.current ??= getEntrypointRef().current?.descriptor;

  const setResultPayloadForEntrypointType = useLatestCallback(
    (resultPayload: EntrypointResultPayload) => {
      const ref = getEntrypointRef();
      // A result for another kind of entrypoint, or one that arrives when there is no entrypoint,
      // is dropped.
      if (ref.current?.descriptor.type !== resultPayload.type) return;
      getLogger('useOneFundingEntrypointDescriptor').info('setting entrypoint result payload', {
        extra: { resultPayload },
      });
      // Writing to a ref does not render anything, so readers see the payload only when they next
      // look.
      ref.current = { ...ref.current, resultPayload };
    },
  );

  return { entrypointDescriptor: kept.current, setResultPayloadForEntrypointType };
}

export const isInitializationRoute = ({ machineValue }: RouteDescriptor): boolean =>
  machineValue !== undefined &&
  toDotNotation(machineValue) === '.entrypoint.initializingSDKState.loading';

/** The flow's first real screen. */
export const getResolvedEntrypointRoute = ({ history }: Pick<RoutingDriver, 'history'>) =>
  history.getStack().find((route) => !isInitializationRoute(route));

export function isCurrentMachineValueTheResolvedEntrypointMachineValue(
  driver: Pick<RoutingDriver, 'history'>,
  machine: Pick<DeferredMachineActor, 'getSnapshot'>,
): boolean {
  // Searches from the oldest route up. With a history of loading, A, B the answer is A, and the
  // result is true only while the machine is in A's state.
  const route = getResolvedEntrypointRoute(driver);
  if (!route && driver.history.getCurrent()?.screenName !== INITIALIZATION_SCREEN) {
    getLogger('isOneFundingEntryMachineValue').error('Cannot find resolved entrypoint route');
  }
  return route?.machineValue !== undefined && machine.getSnapshot().matches(route.machineValue);
}
