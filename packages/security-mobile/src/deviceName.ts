import { deviceInfo } from '@frontend/device-info';

const MAX_DEVICE_NAME_LENGTH = 63;

export const getDeviceName = () =>
  `${deviceInfo.brand} ${deviceInfo.model}`.trim().slice(0, MAX_DEVICE_NAME_LENGTH) ||
  'Unknown device';
