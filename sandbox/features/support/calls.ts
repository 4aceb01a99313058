/*
 * Decides how a support call goes from the situations of the customer whose email is sent. One
 * route tells whether the line is open; the other returns the whole course of the call at once, as
 * steps with delays, so nothing about a running call is kept here.
 */
import type { CallRequest, CallStep, LineStatus } from '@frontend/support-center-mobile';
import type { FastifyInstance } from 'fastify';
import { situationsState } from '../../core/situations';
import type { World } from '../../core/world';

/** Of a call that is not cut short: the customer ends it. */
const ANSWERED: CallStep[] = [{ status: 'connected', afterMs: 3000 }];

/**
 * The unstable and the dropped course both begin with these steps and add their own ending.
 */
const LOSES_CONNECTION: CallStep[] = [...ANSWERED, { status: 'reconnecting', afterMs: 8000 }];

/** How each customer's calls go. */
const COURSES = {
  supportCallRefused: [{ status: 'failed', afterMs: 3000 }],
  supportCallUnstable: [...LOSES_CONNECTION, { status: 'reconnected', afterMs: 4000 }],
  supportCallDropped: [
    ...LOSES_CONNECTION,
    { status: 'disconnectedConnectionError', afterMs: 4000 },
  ],
  supportCallEndedByAgent: [...ANSWERED, { status: 'disconnected', afterMs: 15_000 }],
} satisfies Record<string, CallStep[]>;

/**
 * The four names that begin with supportCall must match the keys of COURSES, by which a course is
 * found. The support-line route reads supportLineClosed.
 */
export const callSituations = {
  supportLineClosed: 'Finds nobody at the support desk’s phones.',
  supportCallRefused: 'Calls the support desk, and is not put through.',
  supportCallUnstable: 'Calls the support desk over a connection that breaks and comes back.',
  supportCallDropped: 'Calls the support desk over a connection that breaks for good.',
  supportCallEndedByAgent: 'Calls the support desk, whose agent hangs up after a while.',
};

const isMarkedAsCall = ({ tags, fields }: CallRequest) =>
  tags.includes('voip_call_request') &&
  Object.values(fields).some((code) => /^\d{3}-\d{3}$/.test(code));

/** What the app's stand-in for the desk's voice library asks. */
export function addCallRoutes(server: FastifyInstance, world: World): void {
  // An email without an entry has no situations, so its line is open and its calls are answered.
  const situationsOf = (email: string) => situationsState(world)[email] ?? [];

  server.post<{ Body: { email: string } }>(
    '/sandbox/support-line',
    async ({ body }): Promise<{ status: LineStatus }> => ({
      status: situationsOf(body.email).includes('supportLineClosed') ? 'closed' : 'open',
    }),
  );

  server.post<{ Body: CallRequest & { email: string } }>(
    '/sandbox/support-calls',
    async ({ body }, reply) => {
      // Needs both the tag and a field shaped like 123-456; a request that lacks either gets a
      // 400.
      if (!isMarkedAsCall(body)) return reply.status(400).send();
      const situations = situationsOf(body.email);
      // The order of COURSES decides: a customer with both supportCallRefused and
      // supportCallDropped is refused.
      const course = Object.entries(COURSES).find(([name]) => situations.includes(name));
      return course?.[1] ?? ANSWERED;
    },
  );
}
