/*
 * Builds the user agent once, as the module loads, in the form `id/version.build (maker system
 * version)`.
 */
import { deviceInfo, getAppBuildNumber, getAppVersion } from '@frontend/device-info';
import { appStoreIds } from '@frontend/linking';

const build = `${appStoreIds['vorlan-consumer'].googleId}/${getAppVersion()}.${getAppBuildNumber()}`;
/**
 * `Debug` replaces the manufacturer where the global scope has `DedicatedWorkerGlobalScope`.
 */
const maker = 'DedicatedWorkerGlobalScope' in globalThis ? 'Debug' : deviceInfo.manufacturer;

/** Names the consumer app in every flavour. */
export const USER_AGENT = `${build} (${maker} ${deviceInfo.systemName} ${deviceInfo.systemVersion})`;
