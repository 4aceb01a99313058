import { getLogger } from '@frontend/logger';
import { requireOptionalNativeModule } from 'expo';
import { localMessaging } from './localMessaging.standIn';
import type { ZendeskMessagingModule } from './types';

export const logger = getLogger('support-messaging');

let messagingModule: ZendeskMessagingModule | null = localMessaging ?? null;
let configuredKey: string | undefined = 'local';

interface Settings {
  channelKey?: string;
  hasLocalDesk: boolean;
}

/** With a key the desk's own library is used, which a browser does not have. */
export function startSupportMessaging({ channelKey, hasLocalDesk }: Settings): void {
  if (!channelKey && hasLocalDesk) return;
  configuredKey = channelKey;
  messagingModule = requireOptionalNativeModule<ZendeskMessagingModule>('ZendeskMessagingModule');
}

export const getMessagingModule = () => messagingModule;
export const getChannelKey = () => configuredKey;

/** False in a browser and in a release without a key, where support is reached by the web form. */
export const hasSupportDesk = () => messagingModule !== null && Boolean(configuredKey);

/** The link with which a message of the support desk opened the app. */
export const getInitialUrl = async (): Promise<string | undefined> =>
  (await messagingModule?.getInitialUrl()) ?? undefined;
