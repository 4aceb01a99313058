import { CommonActions } from '@react-navigation/native';
import { navigationRef } from '../navigation';

/** Some routes and tabs exist only for a customer who is signed in, and some not in every build. */
export function canOpenRoute(route: string, tab?: string): boolean {
  const root = navigationRef.current?.getRootState();
  if (!root?.routeNames.includes(route)) return false;
  const tabs = root.routes.find(({ name }) => name === route)?.state?.routeNames;
  return !tab || tabs?.includes(tab) === true;
}

/** Goes back to the route where it is open already; does nothing where there is no such route. */
export function openRoute(route: string, params?: object): void {
  if (!canOpenRoute(route)) return;
  navigationRef.current?.dispatch(CommonActions.navigate(route, params, { pop: true }));
}
