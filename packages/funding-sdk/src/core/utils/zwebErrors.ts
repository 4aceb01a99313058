import { isRecord } from '@frontend/guards';
import type { LogDetails } from '@frontend/logger';
import { type ApiError, isZwebRequestError } from '@frontend/zweb-request';
import { FundingMode } from '../constants/fundingMode';
import type { TranslateExists, TranslateFn } from '../types';
import { pascalCase } from './values';

const WITHDRAWAL_ERROR_PREFIX = 'OneFunding.FundingTransactionError.Zweb.Withdraw';

/** What the backend said of a request that it refused; nothing for any other error. */
export function getZwebErrors(error: unknown): ApiError[] | undefined {
  if (!isZwebRequestError(error)) return undefined;
  const errors = error.zwebErrors ?? (isRecord(error.zwebData) ? error.zwebData.errors : undefined);
  return Array.isArray(errors) ? errors : undefined;
}

export const getFirstZwebError = (error: unknown): ApiError | undefined =>
  getZwebErrors(error)?.[0];

/** The backend's own word for what went wrong. */
export const getZwebRequestErrorMessage = (error: unknown): string | undefined => {
  const { type, msg } = getFirstZwebError(error) ?? {};
  return type || msg || undefined;
};

/** Whatever was caught, as the arguments of a logger's `error`. */
export function getLoggerArgsFromError(error: unknown): [message: string, details?: LogDetails] {
  if (typeof error === 'string') return [error];
  if (isZwebRequestError(error))
    return [getZwebRequestErrorMessage(error) ?? 'UNKNOWN', { extra: { apiError: error } }];
  return [error instanceof Error ? error.message : String(error), { error }];
}

export const getZwebTraceId = (error: unknown): string | undefined =>
  (isZwebRequestError(error) && error.response?.headers.get('x-trace-id')) || undefined;

/** Only a withdrawal's errors have texts: any other comes back as the backend named it. */
export function mapZwebErrorToReadableMessage(
  t: TranslateFn,
  exists: TranslateExists,
  { type, msg, field }: ApiError,
  mode: FundingMode | undefined,
): string | undefined {
  const identifier = type ?? msg ?? field;
  if (!identifier || mode !== FundingMode.Withdraw) return identifier || undefined;
  const key = `${WITHDRAWAL_ERROR_PREFIX}.${pascalCase(identifier)}`;
  return t(exists(key) ? key : `${WITHDRAWAL_ERROR_PREFIX}.Generic`);
}

/** A card payment that failed. */
export class WorldPayError extends Error {
  override readonly name = 'WorldPayError';
}
