import type { OperationRow, ZwebOperationRequest } from '@frontend/zweb-internal-handlers';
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

type CallOf<Row extends OperationRow> = Row extends { security: false } ? Call : CustomerCall;

interface Operation<Row extends OperationRow> {
  (request: never): Promise<unknown>;
  declaration: { id: string; row: Row };
}

export interface Answer {
  id: string;
  handle: (call: CustomerCall) => unknown;
}

export type OperationRequest = ZwebOperationRequest;

/** Answers an operation with what its selector gives to the app, so that both ends agree. */
export const answer = <Row extends OperationRow>(
  { declaration }: Operation<Row>,
  handle: (call: CallOf<Row>) => ReturnType<Row['select']> | Promise<ReturnType<Row['select']>>,
): Answer => ({ id: declaration.id, handle: handle as Answer['handle'] });
