import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParamList } from '../navigation';
import type { NeighbourParamList, SignInRouterParamList } from './routes';

type Routes = SignInRouterParamList & RootParamList & NeighbourParamList;

/** The navigator around a screen of the sign-in stack; the root's routes can be named too. */
export const useSignInNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();

/** Whether a feature that brings its own screens is part of this build. */
export function hasRoute(
  navigation: Pick<NavigationProp<ParamListBase>, 'getParent' | 'getState'>,
  name: keyof NeighbourParamList,
): boolean {
  if (navigation.getState()?.routeNames.includes(name)) return true;
  const parent = navigation.getParent();
  return parent !== undefined && hasRoute(parent, name);
}
