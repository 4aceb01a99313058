export { CSRF_AUTH_HEADER, FDT_ID_HEADER } from '@frontend/zweb-request';
export * from './apiErrorCode';
export * from './createApiErrorHandler';
export * from './deviceApproval';
export * from './errors';
export * from './getApiErrors';
export * from './parseApiError';
export * from './parsePath';
