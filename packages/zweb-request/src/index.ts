export * from './config';
export * from './createPayload';
export * from './csrfToken';
export * from './encodeSegmentationHeader';
export * from './errors';
export type { LegacyBody, ServerSentEvent } from './parsers';
export * from './queryString';
export * from './request';
export * from './types';
