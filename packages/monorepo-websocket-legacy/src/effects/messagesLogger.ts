import type { Effect } from '@frontend/app-core';
import { redactSecrets } from '@frontend/monitoring';
import { getBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { first, map, merge, switchMap } from 'rxjs';
import { ALL_SOCKETS } from '../sockets/services';
import {
  addWebSocketDebugMessage,
  isNotRehydrated,
  type StateWithWebSocket,
} from '../webSocketReducer';

/** Once a developer has turned it on, it runs until the app ends. */
export const webSocketMessagesLogger$: Effect<StateWithWebSocket> = (_action$, state$) =>
  state$.pipe(
    first((state) => !isNotRehydrated(state) && getBooleanFlag('enableWebSocketDebugScreen')),
    switchMap(() =>
      merge(
        ...ALL_SOCKETS.filter(({ isAvailable }) => isAvailable()).flatMap(({ service }) => [
          service.socket.pipe(
            map((message) =>
              addWebSocketDebugMessage(service.version, true, redactSecrets(message)),
            ),
          ),
          service.outgoingSocket.pipe(
            map((message) =>
              addWebSocketDebugMessage(service.version, false, redactSecrets(message)),
            ),
          ),
        ]),
      ),
    ),
  );
