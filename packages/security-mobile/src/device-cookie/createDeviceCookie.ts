import { VorlanKeychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { isSessionSharingEnabled } from '../sign-in/signInRules';
import { setAndroidCookieInSessionCookieService } from './cookieStore';
import { generateNewDeviceCookie } from './generateNewDeviceCookie';
import { handleAndroidSessionSharing } from './handleAndroidSessionSharing';

const logger = getLogger('createDeviceCookie');

const MAX_ATTEMPTS = 5;

/** A cookie that was once agreed with the other apps stays: the backend knows the phone by it. */
export async function handleAndroidRegularFlow(target: string): Promise<void> {
  let cookie = (await VorlanKeychain.getCurrentAppCookies(target))?.data;
  if (!cookie) {
    cookie = await generateNewDeviceCookie();
    await VorlanKeychain.setCurrentAppCookies(target, cookie);
  }
  await setAndroidCookieInSessionCookieService(target, cookie);
}

/** Never fails: without its cookie, the phone is only a new device to the backend. */
export async function createDeviceCookie(target: string): Promise<void> {
  for (let attempt = 1; attempt <= MAX_ATTEMPTS; attempt += 1) {
    logger.info(`Attempt ${attempt}/${MAX_ATTEMPTS}`);
    try {
      if (await isSessionSharingEnabled()) await handleAndroidSessionSharing(target);
      else await handleAndroidRegularFlow(target);
      return;
    } catch (error) {
      const message = `Error creating device cookie (attempt ${attempt}/${MAX_ATTEMPTS})`;
      logger[attempt < MAX_ATTEMPTS ? 'info' : 'error'](message, { error });
    }
  }
}
