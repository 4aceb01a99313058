import { deviceInfo } from '@frontend/device-info';
import { getDeviceLocale } from '@frontend/device-locale';
import { createContext, useContext } from 'react';
import { analytics, connectAnalytics } from './analytics/analytics';
import { connectSegment } from './analytics/connectSegment';
import { deviceSegmentation } from './deviceSegmentation';
import { normalizeLanguageCode } from './plan/languageCode';
import { createPackageTrackingPlan, updateGeneralProps } from './plan/trackingPlan';
import { SEGMENTATION } from './segmentation';

/** The app's own tracking plan. */
export const trackingPlan = createPackageTrackingPlan();

const TrackingPlanContext = createContext(trackingPlan);

export const useTrackingPlanContext = () => useContext(TrackingPlanContext);

const locale = getDeviceLocale();

export const DEFAULT_USER_DATA = {
  'Device ID': deviceInfo.deviceIdHash,
  'Device Model': deviceInfo.model,
  'System Name': deviceInfo.systemName,
  'System Version': deviceInfo.systemVersion,
  'Device Country': locale?.regionCode ?? undefined,
  'Device Brand': deviceInfo.brand,
  'App Version': deviceInfo.appVersion,
};

export const setLocale = (appLocale: string): void =>
  updateGeneralProps({ language: normalizeLanguageCode(appLocale) });

let getAdvertisingId: () => Promise<string | null> = async () => null;

/** Does nothing while the customer has not allowed the id to be read. */
export async function setAdvertisingIdInContext(): Promise<void> {
  try {
    const advertisingId = await getAdvertisingId();
    if (advertisingId) await analytics.setAdvertisingId(advertisingId);
  } catch {}
}

interface TrackingStart {
  /** Without the service's key, events stay on the device. */
  writeKey?: string;
  getAdvertisingId?: () => Promise<string | null>;
}

/** Called once, as the app starts. */
export function startTracking(start: TrackingStart = {}): void {
  updateGeneralProps({
    deviceLanguage: normalizeLanguageCode(locale?.languageTag),
    segmentation: {
      ...deviceSegmentation,
      product: SEGMENTATION.Product.Retail,
      feature: SEGMENTATION.Feature.Undefined,
    },
  });
  if (start.getAdvertisingId) getAdvertisingId = start.getAdvertisingId;
  if (start.writeKey) connectAnalytics(connectSegment(start.writeKey));
}
