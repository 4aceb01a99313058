import type { LinkingOptions } from '@react-navigation/native';
import type { RootParamList } from '../navigation';

/** A phone has no address bar, and its links are opened by `src/deeplinks`. */
export const linking: LinkingOptions<RootParamList> | undefined = undefined;
