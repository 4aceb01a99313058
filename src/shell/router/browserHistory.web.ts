import { countDialogs, subscribeToOverlays } from '@frontend/design-system-ui-kit-mobile';
import { pressBack } from '@frontend/hooks';
import { followLink } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useEffect } from 'react';
import { getLinkedRoute, readLinkAddress } from '../../base/deeplinks';
import { canOpenRoute, navigationRef, type OpenableRoute, openRoute } from '../../base/navigation';
import { store } from '../../base/store';

import { getPathFromState, getStateFromPath } from './addresses';

interface RoutesState {
  index?: number;
  routes: readonly { state?: RoutesState }[];
  /** Only tabs have one: their way back is not the order in which they stand. */
  history?: readonly unknown[];
}

function countStepsBack({ index = 0, routes, history }: RoutesState): number {
  const way = routes.slice(history ? index : 0, index + 1);
  const steps = way.map(({ state }) => (state ? countStepsBack(state) : 0));
  return steps.reduce((sum, step) => sum + step, (history ?? way).length - 1);
}

const getAddressedState = () =>
  getStateFromPath(window.location.pathname, isAuthenticatedSelector(store.getState()));

export const getInitialState = getAddressedState;

/** The steps of a flow share the address of the screen below, and can't be entered by it. */
function openAddress(current: string): void {
  const { hash, pathname } = window.location;
  if (pathname + hash === current) return;
  const link = readLinkAddress(hash);
  if (link) {
    const target = getLinkedRoute(link);
    if (target && canOpenRoute(target)) void followLink(link);
    return;
  }
  const route = getAddressedState().routes.at(-1);
  const name = route?.state?.routes[0]?.name ?? route?.name;
  if (name) openRoute(name as OpenableRoute);
}

/**
 * The browser's history has one entry for each step back that the app has, an open dialog or menu
 * among them, and the browser's back does what the app's own does. An entry holds only its number,
 * never the screens that it once stood for: those of a finished flow, or of the customer before,
 * could otherwise be reopened.
 */
function followHistory(navigation: NonNullable<typeof navigationRef.current>): () => void {
  /** How many screens an address that was opened directly has brought along below it. */
  let stepsBelow: number | undefined;
  let isTravelling = false;

  const readEntry = (): number | undefined => window.history.state?.entry;

  function findEntry(): number {
    const state = navigation.getRootState();
    const steps = state ? countStepsBack(state) : 0;
    stepsBelow = Math.min(steps, stepsBelow ?? Math.max(0, steps - (readEntry() ?? 0)));
    return steps - stepsBelow + countDialogs();
  }

  function travel(steps: number): void {
    if (steps === 0) return;
    isTravelling = true;
    window.history.go(steps);
  }

  function followApp(): void {
    const state = navigation.getRootState();
    const current = readEntry();
    if (!state || current === undefined || isTravelling) return;
    const entry = findEntry();
    if (entry < current) {
      travel(entry - current);
      return;
    }
    for (let next = current + 1; next <= entry; next += 1) {
      window.history.pushState({ entry: next }, '');
    }
    window.history.replaceState({ entry }, '', getPathFromState(state));
  }

  function followCustomer(entry: number): void {
    const left = findEntry();
    const state = navigation.getRootState();
    if (entry > left && state) openAddress(getPathFromState(state));
    for (let step = entry; step < left && findEntry() > entry; step += 1) {
      if (!pressBack() && navigation.canGoBack()) navigation.goBack();
    }
    // A screen may hold the customer, and a step forward may lead to what is over.
    if (findEntry() === left) travel(left - entry);
    else followApp();
  }

  function onHistoryStep(): void {
    const entry = readEntry();
    if (isTravelling) {
      isTravelling = false;
      followApp();
    } else if (entry === undefined) {
      // Somebody has typed a "#" behind the address.
      travel(-1);
    } else followCustomer(entry);
  }

  if (readEntry() === undefined) window.history.replaceState({ entry: 0 }, '');
  followApp();
  // An open dialog is drawn anew far more often than a browser lets a page write its history.
  const followDialogs = () => {
    if (findEntry() !== readEntry()) followApp();
  };
  const stops = [navigation.addListener('state', followApp), subscribeToOverlays(followDialogs)];
  window.addEventListener('popstate', onHistoryStep);
  return () => {
    for (const stop of stops) stop();
    window.removeEventListener('popstate', onHistoryStep);
  };
}

export function useBrowserHistory(): void {
  useEffect(() => (navigationRef.current ? followHistory(navigationRef.current) : undefined), []);
}
