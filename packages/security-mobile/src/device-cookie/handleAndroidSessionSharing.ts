import { deviceInfo } from '@frontend/device-info';
import { VorlanAndroidAppPackageName, VorlanKeychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { setAndroidCookieInSessionCookieService } from './cookieStore';
import { generateNewDeviceCookie } from './generateNewDeviceCookie';

const logger = getLogger('handleAndroidSessionSharing');

const asText = (error: unknown) => ({ error: String(error) });

const getOtherApps = () =>
  Object.values(VorlanAndroidAppPackageName).filter((id) => id !== deviceInfo.bundleId);

export async function getFirstCookieFromOtherApps(target: string): Promise<string | undefined> {
  for (const appId of getOtherApps()) {
    logger.info(`checking for cookie in app: ${appId}`);
    try {
      const cookie = (await VorlanKeychain.getCookieFromApp(appId, target))?.data;
      if (!cookie) continue;
      logger.info(`found existing cookie in ${appId}`);
      return cookie;
    } catch (error) {
      logger.info(`failed to get cookie from app ${appId}:`, asText(error));
    }
  }
  return undefined;
}

/** Never fails: an app that is not installed is as likely as one that is. */
export async function propagateAndroidCookieToOtherApps(target: string, cookie: string) {
  try {
    const apps = getOtherApps();
    logger.info(`propagating cookie to ${apps.length} other apps`);
    await Promise.all(
      apps.map((appId) =>
        VorlanKeychain.setCookieInApp(appId, target, cookie).then(
          () => logger.info(`successfully propagated cookie to ${appId}`),
          (error) => logger.info(`failed to propagate cookie to ${appId}:`, asText(error)),
        ),
      ),
    );
  } catch (error) {
    logger.error('error propagating cookies to other apps:', asText(error));
  }
}

/** Another app's cookie wins over this app's, so that all of them end up with one. */
async function agreeOnCookie(target: string): Promise<string> {
  const other = await getFirstCookieFromOtherApps(target);
  const own = (await VorlanKeychain.getCurrentAppCookies(target))?.data;
  if (own && own === other) {
    logger.info('cookies match between apps, already in sync');
    return own;
  }

  let cookie = other ?? own;
  if (other) {
    logger.info(
      own
        ? 'cookie mismatch detected, using other app cookie and syncing locally'
        : 'found cookie in other app, syncing locally',
    );
    await VorlanKeychain.setCurrentAppCookies(target, other);
  } else if (own) {
    logger.info('only current app has cookie, propagating to others');
  }
  if (!cookie) {
    logger.info('no device cookie found in any app, generating new one');
    cookie = await generateNewDeviceCookie();
    await VorlanKeychain.setCurrentAppCookies(target, cookie);
    logger.info('device cookie saved to current app');
  }
  await propagateAndroidCookieToOtherApps(target, cookie);
  return cookie;
}

export async function handleAndroidSessionSharing(target: string): Promise<void> {
  logger.info('starting handleAndroidSessionSharing');
  try {
    await setAndroidCookieInSessionCookieService(target, await agreeOnCookie(target));
  } catch (error) {
    logger.error('error in handleAndroidSessionSharing:', asText(error));
    await setAndroidCookieInSessionCookieService(target, await generateNewDeviceCookie());
  }
}
