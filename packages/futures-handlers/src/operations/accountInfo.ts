import { query, resultOf, shape } from '@frontend/zweb-internal-handlers';

export const {
  getFuturesAccountInfo,
  getFuturesAccountInfoCacheKeys,
  createGetFuturesAccountInfoQueryOptions,
  useGetFuturesAccountInfo,
} = query('getFuturesAccountInfo', {
  module: 'futures',
  method: 'GET',
  route: '/futures/account',
  select: resultOf(shape.record({ has_account: shape.boolean })),
});
