import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { defineStoredValue } from '@frontend/storage';
import { ignoreElements, tap } from 'rxjs';
import { readMessages } from './readMessages';
import type { ChatMessages } from './types';

export const STORAGE_KEY_ORVAX_VIEWED = 'trade-ai-spotlight-dismissed';

/** Of the device, since installed apps hold the conversation under this very key. */
const messages = defineStoredValue<ChatMessages>('@chatMessages', {
  default: {},
  owner: 'device',
  schema: { parse: readMessages },
});

export const spotlightDismissed = defineStoredValue(STORAGE_KEY_ORVAX_VIEWED, {
  default: false,
  owner: 'device',
});

export const tradeChatStorage = {
  getChatMessages: (): ChatMessages => messages.get(),
  saveChatMessages: (conversation: ChatMessages) => messages.set(conversation),
  clearChatMessages: () => messages.reset(),
  /** The spotlight shows again. */
  clearOrvaxViewedFlag: () => spotlightDismissed.reset(),
};

/** Part of the start: the customer may leave without having opened the chat. */
export const forgetTradeChat$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(tap(tradeChatStorage.clearChatMessages), ignoreElements());
