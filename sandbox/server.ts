import cors from '@fastify/cors';
import fastifyStatic from '@fastify/static';
import { operationTable, readsWholeData, routeParamsOf } from '@frontend/zweb-internal-handlers';
import { decodeQuery, HttpMethod } from '@frontend/zweb-request';
import fastify, { type FastifyRequest } from 'fastify';
import { checkAccess } from './core/access';
import type { Route } from './core/answer';
import { startClock } from './core/clock';
import { addControls } from './core/controls';
import { addFaultSwitch } from './core/faults';
import { byUniqueName, combineFeatures } from './core/feature';
import { findUnknownValue } from './core/knownValues';
import { setPageHeaders } from './core/pageHeaders';
import { Refusal } from './core/refusal';
import { createSockets } from './core/sockets';
import { sparseState, thinOut } from './core/sparse';
import { addUnkindness } from './core/unkind';
import { World } from './core/world';
import * as registered from './features';
import { createClosureAnswers } from './features/account/closure';
import { HEALTH_ROUTE } from './features/meta/answers';
import { checkSettingsLock } from './features/security/settingsLock';

const BASE_PATH = '/api/internal';
const METHODS = Object.values(HttpMethod);
const EXPOSED_HEADERS = [
  'date',
  'x-csrf-token',
  'x-fdt-id',
  'x-trace-id',
  'x-owner-handle',
  'expo-signature',
];

const features = combineFeatures(Object.values(registered));

export interface SandboxOptions {
  /** A browser build of the app, served beside the API on the same origin. */
  webRoot?: string;
}

// Parameter names don't tell routes apart, and some operations share a route under two names.
const keyOf = ({ method, route }: Route) => `${method} ${route.replace(/\{.+?\}/g, '{}')}`;

const urlOf = (route: string) => BASE_PATH + route.replace(/\{(.+?)\}/g, ':$1');

const answers = byUniqueName(
  [...features.answers, ...createClosureAnswers(features.claims)].map((answer) => [
    keyOf(answer.row),
    answer,
  ]),
);

/** What may be asked, by all operations that share a route. */
const queryNames = new Map<string, Set<string>>();
for (const { row } of operationTable.values()) {
  const names = queryNames.get(keyOf(row)) ?? new Set();
  for (const { name } of routeParamsOf(row).query) names.add(name);
  queryNames.set(keyOf(row), names);
}

/** Declared routes are listed, so that none is taken for a value in another route's path. */
const unansweredRoutes = (): Iterable<Route> =>
  new Map(
    [
      ...[...operationTable.values()].map(({ row }) => row),
      ...METHODS.map((method) => ({ method, route: '/*' })),
    ]
      .filter((row) => !answers[keyOf(row)])
      .map((row) => [keyOf(row), row]),
  ).values();

const queryOf = (request: FastifyRequest) => decodeQuery(request.url.split('?')[1] ?? '');

function toBody(world: World, row: Route, result: unknown) {
  const { shape } = row.select ?? {};
  if (row.send === '2025') return { data: thinOut(world, shape, result) };
  if (readsWholeData(row)) return thinOut(world, shape, result);
  return { ...Object(thinOut(world, shape, { result })), errors: [] };
}

/** A backend that has nothing to tell of a change may send no body either. */
const isWithoutResult = (world: World, row: Route, body: { result?: unknown } | undefined) =>
  sparseState(world).isOn &&
  row.method !== 'GET' &&
  !readsWholeData(row) &&
  row.send !== '2025' &&
  (body?.result ?? null) === null;

/** A pair goes by its two codes alone. Other names are the customer's, and may hold anything. */
function requirePlainPair({ route }: Route, { url }: FastifyRequest): void {
  const holdsSlash = /%2f/i.test(url.split('?')[0] ?? '');
  if (holdsSlash && route.includes('{pair}')) throw new Refusal('Not found', { status: 404 });
}

const findUnknownName = (row: Route, query: object) =>
  Object.keys(query).find((name) => queryNames.get(keyOf(row))?.has(name) === false);

export async function createSandbox({ webRoot }: SandboxOptions = {}) {
  const world = new World();
  // Twice the routes would take twice the time to start, and one of them is asked by HEAD.
  const server = fastify({ exposeHeadRoutes: false, forceCloseConnections: true });
  // Whoever asks closes an idle connection. Were it the server, a request could meet that moment and
  // fail: browsers send it again, Node's `fetch` doesn't.
  server.server.keepAliveTimeout = 0;
  const sockets = createSockets(world, features.sockets);
  const clock = startClock(world, features.jobs);
  sockets.attach(server.server);
  await server.register(cors, {
    origin: true,
    credentials: true,
    methods: METHODS,
    exposedHeaders: EXPOSED_HEADERS,
  });
  server.addHook('onSend', async (_request, reply) => {
    reply.header('date', new Date(world.now()).toUTCString());
  });
  // A change counts from its effect, even if a fault then holds its answer back or loses it.
  addUnkindness(server, world);
  addFaultSwitch(server, world, BASE_PATH);
  server.setErrorHandler((error: Error & { statusCode?: number }, _request, reply) => {
    if (error instanceof Refusal) {
      return reply.status(error.status).send({ result: error.result, errors: error.errors });
    }
    const { statusCode: status = 500 } = error;
    if (status >= 500) process.stderr.write(`${error.stack}\n`);
    return reply.status(status).send({ errors: [{ type: 'Internal error', msg: error.message }] });
  });

  /** What the app asked for and no backend would answer. */
  const unanswered = new Set<string>();
  for (const { row, handle } of Object.values(answers)) {
    server.route({
      method: row.method,
      url: urlOf(row.route),
      exposeHeadRoute: row.route === HEALTH_ROUTE,
      handler: async (request, reply) => {
        const query = queryOf(request);
        requirePlainPair(row, request);
        const unknown = findUnknownName(row, query);
        const misused = unknown ?? findUnknownValue(row.route, query);
        if (misused) {
          unanswered.add(`${row.method} ${row.route}?${misused}`);
          const type = unknown ? 'Unknown parameter' : 'Invalid arguments';
          throw new Refusal(type, { field: misused });
        }
        const access = checkAccess(row, world, request, query);
        const body = request.body ?? {};
        checkSettingsLock(row, { world, ...access }, body);
        const result = await handle({
          ...access,
          world,
          path: request.params as Record<string, string>,
          query,
          body,
          request,
          reply,
        });
        if (reply.sent) return reply;
        const answered = toBody(world, row, result);
        return isWithoutResult(world, row, answered) ? reply.status(204).send() : answered;
      },
    });
  }
  for (const { method, route } of unansweredRoutes()) {
    server.route({
      method,
      url: urlOf(route),
      handler: async ({ url }) => {
        const msg = `${method} ${url.slice(BASE_PATH.length).split('?')[0]}`;
        unanswered.add(msg);
        throw new Refusal('Not implemented', { status: 501, msg });
      },
    });
  }
  features.routes(server, world);
  addControls(server, { world, features, clock, sockets });

  if (webRoot) {
    await server.register(fastifyStatic, { root: webRoot, setHeaders: setPageHeaders });
    server.setNotFoundHandler((request, reply) =>
      request.method === 'GET' && !request.url.startsWith('/api/')
        ? reply.sendFile('index.html')
        : reply.status(404).send({ errors: [{ type: 'Not found' }] }),
    );
  }

  return {
    world,
    /** Ends every test: the app hides many failures, and a feature could pass against nothing. */
    requireAllAnswered(): void {
      const calls = [...unanswered].join(', ');
      unanswered.clear();
      if (calls) throw new Error(`The development backend has no answer to ${calls}`);
    },
    /** Port 0 takes a free one. */
    async listen(port = 0, host = 'localhost'): Promise<string> {
      await server.listen({ port, host });
      const address = server.server.address();
      return `http://localhost:${typeof address === 'object' ? address?.port : port}`;
    },
    async close(): Promise<void> {
      clock.stop();
      sockets.cut();
      await server.close();
    },
  };
}

export type Sandbox = Awaited<ReturnType<typeof createSandbox>>;
