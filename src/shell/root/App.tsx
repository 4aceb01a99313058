/*
 * Decides what fills the screen at the root of the app. Until the session has been checked only
 * the passcode gate shows; then the gates choose between the maintenance screen, a screen set by
 * the gatekeeper, and the router. The gatekeeper stands beside the screens and reports through two
 * callbacks, so it stays mounted whatever is shown.
 */
import {
  AppBlockingScreenWithTransition,
  ErrorBoundary,
  useStatusBarStyle,
} from '@frontend/design-system-ui-kit-mobile';
import { checkedAuthSelector } from '@frontend/monorepo-auth-native-legacy';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import { type ComponentType, use, useCallback, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { StatusBar } from '../../base/platform';
import { PasscodeGate } from '../../customer/security';
import { Gatekeeper, useIsMaintenanceMode } from '../gates';
import { RootRouter } from '../router';
import { sandboxOverridesLoaded } from '../startup';

import { CrashBoundary } from './CrashBoundary';
import { checkAndroidVersion } from './checkAndroidVersion';
import { MaintenanceScreen } from './MaintenanceScreen';
import { followMissingFiles } from './missingFiles';
import {
  useConfigureMonitoring,
  useHapticsSetting,
  useRefreshExperimentsOnReturn,
  useRootBackgroundColor,
  useScreenshotTracking,
} from './rootServices';

/** Maintenance may be called out at any time, but waits for an order that is under way. */
function useIsClosed(mayInterrupt: boolean): boolean {
  const isMaintenance = useIsMaintenanceMode();
  const [isClosed, setIsClosed] = useState(isMaintenance);
  // Setting state during the render makes React render again at once, before the children see the
  // old value. If maintenance begins while interrupting is not allowed, the app stays open, and
  // closes on the render in which it is allowed again. Reopening never waits.
  if (isClosed !== isMaintenance && (mayInterrupt || !isMaintenance)) setIsClosed(isMaintenance);
  return isClosed;
}

/** The screens, or what stands in their place. */
function Gates() {
  const [gate, setGate] = useState<ComponentType | null>(null);
  const [mayInterrupt, setMayInterrupt] = useState(true);
  const isClosed = useIsClosed(mayInterrupt);
  // A component is a function, and React would call a bare function to compute the next state; the
  // wrapper makes it store the component instead.
  const showGate = useCallback((next: ComponentType | null) => setGate(() => next), []);
  // Runs when the gates first mount, thus only after the session is known, so the splash screen
  // covers the time before.
  useEffect(() => {
    hideSplashScreen();
    void checkAndroidVersion();
  }, []);
  return (
    <>
      <AppBlockingScreenWithTransition
        BlockingScreen={isClosed ? MaintenanceScreen : gate}
        MainScreen={RootRouter}
      />
      <ErrorBoundary fallback={null} name="The gatekeeper">
        <Gatekeeper onChange={showGate} onMayInterrupt={setMayInterrupt} />
      </ErrorBoundary>
    </>
  );
}

export function App() {
  // Suspends until the overrides are in, under the boundary of the wrapper around the app. Unlike
  // a hook, use may stand in a condition.
  if (sandboxOverridesLoaded) use(sandboxOverridesLoaded);
  useRootBackgroundColor();
  useConfigureMonitoring();
  useHapticsSetting();
  useRefreshExperimentsOnReturn();
  useScreenshotTracking();
  useEffect(followMissingFiles, []);
  // Which screens exist depends on it, and a customer who is signed in must never see the start screen.
  const isSessionKnown = useSelector(checkedAuthSelector);
  return (
    <CrashBoundary>
      <StatusBar style={useStatusBarStyle()} />
      {isSessionKnown ? <Gates /> : <PasscodeGate />}
    </CrashBoundary>
  );
}
