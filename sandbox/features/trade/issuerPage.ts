/*
 * Plays the bank's page on which a customer confirms a card payment. `askIssuer` stores the quote
 * and its payment under a new secret and gives the quote a challenge that leads to the page; the
 * route finds both again by that secret. Approval checks the payment once more before the order is
 * placed, while refusal cancels the quote. The stored challenges belong to one world and are not
 * removed after an answer: the quote's own state tells whether the check is still open.
 */
import type { FastifyInstance } from 'fastify';
import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import { cardOf, type Payment } from './payment';
import { cancelQuote, checkFunds, expireIfDue, isLive, placeOrder, type Quote } from './quotes';

const PAGE = '/sandbox/issuer';
/** The price is held while the customer is with their bank. */
const CHALLENGE_MS = 5 * 60_000;

const challengesState = worldState(() => new Map<string, { quote: Quote; payment: Payment }>());

export const cardRefusal = (field: string) => ({ type: 'Card payment failed', field });

/** Holds the order back until the customer has answered on the issuer's page. */
export function askIssuer({ world, request }: CustomerCall, quote: Quote, payment: Payment): void {
  // The address carries nothing else by which the route could find the quote.
  const secret = newSecret();
  challengesState(world).set(secret, { quote, payment });
  const address = new URL(`${PAGE}/${secret}`, `${request.protocol}://${request.host}`);
  const html = `<!doctype html><script>location.replace(${JSON.stringify(address)})</script>`;
  // Replaces the 30 seconds that `openQuote` gave; otherwise the quote would usually expire before
  // the customer has answered.
  quote.expiresAt = world.now() + CHALLENGE_MS;
  // The quote stays live in this status, since `isLive` looks only for entries and for a
  // cancellation.
  quote.status = { status: 'AwaitingAuthentication', challenge: { html } };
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
const lastPage = (title: string) =>
  page(`<h1>${title}</h1><script>parent.postMessage('3ds-finished', '*')</script>`);

function question(quote: Quote, payment: Payment): string {
  const { asset, amount } = quote.terms?.spend ?? {};
  const button = (answer: string, text: string) =>
    `<button id="${answer}" onclick="location.replace('?answer=${answer}')">${text}</button>`;
  // The amount is padded to the asset's decimals: 12.5 with two decimals reads 12.50.
  return page(`<h1>Confirm your payment</h1>
<p>Vorlan asks for <strong>${amount?.toFixed(asset?.decimals)} ${asset?.asset}</strong> from your card ending in ${cardOf(quote.trader, payment)?.lastDigits}.</p>
${button('approve', 'Approve')}${button('refuse', 'Refuse')}`);
}

function approve(quote: Quote, payment: Payment): string {
  try {
    // The limit may have been used meanwhile, or the card removed.
    checkFunds(quote, payment);
  } catch (error) {
    // Only a refusal counts as a failed payment. Any other error is passed on and leaves the quote
    // as it was.
    if (!(error instanceof Refusal)) throw error;
    cancelQuote(quote, error.errors[0]);
    return lastPage('The payment failed');
  }
  placeOrder(quote);
  return lastPage('Payment approved');
}

export function addIssuerPage(server: FastifyInstance, world: World): void {
  server.get<{ Params: { secret: string }; Querystring: { answer?: string } }>(
    `${PAGE}/:secret`,
    async ({ params, query }, reply) => {
      // The same address shows the question first and the end of the check later, so a stored copy
      // would be out of date.
      reply.type('text/html').header('cache-control', 'no-store');
      // An unknown secret leaves both undefined and ends in the same page as a check that is over.
      const { quote, payment } = challengesState(world).get(params.secret) ?? {};
      // Expiry comes first, so that a quote past its time is cancelled before `isLive` looks. Once
      // approved, the quote has entries and is no longer live, so loading the address again can't
      // place the order twice.
      if (!quote || !payment || !isLive(expireIfDue(quote)))
        return lastPage('This check has ended');
      if (query.answer === 'approve') return approve(quote, payment);
      // No answer, or one that isn't known, asks again and changes nothing.
      if (query.answer !== 'refuse') return question(quote, payment);
      cancelQuote(quote, cardRefusal('Authentication failed'));
      return lastPage('Payment refused');
    },
  );
}
