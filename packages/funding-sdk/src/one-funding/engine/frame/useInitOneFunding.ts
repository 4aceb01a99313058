/*
 * Builds the engine once per mounted host and ties it to React. Machine, routing driver and
 * dependency resolver are joined into two bundles: sync, which keeps machine and route together,
 * and controls, which screens and hosts use. Starting resolves the dependencies first, since
 * events sent to an unloaded machine are dropped.
 */
import { useMemo, useState } from 'react';
import type { OneFundingDeps, OneFundingInternal } from '../../context';
import type { DeferredMachineActor } from '../../context/machine';
import { createRoutingDriver } from '../routing/routingDriver';
import { useInitInlineSecondaryScreen } from '../routing/useInitInlineSecondaryScreen';
import { type RouteSync, useSyncMachineWithRoute } from '../routing/useSyncMachineWithRoute';
import { isOpenStateValue } from '../rules/stateValues';
import { createDepsResolution } from './resolveOneFundingDeps';

/** The engine without React: starting, stopping, and what keeps machine and screens in step. */
export function createEngine(machine: DeferredMachineActor, deps: OneFundingDeps) {
  const driver = createRoutingDriver();
  const depsRef: OneFundingInternal['oneFundingExternalDepsResolutionRef'] = { current: undefined };
  const { resolveOneFundingDeps, areDepsResolved } = createDepsResolution({
    ensureMachine: machine.ensureLoaded,
    resolveExternalDeps: () => {
      // The first call sets the promise and later ones get the same one, so a retry after another
      // load failed does not replace it.
      depsRef.current ??= Promise.resolve(deps);
      return depsRef.current;
    },
  });
  const getContext = () => machine.getSnapshot().context;
  const isOneFundingOpen = () => isOpenStateValue(machine.getSnapshot().value);

  const sync: RouteSync = {
    machine,
    driver,
    areDepsResolved,
    resolveDeps: resolveOneFundingDeps,
    restoreState: (state) => {
      // Replaces the whole state instead of merging, so that fields chosen since then disappear.
      getContext().sdkPublicStoreRef.current = state;
    },
  };

  const controls: Omit<OneFundingInternal, 'inlineSecondaryScreen'> = {
    ...deps,
    machineActorRef: machine,
    routingDriver: driver,
    oneFundingExternalDepsResolutionRef: depsRef,
    resolveOneFundingDeps,
    isOneFundingOpen,
    async resolveDepsAndStartOneFunding(descriptor, { shouldClosePreviouslyOpened } = {}) {
      await resolveOneFundingDeps();
      // Asked after the await, because another start may have opened a flow while the dependencies
      // were loading.
      if (isOneFundingOpen() && !shouldClosePreviouslyOpened) return;
      // Set before START is sent, so that whatever the event sets off already finds the new entry
      // point in the context.
      getContext().oneFundingEntrypointRef.current = { descriptor };
      machine.send({ type: 'START', entrypointDescriptor: descriptor });
    },
    // With no flow open the machine has nothing to close, so the driver is told directly.
    stopOneFunding: () => (isOneFundingOpen() ? machine.send({ type: 'CLOSE' }) : driver.close()),
  };

  return { sync, controls };
}

/** The host's dependencies are taken once: screens call its hooks, whose order must not change. */
export function useInitOneFunding(
  machine: DeferredMachineActor,
  deps: OneFundingDeps,
): OneFundingInternal {
  // The initializer runs on the first render only, so a different machine passed later is ignored
  // as well.
  const [{ sync, controls }] = useState(() => createEngine(machine, deps));
  useSyncMachineWithRoute(sync);
  const inlineSecondaryScreen = useInitInlineSecondaryScreen(controls.routingDriver);
  return useMemo(() => ({ ...controls, inlineSecondaryScreen }), [controls, inlineSecondaryScreen]);
}
