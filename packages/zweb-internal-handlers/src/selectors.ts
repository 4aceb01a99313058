import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import type { OperationRow } from './row';
import { record, type Shape } from './shape';

export const selectResult = <Result>(response: ZwebResponse<LegacyBody<Result>>): Result =>
  response.data?.result;

export const selectData = <Data>(response: ZwebResponse<Data>): Data => response.data;

/** As `selectResult`, for a row whose answers fail unless their result has the shape. */
export const resultOf = <Result>(result: Shape<Result>) =>
  Object.assign((response: ZwebResponse<LegacyBody<Result>>) => selectResult(response), {
    shape: record({ result }) as Shape<unknown>,
  });

/** As `selectData`, for a row whose answers fail unless they have the shape. */
export const dataOf = <Data>(shape: Shape<Data>) =>
  Object.assign((response: ZwebResponse<Data>) => selectData(response), { shape, isWhole: true });

/** Whether the row reads the whole of an answer's data, which then has no `result` around it. */
export const readsWholeData = ({ select }: Partial<Pick<OperationRow, 'select'>>) =>
  select === selectData || select?.isWhole === true;

export const QUERY_DEFAULTS = { refetchOnWindowFocus: false, staleTime: 5000 } as const;
