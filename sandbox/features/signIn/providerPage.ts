import type { FastifyInstance } from 'fastify';
import type { World } from '../../core/world';
import { APPLE_RELAY_ADDRESS } from '../../seeds/customers';
import { issueIdToken } from './identityTokens';

const PROVIDERS = [
  { provider: 'apple', name: 'Apple', suggestion: APPLE_RELAY_ADDRESS },
  { provider: 'google', name: 'Google', suggestion: 'someone@example.com' },
] as const;

const page = (title: string, body: string) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><title>${title}</title>
<meta name="viewport" content="width=device-width"><meta name="color-scheme" content="light dark">
<style>
  body { font: 16px/1.5 system-ui; max-width: 22rem; margin: 3rem auto; padding: 0 1rem }
  input, button { font: inherit; box-sizing: border-box; width: 100%; padding: .75rem; margin: .5rem 0 }
</style>
<h1>${title}</h1>${body}`;

const form = (name: string, suggestion: string, nonce: string) => `
<p>This stands in for ${name}, and vouches for any address.</p>
<form>
  <input type="hidden" name="nonce" value="${nonce}">
  <label>E-mail <input type="email" name="email" value="${suggestion}" required></label>
  <button>Continue</button>
</form>`;

/** To the window that opened this one, or else to the app on a phone. */
const handOver = (idToken: string) => `<script>
  if (window.opener) window.opener.postMessage({ idToken: '${idToken}' }, '*');
  else location.replace('vorlan://identity#${idToken}');
</script>`;

/** Stands in for the providers' own sheets. */
export function addProviderPages(server: FastifyInstance, world: World): void {
  for (const { provider, name, suggestion } of PROVIDERS) {
    server.get<{ Querystring: { nonce?: string; email?: string } }>(
      `/sandbox/identity/${provider}`,
      async ({ query }, reply) => {
        const nonce = String(query.nonce);
        if (!/^[\da-f]{64}$/.test(nonce)) return reply.status(400).send('A nonce is needed.');
        const email = String(query.email ?? '').toLowerCase();
        const body = email
          ? handOver(issueIdToken(world, { provider, email, nonce }))
          : form(name, suggestion, nonce);
        return reply.type('text/html').send(page(`Sign in with ${name}`, body));
      },
    );
  }
}
