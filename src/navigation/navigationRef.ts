import type { NavigationContainerRef } from '@react-navigation/native';
import { createRef } from 'react';
import type { RootParamList } from './routes';

/**
 * The app's navigation for code outside screens; empty until the first screens stand.
 * Screens use `useRootNavigation`.
 */
export const navigationRef = createRef<NavigationContainerRef<RootParamList>>();
