import type { FastifyInstance } from 'fastify';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';

export type Verdict = 'passed' | 'failed';

const inquiriesState = worldState(() => new Map<string, (verdict: Verdict) => void>());

/** Gives the id that the app runs. `onVerdict` is the service's webhook: it is called once at most. */
export function openInquiry(world: World, onVerdict: (verdict: Verdict) => void): string {
  const id = `inq_${newSecret(12)}`;
  inquiriesState(world).set(id, onVerdict);
  return id;
}

/** Where the app's stand-in for the identity service reports. */
export function addVerdictRoute(server: FastifyInstance, world: World): void {
  for (const verdict of ['passed', 'failed'] as const) {
    server.post<{ Params: { id: string } }>(
      `/sandbox/inquiries/:id/${verdict}`,
      async ({ params: { id } }, reply) => {
        const onVerdict = inquiriesState(world).get(id);
        inquiriesState(world).delete(id);
        onVerdict?.(verdict);
        return reply.status(onVerdict ? 204 : 404).send();
      },
    );
  }
}
