export { getDeviceLocale, useDeviceClock } from './regionalSettings';
