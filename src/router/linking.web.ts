import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { LinkingOptions } from '@react-navigation/native';
import type { RootParamList } from '../navigation';
import { store } from '../store';
import { getPathFromState, getStateFromPath } from './addresses';

/** Keeps the browser's address and history in step with the screens. */
export const linking: LinkingOptions<RootParamList> | undefined = {
  prefixes: [],
  getPathFromState,
  getStateFromPath: (path) => getStateFromPath(path, isAuthenticatedSelector(store.getState())),
};
