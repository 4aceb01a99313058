/*
 * Watches what the sockets answer. Errors are recorded if a flag says so, and those that refuse a
 * token clear it in the store; successful answers leave a breadcrumb. Two factories build one
 * effect of each kind per socket, and for a socket that isn't available the effect ends at once.
 */
import type { Effect } from '@frontend/app-core';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { concatMap, EMPTY, filter, ignoreElements, tap } from 'rxjs';
import { isMarketDataTokenError, isTradeTokenError, type SocketMessage } from '../sockets/messages';
import { addSubscribedBreadcrumb, recordError } from '../sockets/monitorSocket';
import {
  type ConfiguredSocket,
  frontendSocket,
  portfolioSocket,
  privateSocket,
  publicSocket,
} from '../sockets/services';
import { setAuthToken, setEquitiesDataToken } from '../webSocketReducer';

/**
 * Availability is asked when the effect starts, so the settings must be in place by then.
 * `answerError` gives a list of actions, and an empty one dispatches nothing.
 */
const createErrorMonitor =
  (
    { service, isAvailable }: ConfiguredSocket,
    answerError: (message: SocketMessage) => UnknownAction[],
  ): Effect =>
  () =>
    isAvailable()
      ? service.socket.pipe(
          filter(({ error }) => Boolean(error)),
          tap((message) => {
            // Read for each message, so a change of the flag counts from the next error on. It
            // rules the recording only, not the answer.
            if (getBooleanFlag('enableSubscriptionErrorStatusLogging')) {
              recordError(service.version, message);
            }
          }),
          concatMap(answerError),
        )
      : EMPTY;

/** Without a token the token effects fetch a new one. */
const dropMarketDataToken = (message: SocketMessage) =>
  isMarketDataTokenError(message) ? [setEquitiesDataToken(null)] : [];

/**
 * Other errors leave socket and token alone. The restart comes first, so the store still holds the
 * refused token while it runs.
 */
export const webSocketV2AuthErrorMonitor$ = createErrorMonitor(privateSocket, (message) => {
  if (!isTradeTokenError(message)) return [];
  privateSocket.service.restart();
  return [setAuthToken(null)];
});
/**
 * This socket and the next two share one market data token, so a refusal on any of them clears it
 * for all.
 */
export const webSocketV2ErrorMonitor$ = createErrorMonitor(publicSocket, dropMarketDataToken);
export const webSocketV2FrontendErrorMonitor$ = createErrorMonitor(
  frontendSocket,
  dropMarketDataToken,
);
export const webSocketV2PortfolioErrorMonitor$ = createErrorMonitor(
  portfolioSocket,
  dropMarketDataToken,
);

const createSubscribedMonitor =
  (
    { service, isAvailable }: ConfiguredSocket,
    isCounted: (message: SocketMessage) => boolean = () => true,
  ): Effect =>
  () =>
    isAvailable()
      ? service.socket.pipe(
          filter((message) => message.success === true && isCounted(message)),
          tap((message) => addSubscribedBreadcrumb(service.version, message)),
          ignoreElements(),
        )
      : EMPTY;

export const webSocketV2AuthSubscribedMonitor$ = createSubscribedMonitor(
  privateSocket,
  ({ method }) => Boolean(method),
);
export const webSocketV2SubscribedMonitor$ = createSubscribedMonitor(publicSocket);
export const webSocketV2FrontendSubscribedMonitor$ = createSubscribedMonitor(frontendSocket);
export const webSocketV2PortfolioSubscribedMonitor$ = createSubscribedMonitor(portfolioSocket);
