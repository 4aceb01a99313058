import * as shared from '@frontend/zweb-internal-handlers';

export {
  getTradeWebSocketsToken,
  getTradeWebSocketsTokenCacheKeys,
} from '@frontend/zweb-internal-handlers';

export const { getMarketDataToken, getMarketDataTokenCacheKeys } = shared.bindOperation(
  shared.getMarketDataToken.declaration,
  'early',
);
