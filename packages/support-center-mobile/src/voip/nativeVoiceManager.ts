/*
 * Offers the native voice module if an app id is configured; it is looked up on creation.
 */
import { requireNativeModule } from 'expo';
import { zendeskSettings } from './settings';
import type { VoiceManager } from './types';

export const createNativeVoiceManager: (() => VoiceManager) | undefined = zendeskSettings.appId
  ? () => requireNativeModule<VoiceManager>('ZendeskManager')
  : undefined;
