import type { FastifyInstance } from 'fastify';
import { announcements } from './announcements';
import { addFault, endFaults, type Fault } from './faults';
import { findIn } from './input';
import { expireLinks } from './links';
import { outboxState } from './outbox';
import { pushTokensState } from './pushTokens';
import { Refusal } from './refusal';
import { closeAllSessions } from './sessions';
import { type Situations, situationsState } from './situations';
import { revokeTokens } from './socketTokens';
import { type SystemStatus, systemStatus } from './systemStatus';
import { type World, worldState } from './world';

/** Values that stand over the app's declared defaults. */
interface Flags {
  flags: Record<string, unknown>;
  experiments: Record<string, unknown>;
}

const flagsState = worldState<Flags>(() => ({ flags: {}, experiments: {} }));

/** What tests and developers steer the backend with; the app itself only reads the flags. */
export function addControls(server: FastifyInstance, world: World, sockets: { cut(): void }): void {
  /** Faults that hit at once instead of at the next call of a route. */
  const CUTS: Record<string, () => void> = {
    sockets: () => sockets.cut(),
    tokens: () => revokeTokens(world),
    sessions: () => closeAllSessions(world),
    links: () => expireLinks(world),
  };

  server.post('/sandbox/reset', async () => {
    world.reset();
    sockets.cut();
    return {};
  });
  server.post<{ Body: Fault }>('/sandbox/faults', async ({ body }) => {
    if (typeof body?.route !== 'string') throw new Refusal('Invalid arguments', { field: 'route' });
    const cut = findIn(CUTS, body.route);
    if (cut) cut();
    else addFault(world, body);
    return {};
  });
  server.delete('/sandbox/faults', async () => endFaults(world));
  server.get('/sandbox/outbox', async () => outboxState(world));
  server.get('/sandbox/push-tokens', async () => Object.fromEntries(pushTokensState(world)));
  server.get('/sandbox/flags', async () => flagsState(world));
  server.put<{ Body: Partial<Flags> }>('/sandbox/flags', async ({ body }) =>
    Object.assign(flagsState(world), body),
  );
  server.put<{ Body: Situations }>('/sandbox/situations', async ({ body }) =>
    Object.assign(situationsState(world), body),
  );
  server.put<{ Body: Partial<SystemStatus> }>('/sandbox/status', async ({ body }) => {
    const status = Object.assign(systemStatus(world), body);
    announcements(world).emit('status');
    return status;
  });
}
