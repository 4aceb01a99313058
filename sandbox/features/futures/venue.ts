import type { FuturesOperationRequest, FuturesResponse } from '@frontend/futures-handlers';
import type { Shape } from '@frontend/zweb-internal-handlers';
import { decodeQuery } from '@frontend/zweb-request';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../../core/refusal';
import { findToken } from '../../core/socketTokens';
import { thinOut } from '../../core/sparse';
import type { World } from '../../core/world';
import { type Customer, findCustomer } from '../../seeds/customers';
import { isAnybodyIn, isIn } from './situations';

export interface VenueCall<Request = unknown> {
  world: World;
  request: Request;
  /** The text after "Bearer". */
  token: string | undefined;
  path: Record<string, string>;
  query: Record<string, unknown>;
}

export interface Trader {
  world: World;
  customer: Customer;
}

type Row = { method: string; path: string; route: string; shape?: Shape<unknown> };
// biome-ignore lint/suspicious/noExplicitAny: each operation names its own request
type Operation<Own, Data> = ((request: any) => Promise<FuturesResponse<Data>>) & {
  row: Row & { takes?: Own };
};

const readToken = ({ headers }: FastifyRequest) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];

/** The customer of a futures session. Its refusals are the texts by which the app knows its end. */
export function requireTrader({ world, token }: Pick<VenueCall, 'world' | 'token'>): Trader {
  if (!token) throw new Refusal('Session:No session', { status: 401 });
  const customer = findCustomer(world, findToken(world, 'futures', token)?.accountId);
  if (!customer || isIn({ world, customer }, 'futuresSessionEnded')) {
    throw new Refusal('Session:Session expired', { status: 401 });
  }
  return { world, customer };
}

/** For what brings money back, which maintenance doesn't stop. */
export function requireService(world: World): void {
  if (isAnybodyIn(world, 'futuresOffline')) throw new Refusal('Service:Offline', { status: 503 });
}

/** For whatever opens a position. */
export function requireTrading(world: World): void {
  requireService(world);
  if (isAnybodyIn(world, 'futuresMaintenance')) {
    throw new Refusal('Service:Maintenance', { status: 503 });
  }
}

/** Serves an operation of the venue from its own row: bare JSON, and `{error}` for a refusal. */
export const serve =
  <Own, Data>(
    { row }: Operation<Own, Data>,
    handle: (call: VenueCall<FuturesOperationRequest<Own>>) => NoInfer<Data>,
    /** The names that its query may have. */
    parameters: readonly string[] = [],
  ) =>
  (server: FastifyInstance, world: World): void => {
    server.route({
      method: row.method as 'GET',
      url: `/${row.path}${row.route.replace(/\{(.+?)\}/g, ':$1')}`,
      handler: async (incoming, reply) => {
        const path = incoming.params as Record<string, string>;
        const query = decodeQuery(incoming.url.split('?')[1] ?? '');
        const request = { ...path, path, query, body: incoming.body ?? {} };
        try {
          const unknown = Object.keys(query).find((name) => !parameters.includes(name));
          if (unknown) throw new Refusal(`General:Unknown parameter ${unknown}`);
          const answer = handle({
            world,
            request: request as unknown as FuturesOperationRequest<Own>,
            token: readToken(incoming),
            path,
            query,
          });
          return thinOut(world, row.shape, answer);
        } catch (error) {
          if (!(error instanceof Refusal)) throw error;
          return reply.status(error.status).send({ error: error.errors[0]?.type });
        }
      },
    });
  };
