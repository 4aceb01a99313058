/*
 * Gathers the effects of the package into one list for the app to run. They work together through
 * the store: an error monitor clears a refused token there, and the token effect sees it missing
 * and fetches another.
 */
import type { Effect } from '@frontend/app-core';
import {
  leavePrivateSocketOnSignOut$,
  outdateTickersInBackground$,
  webSocketConnectionManagement$,
} from './connections';
import { webSocketMessagesLogger$ } from './messagesLogger';
import {
  webSocketV2AuthErrorMonitor$,
  webSocketV2AuthSubscribedMonitor$,
  webSocketV2ErrorMonitor$,
  webSocketV2FrontendErrorMonitor$,
  webSocketV2FrontendSubscribedMonitor$,
  webSocketV2PortfolioErrorMonitor$,
  webSocketV2PortfolioSubscribedMonitor$,
  webSocketV2SubscribedMonitor$,
} from './monitors';
import { webSocketAuthToken$, webSocketEquitiesAndIndexesDataToken$ } from './tokens';

/**
 * Also part of the list below; running it beside the list would connect and disconnect twice at
 * each change.
 */
export { webSocketConnectionManagement$ };

export const webSocketEffects: readonly Effect[] = [
  webSocketAuthToken$,
  webSocketEquitiesAndIndexesDataToken$,
  webSocketV2AuthErrorMonitor$,
  webSocketV2ErrorMonitor$,
  webSocketV2FrontendErrorMonitor$,
  webSocketV2PortfolioErrorMonitor$,
  webSocketV2AuthSubscribedMonitor$,
  webSocketV2SubscribedMonitor$,
  webSocketV2FrontendSubscribedMonitor$,
  webSocketV2PortfolioSubscribedMonitor$,
  webSocketConnectionManagement$,
  webSocketMessagesLogger$,
  leavePrivateSocketOnSignOut$,
  outdateTickersInBackground$,
];
