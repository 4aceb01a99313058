/*
 * Serves one page per provider, which turns an e-mail address into an identity token. The first
 * request brings only a nonce and gets the form; the form comes back to the same path with the
 * nonce and an address, and that request hands the token over.
 */
import type { FastifyInstance } from 'fastify';
import { handOver, standInPage } from '../../core/standInPage';
import type { World } from '../../core/world';
import { APPLE_RELAY_ADDRESS } from '../../seeds/customers';
import { issueIdToken } from './identityTokens';

const PROVIDERS = [
  { provider: 'apple', name: 'Apple', suggestion: APPLE_RELAY_ADDRESS },
  { provider: 'google', name: 'Google', suggestion: 'someone@example.com' },
] as const;

/**
 * Without an action or a method, the form returns by GET to its own path, so the hidden field has
 * to carry the nonce along.
 */
const form = (name: string, suggestion: string, nonce: string) => `
<p>This stands in for ${name}, and vouches for any address.</p>
<form>
  <input type="hidden" name="nonce" value="${nonce}">
  <label>E-mail <input type="email" name="email" value="${suggestion}" required></label>
  <button>Continue</button>
</form>`;

/** Stands in for the providers' own sheets. */
export function addProviderPages(server: FastifyInstance, world: World): void {
  for (const { provider, name, suggestion } of PROVIDERS) {
    server.get<{ Querystring: { nonce?: string; email?: string } }>(
      `/sandbox/identity/${provider}`,
      async ({ query }, reply) => {
        const nonce = String(query.nonce);
        // The nonce goes into the form's markup as it is, so only 64 lower-case hex digits pass,
        // the shape of a SHA-256 digest. A missing one has become "undefined" and fails here.
        if (!/^[\da-f]{64}$/.test(nonce)) return reply.status(400).send('A nonce is needed.');
        const email = String(query.email ?? '').toLowerCase();
        const body = email
          ? handOver(issueIdToken(world, { provider, email, nonce }))
          : form(name, suggestion, nonce);
        return reply.type('text/html').send(standInPage(`Sign in with ${name}`, body));
      },
    );
  }
}
