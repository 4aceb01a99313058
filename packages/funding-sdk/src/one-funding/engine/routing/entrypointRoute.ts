/*
 * Finds the first route in the history that is not the loading step, and tells whether the machine
 * is now in that route's state.
 */
import { getLogger } from '@frontend/logger';
import type { DeferredMachineActor } from '../../context/machine';
import type { RouteDescriptor, RoutingDriver } from '../../context/routes';
import { toDotNotation } from '../rules/stateValues';

export const INITIALIZATION_SCREEN = 'FundingInitializationLoading';

/**
 * A route without a machine value does not count as initialization.
 */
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
  const route = getResolvedEntrypointRoute(driver);
  // Having no such route is expected while the loading screen is current, so only other cases are
  // logged.
  if (!route && driver.history.getCurrent()?.screenName !== INITIALIZATION_SCREEN) {
    getLogger('isOneFundingEntryMachineValue').error('Cannot find resolved entrypoint route');
  }
  // `matches` also accepts a parent state, so a nested current state still counts.
  return route?.machineValue !== undefined && machine.getSnapshot().matches(route.machineValue);
}
