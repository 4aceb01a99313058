import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';

export const selectResult = <Result>(response: ZwebResponse<LegacyBody<Result>>): Result =>
  response.data?.result;

export const selectData = <Data>(response: ZwebResponse<Data>): Data => response.data;

export const QUERY_DEFAULTS = { refetchOnWindowFocus: false, staleTime: 5000 } as const;
