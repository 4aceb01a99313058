/*
 * Builds the root of the app inside a crash boundary. App starts the root services and shows
 * PasscodeGate until the session has been checked; then Gates takes over and chooses between the
 * maintenance screen and the router.
 */
import {
  AppBlockingScreenWithTransition,
  useStatusBarStyle,
} from '@frontend/design-system-ui-kit-mobile';
import { checkedAuthSelector } from '@frontend/monorepo-auth-native-legacy';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import { StatusBar } from 'expo-status-bar';
import { use, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { RootRouter } from '../router';
import { PasscodeGate } from '../security/passcode/PasscodeGate';
import { sandboxOverridesLoaded } from '../startup/sandboxOverrides';
import { CrashBoundary } from './CrashBoundary';
import { checkAndroidVersion } from './checkAndroidVersion';
import { MaintenanceScreen } from './MaintenanceScreen';
import { useIsMaintenanceMode } from './maintenance';
import {
  useConfigureMonitoring,
  useHapticsSetting,
  useRefreshExperimentsOnReturn,
  useRootBackgroundColor,
  useScreenshotTracking,
} from './rootServices';

/** The screens, or what stands in their place. */
function Gates() {
  // Runs once, after Gates has first rendered, so the splash screen is not hidden from here while
  // PasscodeGate still stands in its place.
  useEffect(() => {
    hideSplashScreen();
    void checkAndroidVersion();
  }, []);
  return (
    <AppBlockingScreenWithTransition
      BlockingScreen={useIsMaintenanceMode() ? MaintenanceScreen : null}
      MainScreen={RootRouter}
    />
  );
}

export function App() {
  // Suspends until the overrides are loaded, and the Suspense around App shows nothing meanwhile.
  // Unlike the hooks below, use may be called under a condition.
  if (sandboxOverridesLoaded) use(sandboxOverridesLoaded);
  useRootBackgroundColor();
  useConfigureMonitoring();
  useHapticsSetting();
  useRefreshExperimentsOnReturn();
  useScreenshotTracking();
  // Which screens exist depends on it, and a customer who is signed in must never see the start screen.
  const isSessionKnown = useSelector(checkedAuthSelector);
  return (
    <CrashBoundary>
      <StatusBar style={useStatusBarStyle()} />
      {isSessionKnown ? <Gates /> : <PasscodeGate />}
    </CrashBoundary>
  );
}
