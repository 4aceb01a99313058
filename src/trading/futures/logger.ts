/*
 * Gives each futures area a logger whose name carries its context, such as `futures-orders`.
 */
import { getLogger } from '@frontend/logger';

export const FuturesLogContext = {
  AUTH: 'auth',
  BALANCES: 'balances',
  INSTRUMENTS_LOADER: 'instruments-loader',
  ORDERS: 'orders',
  POSITIONS: 'positions',
} as const;
export type FuturesLogContext = (typeof FuturesLogContext)[keyof typeof FuturesLogContext];

/** Its `error` takes the text, the error and further fields. */
export function getFuturesLogger(context: FuturesLogContext) {
  const logger = getLogger(`futures-${context}`);
  return {
    // `extra` is nested under its own key, so its fields can't overwrite `error`; without it, the
    // key is left out.
    error: (message: string, error: unknown, extra?: Record<string, unknown>): void =>
      logger.error(message, { error, ...(extra && { extra }) }),
  };
}
