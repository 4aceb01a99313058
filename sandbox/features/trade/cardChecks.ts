import type { CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { askIssuer } from '../creditCards/issuerPage';
import { cardOf, type Payment } from './payment';
import { cancelQuote, checkFunds, expireIfDue, isLive, placeOrder, type Quote } from './quotes';

/** The price is held while the customer is with their bank. */
const CHECK_MS = 5 * 60_000;

export const cardRefusal = (field: string) => ({ type: 'Card payment failed', field });

function approve(quote: Quote, payment: Payment): string {
  try {
    // The limit may have been used meanwhile, or the card removed.
    checkFunds(quote, payment);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    cancelQuote(quote, error.errors[0]);
    return 'The payment failed';
  }
  placeOrder(quote);
  return 'Payment approved';
}

/** Holds the order back until the customer has answered on the issuer's page. */
export function checkWithIssuer(call: CustomerCall, quote: Quote, payment: Payment): void {
  const { asset, amount } = quote.drafts[0]?.spend ?? {};
  const { url } = askIssuer(call, {
    question: `<h1>Confirm your payment</h1>
<p>Vorlan asks for <strong>${amount?.toFixed(asset?.decimals)} ${asset?.asset}</strong> from your card ending in ${cardOf(quote.trader, payment)?.lastDigits}.</p>`,
    isOpen: () => isLive(expireIfDue(quote)),
    approve: () => approve(quote, payment),
    refuse() {
      cancelQuote(quote, cardRefusal('Authentication failed'));
      return 'Payment refused';
    },
  });
  const html = `<!doctype html><script>location.replace(${JSON.stringify(url)})</script>`;
  quote.expiresAt = call.world.now() + CHECK_MS;
  quote.status = { status: 'AwaitingAuthentication', challenge: { html } };
}
