/*
 * Gathers the chat's screens by route name, together with the effect that empties the chat at
 * sign-out. The effect clears the store in memory as well as the stored conversation, and emits no
 * action of its own.
 */
import type { Effect } from '@frontend/app-core';
import { filterSignOutAction } from '@frontend/monorepo-auth-native-legacy';
import { ignoreElements, tap } from 'rxjs';
import { TradeChatAIDisclaimerBottomSheet } from './screen/TradeChatAIDisclaimerBottomSheet';
import { TradeChatAIScreen } from './screen/TradeChatAIScreen';
import { SourcesBottomSheet } from './sources/SourcesBottomSheet';
import { chatActions } from './store/chatStore';

export const screens = {
  TradeChatAI: TradeChatAIScreen,
  SourcesBottomSheet,
  TradeChatAIDisclaimerBottomSheet,
};

/** Also ends an answer that is still arriving. */
const leaveChat$: Effect = (action$) =>
  filterSignOutAction(action$).pipe(tap(chatActions.clearMessages), ignoreElements());

export const effects = [leaveChat$];
