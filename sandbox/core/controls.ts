/*
 * Registers the `/sandbox` routes that read or change one running `World`. Most handlers work
 * straight on state kept per world, such as faults, flags and the outbox, while others go through
 * the clock, the sockets or the combined features. A value that a handler turns down ends in a
 * `Refusal`.
 */
import type { FastifyInstance } from 'fastify';
import { customersState } from '../seeds/customers';
import { announcements } from './announcements';
import type { Clock } from './clock';
import { setSessionCookie } from './cookies';
import { addFault, callCountsState, endFaults, type Fault } from './faults';
import type { Feature } from './feature';
import { findIn } from './input';
import { expireLinks } from './links';
import { outboxState } from './outbox';
import { Refusal } from './refusal';
import { closeAllSessions, openCustomerSession } from './sessions';
import { situationsState } from './situations';
import { revokeTokens } from './socketTokens';
import { sparseState } from './sparse';
import { type SystemStatus, systemStatus } from './systemStatus';
import { unkindState } from './unkind';
import { type World, worldState } from './world';

/** Values that stand over the flags' defaults and demo values. */
export interface Flags {
  flags: Record<string, unknown>;
  experiments: Record<string, unknown>;
}

const flagsState = worldState<Flags>(() => ({ flags: {}, experiments: {} }));

interface Steered {
  world: World;
  features: Required<Feature>;
  clock: Clock;
  sockets: { cut(): void };
}

/** What tests and developers steer the backend with; the app itself only reads the flags. */
export function addControls(
  server: FastifyInstance,
  { world, features, clock, sockets }: Steered,
): void {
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
    // A key of `CUTS` acts now and is never stored, so `times` or `status` beside it do nothing.
    // Any other route waits in the list until a call matches it.
    const cut = findIn(CUTS, body.route);
    if (cut) cut();
    else addFault(world, body);
    return {};
  });
  // Answers with the faults it removed, those not yet used up.
  server.delete('/sandbox/faults', async () => endFaults(world));
  server.post<{ Body: { customer: string } }>('/sandbox/sessions', async ({ body }, reply) => {
    const customer = customersState(world).find(({ email, username }) =>
      [email, username].includes(body?.customer),
    );
    if (!customer) throw new Refusal('Invalid arguments', { field: 'customer' });
    const session = openCustomerSession(world, customer.accountId);
    setSessionCookie(reply, session.id);
    return session;
  });
  server.get('/sandbox/outbox', async () => outboxState(world));
  // A `Map` would turn into an empty object in JSON, so its entries are copied first.
  server.get('/sandbox/calls', async () => Object.fromEntries(callCountsState(world)));
  server.get('/sandbox/flags', async () => {
    const { flags, experiments } = flagsState(world);
    // The features' flags are worked out anew at each read, and stored ones win: `{ a: true }`
    // from a feature and `{ a: false }` stored give false.
    return { flags: { ...features.flags(world), ...flags }, experiments };
  });
  // The merge is shallow: after `{ flags: { a: 1 } }`, sending `{ flags: { b: 2 } }` leaves only
  // `b`, while `experiments` stays as it was.
  server.put<{ Body: Partial<Flags> }>('/sandbox/flags', async ({ body }) =>
    Object.assign(flagsState(world), body),
  );
  server.get('/sandbox/situations', async () => features.situations);
  server.put<{ Body: Record<string, string[]> }>('/sandbox/situations', async ({ body }) => {
    // All names are looked up before anything is assigned, so one unknown name leaves every
    // situation unchanged.
    const unknown = Object.values(body)
      .flat()
      .find((name) => !findIn(features.situations, name));
    if (unknown) throw new Refusal('Unknown situation', { field: unknown });
    return Object.assign(situationsState(world), body);
  });
  server.get('/sandbox/controls', async () => Object.keys(features.controls));
  server.post<{ Params: { name: string } }>('/sandbox/controls/:name', async ({ params, body }) => {
    const control = findIn(features.controls, params.name);
    if (!control) throw new Refusal('Unknown control', { status: 404, field: params.name });
    return { result: await control(world, body as never) };
  });
  server.post<{ Body: { advanceMs: number } }>('/sandbox/clock', async ({ body }) => {
    // Unlike the global `isFinite`, this converts nothing, so the string "1000" is refused too.
    if (!Number.isFinite(body?.advanceMs))
      throw new Refusal('Invalid arguments', { field: 'advanceMs' });
    // Tasks and jobs are called before the answer is sent, though promises they return aren't
    // awaited. Even 0 runs what is already due.
    clock.advance(Number(body.advanceMs));
    return { now: world.now() };
  });
  server.put<{ Body: { isSparse?: boolean; isUnkind?: boolean } }>(
    '/sandbox/answers',
    async ({ body }) => {
      // Compared with undefined because false is a real value: it switches off, while a field left
      // out keeps its setting.
      if (body?.isSparse !== undefined) sparseState(world).isOn = body.isSparse;
      if (body?.isUnkind !== undefined) unkindState(world).isOn = body.isUnkind;
      return {};
    },
  );
  server.put<{ Body: Partial<SystemStatus> }>('/sandbox/status', async ({ body }) => {
    const status = Object.assign(systemStatus(world), body);
    // Emitted after the assignment, since listeners run at once and would otherwise read the old
    // status.
    announcements(world).emit('status');
    return status;
  });
}
