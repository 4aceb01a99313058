export const createCommonHeaders = () => ({
  headers: { 'x-initiated-through': '@frontend/asset-stats' },
});

export const COMMON_QUERY_OPTIONS = { staleTime: 900_000 };
