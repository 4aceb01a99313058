import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParamList } from './routes';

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
