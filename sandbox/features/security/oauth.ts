/*
 * Plays an OAuth provider for a fixed list of clients. A request is first checked, then connecting
 * stores a grant of scopes by account and client, and answering turns granted scopes into a
 * short-lived code inside a redirect address. Each of these steps runs the request through
 * readRequest anew instead of relying on an earlier check. The redirect leads back to a page of
 * this same server, which redeems the code.
 */
import {
  answerOAuthRequest,
  checkOAuthRequest,
  createOAuthConnection,
  listOAuthConnections,
  type OAuthRequest,
} from '@frontend/zweb-internal-handlers';
import type { FastifyInstance } from 'fastify';
import { answer, type CustomerCall } from '../../core/answer';
import { sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { requireTrustedDevice } from './deviceTrust';

interface Client {
  id: string;
  name: string;
  description: string;
  scopes: string[];
  /** A request of it that names no scope asks for them all. */
  asksForAll?: boolean;
}

const CLIENTS: Client[] = [
  {
    id: 'koinly',
    name: 'Koinly',
    description: 'Prepares your tax report from your history.',
    scopes: ['account.info:basic', 'account.ledger:query'],
    asksForAll: true,
  },
  {
    id: 'tallybook',
    name: 'Tallybook',
    description: 'Prepares your tax report from your balances and your history.',
    scopes: ['account.info:basic', 'account.funds:query', 'account.ledger:query'],
  },
  {
    id: 'gridpilot',
    name: 'GridPilot',
    description: 'Places and cancels orders for you, by the rules that you set.',
    scopes: ['account.funds:query', 'account.trades:query', 'account.trades:modify'],
  },
];

const CALLBACK_PAGE = '/sandbox/oauth';
const CODE_LIFETIME_MS = 60_000;

/** The granted scopes, by account and client. */
const grantsState = worldState(() => new Map<string, string[]>());
const codesState = worldState(() => new Map<string, { scopes: string[]; expiresAt: number }>());

const grantKey = ({ customer }: CustomerCall, clientId: string) =>
  `${customer.accountId}/${clientId}`;

/**
 * Built from the protocol and host of the current request, so that the redirect returns to
 * wherever the server was reached.
 */
const registeredAddress = ({ request }: CustomerCall, clientId: string) =>
  `${request.protocol}://${request.host}${CALLBACK_PAGE}/${clientId}`;

/**
 * Checks client, redirect address and scopes in this order, and throws at the first that fails. In
 * the result, granted holds those of the requested scopes that the account has given before, and
 * is empty without a grant.
 */
function readRequest(call: CustomerCall, request: OAuthRequest = {}) {
  const known = CLIENTS.find(({ id }) => id === request.client_id);
  if (!known) throw new Refusal('Unknown client');
  const { scopes: allowed, asksForAll, ...client } = known;
  const address = registeredAddress(call, client.id);
  // A missing address stands for the registered one, while one that is given must equal it to the
  // letter.
  if ((request.redirect_uri ?? address) !== address) throw new Refusal('Invalid redirect');
  // Names are parted by spaces and repeats are dropped, so 'a b a' gives a and b. For a client
  // without asksForAll, a missing scope becomes one empty name, which the check below refuses.
  const scopes =
    asksForAll && !request.scope ? allowed : [...new Set(String(request.scope ?? '').split(' '))];
  if (!scopes.every((scope) => allowed.includes(scope))) throw new Refusal('Invalid scope');
  const grant = grantsState(call.world).get(grantKey(call, client.id));
  return { client, scopes, address, granted: scopes.filter((scope) => grant?.includes(scope)) };
}

/**
 * The code carries just the scopes passed in, which the caller has cut down to those granted.
 * Approving before anything is granted therefore ends in a 403, not in a code without scopes.
 */
function issueCode(call: CustomerCall, scopes: string[]): string {
  requireTrustedDevice(call);
  if (scopes.length === 0) throw new Refusal('Permission denied', { status: 403 });
  const code = newSecret();
  codesState(call.world).set(code, { scopes, expiresAt: call.world.now() + CODE_LIFETIME_MS });
  return code;
}

export const oauthAnswers = [
  answer(checkOAuthRequest, (call) => {
    const { client, scopes, granted } = readRequest(call, call.body);
    // granted is filtered from scopes, so equal lengths mean that none is missing.
    return { client, scopes, is_authorized: granted.length === scopes.length };
  }),
  answer(createOAuthConnection, (call) => {
    const { world, customer, body } = call;
    const { client, scopes } = readRequest(call, { client_id: body?.client, scope: body?.scope });
    requireTrustedDevice(call);
    const key = grantKey(call, client.id);
    // The mail goes out on the first connection only, so this must be asked before the grant is
    // stored.
    if (!grantsState(world).has(key)) {
      sendMail(world, {
        to: customer.email,
        subject: `${client.name} is connected to your account`,
        text: `It was connected on ${body.device}.`,
      });
    }
    // Connecting again replaces the earlier scopes and does not add to them.
    grantsState(world).set(key, scopes);
    return {};
  }),
  answer(answerOAuthRequest, (call) => {
    const { address, granted } = readRequest(call, call.body);
    const { approved, state } = call.body;
    // Only the value true approves; the text 'true' counts as a refusal. When issueCode throws, no
    // redirect is given at all. The state goes back as it came, and is left out when empty.
    const query = new URLSearchParams({
      ...(approved === true ? { code: issueCode(call, granted) } : { error: 'access_denied' }),
      ...(state && { state }),
    });
    return { redirect_url: `${address}?${query}` };
  }),
  answer(listOAuthConnections, (call) =>
    CLIENTS.filter(({ id }) => grantsState(call.world).has(grantKey(call, id))).map(({ id }) => ({
      client: { id },
    })),
  ),
];

/** Stands in for the outside app, which redeems its code once. */
export function addOAuthClientPage(server: FastifyInstance, world: World): void {
  server.get<{ Querystring: { code?: string } }>(`${CALLBACK_PAGE}/:client`, async ({ query }) => {
    // A missing code becomes the text 'undefined', which matches no issued code.
    const code = String(query.code);
    const issued = codesState(world).get(code);
    // Deleted before its age is looked at, so a late code is used up as well and a second visit
    // finds nothing.
    codesState(world).delete(code);
    return issued && issued.expiresAt > world.now()
      ? `Connected, with these scopes: ${issued.scopes.join(' ')}`
      : 'No access was given.';
  });
}
