import { queryRequestParam } from '@frontend/app-core';

export const catalogRequest = {
  query: queryRequestParam,
  options: { headers: { 'x-initiated-through': '@frontend/asset-catalog-search' } },
};
