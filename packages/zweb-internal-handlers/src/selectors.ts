import type { LegacyBody, ZwebResponse } from '@frontend/zweb-request';
import type { OperationRow } from './row';
import { optional, record, type Shape, unchecked } from './shape';

export const selectResult = <Result>(response: ZwebResponse<LegacyBody<Result>>): Result =>
  response.data?.result;

export const selectData = <Data>(response: ZwebResponse<Data>): Data => response.data;

const shapedResult = <Result>(result: Shape<Result>) =>
  Object.assign((response: ZwebResponse<LegacyBody<Result>>) => selectResult(response), {
    shape: record({ result }) as Shape<unknown>,
  });

/** Refuses a shape that asks for nothing: where nothing is read, that is `withoutContent`. */
type Telling<Type> = Shape<Type> & (unknown extends Type ? never : unknown);

/** As `selectResult`, for a row whose answers fail unless their result has the shape. */
export const resultOf = <Result>(result: Telling<Result>) => shapedResult<Result>(result);

/** As `resultOf`, for what the backend leaves out, or gives as `null`, where there is nothing. */
export const resultIfAny = <Result>(result: Shape<Result>) =>
  shapedResult(optional(result, 'none') as Shape<Result | undefined>);

/** As `selectData`, for a row whose answers fail unless they have the shape. */
export const dataOf = <Data>(shape: Telling<Data>) =>
  Object.assign((response: ZwebResponse<Data>) => selectData(response), { shape, isWhole: true });

/** Whether the row reads the whole of an answer's data, which then has no `result` around it. */
export const readsWholeData = ({ select }: Partial<Pick<OperationRow, 'select'>>) =>
  select === selectData || select?.isWhole === true;

/**
 * For a change whose answer says nothing but that it has come: whatever it holds, the change has taken
 * effect, and must not fail over it.
 */
export const withoutContent = Object.assign(
  (_response: ZwebResponse<LegacyBody<unknown>>): unknown => undefined,
  { shape: unchecked() as Shape<unknown> },
);

export const QUERY_DEFAULTS = { refetchOnWindowFocus: false, staleTime: 5000 } as const;
