import { CommonActions } from '@react-navigation/native';
import { navigationRef } from './navigationRef';
import type { HomeTabsParamList, ParamsArgument, RootParamList } from './routes';

/** What code outside screens can open: a root route or a tab. */
export type OpenableRoute = keyof RootParamList | keyof HomeTabsParamList;

const getRoot = () => navigationRef.current?.getRootState();

const isTab = (name: string): boolean =>
  getRoot()
    ?.routes.find((route) => route.name === 'HomeTabs')
    ?.state?.routeNames?.includes(name) === true;

/** For links. Most routes exist only for a customer who is signed in, and some only by a flag. */
export const canOpenRoute = (name: OpenableRoute): boolean =>
  isTab(name) || getRoot()?.routeNames.includes(name) === true;

/** Goes back to the route where it is open already; does nothing where there is no such route. */
export function openRoute<Name extends OpenableRoute>(
  name: Name,
  ...[params]: ParamsArgument<Name>
): void {
  if (!canOpenRoute(name)) return;
  navigationRef.current?.dispatch(
    isTab(name)
      ? CommonActions.navigate('HomeTabs', { screen: name, params }, { pop: true })
      : CommonActions.navigate(name, params, { pop: true }),
  );
}
