import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { createInteracRequest } from '@frontend/zweb-internal-handlers';
import type { FastifyInstance } from 'fastify';
import { answer } from '../../core/answer';
import { later } from '../../core/clock';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { endEntry } from '../portfolio/ledger';
import { requireMethod } from './catalogue';
import { bookDeposit, findEarlierDeposit, requireDepositAmount } from './depositOrders';

const PAGE = '/sandbox/interac';
const EXPIRES_AFTER_MS = 30 * 60_000;

/** Those that are still open, by the secret in their address. */
const requestsState = worldState(
  () => new Map<string, { customer: Customer; id: string; amount: string }>(),
);

function settle(world: World, token: string, status: 'successful' | 'failed'): boolean {
  const request = requestsState(world).get(token);
  if (request) endEntry(world, request.customer, request.id, { status });
  return requestsState(world).delete(token);
}

export const interacAnswers = [
  answer(createInteracRequest, (call) => {
    const { world, customer, body, request } = call;
    const earlier = findEarlierDeposit(call, body.request_id);
    if (earlier) return earlier;
    const method = requireMethod(call, 'deposit', {
      asset: body.asset,
      method: METHOD_NAMES.INTERAC_E_TRANSFER,
    });
    const amount = requireDepositAmount(call, method, body.amount);
    const token = newSecret(12);
    const paymentUrl = `${request.protocol}://${request.host}${PAGE}/${token}`;
    const deposit = bookDeposit(call, method, amount, {
      status: 'in_progress',
      requestId: body.request_id,
      paymentUrl,
    });
    requestsState(world).set(token, { customer, id: deposit.id, amount: amount.toFixed(2) });
    later(world, EXPIRES_AFTER_MS, () => settle(world, token, 'failed'));
    return deposit;
  }),
];

const CLOSED = 'This request has been answered, or has expired.';

const askPage = (token: string, amount: string) => `<!doctype html>
<meta name="viewport" content="width=device-width"><title>Interac</title>
<body style="font: 18px system-ui; margin: 2em">
<h1>Vorlan requests ${amount} CAD</h1>
<p>This stands in for your bank.</p>
<p><a href="${PAGE}/${token}/approve">Approve</a></p>
<p><a href="${PAGE}/${token}/decline">Decline</a></p>`;

/** Stands in for the customer's own bank. */
export function addInteracPage(server: FastifyInstance, world: World): void {
  server.get<{ Params: { token: string } }>(`${PAGE}/:token`, async ({ params }, reply) => {
    const request = requestsState(world).get(params.token);
    if (!request) return reply.status(410).send(CLOSED);
    return reply.type('text/html').send(askPage(params.token, request.amount));
  });
  for (const [choice, status] of [
    ['approve', 'successful'],
    ['decline', 'failed'],
  ] as const) {
    server.get<{ Params: { token: string } }>(
      `${PAGE}/:token/${choice}`,
      async ({ params }, reply) =>
        settle(world, params.token, status)
          ? 'Done. Go back to the app.'
          : reply.status(410).send(CLOSED),
    );
  }
}
