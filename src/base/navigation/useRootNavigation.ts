import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { NavigatorName, RootParamList, StackParamList } from './routes';

type RootNavigation = NativeStackNavigationProp<RootParamList>;

/**
 * The navigator that shows the calling screen. It passes routes that it does not hold up to the
 * navigators around it, so that any root route can be named.
 */
export const useRootNavigation = () => useNavigation<RootNavigation>();

export {
  useRootNavigation as useRootNestedNavigation,
  useRootNavigation as useRootNestedStackNavigation,
};

/** The same for a screen of a nested stack, whose own routes can be named as well. */
export const useStackNavigation = <Stack extends NavigatorName>() =>
  useNavigation<NativeStackNavigationProp<StackParamList<Stack>>>();
