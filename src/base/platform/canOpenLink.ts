import { Linking } from 'react-native';

/** Whether some app on the device takes the address. */
export const canOpenLink = (url: string): Promise<boolean> =>
  Linking.canOpenURL(url).catch(() => false);
