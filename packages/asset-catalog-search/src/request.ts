import { queryRequestParam } from '@frontend/app-core';

export const catalogRequest = {
  query: queryRequestParam,
  options: { headers: { 'x-initiated-through': '@frontend/asset-catalog-search' } },
};

export const CATALOG_STALE_TIME_MS = 86_400_000;
