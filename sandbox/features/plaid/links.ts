import type { FastifyInstance } from 'fastify';
import type { CustomerCall } from '../../core/answer';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';

type Owner = Pick<CustomerCall, 'world' | 'customer'>;

interface Link {
  token: string;
  accountId: string;
  purpose: string;
  /** The public token and the session's id of each time that the customer got through. */
  proofs: Set<unknown>;
}

const linksState = worldState((): Link[] => []);

const linksOf = ({ world, customer }: Owner) =>
  linksState(world).filter(({ accountId }) => accountId === customer.accountId);

/** The same for as long as the purpose is, so that a record which holds it doesn't change. */
export function linkTokenFor(owner: Owner, purpose: string): string {
  const known = linksOf(owner).find((link) => link.purpose === purpose);
  if (known) return known.token;
  const token = `link-sandbox-${newSecret(12)}`;
  const { accountId } = owner.customer;
  linksState(owner.world).push({ token, accountId, purpose, proofs: new Set() });
  return token;
}

/** The purpose of the link that gave this customer a public token or a session's id, if one did. */
export const purposeProvenBy = (owner: Owner, proof: unknown): string | undefined =>
  linksOf(owner).find(({ proofs }) => proofs.has(proof))?.purpose;

/** Where the app's stand-in for Link reports. */
export function addLinkRoute(server: FastifyInstance, world: World): void {
  server.post<{ Params: { token: string } }>(
    '/sandbox/plaid/:token/passed',
    async ({ params }, reply) => {
      const link = linksState(world).find(({ token }) => token === params.token);
      if (!link) return reply.status(404).send();
      const publicToken = `public-sandbox-${newSecret(12)}`;
      const linkSessionId = `idv_${newSecret(12)}`;
      link.proofs.add(publicToken).add(linkSessionId);
      return { publicToken, metadata: { linkSessionId, accounts: [] } };
    },
  );
}
