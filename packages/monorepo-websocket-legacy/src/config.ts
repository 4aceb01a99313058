/*
 * Registers the package with the app's module manager: its reducer, its feature flags and the
 * addresses of its sockets. The functions at the end read those addresses back, and are asked
 * before a socket is set running. An app that passes no settings gets false from each of them.
 */
import { moduleManager } from '@frontend/app-core';
import { flags } from './flags';
import { WEBSOCKET_REDUCER_KEY, webSocketReducer } from './webSocketReducer';

/** Addresses of the sockets. What has none is left out of the app. */
export interface WebSocketSettings {
  v2?: { public?: { url?: string }; private?: { url?: string } };
  v2Frontend?: { public?: { url?: string } };
  v2Portfolio?: { url?: string };
  futures?: { url: string; headers?: Readonly<Record<string, string>> };
  futuresStatus?: { url: string };
  equities?: { url: string; fcmFuturesUrl?: string };
}

export const webSocketModuleConfig = moduleManager.defineModule(
  'webSocket',
  ({ v2, v2Frontend, v2Portfolio, futures, futuresStatus, equities }: WebSocketSettings = {}) => ({
    reducers: { [WEBSOCKET_REDUCER_KEY]: webSocketReducer },
    featureFlags: flags,
    v2,
    v2Frontend,
    v2Portfolio,
    futures,
    futuresStatus,
    equities,
  }),
);

/**
 * A gap at any level, or an empty address, gives false.
 */
export const isV2WsAvailable = () => Boolean(webSocketModuleConfig('v2')?.public?.url);
export const isV2PrivateWsAvailable = () => Boolean(webSocketModuleConfig('v2')?.private?.url);
export const isV2FrontendWsAvailable = () =>
  Boolean(webSocketModuleConfig('v2Frontend')?.public?.url);
export const isV2PortfolioWsAvailable = () => Boolean(webSocketModuleConfig('v2Portfolio')?.url);
/**
 * The entry itself decides here, not its address, as `url` is a required field of it.
 */
export const isFuturesWsAvailable = () => webSocketModuleConfig('futures') !== undefined;
export const isEquitiesWsAvailable = () => webSocketModuleConfig('equities') !== undefined;
