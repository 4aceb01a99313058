import { deviceInfo } from '@frontend/device-info';

const MAX_DEVICE_NAME_LENGTH = 63;

/** A desktop browser tells neither brand nor model. */
export const getDeviceName = (fallback = 'Unknown device') =>
  `${deviceInfo.brand} ${deviceInfo.model}`.trim().slice(0, MAX_DEVICE_NAME_LENGTH) || fallback;
