import { createSign, generateKeyPairSync } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';

export interface ReleaseDetails {
  /** The running app must not go on without it. */
  isForced?: boolean;
  /** Only the first so many downloads fail; `true` means all of them. */
  failingDownloads?: number | true;
  isWronglySigned?: boolean;
}

interface Release extends ReleaseDetails {
  manifest: string;
}

const releasesState = worldState(() => ({
  newest: undefined as Release | undefined,
  criticalIndex: 0,
}));

const newKeys = () => generateKeyPairSync('rsa', { modulusLength: 2048 });
let keys: ReturnType<typeof newKeys> | undefined;

/** Made when first needed, and kept by nobody: a real build has its maker's certificate. */
function getKeys() {
  keys ??= newKeys();
  return keys;
}

/** As `app.config.js` names the key and the algorithm to a phone. */
function sign(manifest: string, key = getKeys().privateKey): string {
  const signature = createSign('RSA-SHA256').update(manifest).sign(key, 'base64');
  return `sig="${signature}", keyid="main", alg="rsa-v1_5-sha256"`;
}

export function releaseUpdate(world: World, details: ReleaseDetails = {}): void {
  const state = releasesState(world);
  // By the clock, since a browser remembers what it has applied for longer than this world lasts.
  if (details.isForced) state.criticalIndex = Math.floor(world.now() / 1000);
  const manifest = {
    id: newSecret(12),
    createdAt: new Date(world.now()).toISOString(),
    extra: { expoClient: { extra: { otaUpdateCriticalIndex: state.criticalIndex } } },
  };
  state.newest = { ...details, manifest: JSON.stringify(manifest) };
}

export function addUpdateService(server: FastifyInstance, world: World): void {
  server.get('/sandbox/updates/certificate', async () =>
    getKeys().publicKey.export({ format: 'jwk' }),
  );
  server.get('/sandbox/updates/manifest', async (_request, reply) => {
    const { newest } = releasesState(world);
    if (!newest) return reply.status(204).send();
    const signature = sign(
      newest.manifest,
      newest.isWronglySigned ? newKeys().privateKey : undefined,
    );
    return reply
      .header('expo-signature', signature)
      .type('application/expo+json')
      .send(newest.manifest);
  });
  server.get('/sandbox/updates/scripts', async (_request, reply) => {
    const { newest } = releasesState(world);
    if (newest?.failingDownloads) {
      if (newest.failingDownloads !== true) newest.failingDownloads -= 1;
      return reply.status(503).send();
    }
    return reply.status(204).send();
  });
}
