import type { OperationRow } from '@frontend/zweb-internal-handlers';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Customer } from '../seeds/customers';
import type { Session } from './sessions';
import type { World } from './world';

export interface Call {
  world: World;
  path: Record<string, string>;
  query: Record<string, unknown>;
  // biome-ignore lint/suspicious/noExplicitAny: each handler checks the body that it reads
  body: any;
  session: Session | undefined;
  request: FastifyRequest;
  reply: FastifyReply;
}

export interface CustomerCall extends Call {
  session: Session;
  customer: Customer;
}

/** What the backend needs to know of an operation to serve it. */
export type Route = Pick<OperationRow, 'method' | 'route' | 'security' | 'csrf' | 'send'> &
  Partial<Pick<OperationRow, 'select'>>;

type CallOf<Served extends Route> = Served extends { security: false } ? Call : CustomerCall;

interface Operation<Id extends string, Row extends OperationRow> {
  (request: never): Promise<unknown>;
  declaration: { id: Id; row: Row };
}

export interface Answer<Id extends string = string> {
  id: Id;
  row: Route;
  handle: (call: CustomerCall) => unknown;
}

/** Answers an operation with what its selector gives to the app, so that both ends agree. */
export const answer = <Id extends string, Row extends OperationRow>(
  { declaration: { id, row } }: Operation<Id, Row>,
  handle: (call: CallOf<Row>) => ReturnType<Row['select']> | Promise<ReturnType<Row['select']>>,
): Answer<Id> => ({ id, row, handle: handle as Answer['handle'] });

/** Answers a route that no operation names yet, and goes on serving it when one does. */
export const answerRoute = <const Served extends Route>(
  row: Served,
  handle: (call: CallOf<Served>) => unknown,
): Answer<''> => ({ id: '', row, handle: handle as Answer['handle'] });
