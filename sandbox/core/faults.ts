import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { ErrorEntry } from './refusal';
import { type World, worldState } from './world';

/** Makes a route fail on purpose, so that tests can see how the app copes. */
export interface Fault {
  /** A method and a route below the base path, "GET /portfolio/detail", or a key of `CUTS`. */
  route: string;
  status?: number;
  /** What the answer says went wrong; with status 400 unless the fault has another. */
  errors?: ErrorEntry[];
  /** Holds the request back, before it has any effect. */
  delayMs?: number;
  /** Lets the request take effect, and holds the answer back. */
  answerDelayMs?: number;
  /** Cuts the connection before the request has any effect. */
  drop?: boolean;
  /** Lets the request take effect, and cuts the connection in place of the answer. */
  loseAnswer?: boolean;
  /** Sent as the whole answer; with status 200 unless the fault has another. */
  body?: unknown;
  /** How many calls it hits; without a number, every one until the next reset. */
  times?: number;
}

const faultsState = worldState<Fault[]>(() => []);

export const addFault = (world: World, fault: Fault) => faultsState(world).push({ ...fault });

export const endFaults = (world: World) => faultsState(world).splice(0);

function takeFault(world: World, routes: readonly string[]): Fault | undefined {
  const faults = faultsState(world);
  const fault = faults.find(({ route }) => routes.includes(route));
  if (fault?.times !== undefined) {
    fault.times -= 1;
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  }
  return fault;
}

/** The names that a fault may call the request by: its own path, and the operation's route. */
function routesOf(request: FastifyRequest, basePath: string): string[] {
  const method = request.method === 'HEAD' ? 'GET' : request.method;
  const called = request.url.split('?')[0] ?? '';
  const served = request.routeOptions.url?.replace(/:(\w+)/g, '{$1}') ?? called;
  return [called, served].map((path) =>
    path.startsWith(basePath) ? `${method} ${path.slice(basePath.length)}` : `${method} ${path}`,
  );
}

/** How often each route was called, under both of its names. */
export const callCountsState = worldState(() => new Map<string, number>());

/**
 * A browser silently sends a request again when a kept connection ends without a byte. A head
 * that contradicts itself fails the same way for the app, and is never retried.
 */
const cutConnection = ({ raw }: FastifyRequest) =>
  raw.socket.end('HTTP/1.1 200 OK\r\ncontent-length: 1\r\ncontent-length: 2\r\n\r\n');

/** Lets answers come in any order, as on a poor connection, to find what relies on the usual one. */
const longestDelayMs = Number(process.env.UNEVEN_MS ?? 0);
const unevenDelay = (): Pick<Fault, 'delayMs' | 'answerDelayMs'> => {
  if (!longestDelayMs || Math.random() > 0.3) return {};
  const delay = Math.random() * longestDelayMs;
  return Math.random() < 0.5 ? { delayMs: delay } : { answerDelayMs: delay };
};

export function addFaultSwitch(server: FastifyInstance, world: World, basePath: string): void {
  const unanswerable = new WeakSet<FastifyRequest>();
  const answerDelays = new WeakMap<FastifyRequest, number>();

  server.addHook('onRequest', async (request, reply) => {
    const routes = routesOf(request, basePath);
    const counts = callCountsState(world);
    for (const route of new Set(routes)) counts.set(route, (counts.get(route) ?? 0) + 1);

    // Taken on arrival, or a request left over from one test takes the next one's fault.
    const fault = takeFault(world, routes);
    const { delayMs, answerDelayMs } = { ...unevenDelay(), ...fault };
    if (answerDelayMs) answerDelays.set(request, answerDelayMs);
    if (delayMs) await wait(delayMs);
    if (!fault) return undefined;
    if (fault.loseAnswer) unanswerable.add(request);
    if (fault.drop) {
      cutConnection(request);
      return reply.hijack();
    }
    if (fault.body !== undefined) return reply.status(fault.status ?? 200).send(fault.body);
    if (!fault.status && !fault.errors) return undefined;
    const { status = 400, errors = [{ type: 'Sandbox fault', msg: fault.route }] } = fault;
    return reply.status(status).send({ errors });
  });
  server.addHook('onSend', (request, _reply, payload, send) => {
    const answer = () => (unanswerable.has(request) ? cutConnection(request) : send(null, payload));
    const delay = answerDelays.get(request);
    if (delay) setTimeout(answer, delay);
    else answer();
  });
}
