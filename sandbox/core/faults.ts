import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { type World, worldState } from './world';

/** Makes a route fail on purpose, so that tests can see how the app copes. */
export interface Fault {
  /** A method and a route below the base path, "GET /portfolio/detail", or "sockets". */
  route: string;
  status?: number;
  delayMs?: number;
  drop?: boolean;
  /** How many calls it hits; without a number, every one until the next reset. */
  times?: number;
}

const faultsState = worldState<Fault[]>(() => []);

export const addFault = (world: World, fault: Fault) => faultsState(world).push({ ...fault });

function takeFault(world: World, routes: readonly string[]): Fault | undefined {
  const faults = faultsState(world);
  const fault = faults.find(({ route }) => routes.includes(route));
  if (fault?.times !== undefined) {
    fault.times -= 1;
    if (fault.times <= 0) faults.splice(faults.indexOf(fault), 1);
  }
  return fault;
}

/** True when the fault has answered the call, or ended it without an answer. */
export async function applyFault(
  world: World,
  routes: readonly string[],
  request: FastifyRequest,
  reply: FastifyReply,
): Promise<boolean> {
  const fault = takeFault(world, routes);
  if (fault?.delayMs) await wait(fault.delayMs);
  if (fault?.drop) {
    reply.hijack();
    request.raw.socket.destroy();
    return true;
  }
  if (fault?.status) {
    await reply
      .status(fault.status)
      .send({ errors: [{ type: 'Sandbox fault', msg: fault.route }] });
    return true;
  }
  return false;
}
