/*
 * Puts the fraud SDK around the app and feeds it from the store: whether someone is signed in, and
 * whether the app's data has loaded. Telemetry and decisions share that second switch, so both
 * stay off until the data is there.
 */
import { TelemetricsProvider } from '@frontend/fraud-sdk-shared';
import { PUBLIC_WEB_DOMAIN } from '@frontend/linking';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { hasAppDataLoadedSelector } from '../../base/appLoading';

/**
 * Built once, outside the component, so the SDK gets the same object on every render.
 */
const vendorOptions = {
  telemetryVendorOptions: {
    clientId: process.env.EXPO_PUBLIC_SARDINE_CLIENT_ID ?? '',
    environment: 'production',
    enableClipboardTracking: true,
  },
  decisionVendorOptions: {
    clientId: process.env.EXPO_PUBLIC_SARDINE_DECISION_CLIENT_ID ?? '',
    domainBase: `.${PUBLIC_WEB_DOMAIN}`,
  },
} as const;

/**
 * The children render in either state; loading holds back the SDK's work, not the app.
 */
export function FraudSdkProvider({ children }: { children: ReactNode }) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const hasLoaded = useSelector(hasAppDataLoadedSelector);
  return (
    <TelemetricsProvider
      isAuthenticated={isAuthenticated}
      sdkOptions={{ isTelemetryEnabled: hasLoaded, isDecisionEnabled: hasLoaded }}
      vendorOptions={vendorOptions}
    >
      {children}
    </TelemetricsProvider>
  );
}
