import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParamList } from '../navigation';
import type { NeighbourParamList, SignInRouterParamList } from './routes';

type Routes = SignInRouterParamList & RootParamList & NeighbourParamList;

/** The navigator around a screen of the sign-in stack; the root's routes can be named too. */
export const useSignInNavigation = () => useNavigation<NativeStackNavigationProp<Routes>>();

/** The parameters of the screen that calls it. */
export const useSignInParams = <Name extends keyof SignInRouterParamList>() =>
  useRoute<RouteProp<SignInRouterParamList, Name>>().params as SignInRouterParamList[Name];
