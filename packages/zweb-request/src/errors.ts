/*
 * Gives failed requests one error class, whose `reason` tells how the call went wrong, and guards
 * that narrow a caught value of unknown type. The guards build on each other: `isZwebRequestError`
 * tests the class, the others then look at the status, the error list or the raw body.
 * `listedErrors` and `isApiError` take a parsed body nobody has checked yet, so they accept any
 * such value.
 */
import type { HttpResponse, RequestInfo } from './types';

/** One entry of the backend's error list. */
export interface ApiError {
  type?: string;
  errorClass?: string;
  /** "E" for an error, "W" for a warning. */
  severity?: string;
  msg?: string | null;
  error?: string;
  field?: string | null;
  /** What stood in that field. */
  value?: string | null;
}

export type FailureReason =
  'answer' | 'malformed' | 'network' | 'timeout' | 'aborted' | 'unauthenticated';

interface Failure {
  reason: FailureReason;
  request: RequestInfo;
  response?: HttpResponse;
  zwebErrors?: ApiError[];
  zwebData?: unknown;
  data?: unknown;
  /** Where a malformed answer departs from its shape. */
  misfit?: string;
  cause?: unknown;
}

const REASON_TEXTS: Record<FailureReason, string> = {
  answer: 'The backend refused the request',
  malformed: 'The backend gave an answer that cannot be read',
  network: 'The backend could not be reached',
  timeout: 'The backend took too long to answer',
  aborted: 'The request was aborted',
  unauthenticated: 'The request needs a session',
};

export class ZwebRequestError extends Error {
  override readonly name = 'ZwebRequestError';
  readonly reason: FailureReason;
  readonly request: RequestInfo;
  readonly response: HttpResponse | undefined;
  readonly zwebErrors: ApiError[] | undefined;
  readonly zwebData: unknown;
  readonly data: unknown;

  constructor({ reason, request, response, zwebErrors, zwebData, data, misfit, cause }: Failure) {
    // Only the type goes into the text: `msg` can carry a secret, such as a device-check token.
    const detail = misfit ?? zwebErrors?.[0]?.type ?? zwebErrors?.[0]?.error ?? response?.status;
    // A 503 whose error list is empty ends in `: 503`, as the list has no first entry and the
    // status is next in line. A time-out has none of these and keeps the bare text.
    super(REASON_TEXTS[reason] + (detail === undefined ? '' : `: ${detail}`), { cause });
    this.reason = reason;
    this.request = request;
    this.response = response;
    this.zwebErrors = zwebErrors;
    this.zwebData = zwebData;
    this.data = data;
  }
}

export const createZwebNetworkError = (cause: unknown, request: RequestInfo) =>
  new ZwebRequestError({ reason: 'network', request, cause });

export const isZwebRequestError = (value: unknown): value is ZwebRequestError =>
  value instanceof ZwebRequestError;

/**
 * An error without a response, such as a lost connection, gives false.
 */
export const isNotFound = (error: unknown): boolean =>
  isZwebRequestError(error) && error.response?.status === 404;

export const isZwebRequestErrorWithAtLeastOneError = (
  value: unknown,
): value is ZwebRequestError & { zwebErrors: [ApiError, ...ApiError[]] } =>
  isZwebRequestError(value) && value.zwebErrors?.[0] !== undefined;

export interface ZwebRequest2025ErrorResponse {
  errors: [ApiError, ...ApiError[]];
}

/**
 * All fields are optional, so any object passes, even an empty one; strings and null don't.
 */
export const isApiError = (entry: unknown): entry is ApiError =>
  typeof entry === 'object' && entry !== null;

/** Whatever the `errors` list of a body holds. */
export const listedErrors = (body: unknown): unknown[] =>
  typeof body === 'object' && body !== null && 'errors' in body && Array.isArray(body.errors)
    ? body.errors
    : [];

export function isZwebRequest2025ErrorResponse(
  value: unknown,
): value is ZwebRequest2025ErrorResponse {
  const errors = listedErrors(value);
  // `every` is true for an empty list, so the length must be tested too.
  return errors.length > 0 && errors.every(isApiError);
}

/**
 * Looks at the raw body in `zwebData`, where the list is still as the backend sent it, and not at
 * the filtered `zwebErrors`.
 */
export const isZwebRequest2025Error = (
  value: unknown,
): value is ZwebRequestError & { zwebData: ZwebRequest2025ErrorResponse } =>
  isZwebRequestError(value) && isZwebRequest2025ErrorResponse(value.zwebData);
