import { isDeviceOnline, isTransientError } from './issues';
import { handleUnreadMessageCountChanged } from './messagingState';
import { getChannelKey, getMessagingModule, logger } from './supportDesk';
import type { Listener } from './types';

export interface Outcome {
  success: boolean;
}

let isListenerRegistered = false;
let unreadCountListener: Listener | undefined;

export const isZendeskInitialized = async (): Promise<boolean> =>
  (await getMessagingModule()?.isInitialized()) ?? false;

export async function registerUnreadMessageCountListener(): Promise<void> {
  const desk = getMessagingModule();
  if (!desk) return;
  try {
    unreadCountListener?.remove();
    unreadCountListener = desk.addListener(
      'UnreadMessageCountChanged',
      handleUnreadMessageCountChanged,
    );
    desk.subscribeToUnreadMessageCountChanged();
    handleUnreadMessageCountChanged(await desk.getUnreadMessageCount());
    isListenerRegistered = true;
  } catch (error) {
    logger.error(
      '[registerUnreadMessageCountListener] failed to register unread message count listener',
      { error },
    );
  }
}

export async function ensureInitialized(): Promise<boolean> {
  const desk = getMessagingModule();
  if (!desk) {
    logger.error('[ensureInitialized] native module is not available');
    return false;
  }
  try {
    if (!(await desk.isInitialized())) {
      if (!(await isDeviceOnline())) {
        logger.warn('[ensureInitialized] device is offline, skipping init');
        return false;
      }
      const channelKey = getChannelKey();
      if (!channelKey) {
        logger.error('[ensureInitialized] zendesk channel key is missing');
        return false;
      }
      if (!(await desk.initZendesk(channelKey))) return false;
    }
    if (!isListenerRegistered) void registerUnreadMessageCountListener();
    return true;
  } catch (error) {
    if (isTransientError(error)) {
      logger.warn('[ensureInitialized] transient init failure', { error });
    } else {
      logger.error(
        '[ensureInitialized] failed to initialize zendesk messaging native module with non-transient error',
        { error },
      );
    }
    return false;
  }
}

export async function resetSdkInstance(): Promise<Outcome> {
  const desk = getMessagingModule();
  if (!desk) return { success: false };
  try {
    logger.info('[resetSdkInstance] called to clear local SDK state');
    const success = await desk.resetInstance();
    isListenerRegistered = false;
    return { success };
  } catch (error) {
    logger.warn('[resetSdkInstance] failed to reset instance', { error });
    return { success: false };
  }
}

export async function refreshUnreadMessageCount(): Promise<number> {
  const desk = getMessagingModule();
  if (!desk) {
    logger.error('[refreshUnreadMessageCount] native module not available');
    return 0;
  }
  try {
    if (!(await isZendeskInitialized())) return 0;
    const count = await desk.getUnreadMessageCount();
    handleUnreadMessageCountChanged(count);
    return count;
  } catch (error) {
    logger.error('[refreshUnreadMessageCount] failed to fetch unread count', { error });
    return 0;
  }
}
