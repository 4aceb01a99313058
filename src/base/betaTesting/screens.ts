/*
 * Maps the route names from `feature.ts` to their components; the names must match.
 */
import { BetaTestingBottomSheet } from './settings/BetaTestingBottomSheet';
import { WebSocketDebugScreen } from './sockets/WebSocketDebugScreen';

export const screens = { BetaTestingBottomSheet, WebSocketDebug: WebSocketDebugScreen };
