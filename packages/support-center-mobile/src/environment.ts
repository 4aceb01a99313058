import {
  VORLAN_CF_ACCESS_CLIENT_ID,
  VORLAN_CF_ACCESS_CLIENT_SECRET,
  VORLAN_URL,
} from '@frontend/app-core';
import { isPay, isPro } from '@frontend/design-system-core';
import { deviceInfo, getAppBuildNumber, getAppVersion } from '@frontend/device-info';
import { appStoreIds } from '@frontend/linking';

/** Part of the name of every acceptance-test host. */
const UAT_HOST_MARKER = process.env.EXPO_PUBLIC_UAT_HOST_MARKER;
const PRO_STORE_ID = process.env.EXPO_PUBLIC_PRO_STORE_ID || appStoreIds['vorlan-pro'].googleId;

export const REQUEST_URL: string = VORLAN_URL;

export const isUatHost = (url: string | undefined, marker = UAT_HOST_MARKER): boolean =>
  Boolean(url?.includes('.uat.') || (marker && url?.includes(marker)));

export const IS_UAT_ENV: boolean = isUatHost(REQUEST_URL);

export const createGatewayHeaders = (id?: string, secret?: string): Record<string, string> => ({
  ...(id && { 'CF-Access-Client-Id': id }),
  ...(secret && { 'CF-Access-Client-Secret': secret }),
});

/** Opens the access gateway that test environments stand behind. */
export const CF_HEADERS = createGatewayHeaders(
  VORLAN_CF_ACCESS_CLIENT_ID,
  VORLAN_CF_ACCESS_CLIENT_SECRET,
);

export function getAppStoreId(): string {
  if (isPay) return appStoreIds['vorlan-pay'].googleId;
  return isPro ? PRO_STORE_ID : appStoreIds['vorlan-consumer'].googleId;
}

// A remote debugger runs the app in a worker of the browser, and the device has no say there.
const manufacturer = 'importScripts' in globalThis ? 'Debug' : deviceInfo.manufacturer;

export const USER_AGENT = `${getAppStoreId()}/${getAppVersion()}.${getAppBuildNumber()} (${manufacturer} ${deviceInfo.systemName} ${deviceInfo.systemVersion})`;

/** Screens of the support centre never wait for their own entry. */
export const useTransitionEnded = (): boolean => true;
