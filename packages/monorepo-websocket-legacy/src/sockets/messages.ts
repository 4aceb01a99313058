/** One message as it passes a socket; each protocol has fields of its own. */
export type SocketMessage = Readonly<Record<string, unknown>>;

export const isObject = (value: unknown): value is SocketMessage =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Labels of the sockets in logs and reports. */
export enum WebSocketVersion {
  V2_PRIVATE = 'V2_PRIVATE',
  V2 = 'V2',
  FRONTEND = 'FRONTEND',
  PORTFOLIO = 'PORTFOLIO',
  FUTURES = 'FUTURES',
  FUTURES_STATUS = 'FUTURES_STATUS',
  EQUITIES = 'EQUITIES',
  FCM_FUTURES = 'FCM_FUTURES',
}

const MARKET_DATA_TOKEN_ERRORS: readonly unknown[] = ['Invalid ticker auth token'];
const TRADE_TOKEN_ERRORS: readonly unknown[] = ['Invalid trade auth token'];

export const isMarketDataTokenError = ({ error }: SocketMessage) =>
  MARKET_DATA_TOKEN_ERRORS.includes(error);
export const isTradeTokenError = ({ error }: SocketMessage) => TRADE_TOKEN_ERRORS.includes(error);
