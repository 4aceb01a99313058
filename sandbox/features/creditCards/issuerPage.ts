import type { FastifyInstance } from 'fastify';
import type { CustomerCall } from '../../core/answer';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';

const PAGE = '/sandbox/issuer';

/** What the issuer of a card asks of the customer before it agrees. */
export interface IssuerCheck {
  /** In HTML. */
  question: string;
  isOpen: () => boolean;
  /** Gives what the last page says. */
  approve: () => string;
  refuse: () => string;
}

interface OpenCheck extends IssuerCheck {
  /** Proves to us, whoever hands it over, that the check was done. */
  paRes: string;
}

const checksState = worldState(() => new Map<string, OpenCheck>());

/** Gives the address of the issuer's page, and what that page ends with. */
export function askIssuer({ world, request }: CustomerCall, check: IssuerCheck) {
  const id = newSecret();
  const paRes = newSecret();
  checksState(world).set(id, { ...check, paRes });
  return { url: `${request.protocol}://${request.host}${PAGE}/${id}`, paRes };
}

const page = (content: string) => `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Meadow Savings</title>
<style>
  body { margin: 0 auto; max-width: 420px; padding: 32px 24px; font: 16px/1.5 system-ui, sans-serif; color: #17251d; background: #fff }
  header { margin-bottom: 32px; font-weight: 700; color: #1c6b45 }
  h1 { font-size: 24px; line-height: 1.2 }
  button { display: block; width: 100%; margin-top: 12px; padding: 14px; border: 1px solid #1c6b45; border-radius: 8px; font: inherit; font-weight: 600; color: #1c6b45; background: #fff; cursor: pointer }
  #approve { margin-top: 32px; color: #fff; background: #1c6b45 }
</style>
<header>Meadow Savings · 3-D Secure</header>
${content}
</html>`;

/** In a web view the page is its own parent. */
const saying = (message: object) =>
  `<script>parent.postMessage('${JSON.stringify(message)}', '*')</script>`;

const lastPage = (title: string, paRes = '') => page(`<h1>${title}</h1>${saying({ paRes })}`);

const button = (answer: string, text: string) =>
  `<button id="${answer}" onclick="location.replace('?answer=${answer}')">${text}</button>`;

export function addIssuerPage(server: FastifyInstance, world: World): void {
  server.get<{ Params: { id: string }; Querystring: { answer?: string } }>(
    `${PAGE}/:id`,
    async ({ params, query: { answer } }, reply) => {
      reply.type('text/html').header('cache-control', 'no-store');
      const check = checksState(world).get(params.id);
      if (!check?.isOpen()) return lastPage('This check has ended');
      if (answer === 'approve') return lastPage(check.approve(), check.paRes);
      if (answer === 'refuse') return lastPage(check.refuse(), check.paRes);
      const buttons = [button('approve', 'Approve'), button('refuse', 'Refuse')].join('');
      // Real pages tell their window a lot that answers nothing.
      return page(`${check.question}${buttons}${saying({ type: 'ready' })}`);
    },
  );
}
