import { type ApiError, isZwebRequestError } from '@frontend/zweb-request';

/** What the backend said of a request that it refused; nothing for any other error. */
export const getZwebErrors = (error: unknown): ApiError[] | undefined =>
  isZwebRequestError(error) ? error.zwebErrors : undefined;

export const getFirstZwebError = (error: unknown): ApiError | undefined =>
  getZwebErrors(error)?.[0];
