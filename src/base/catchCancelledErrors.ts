import { isCancelledError } from '@tanstack/react-query';

const isCancellation = (error: object): boolean =>
  ('silent' in error && error.silent === true) ||
  error.constructor?.name === 'CancelledError' ||
  isCancelledError(error);

/** Handles the rejection of a call to the query cache, for which a cancelled fetch is no failure. */
export function catchCancelledErrors(error: unknown): void {
  if (typeof error === 'object' && error !== null && isCancellation(error)) return;
  throw error;
}
