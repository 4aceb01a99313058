import { getLogger } from '@frontend/logger';
import { requireOptionalNativeModule } from 'expo';
import { localMessaging } from './localMessaging';
import type { ZendeskMessagingModule } from './types';

export const logger = getLogger('support-messaging');

let messagingModule: ZendeskMessagingModule | null = localMessaging;
let configuredKey = 'local';

interface Settings {
  channelKey?: string;
  /** A release without a key has no desk, and support is reached by the web form. */
  hasLocalDesk: boolean;
}

/** With a key the desk's own library is used, which a browser does not have. */
export function startSupportMessaging({ channelKey, hasLocalDesk }: Settings): void {
  if (channelKey) {
    configuredKey = channelKey;
    messagingModule = requireOptionalNativeModule<ZendeskMessagingModule>('ZendeskMessagingModule');
  } else if (!hasLocalDesk) {
    messagingModule = null;
  }
}

export const getMessagingModule = () => messagingModule;
export const getChannelKey = () => configuredKey;

/** The link with which a message of the support desk opened the app. */
export const getInitialUrl = async (): Promise<string | undefined> =>
  (await messagingModule?.getInitialUrl()) ?? undefined;
