export {
  isZwebRequest2025Error as isZwebInternalHandler2025Error,
  isZwebRequest2025ErrorResponse as isZwebInternalHandler2025ErrorResponse,
  isZwebRequestError as isZwebInternalHandlerError,
  isZwebRequestErrorWithAtLeastOneError as isZwebInternalHandlerErrorWithAtLeastOneError,
} from '@frontend/zweb-request';
export * from './middlewares';
export * from './operation';
export * from './operations';
export * from './selectors';
export * from './useParamsMiddleware';
