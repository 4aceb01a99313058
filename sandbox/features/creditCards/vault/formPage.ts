/*
 * Serves the form in which a card is typed, and the endpoint that exchanges its details for a
 * token. The page route checks the access token, then fills in labels and theme. From there the
 * page's script takes over: it checks the fields at each input, sends a complete card to the token
 * route with the same access token, and reports to the surrounding window or app through post.
 * That host first hears iframe-loaded, then vault-token-fetching, and at last vault-token-ready or
 * vault-token-error.
 */
import type { FastifyInstance } from 'fastify';
import { asRecord } from '../../../core/input';
import type { World } from '../../../core/world';
import { ownerOfAccess, tokenizeCard } from './vault';

/**
 * Turns the signs that mean something in HTML into numeric references, such as & into &#38;.
 * Quotes are included because placeholders stand inside an attribute. A missing label becomes
 * empty text.
 */
const escapeHtml = (text: unknown) =>
  String(text ?? '').replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

function readLabels(text: string | undefined): Record<string, unknown> {
  try {
    // The app has encoded it once more than the query needs.
    return asRecord(JSON.parse(decodeURIComponent(text ?? '')));
  } catch {
    // Missing or malformed labels leave the form without its texts, but it still works.
    return {};
  }
}

/** To the window that the form stands in, or to the app that shows it in a web view. */
const POST = `function post(message) {
  const text = JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else parent.postMessage(text, document.referrer ? new URL(document.referrer).origin : '*');
}`;

/**
 * A focused label has a border 1px wider and a padding 1px smaller, 2 + 6 instead of 1 + 7, so the
 * fields don't move.
 */
const STYLE = `
  @font-face { font-family: Inter; src: url(/fonts/Inter_400Regular.latin.woff2) }
  body { margin: 0; font: 16px/24px Inter, system-ui, sans-serif; color: var(--text); background: var(--ground) }
  :root { --text: #14161f; --label: #5c6070; --focus: #4537e0; --error: #b82732; --field: #fff; --ground: #f7f7fa }
  .dark { --text: #f7f7fa; --label: #a6aaba; --focus: #a19aff; --error: #ff7f86; --field: #171922; --ground: #0c0d12 }
  form { display: flex; flex-wrap: wrap; gap: 8px }
  label { box-sizing: border-box; flex: 1 1 120px; min-width: 0; padding: 7px 15px; border: 1px solid #83889a29; border-radius: 16px; background: var(--field); font-size: 12px; line-height: 18px; color: var(--label) }
  label:first-child { flex-basis: 100% }
  label:focus-within { padding: 6px 14px; border: 2px solid var(--focus) }
  label.wrong { border-color: var(--error); color: var(--error) }
  input { display: block; width: 100%; padding: 0; border: 0; outline: 0; font: inherit; font-size: 16px; line-height: 24px; color: var(--text); background: none }
  input::placeholder { color: var(--label); opacity: .6 }`;

/** The card's number goes from here to the vault, and to the app only the token that stands for it. */
const SCRIPT = `
const [number, expiry, cvv] = document.querySelectorAll('input');
const digitsOf = (field) => field.value.replace(/\\D/g, '');
const isSound = (digits) => digits.length >= 15 &&
  [...digits].reverse().reduce((sum, digit, at) => sum + (at % 2 ? [0, 2, 4, 6, 8, 1, 3, 5, 7, 9][digit] : +digit), 0) % 10 === 0;
const isAhead = (digits) => digits.length === 4 && +digits.slice(0, 2) >= 1 && +digits.slice(0, 2) <= 12 &&
  new Date(2000 + +digits.slice(2), +digits.slice(0, 2)) > new Date();
let round = 0, isAnnounced = false;

function mark(field, isWrong) {
  field.parentNode.classList.toggle('wrong', isWrong);
  field.setAttribute('aria-invalid', isWrong);
}

async function tokenize(body, ownRound) {
  const response = await fetch('/vault/v1/tokens', {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: new URLSearchParams(location.search).get('auth') },
    body: JSON.stringify(body),
  });
  const answer = await response.json();
  if (ownRound !== round) return;
  post(answer.vaultToken ? { type: 'vault-token-ready', ...answer } : { type: 'vault-token-error', ...answer });
}

document.forms[0].addEventListener('input', () => {
  const [digits, date, code] = [number, expiry, cvv].map(digitsOf);
  number.value = digits.slice(0, 16).replace(/(.{4})(?=.)/g, '$1 ');
  expiry.value = date.length > 2 ? date.slice(0, 2) + ' / ' + date.slice(2, 4) : date;
  cvv.value = code.slice(0, 4);
  mark(number, digits.length >= 16 && !isSound(digits));
  mark(expiry, date.length >= 4 && !isAhead(date));
  const ownRound = ++round;
  const isComplete = isSound(digits) && isAhead(date) && code.length >= 3;
  if (isComplete || isAnnounced) post({ type: 'vault-token-fetching' });
  isAnnounced = isComplete;
  if (!isComplete) return;
  tokenize({ number: digits, month: +date.slice(0, 2), year: 2000 + +date.slice(2) }, ownRound)
    .catch(() => ownRound === round && post({ type: 'vault-token-error', errorMessage: 'not reached' }));
});
post({ type: 'iframe-loaded' });`;

/**
 * POST stands before the given script in the same element, since both the form and the page for a
 * failed access call post.
 */
const page = (className: string, body: string, script: string) => `<!doctype html>
<html lang="en" class="${className}"><meta charset="utf-8"><title>Card details</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${STYLE}</style>${body}<script>${POST}${script}</script></html>`;

function formPage(labels: Record<string, unknown>, theme: string | undefined) {
  // Looks up two labels by the field's name, for example cvvLabel and cvvPlaceholder.
  const field = (name: string, autocomplete: string) =>
    `<label>${escapeHtml(labels[`${name}Label`])}<input inputmode="numeric" autocomplete="${autocomplete}" placeholder="${escapeHtml(labels[`${name}Placeholder`])}"></label>`;
  // The script takes the inputs by position, as number, expiry and cvv, so this order has to match
  // it.
  const fields = [
    field('creditCardNumber', 'cc-number'),
    field('expirationDate', 'cc-exp'),
    field('cvv', 'cc-csc'),
  ];
  // SCRIPT counts a round at each input and drops the answer to an older one, so a slow response
  // can't announce a token for details that have since changed. An expiry of 0931 is compared as
  // the start of October 2031, because Date counts months from 0.
  return page(theme === 'dark' ? 'dark' : '', `<form>${fields.join('')}</form>`, SCRIPT);
}

/** Stands in for the card vault, which is another company's. */
export function addCardVault(server: FastifyInstance, world: World): void {
  server.get<{ Querystring: { auth?: string; theme?: string; translations?: string } }>(
    '/vault/v1/iframes',
    async ({ query: { auth, theme, translations } }, reply) => {
      reply.type('text/html').header('cache-control', 'no-store');
      // A failed access still gets a page, whose script tells the host what went wrong by the same
      // kind of message as the form uses.
      return ownerOfAccess(world, auth)
        ? formPage(readLabels(translations), theme)
        : page('', '', `post({ type: 'iframe-error', errorMessage: 'unauthorized' });`);
    },
  );
  // The form sends number, month and year. The security code stays in the page, which only checks
  // that it has at least three digits.
  server.post('/vault/v1/tokens', async ({ headers, body }, reply) => {
    // The header holds the bare access token, without a scheme before it, just as the script takes
    // it from the page's address.
    const owner = ownerOfAccess(world, headers.authorization);
    if (!owner) return reply.status(401).send({ errorMessage: 'unauthorized' });
    // Errors in the card itself are returned like a success, and the script tells them apart by
    // the missing vaultToken.
    return tokenizeCard(world, owner, asRecord(body));
  });
}
