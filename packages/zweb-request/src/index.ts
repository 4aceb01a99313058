export { backendNow, toBackendTime } from './backendClock';
export * from './config';
export * from './createPayload';
export * from './csrfToken';
export * from './encodeSegmentationHeader';
export {
  type ApiError,
  type FailureReason,
  isNotFound,
  isZwebRequest2025Error,
  isZwebRequest2025ErrorResponse,
  isZwebRequestError,
  isZwebRequestErrorWithAtLeastOneError,
  ZwebRequestError,
} from './errors';
export * from './fetchInTime';
export * from './isRefusal';
export type { LegacyBody, ServerSentEvent } from './parsers';
export { LONGEST_LOADING_MS, LONGEST_SILENCE_MS } from './patience';
export * from './queryString';
export * from './request';
export * from './types';
