import { lazyService } from '@frontend/app-core';
import { BehaviorSubject } from 'rxjs';
import {
  isEquitiesWsAvailable,
  isFuturesWsAvailable,
  isV2FrontendWsAvailable,
  isV2PortfolioWsAvailable,
  isV2PrivateWsAvailable,
  isV2WsAvailable,
  webSocketModuleConfig,
} from '../config';
import { FuturesWebSocketService } from '../futures/FuturesWebSocketService';
import { getFuturesSocketUrl } from '../futures/socketUrl';
import { WebSocketVersion } from './messages';
import { type WebSocketOptions, WebSocketService } from './WebSocketService';

/** Services are made on first use, when the app has told the addresses. */
const createService = (
  version: WebSocketVersion,
  name: string,
  readConfig: () => ({ url?: string } & WebSocketOptions) | undefined,
) =>
  lazyService(() => {
    const { url = '', headers } = readConfig() ?? {};
    return new WebSocketService(url, version, name, { headers });
  }, WebSocketService);

export const webSocketAuthV2Service = createService(
  WebSocketVersion.V2_PRIVATE,
  'websocket-v2-private',
  () => webSocketModuleConfig('v2')?.private,
);
export const webSocketV2Service = createService(
  WebSocketVersion.V2,
  'websocket-v2',
  () => webSocketModuleConfig('v2')?.public,
);
export const webSocketV2FrontendService = createService(
  WebSocketVersion.FRONTEND,
  'websocket-v2-frontend',
  () => webSocketModuleConfig('v2Frontend')?.public,
);
export const webSocketV2PortfolioService = createService(
  WebSocketVersion.PORTFOLIO,
  'websocket-v2-portfolio',
  () => webSocketModuleConfig('v2Portfolio'),
);
export const futuresWebSocketService = lazyService(() => {
  const { url, headers } = webSocketModuleConfig('futures') ?? {};
  return new FuturesWebSocketService(url ?? getFuturesSocketUrl('/ws/v1'), { headers });
}, FuturesWebSocketService);
export const equitiesWebSocketService = createService(
  WebSocketVersion.EQUITIES,
  'websocket-equities',
  () => webSocketModuleConfig('equities'),
);
export const fcmFuturesWebSocketService = createService(
  WebSocketVersion.FCM_FUTURES,
  'websocket-fcm-futures',
  () => ({ url: webSocketModuleConfig('equities')?.fcmFuturesUrl }),
);

export interface ConfiguredSocket {
  service: WebSocketService;
  isAvailable: () => boolean;
}

export const privateSocket: ConfiguredSocket = {
  service: webSocketAuthV2Service,
  isAvailable: isV2PrivateWsAvailable,
};
export const publicSocket: ConfiguredSocket = {
  service: webSocketV2Service,
  isAvailable: isV2WsAvailable,
};
export const frontendSocket: ConfiguredSocket = {
  service: webSocketV2FrontendService,
  isAvailable: isV2FrontendWsAvailable,
};
export const portfolioSocket: ConfiguredSocket = {
  service: webSocketV2PortfolioService,
  isAvailable: isV2PortfolioWsAvailable,
};

/** These run whenever the app can use them; each of the others only while it is wanted. */
const SPOT_SOCKETS = [privateSocket, publicSocket, frontendSocket, portfolioSocket];

export const ALL_SOCKETS: readonly ConfiguredSocket[] = [
  publicSocket,
  frontendSocket,
  portfolioSocket,
  privateSocket,
  { service: futuresWebSocketService, isAvailable: isFuturesWsAvailable },
  { service: equitiesWebSocketService, isAvailable: isEquitiesWsAvailable },
  { service: fcmFuturesWebSocketService, isAvailable: isEquitiesWsAvailable },
];

/** Keeps the other sockets off too while the app cannot use any. */
export const areSocketsOff$ = new BehaviorSubject(true);

export function connectToWebSockets(): void {
  areSocketsOff$.next(false);
  for (const { service, isAvailable } of SPOT_SOCKETS) if (isAvailable()) service.start();
}

export function disconnectFromWebSockets(): void {
  areSocketsOff$.next(true);
  for (const { service, isAvailable } of SPOT_SOCKETS) if (isAvailable()) service.close();
}
