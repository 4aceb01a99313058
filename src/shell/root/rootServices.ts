import { parseColor, readColor, useTheme } from '@frontend/design-system-core';
import { setHapticFeedbackEnabled } from '@frontend/design-system-ui-kit-mobile';
import { setBetaLogsEnabled } from '@frontend/monitoring';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { getStatsigClient, useRefreshStatsigUserOnAppActive } from '@frontend/statsig';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentAssetName, getCurrentRoute } from '../../base/navigation';
import { onScreenshot } from '../../base/platform';
import { hapticsEnabledSelector } from '../../base/preferences';

function toHex(color: string): string {
  const channels = parseColor(color).slice(0, 3);
  return `#${channels.map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;
}

/** The native view behind the app shows while screens slide, and around the keyboard. */
export function useRootBackgroundColor(): void {
  const color = toHex(readColor('BG', useTheme(), 'main-bg'));
  useEffect(() => void setBackgroundColorAsync(color));
}

export function useConfigureMonitoring(): void {
  const isEnabled = useBooleanFlag('enableSentryBetaLogs');
  useEffect(() => setBetaLogsEnabled(Boolean(isEnabled)), [isEnabled]);
}

export function useHapticsSetting(): void {
  const isEnabled = useSelector(hapticsEnabledSelector);
  useEffect(() => setHapticFeedbackEnabled(isEnabled), [isEnabled]);
}

export function useRefreshExperimentsOnReturn(): void {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  useRefreshStatsigUserOnAppActive({ client: getStatsigClient(), isAuthenticated });
}

const trackScreenshot = () =>
  void trackingPlan.screenshotTaken({
    screenName: getCurrentRoute() || 'Unknown',
    assetName: getCurrentAssetName(),
  });

export function useScreenshotTracking(): void {
  useEffect(() => onScreenshot(trackScreenshot), []);
}

export const useIsTestFlightBuild = (): boolean => false;
