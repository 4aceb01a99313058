import type { FastifyInstance, FastifyRequest } from 'fastify';
import { AS_IT_IS } from './asItIs';
import { readSessionCookie } from './cookies';
import { type World, worldState } from './world';

/** Real backends answer from copies, which know of a change only this much later. */
const LAG_MS = 500;
/** Of what is asked for again, one in so many is refused for asking too often. */
const READS_FOR_EACH_REFUSAL = 25;
/** They are posted, and only ask. */
const QUESTIONS =
  /\/(account-names|balances|claimed-addresses|limits|limits\/v2|prospective|search|validate)$/;
/** What is made for one use is made anew for whoever asks: no copy has it. */
const FOR_ONE_USE = /"(fee_token|challenge|randomness)":/;

interface Reading {
  answer: unknown;
  /** When the first change was made that it doesn't know of. */
  outdatedAt?: number;
}

/** Whether the backend grants no more than a busy real one: `docs/sandbox.md` tells what that is. */
export const unkindState = worldState(() => ({
  isOn: process.env.UNKIND === '1',
  repeats: 0,
  /** What each session was last told, by what it asked. */
  readings: new Map<string, Map<string, Reading>>(),
}));

export const isUnkind = (world: World): boolean => unkindState(world).isOn;

/** Routes of the backend and of the futures venue. */
const UNKIND_ROUTES = /^\/(api\/internal|derivatives)\//;

export function addUnkindness(server: FastifyInstance, world: World): void {
  const readingsOf = (request: FastifyRequest) => {
    const { readings } = unkindState(world);
    const session = request.headers.authorization ?? readSessionCookie(request) ?? '';
    const known = readings.get(session) ?? new Map<string, Reading>();
    readings.set(session, known);
    return known;
  };
  const isRead = ({ method, url }: FastifyRequest) =>
    method === 'GET' || QUESTIONS.test(url.split('?')[0] ?? '');
  const questionOf = ({ url, body }: FastifyRequest) => JSON.stringify([url, body]);
  const isMeant = ({ url, headers }: FastifyRequest) =>
    isUnkind(world) && UNKIND_ROUTES.test(url) && !headers[AS_IT_IS];
  const fromCopies = new WeakSet<FastifyRequest>();

  server.addHook('preHandler', async (request, reply) => {
    // What is steered has been so for long, as far as the app can tell. A fault only hinders.
    if (/^\/sandbox\/(?!faults)/.test(request.url) && request.method !== 'GET')
      unkindState(world).readings.clear();
    if (!isMeant(request) || !isRead(request)) return undefined;
    const reading = readingsOf(request).get(questionOf(request));
    if (!reading) return undefined;
    const state = unkindState(world);
    state.repeats += 1;
    if (state.repeats % READS_FOR_EACH_REFUSAL === 0)
      return reply.status(429).send({ errors: [{ type: 'Too many requests' }] });
    if (!reading.outdatedAt || Date.now() - reading.outdatedAt >= LAG_MS) return undefined;
    fromCopies.add(request);
    return reply.type('application/json').send(reading.answer);
  });
  server.addHook('onSend', async (request, reply, answer) => {
    if (!isMeant(request) || reply.statusCode >= 300 || fromCopies.has(request)) return;
    const readings = readingsOf(request);
    if (isRead(request)) {
      if (answer && !FOR_ONE_USE.test(String(answer)))
        readings.set(questionOf(request), { answer });
    } else for (const reading of readings.values()) reading.outdatedAt ??= Date.now();
  });
}
