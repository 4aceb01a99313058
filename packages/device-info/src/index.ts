import { persistentStorage } from '@frontend/storage';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import * as Device from './device';

const DEVICE_ID_KEY = 'device-id';

function readDeviceId(): string {
  const stored = persistentStorage.getString(DEVICE_ID_KEY);
  if (stored) return stored;
  const created = randomUUID();
  persistentStorage.set(DEVICE_ID_KEY, created);
  return created;
}

/** Names this installation, not the person: a random id made on the first start. */
const deviceId = readDeviceId();

export const deviceInfo = {
  deviceId,
  /** The only form of the id that may leave the device. */
  deviceIdHash: bytesToHex(sha256(utf8ToBytes(deviceId))),
  brand: Device.brand ?? '',
  manufacturer: Device.manufacturer ?? 'Unknown',
  model: Device.modelName ?? '',
  systemName: Device.osName ?? '',
  systemVersion: Device.osVersion ?? '',
  bundleId: applicationId ?? 'com.vorlan.app',
  /** A browser has no installed app to ask; the bundler writes the app's settings into the page. */
  appVersion: nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
} as const;

export const getAppVersion = (): string => deviceInfo.appVersion;

/** A browser has no build of its own. */
export const getAppBuildNumber = (): string => nativeBuildVersion ?? '0';
export const DEVICE_CLASS_TYPE = { LOW: 'low', MEDIUM: 'medium', HIGH: 'high' } as const;

const GIGABYTE = 1024 ** 3;

/** By its memory. A device that does not tell, as many browsers don't, is held back in nothing. */
function readDeviceClass() {
  const gigabytes = (Device.totalMemory ?? Number.POSITIVE_INFINITY) / GIGABYTE;
  if (gigabytes >= 5) return DEVICE_CLASS_TYPE.HIGH;
  return gigabytes >= 3 ? DEVICE_CLASS_TYPE.MEDIUM : DEVICE_CLASS_TYPE.LOW;
}

export const deviceClass = readDeviceClass();
export const isEmulator = Device.isDevice === false;
/** Of an Android, and of nothing else. */
export const androidApiLevel: number | null = Device.platformApiLevel;
