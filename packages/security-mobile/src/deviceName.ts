import { deviceInfo } from '@frontend/device-info';

const MAX_DEVICE_NAME_LENGTH = 63;

export const toDeviceName = (name: string, fallback = 'Unknown device') =>
  name.slice(0, MAX_DEVICE_NAME_LENGTH) || fallback;

/** A desktop browser tells neither brand nor model. */
export const getDeviceName = (fallback?: string) =>
  toDeviceName(`${deviceInfo.brand} ${deviceInfo.model}`.trim(), fallback);
