import { deviceInfo } from '@frontend/device-info';

export const KeychainServiceNames = {
  SessionId: 'vorlan_mobile_app_session_id',
  DeviceCookie: 'vorlan_mobile_app_device_cookie_v2',
  DeviceSecret: 'vorlan_mobile_app_device_secret',
  SharedSession: 'vorlan_mobile_app_shared_session',
  RememberedAccounts: 'vorlan_mobile_app_remembered_accounts',
  IIBAN: 'vorlan_mobile_app_iiban',
} as const;

/** The maker's Android apps, which share the device cookie with one another. */
export const VorlanAndroidAppPackageName = {
  Vorlan: 'com.vorlan.app',
  VorlanPro: 'com.vorlan.pro',
  VorlanPay: 'com.vorlan.pay',
} as const;

const teamId = process.env.EXPO_PUBLIC_VORLAN_APP_TEAM_ID || 'VORLANTEAM';
const sessionGroupId = process.env.EXPO_PUBLIC_VORLAN_APP_GROUP_ID || 'com.vorlan.sessionmanager';

export const KeychainSharingAccessGroups = {
  SessionManager: `${teamId}.${sessionGroupId}`,
} as const;

/** Holds items that only this app may read. */
export const getAppSpecificAccessGroup = () => `${teamId}.${deviceInfo.bundleId}`;
