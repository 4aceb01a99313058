import * as shared from '@frontend/zweb-internal-handlers';

/** Names this package in its requests. */
export const requestOptions = { headers: { 'x-initiated-through': '@frontend/hybrid-earn-sdk' } };

export const {
  getHybridOperations,
  getHybridOperationsCacheKeys,
  createGetHybridOperationsQueryOptions,
  useGetHybridOperations,
} = shared.bindQuery(shared.getHybridOperations.declaration, 'stable');

export { allocateStrategy, deallocateStrategy } from '@frontend/zweb-internal-handlers';
