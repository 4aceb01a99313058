export {
  isZwebRequest2025Error as isZwebInternalHandler2025Error,
  isZwebRequest2025ErrorResponse as isZwebInternalHandler2025ErrorResponse,
  isZwebRequestError as isZwebInternalHandlerError,
  isZwebRequestErrorWithAtLeastOneError as isZwebInternalHandlerErrorWithAtLeastOneError,
} from '@frontend/zweb-request';
export * from './middlewares';
export * from './operation';
export * from './operations/devices';
export * from './operations/meta';
export * from './operations/preferences';
export * from './operations/session';
export * from './selectors';
export * from './useParamsMiddleware';
