import * as shared from '@frontend/zweb-internal-handlers';

export const {
  getHybridOperations,
  getHybridOperationsCacheKeys,
  createGetHybridOperationsQueryOptions,
  useGetHybridOperations,
} = shared.bindQuery(shared.getHybridOperations.declaration, 'stable');
