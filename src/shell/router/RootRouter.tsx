import { appReady, deferComponent } from '@frontend/app-core';
import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { appConfig } from '../../base/config';
import { navigationChanges$, navigationRef } from '../../base/navigation';
import { waitForIdle } from '../../base/platform';
import { FeatureStack } from '../../base/router';

import { getInitialState, useBrowserHistory } from './browserHistory';
import { HomeTabs } from './HomeTabs';
import { useNavigationTheme } from './useNavigationTheme';
import { usePreloadScreens } from './usePreloadScreens';
import { useScreenViewTracking } from './useScreenViewTracking';

// Once the first screen is painted: this and the features' start-ups would otherwise run before.
const RouterStartupEffects = deferComponent(
  () => waitForIdle().then(() => import('./RouterStartupEffects')),
  (module) => module.RouterStartupEffects,
);

export function RootRouter() {
  const dispatch = useDispatch();
  const trackScreenView = useScreenViewTracking();
  const [initialState] = useState(getInitialState);
  useBrowserHistory();
  usePreloadScreens();
  return (
    <NavigationContainer
      documentTitle={{
        // A tab has a title; any other screen names its page itself, after its heading.
        formatter: (options) =>
          options?.title ? `${options.title} – ${appConfig.name}` : document.title,
      }}
      initialState={initialState}
      onReady={() => {
        trackScreenView();
        // Start-up links wait for this, and need the navigators.
        dispatch(appReady());
      }}
      onStateChange={() => {
        trackScreenView();
        navigationChanges$.next();
      }}
      ref={navigationRef}
      theme={useNavigationTheme()}
    >
      <FeatureStack homeTabs={HomeTabs} initialRouteName="HomeTabs" name="root" />
      <RouterStartupEffects />
    </NavigationContainer>
  );
}
