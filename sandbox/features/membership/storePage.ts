/*
 * Serves one page on which a customer buys, cancels or keeps the membership. Its forms come back
 * to the same address with the choice in the query: a known product leads to the purchase,
 * anything else to the existing subscription. A visit without an answer shows a form, and one with
 * an answer makes the change and ends with handOver.
 */
import type { FastifyInstance } from 'fastify';
import { handOver, standInPage } from '../../core/standInPage';
import type { World } from '../../core/world';
import { customersState, userHashOf } from '../../seeds/customers';
import {
  endOf,
  isMember,
  join,
  localSum,
  membershipOf,
  PLANS,
  type Plan,
  setRenewal,
} from './memberships';

/**
 * Own keys only, so that an inherited name such as "toString" is no plan.
 */
const isPlan = (product: unknown): product is Plan => Object.hasOwn(PLANS, String(product));

const formatDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** Its values are ours: nothing that the address brings gets into the page unchecked. */
const form = (values: Record<string, string>, answer: string, text: string) => {
  const fields = Object.entries(values).map(
    ([name, value]) => `<input type="hidden" name="${name}" value="${value}">`,
  );
  // Without an action or a method the form loads the same address again with its fields as the
  // whole query, so account and store must travel along as hidden fields.
  return `<form>${fields.join('')}<button name="answer" value="${answer}">${text}</button></form>`;
};

const CLOSE = '<p><small>This page stands in for the store’s own. Close it to go back.</small></p>';

/** Stands in for the store of the phone, which knows a customer by the hash that the app gives it. */
export function addStorePage(server: FastifyInstance, world: World): void {
  server.get<{
    Querystring: { account?: string; product?: string; store?: string; answer?: string };
  }>('/sandbox/store', async ({ query: { account, product, store: name, answer } }, reply) => {
    reply.type('text/html').header('cache-control', 'no-store');
    const customer = customersState(world).find((one) => userHashOf(one) === account);
    if (!customer) return reply.status(400).send('An account is needed.');
    const member = { world, customer };
    const store = name === 'app_store' ? name : 'google_play';
    const values = { account: userHashOf(customer), store };

    if (isPlan(product)) {
      if (answer !== 'buy') {
        const { price, days } = PLANS[product];
        // An earlier membership, even one that is over, rules out the free month, just as join
        // decides it.
        const trial = membershipOf(member) ? '' : 'The first month is free. ';
        const terms = `<p>${trial}${localSum(member, price).toFixed()} ${customer.currency} every ${days} days, until you cancel.</p>`;
        return standInPage(
          'Vorlan+',
          terms + form({ ...values, product }, 'buy', 'Subscribe') + CLOSE,
        );
      }
      join(member, product, store);
      return standInPage('Thank you', handOver('bought'));
    }

    // The change comes before the membership is read, so that the page shows its result. A
    // cancelled one runs to the end of its period and still passes the check below.
    if (answer === 'cancel') setRenewal(member, false);
    if (answer === 'renew') setRenewal(member, true);
    const membership = membershipOf(member);
    if (!membership || !isMember(member)) {
      return standInPage('Subscriptions', `<p>You have none.</p>${CLOSE}`);
    }
    if (answer) return standInPage('Done', handOver('changed'));
    const end = endOf(membership);
    return standInPage(
      'Subscriptions',
      (end
        ? `<p>Vorlan+ ends on ${formatDay(end)}.</p>${form(values, 'renew', 'Keep subscription')}`
        : `<p>Vorlan+ renews by itself.</p>${form(values, 'cancel', 'Cancel subscription')}`) +
        CLOSE,
    );
  });
}
