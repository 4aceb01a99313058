import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { ErrorEntry } from './refusal';
import { type World, worldState } from './world';

/** Makes a route fail on purpose, so that tests can see how the app copes. */
export interface Fault {
  /** A method and a route below the base path, "GET /portfolio/detail", or a key of `CUTS`. */
  route: string;
  status?: number;
  /** What the answer says went wrong; with status 400 unless the fault has another. */
  errors?: ErrorEntry[];
  delayMs?: number;
  drop?: boolean;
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

/** Answers the call in the fault's way, or ends it without an answer. */
export async function applyFault(
  world: World,
  basePath: string,
  request: FastifyRequest,
  reply: FastifyReply,
): Promise<FastifyReply | undefined> {
  const fault = takeFault(world, routesOf(request, basePath));
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.drop) {
    reply.hijack();
    request.raw.socket.destroy();
    return reply;
  }
  if (fault?.status || fault?.errors) {
    const { status = 400, errors = [{ type: 'Sandbox fault', msg: fault.route }] } = fault;
    return reply.status(status).send({ errors });
  }
  return undefined;
}
