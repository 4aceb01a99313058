/*
 * Builds the voice settings for two variants of the app from the environment and picks one by
 * isPro. Both share the url and the line's nickname, and differ in their app and client ids.
 */
import { isPro } from '@frontend/design-system-core';
import type { ZendeskSettings } from './types';

const shared = {
  url: process.env.EXPO_PUBLIC_ZENDESK_URL ?? '',
  digitalLineNickname: 'In-App Voice',
};

export const zendeskSettingsConfigConsumer: ZendeskSettings = {
  ...shared,
  appId: process.env.EXPO_PUBLIC_ZENDESK_APP_ID ?? '',
  clientId: process.env.EXPO_PUBLIC_ZENDESK_CLIENT_ID ?? '',
};

export const zendeskSettingsConfigPro: ZendeskSettings = {
  ...shared,
  appId: process.env.EXPO_PUBLIC_ZENDESK_PRO_APP_ID ?? '',
  clientId: process.env.EXPO_PUBLIC_ZENDESK_PRO_CLIENT_ID ?? '',
};

export const zendeskSettings = isPro ? zendeskSettingsConfigPro : zendeskSettingsConfigConsumer;
