export {
  getV1ConsumerDexOrders,
  isZwebInternalHandler2025Error,
  isZwebInternalHandler2025ErrorResponse,
  isZwebInternalHandlerError,
  isZwebInternalHandlerErrorWithAtLeastOneError,
  mockupSseTime,
  mockupSseTimeCacheKeys,
  postV1ConsumerDexOrder,
  putV1ConsumerDexQuoteQuoteIdAccept,
} from '@frontend/zweb-internal-handlers';
