import { keychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { setIOSCookieInCookieManager } from './cookieStore';
import { generateNewDeviceCookie } from './generateNewDeviceCookie';

const logger = getLogger('handleIOSSessionSharing');

export async function handleIOSSessionSharing(target: string): Promise<void> {
  logger.info('starting handleIOSSessionSharing');
  let cookie = await keychain.getDeviceCookie();
  if (cookie) logger.info('device cookie exists in keychain');
  else {
    logger.info('no device cookie in keychain');
    cookie = await generateNewDeviceCookie();
    await keychain.saveDeviceCookie(cookie);
    logger.info('device cookie saved to keychain');
  }
  await setIOSCookieInCookieManager(target, cookie);
}
