import type { HttpMethod, ZwebResponse } from '@frontend/zweb-request';
import type { Shape } from './shape';

interface Selector {
  // biome-ignore lint/suspicious/noExplicitAny: a row's selector names the answer that it reads
  (response: ZwebResponse<any>): unknown;
  /** Of the answer's data; checked once, as it arrives. */
  shape?: Shape<unknown>;
  isWhole?: boolean;
}

type TypedBody<Payload> = true & { payloadType: Payload };

/** A row's `body`, with the type of what is sent. */
export const payload = <Payload>() => true as TypedBody<Payload>;

export type PayloadOf<Row, Otherwise = unknown> = Row extends {
  body: { payloadType: infer Payload };
}
  ? Payload
  : Otherwise;

export interface OperationRow {
  module: string;
  method: HttpMethod;
  /** Below the base path; a path value stands in it as `{name}`. */
  route: string;
  /** Every query name in the backend's order; none at all when the list is empty. */
  query?: readonly string[];
  /** False for the few operations that work without a session. */
  security?: boolean;
  /** Name of the CSRF context that the call runs in. */
  csrf?: string;
  /** The request's payload is sent as JSON; `payload<Type>()` says so and types it. */
  body?: boolean;
  /** The request's own `headers` are laid over the option headers. */
  headerParams?: boolean;
  /** How the answer is read; legacy bodies unless said otherwise. "multipart" sends files. */
  send?: 'legacy' | 'multipart' | '2025' | 'sse' | 'custom';
  /** For how long an answer stands, in milliseconds, for every reader that doesn't say otherwise. */
  staleTime?: number;
  /** Set where a query value must be given; path values and a body always must. */
  required?: boolean;
  select: Selector;
  /** Whether what `select` gives can be true, given what was asked for: see `truth.ts`. */
  isTrue?: (result: never, asked: never) => boolean;
}

export interface OperationDeclaration<
  Id extends string = string,
  Row extends OperationRow = OperationRow,
> {
  id: Id;
  row: Row;
}

/** Every declared operation; the development backend serves its routes from these rows. */
export const operationTable = new Map<string, OperationDeclaration>();

export function declareOperation<Id extends string, Row extends OperationRow>(
  id: Id,
  row: Row,
): OperationDeclaration<Id, Row> {
  if (operationTable.has(id)) throw new Error(`Operation "${id}" is declared twice`);
  const declaration = { id, row };
  operationTable.set(id, declaration);
  return declaration;
}

export const segmentsOf = (route: string) => route.split('/').filter((segment) => segment !== '');

export const pathNameOf = (segment: string) => /^\{(.+)\}$/.exec(segment)?.[1];

export const routeParamsOf = ({ route, query = ['preferred_asset_name'] }: OperationRow) => ({
  path: segmentsOf(route).flatMap((segment) => {
    const name = pathNameOf(segment);
    return name === undefined ? [] : [{ name }];
  }),
  query: query.map((name) => ({ name })),
});
