/*
 * Keeps the route history and passes changes between the flow and a registered host. `show` sends
 * routes out to the host, while `report` brings the host's navigation in to the listeners.
 */
import { createListenerRef } from '../../context';
import { createHistoryStack } from '../../context/historyStack';
import type { RouteDescriptor, RoutingDriver, RoutingHost } from '../../context/routes';
import { getSyncRouteUtilsSync } from './getSyncRouteUtils';

/**
 * Until the route utilities are loaded no route counts as main.
 */
const isMainLayer = ({ screenName }: RouteDescriptor) =>
  getSyncRouteUtilsSync()?.getScreenDefinition.ByScreenName(screenName).layer === 'Main';

/** The history is the truth, and is always written before the host is asked to show it. */
export function createRoutingDriver(): RoutingDriver {
  const history = createHistoryStack<RouteDescriptor>();
  const listeners = new Set<(route: RouteDescriptor | undefined) => void>();
  let host: RoutingHost | undefined;

  function show(routes: readonly RouteDescriptor[]) {
    history.replaceAll(routes);
    // An empty history is never sent to the host; `close` is the call for that.
    if (routes.length > 0) host?.show(routes);
  }

  function report(route: RouteDescriptor | undefined) {
    if (!route) history.replaceAll([]);
    // Loops over a copy, so a listener may unsubscribe while being called.
    for (const listener of [...listeners]) listener(route);
  }

  return {
    history,
    mountedScreensRef: createListenerRef<string[]>([]),
    show,
    report,
    subscribeDeferred(listener) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    goTo(screenName) {
      // The new screen borrows the current machine value, as the machine itself does not move.
      const machineValue = history.getCurrent()?.machineValue;
      show([...history.getStack(), { screenName, uid: screenName, machineValue }]);
    },
    goBackToLastMainLayerScreen() {
      const route = history.getStack().findLast(isMainLayer);
      if (!route) return;
      // Listeners hear of the route first and may trim the history, so the stack is read again
      // afterwards for the host to show.
      report(route);
      show(history.getStack());
    },
    close() {
      history.replaceAll([]);
      host?.close();
    },
    register(next) {
      host = next;
      show(history.getStack());
      return () => {
        // A host that has already been replaced must not clear the history of its successor.
        if (host !== next) return;
        host = undefined;
        report(undefined);
      };
    },
  };
}

/** A screen that takes another's place mounts within the same turn, and so sets nothing off. */
export function runOnUnmountOfAllScreens(
  callback: () => void,
  { mountedScreensRef }: Pick<RoutingDriver, 'mountedScreensRef'>,
): () => void {
  return mountedScreensRef.subscribe((names) => {
    if (names.length > 0) return;
    setTimeout(() => mountedScreensRef.current.length === 0 && callback(), 0);
  });
}
