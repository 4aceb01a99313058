import cors from '@fastify/cors';
import fastifyStatic from '@fastify/static';
import { type OperationDeclaration, operationTable } from '@frontend/zweb-internal-handlers';
import { decodeQuery } from '@frontend/zweb-request';
import fastify, { type FastifyReply, type FastifyRequest } from 'fastify';
import type { Answer } from './core/answer';
import { readSessionCookie } from './core/cookies';
import { addFault, applyFault, type Fault } from './core/faults';
import { Refusal } from './core/refusal';
import { findSession } from './core/sessions';
import { createSockets } from './core/sockets';
import { World } from './core/world';
import { answers, socketHandlers } from './features';
import { customersState } from './seeds/customers';

const BASE_PATH = '/api/internal';
const EXPOSED_HEADERS = ['x-csrf-token', 'x-fdt-id', 'x-trace-id', 'x-owner-handle'];

export interface SandboxOptions {
  /** A browser build of the app, served beside the API on the same origin. */
  webRoot?: string;
}

function checkAccess(
  { row }: OperationDeclaration,
  world: World,
  request: FastifyRequest,
): Pick<Parameters<Answer['handle']>[0], 'session' | 'customer'> {
  const session = findSession(world, readSessionCookie(request));
  const customer = customersState(world).find(({ accountId }) => accountId === session?.accountId);
  if (row.security !== false) {
    if (!session || !customer) throw new Refusal('Invalid session', { status: 401 });
    if (row.method !== 'GET' && request.headers['x-csrf-token'] !== session.csrfToken) {
      throw new Refusal('Invalid CSRF token', { status: 403 });
    }
    if (row.csrf && request.headers['x-csrf-context'] !== row.csrf) {
      throw new Refusal('Invalid CSRF context', { status: 403 });
    }
  }
  // Handlers of public operations are typed to expect that either may be missing.
  return { session, customer } as ReturnType<typeof checkAccess>;
}

/** Some operations share a route under two names; the one that has a real answer serves it. */
function routesOf(handlers: Map<string, unknown>): [url: string, OperationDeclaration][] {
  const routes = new Map<string, [string, OperationDeclaration]>();
  for (const declaration of operationTable.values()) {
    const { method, route } = declaration.row;
    const url = BASE_PATH + route.replace(/\{(.+?)\}/g, ':$1');
    // Parameter names don't tell routes apart.
    const key = method + url.replace(/:\w+/g, ':');
    if (!routes.has(key) || handlers.has(declaration.id)) routes.set(key, [url, declaration]);
  }
  return [...routes.values()];
}

const queryOf = (request: FastifyRequest) => decodeQuery(request.url.split('?')[1] ?? '');

function sendRefusal(error: unknown, reply: FastifyReply) {
  if (error instanceof Refusal) {
    return reply.status(error.status).send({ result: error.result, errors: error.errors });
  }
  throw error;
}

export async function createSandbox({ webRoot }: SandboxOptions = {}) {
  const world = new World();
  const server = fastify();
  const sockets = createSockets(world, socketHandlers);
  sockets.attach(server.server);
  await server.register(cors, {
    origin: true,
    credentials: true,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
    exposedHeaders: EXPOSED_HEADERS,
  });
  const handlers = new Map(answers.map(({ id, handle }) => [id, handle]));

  for (const [url, declaration] of routesOf(handlers)) {
    const { id, row } = declaration;
    const handle = handlers.get(id) ?? (() => ({}));
    server.route({
      method: row.method,
      url,
      handler: async (request, reply) => {
        const called = request.url.slice(BASE_PATH.length).split('?')[0];
        const routes = [`${row.method} ${row.route}`, `${row.method} ${called}`];
        if (await applyFault(world, routes, request, reply)) return reply;
        try {
          const result = await handle({
            ...checkAccess(declaration, world, request),
            world,
            path: request.params as Record<string, string>,
            query: queryOf(request),
            body: request.body,
            request,
            reply,
          });
          if (reply.sent) return reply;
          return row.send === '2025' ? { data: result } : { result, errors: [] };
        } catch (error) {
          return sendRefusal(error, reply);
        }
      },
    });
  }

  server.post('/sandbox/reset', async () => {
    world.reset();
    sockets.cut();
    return {};
  });
  server.post<{ Body: Fault }>('/sandbox/faults', async ({ body }) => {
    if (body.route === 'sockets') sockets.cut();
    else addFault(world, body);
    return {};
  });

  if (webRoot) {
    await server.register(fastifyStatic, { root: webRoot });
    server.setNotFoundHandler((request, reply) =>
      request.method === 'GET' && !request.url.startsWith('/api/')
        ? reply.sendFile('index.html')
        : reply.status(404).send({ errors: [{ type: 'Not found' }] }),
    );
  }

  return {
    world,
    /** Port 0 takes a free one. */
    async listen(port = 0, host = 'localhost'): Promise<string> {
      await server.listen({ port, host });
      const address = server.server.address();
      return `http://localhost:${typeof address === 'object' ? address?.port : port}`;
    },
    async close(): Promise<void> {
      sockets.cut();
      await server.close();
    },
  };
}

export type Sandbox = Awaited<ReturnType<typeof createSandbox>>;
