import { getAccountMark } from '@frontend/monorepo-auth-native-legacy';
import { VorlanNotificationsModule } from '@frontend/notifications';
import { getSupportMessagingToken } from '@frontend/zweb-internal-handlers';
import { Subject } from 'rxjs';
import { identifyZendeskIssue, isDeviceOnline, isTransientError } from './issues';
import { handleUnreadMessageCountChanged, messagingState$ } from './messagingState';
import {
  ensureInitialized,
  isZendeskInitialized,
  type Outcome,
  resetSdkInstance,
} from './sdkInstance';
import { getMessagingModule, logger } from './supportDesk';

const getJwtIdentityForZendesk = async (): Promise<string | undefined> =>
  (await getSupportMessagingToken()).data.result.jwt;

/** How each sign-in to the desk has ended, whoever asked for it. */
export const deskSignIns$ = new Subject<Outcome>();

export async function loginZendeskUser(options?: { isRetry?: boolean }): Promise<Outcome> {
  const outcome = await signInToDesk(options);
  deskSignIns$.next(outcome);
  return outcome;
}

/** Only an expired token earns a second try, on a fresh instance and with a fresh token. */
async function signInToDesk({ isRetry = false } = {}): Promise<Outcome> {
  if (!(await isDeviceOnline())) {
    logger.warn('[performLogin] device is offline, skipping login');
    return { success: false };
  }
  const initialized = await ensureInitialized();
  logger.info('[performLogin] called', { extra: { initialized, isRetry } });
  const desk = getMessagingModule();
  if (!initialized || !desk) {
    logger.warn('[performLogin] failed to initialize SDK');
    return { success: false };
  }
  const customer = getAccountMark();
  try {
    const jwt = await getJwtIdentityForZendesk();
    if (!jwt) {
      logger.info('[performLogin] jwt identity for zendesk is missing');
      return { success: false };
    }
    await desk.loginUser(jwt);
    if (customer !== getAccountMark()) {
      // Their sign-out came first, and the desk would keep them.
      await logoutZendeskUser();
      return { success: false };
    }
    // Without this count the listener still brings the next one.
    await Promise.allSettled([desk.getUnreadMessageCount().then(handleUnreadMessageCountChanged)]);
    return { success: true };
  } catch (error) {
    if (!isRetry && identifyZendeskIssue(error) === 'jwt-expired') {
      logger.warn('[performLogin] jwt-expired, resetting SDK instance and retrying');
      await resetSdkInstance();
      return signInToDesk({ isRetry: true });
    }
    if (isTransientError(error)) logger.warn('[performLogin] transient login failure', { error });
    else logger.error('[performLogin] failed to login user with non-transient error', { error });
    return { success: false };
  }
}

export async function registerPushTokenWithZendesk(): Promise<void> {
  const customer = getAccountMark();
  try {
    const token = await VorlanNotificationsModule.refreshDeviceToken();
    if (token && customer === getAccountMark()) getMessagingModule()?.updateDeviceToken?.(token);
  } catch (error) {
    logger.warn('[registerPushTokenWithZendesk] failed to register push token', { error });
  }
}

/**
 * The customer leaves this device whether or not the desk can be told. It fails only if the desk's
 * library could not forget them.
 */
export async function logoutZendeskUser(): Promise<Outcome> {
  const desk = getMessagingModule();
  if (!desk) {
    logger.error('[logoutZendeskUser] native module not available');
    return { success: false };
  }
  try {
    desk.removeDeviceToken();
    if (!(await isZendeskInitialized())) {
      logger.info('[logoutZendeskUser] SDK not initialized, skipping logout');
      return { success: true };
    }
    messagingState$.loading.set(true);
    await desk.logoutUser();
  } catch (error) {
    logger.warn('[logoutZendeskUser] zendesk backend logout failed', { error });
  }
  const outcome = await resetSdkInstance();
  messagingState$.loading.set(false);
  return outcome;
}
