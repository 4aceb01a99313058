import type { FastifyInstance } from 'fastify';
import { shareOf } from '../../content/shareOf';

/** Drawn from the bank's id, "ins_meadow": browsers and phones tell by the type what it is. */
function drawLogo(id: string): string {
  const [initial = ''] = id.replace(/^ins_/, '').toUpperCase();
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64">
  <rect fill="hsl(${shareOf(id) % 360} 55% 38%)" height="64" width="64"/>
  <text fill="#fff" font-family="sans-serif" font-size="32" font-weight="600" text-anchor="middle" x="32" y="43">${initial}</text>
</svg>`;
}

export function addBankLogos(server: FastifyInstance): void {
  server.get<{ Params: { id: string } }>(
    '/marketing/web/institutions/:id(^\\w+).webp',
    async ({ params }, reply) => reply.type('image/svg+xml').send(drawLogo(params.id)),
  );
}
