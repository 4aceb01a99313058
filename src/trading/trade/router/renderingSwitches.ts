import { DEVICE_CLASS_TYPE, deviceClass, isEmulator } from '@frontend/device-info';

export const useIsLowPerfMode = (): boolean =>
  deviceClass !== DEVICE_CLASS_TYPE.HIGH && !isEmulator;

/** Lists ask before they open "LongPressAssetPanel". */
export const useLongPressEnabled = (): boolean => true;
