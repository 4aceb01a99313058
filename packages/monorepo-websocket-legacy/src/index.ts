import './webSocketModule';

export * from './backoff';
export * from './channels/names';
export * from './channels/removeMessagesBeforeSnapshot';
export * from './channels/SymbolBatchAdapter';
export type { DataMessage } from './client/messageRouter';
export * from './client/socketTokens';
export * from './client/spotV2WebsocketClient';
export * from './config';
export * from './constants';
export * from './effects';
export * from './futures/FuturesHealth';
export * from './futures/FuturesStatusWebSocketService';
export * from './futures/FuturesWebSocketService';
export * from './futures/futuresSocket';
export * from './futures/futuresTickerSubscriptions';
export * from './futures/futuresTickersService';
export * from './futures/futuresTickersStore';
export * from './futures/instrumentsStore';
export * from './operations';
export * from './sockets/MultiChannelWebSocket';
export { isObject, type SocketMessage, WebSocketVersion } from './sockets/messages';
export * from './sockets/monitorSocket';
export * from './sockets/services';
export * from './sockets/WebSocketService';
export * from './storedObservable';
export * from './tickers/equityTickersStore';
export * from './tickers/SpotV2Ticker';
export * from './tickers/spotTradeStatusStore';
export {
  getTickerToldAt,
  isTickerFollowed,
  markTickersOutdated,
  subscribeToTickerSymbol,
  type TickerSubscription,
  tickersStore$,
  unsubscribeFromTickerSymbol,
} from './tickers/tickersStore';
export * from './tokenKeeper';
export * from './webSocketReducer';
