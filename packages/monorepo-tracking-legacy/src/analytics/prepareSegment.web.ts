import { NativeModules } from 'react-native';

/** The library never starts without its native half; given no facts of the device, it does. */
export function prepareSegment(): void {
  NativeModules.AnalyticsReactNative = { getContextInfo: async () => undefined };
}
