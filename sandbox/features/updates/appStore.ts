import type { FastifyInstance } from 'fastify';
import { type World, worldState } from '../../core/world';

/** What a phone's app store would tell the app of its user. */
interface AppStore {
  country: string;
  /** As the phone's module gives it; null for no answer at all. */
  age: {
    isEligible: boolean;
    userStatus?: string;
    ageLower?: number;
    error?: string;
  } | null;
}

const appStoreState = worldState<AppStore>(() => ({ country: 'us', age: { isEligible: false } }));

export const setAppStore = (world: World, details: Partial<AppStore>) =>
  Object.assign(appStoreState(world), details);

export function addAppStore(server: FastifyInstance, world: World): void {
  server.get('/sandbox/store/country', async () => appStoreState(world).country);
  server.get('/sandbox/store/age', async (_request, reply) =>
    reply.type('application/json').send(JSON.stringify(appStoreState(world).age)),
  );
}
