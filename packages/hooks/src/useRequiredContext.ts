import { getLogger } from '@frontend/logger';
import { type Context, use } from 'react';

/**
 * Reads a context that has no sensible default: a missing provider throws `message` at once, and
 * logs it too where a logger is named.
 */
export function useRequiredContext<Value>(
  context: Context<Value>,
  message: string,
  logger?: string,
): NonNullable<Value> {
  const value = use(context);
  if (value !== null && value !== undefined) return value;
  if (logger) getLogger(logger).fatal(message);
  throw new Error(message);
}
