import { getLogger } from '@frontend/logger';
import { NativeModules } from 'react-native';

const logger = getLogger('get-yubi-key-otp-lib');

/** Only the Android build carries the module. Elsewhere a key types its password like a keyboard. */
export const yubiKitEnabled: boolean = Boolean(NativeModules.YubiKit);
export const nfcEnabled = yubiKitEnabled;
export const usbEnabled = yubiKitEnabled;

/** Waits until a key is tapped or plugged in, and gives its one-time password. */
export async function getYubiKeyOtp(..._ignored: unknown[]): Promise<string> {
  logger.info('Native Module getYubiKeyOtp Android');
  return NativeModules.YubiKit.getOtp();
}
