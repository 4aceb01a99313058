import { getLogger } from '@frontend/logger';
import { type Context, use } from 'react';

/** Reads a context that has no sensible default: a missing provider is told at once, by name. */
export function useRequiredContext<Value>(
  context: Context<Value | null>,
  { logger, message }: { logger: string; message: string },
): Value {
  const value = use(context);
  if (value === null) {
    getLogger(logger).fatal(message);
    throw new Error(message);
  }
  return value;
}
