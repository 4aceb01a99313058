/*
 * Serves the page on which a customer approves or refuses a release of dollars from a custody
 * account. The same address handles both stages: without an answer it shows the form, and the
 * form's buttons send the answer and amount back to it as query parameters. An approval is booked
 * as an arriving transfer before the page reports success.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import type { FastifyInstance } from 'fastify';
import { Refusal } from '../../core/refusal';
import { handOver, standInPage } from '../../core/standInPage';
import type { World } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { receiveTransfer } from './arrivals';
import { requireMethod } from './catalogue';
import { ETANA_PAGE } from './catalogue/etana';

const form = (reference: string, problem = '') => `<p>Release funds from your custody account to
Vorlan, with the reference ${reference}.</p>${problem && `<p role="alert">${problem}</p>`}
<form><label>Amount in US dollars<input name="amount" inputmode="decimal" value="500"></label>
<button name="answer" value="approve">Approve</button><button name="answer" value="refuse">Refuse</button></form>
<p><small>This page stands in for Etana’s own. Close it to walk away.</small></p>`;

export function addEtanaPage(server: FastifyInstance, world: World): void {
  server.get<{ Params: { reference: string }; Querystring: { answer?: string; amount?: string } }>(
    `${ETANA_PAGE}/:reference`,
    async ({ params: { reference }, query: { answer, amount = '' } }, reply) => {
      // Answers arrive as GET requests, so a cached page could report a result without the handler
      // having run.
      reply.type('text/html').header('cache-control', 'no-store');
      const customer = customersState(world).find(
        ({ accountId }) => accountId.replaceAll(' ', '') === reference,
      );
      // An unknown reference ends like a refusal, before `customer` is used below.
      if (!customer || answer === 'refuse') return standInPage('Etana', handOver('refused'));
      if (answer !== 'approve') return standInPage('Etana', form(customer.accountId));
      try {
        const caller = { world, customer };
        const named = { asset: 'USD', method: METHOD_NAMES.ETANA_CUSTODY };
        receiveTransfer(caller, requireMethod(caller, 'deposit', named), amount);
        return standInPage('Etana', handOver('approved'));
      } catch (error) {
        // A refusal brings the form back with a message; other errors are rethrown so that real
        // failures are not shown as a bad amount.
        if (!(error instanceof Refusal)) throw error;
        return standInPage('Etana', form(customer.accountId, 'Enter an amount.'));
      }
    },
  );
}
