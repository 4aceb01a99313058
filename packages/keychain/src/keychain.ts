import { KeychainServiceNames } from './names';
import {
  confirmOwner,
  getOwnersItem,
  getSecureItem,
  isDeviceSecure,
  removeSecureItem,
  setOwnersItem,
  setSecureItem,
} from './secureStore';

const sessionId = { service: KeychainServiceNames.SessionId };
const deviceCookie = { service: KeychainServiceNames.DeviceCookie };
const deviceSecret = { service: KeychainServiceNames.DeviceSecret };
const accounts = { service: KeychainServiceNames.RememberedAccounts };

export const keychain = {
  saveSessionId: (value: string) => setOwnersItem(sessionId, value),
  /** Rejects while the device's owner is not confirmed. */
  getSessionId: () => getOwnersItem(sessionId),
  clearSessionId: () => removeSecureItem(sessionId),
  saveDeviceCookie: (value: string) => setSecureItem(deviceCookie, value),
  getDeviceCookie: () => getSecureItem(deviceCookie),
  saveDeviceSecret: (value: string) => setSecureItem(deviceSecret, value),
  getDeviceSecret: () => getSecureItem(deviceSecret),
  saveRememberedAccounts: (value: string) => setSecureItem(accounts, value),
  getRememberedAccounts: () => getSecureItem(accounts),
  isDeviceSecure,
  confirmOwner,
};
