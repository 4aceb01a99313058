import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { NOT_IN_EXPERIMENT, useStringFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useTrackingPlanContext } from '@frontend/monorepo-tracking-legacy';
import {
  doesSupportAndroidNotificationPermission,
  shouldAskForNotificationPermissionSelector,
} from '@frontend/notifications';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

/** Where the promo may be shown. A treatment of the experiment is named by one of these values. */
export const NotificationPermissionRequestSource = {
  Profile: 0,
  Watchlist: '1',
  Trading: '2',
  Funding: '3',
} as const;
export type NotificationPermissionRequestSource =
  (typeof NotificationPermissionRequestSource)[keyof typeof NotificationPermissionRequestSource];

const EXPERIMENT = 'whateverAutomotiveGreen';
let isExposureTracked = false;

export const useNotificationPermissionPromoVariant = (): string =>
  useStringFlag('preferenceCenterNotificationPermissionPromo');

export function useIsNotificationPermissionPromoEnabled(): boolean {
  const variant = useNotificationPermissionPromoVariant();
  const plan = useTrackingPlanContext();
  const isInExperiment = Boolean(variant) && variant !== NOT_IN_EXPERIMENT;
  useEffect(() => {
    if (!isInExperiment || isExposureTracked) return;
    isExposureTracked = true;
    void plan.$experimentStarted({ 'Experiment name': EXPERIMENT, 'Variant name': variant });
  }, [isInExperiment, plan, variant]);
  return isInExperiment && variant !== 'CONTROL';
}

export function useShouldDisplayNotificationPermissionPromo(
  source: NotificationPermissionRequestSource,
): boolean {
  const isEnabled = useIsNotificationPermissionPromoEnabled();
  const variant = useNotificationPermissionPromoVariant();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const shouldAsk = useSelector(shouldAskForNotificationPermissionSelector);
  const isMeant = source === NotificationPermissionRequestSource.Profile || source === variant;
  return (
    isEnabled &&
    isMeant &&
    isAuthenticated &&
    shouldAsk &&
    doesSupportAndroidNotificationPermission()
  );
}
