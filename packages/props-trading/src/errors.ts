/*
 * Turns error entries of the backend into typed errors that callers can tell apart. A parser
 * returns an error for an entry it knows and undefined otherwise; `createPropsErrorParser`
 * combines such parsers.
 */
import { util } from '@frontend/cts-core';
import type { ApiError } from '@frontend/zweb-request';

/** Says why the backend refused an order. */
export class PropsApiError extends Error {
  readonly errorClass: string;
  readonly errorType: string;
  readonly field: string | null;
  readonly value: string | null;

  constructor({ msg, type, errorClass, field, value }: ApiError) {
    // An empty `msg` stays as the message, since `??` passes over null and undefined alone.
    super(msg ?? type ?? 'Props order failed');
    this.errorClass = errorClass ?? '';
    this.errorType = type ?? '';
    this.field = field ?? null;
    this.value = value ?? null;
  }
}

const INSUFFICIENT_MARGIN = 'InsufficientInitialMarginError';

export class InsufficientInitialMarginError extends PropsApiError {
  override readonly name = INSUFFICIENT_MARGIN;
}

/**
 * Both the class and the type have to match; the same type under another class is left to other
 * parsers.
 */
export const parseInsufficientInitialMarginError = (
  entry: ApiError,
): InsufficientInitialMarginError | undefined =>
  entry.errorClass === 'AscendoTrading' && entry.type === 'insufficient_initial_margin'
    ? new InsufficientInitialMarginError(entry)
    : undefined;

/** By its name, which also outlasts being copied or thrown again. */
export const isInsufficientInitialMarginError = (
  error: unknown,
): error is InsufficientInitialMarginError =>
  error instanceof Error && error.name === INSUFFICIENT_MARGIN;

export const createPropsErrorParser = util.createErrorParser;

/**
 * The second parser accepts whatever entry it gets, so the narrower one stands before it.
 */
export const parsePropsError = createPropsErrorParser(
  parseInsufficientInitialMarginError,
  (entry: ApiError) => new PropsApiError(entry),
);
