/*
 * Keeps the machine and the route history in step, in both directions. A machine move goes through
 * `showScreenOf`, which builds a route, saves and restores store snapshots and updates the driver.
 * A route reported by the host goes through `followRoute`, which trims the history or sends the
 * machine a skip event. The check for whether the machine is already in the target state keeps one
 * direction from needlessly setting off the other.
 */
import { getLogger } from '@frontend/logger';
import { useLayoutEffect } from 'react';
import type { FundingSDKPublicState } from '../../../core/types';
import { MACHINE_SPECIAL_EVENT } from '../../context/events';
import { isSameRouteDescriptor } from '../../context/isSameRouteDescriptor';
import type { DeferredMachineActor, MachineMove } from '../../context/machine';
import type { RouteDescriptor, RoutingDriver } from '../../context/routes';
import { getWayBack } from '../screenRegistry/wayBack';
import { getSyncRouteUtilsSync, guessStateValueByScreenName } from './getSyncRouteUtils';

const routeLogger = getLogger('useSyncMachineWithRoute:useStateMachineFollowsRoutingDriver');
const machineLogger = getLogger('useSyncMachineWithRoute:useRoutingDriverFollowsStateMachine');
const REPORTED = '[routingDriver.subscribeDeferred]';

export interface RouteSync {
  machine: DeferredMachineActor;
  driver: RoutingDriver;
  restoreState: (state: FundingSDKPublicState) => void;
  resolveDeps: () => Promise<void>;
  areDepsResolved: () => boolean;
}

/** A route's parameters may hold codes, and its snapshots bank details. */
const forLog = (route: RouteDescriptor | undefined) =>
  route && { screenName: route.screenName, uid: route.uid, machineValue: route.machineValue };

/**
 * The state at leaving is preferred, as it includes what was entered on the screen; the state on
 * arrival is the fallback.
 */
const getSnapshotToRestore = (route: RouteDescriptor | undefined) =>
  route?.store?.exit ?? route?.store?.entry;

/**
 * Moves to a value without a screen, or made before the utilities are loaded, leave the history
 * alone, though `closed` still closes the driver.
 */
function showScreenOf(move: MachineMove, { machine, driver, restoreState }: RouteSync): void {
  if (move.value === 'closed') driver.close();
  const utils = getSyncRouteUtilsSync();
  if (!utils || utils.STATE_VALUES_WITHOUT_SCREEN_SET.has(JSON.stringify(move.value))) return;
  const screen = utils.getScreenDefinition.ByStateValue(move.value);
  if (!screen) return;

  const route: RouteDescriptor = {
    screenName: screen.name,
    machineValue: move.value,
    routeParams: utils.getRouteParamsFromMachineEvent(move.event),
    store: { entry: machine.getSnapshot().context.sdkPublicStoreRef.current },
  };
  // Assigned last because the uid is worked out from the finished route.
  route.uid = screen.getRouteUid(route);

  // Routes opened by `goTo` have no store, so they are passed over and the snapshot lands on the
  // machine-driven screen beneath. It is written into the existing route object.
  const left = driver.history.getStack().findLast(({ store }) => store);
  if (left?.store) left.store.exit = move.stateBefore;
  const { below, known } = getWayBack(driver.history.getStack(), {
    destination: screen,
    isDestination: (each) => isSameRouteDescriptor(each, route),
    screenOf: ({ screenName }) => utils.getScreenDefinition.ByScreenName(screenName),
    dropsTop: move.wasLeftAutomatically,
    reset: move.reset,
  });
  // Only BACK brings old state back; reaching a known screen by going forward keeps the current
  // selections.
  const restored = move.event.type === 'BACK' && getSnapshotToRestore(known);
  if (restored) restoreState(restored);

  const extra = { route: forLog(route), event: utils.trimEventPayload(move.event) };
  machineLogger.debug('[useSyncMachineWithRoute]: showing the screen of the state', { extra });
  // A known route keeps its uid, parameters and snapshots, and takes only the new machine value.
  driver.show([...below, known ? { ...known, machineValue: move.value } : route]);
}

function getSkipEvent(
  machine: DeferredMachineActor,
  route: RouteDescriptor | undefined,
  matched: RouteDescriptor | undefined,
) {
  // The route's own value comes first, then that of the latest history entry with the same screen
  // name, then a guess. With no route at all the first two are missing and the guess is `closed`.
  const targetState =
    route?.machineValue ?? matched?.machineValue ?? guessStateValueByScreenName(route?.screenName);
  if (route && !route.machineValue) {
    machineLogger.debug(
      '[useSyncMachineWithRoute]: attempt to skip machine to unknown machineValue',
      { extra: { route: forLog(route), matched: forLog(matched), targetState } },
    );
  }
  // Undefined means that no skip is needed, or that no target could be found.
  if (!targetState || machine.getSnapshot().matches(targetState)) return undefined;
  return { type: MACHINE_SPECIAL_EVENT.SKIP_MACHINE_TO_STATE_OF_SCREEN, targetState };
}

async function followRoute(
  route: RouteDescriptor | undefined,
  { machine, driver: { history }, restoreState, resolveDeps, areDepsResolved }: RouteSync,
  isLive: () => boolean,
): Promise<void> {
  const debug = (message: string, extra: Record<string, unknown>) =>
    routeLogger.debug(REPORTED + message, { extra });

  debug(' listened', { route: forLog(route) });
  const stack = history.getStack();
  const matched = stack.findLast(({ screenName }) => screenName === route?.screenName);
  // A screen absent from a non-empty history is ignored. An empty history goes on, which lets a
  // report of no route close the machine.
  if (stack.length > 0 && !matched) {
    return debug(': no action', { history: stack.map(forLog), matched });
  }

  const event = getSkipEvent(machine, route, matched);
  if (!event) {
    // The machine is already in place, so only the history has to be cut back to the route.
    const removedCount = history.removeLastTill((each) => isSameRouteDescriptor(each, route));
    return debug(': removed last matching descriptor(s)', { removedCount });
  }

  if (areDepsResolved()) {
    debug(': emitting event to sync machine with current screen', { event });
    const snapshot = getSnapshotToRestore(route);
    // Restored before the event is sent, so the machine makes the transition with that screen's
    // state.
    if (snapshot) restoreState(snapshot);
    return machine.send(event);
  }

  try {
    await resolveDeps();
  } catch (error) {
    return routeLogger.error(`${REPORTED}: failed to resolve deps for machine skip`, { error });
  }
  // The sync may have been stopped during the wait, and the machine must not be moved after that.
  if (!isLive()) return;
  debug(': deps resolved, skipping machine to screen state', { event });
  machine.send(event);
}

/** The screens follow the machine, and the machine follows where the customer navigates. */
export function syncMachineWithRoute(sync: RouteSync): () => void {
  let isLive = true;
  const stopMoves = sync.machine.subscribeToMoves((move) => showScreenOf(move, sync));
  const stopRoutes = sync.driver.subscribeDeferred(
    (route) => void followRoute(route, sync, () => isLive),
  );
  return () => {
    isLive = false;
    stopMoves();
    stopRoutes();
  };
}

/**
 * A new `sync` object stops the old subscriptions and starts new ones, so callers should pass a
 * stable one.
 */
export function useSyncMachineWithRoute(sync: RouteSync): void {
  useLayoutEffect(() => syncMachineWithRoute(sync), [sync]);
}
