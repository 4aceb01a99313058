import type { OperationRow, PayloadOf } from '@frontend/zweb-internal-handlers';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Customer } from '../seeds/customers';
import type { Session } from './sessions';
import type { World } from './world';

// biome-ignore lint/suspicious/noExplicitAny: each handler checks the body that it reads
type Untyped = any;

export interface Call<Body = Untyped> {
  world: World;
  path: Record<string, string>;
  query: Record<string, unknown>;
  /** Typed as the app sends it, and not checked: refusing a bad one is the handler's task. */
  body: Body;
  session: Session | undefined;
  request: FastifyRequest;
  reply: FastifyReply;
}

export interface CustomerCall<Body = Untyped> extends Call<Body> {
  session: Session;
  customer: Customer;
}

/** What the backend needs to know of an operation to serve it. */
export type Route = Pick<OperationRow, 'method' | 'route' | 'security' | 'csrf' | 'send'> &
  Partial<Pick<OperationRow, 'select' | 'query'>>;

type CallOf<Served extends Route> = Served extends { security: false }
  ? Call<PayloadOf<Served, Untyped>>
  : CustomerCall<PayloadOf<Served, Untyped>>;

interface Operation<Row extends OperationRow> {
  (request: never): Promise<unknown>;
  declaration: { row: Row };
}

export interface Answer {
  row: Route;
  handle: (call: CustomerCall) => unknown;
}

/** Answers an operation with what its selector gives to the app, so that both ends agree. */
export const answer = <Row extends OperationRow>(
  { declaration: { row } }: Operation<Row>,
  handle: (call: CallOf<Row>) => ReturnType<Row['select']> | Promise<ReturnType<Row['select']>>,
): Answer => ({ row, handle: handle as Answer['handle'] });

/** Answers a route that has no operation, or whose operation hands on more than data: a stream. */
export const answerRoute = <const Served extends Route>(
  row: Served,
  handle: (call: CallOf<Served>) => unknown,
): Answer => ({ row, handle: handle as Answer['handle'] });
