/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import * as handlers from '@frontend/zweb-internal-handlers';

// Each file of operations adds its rows as it loads, and an index loads only the names that are used.
const { operationTable } = { ...handlers };

/** They ask, prove who the customer is, or prepare an action: a lost answer leaves nothing behind. */
const CHANGES_NOTHING = [
  /^POST \/(markets\/assets\/search|oauth\/authorize\/check|recovery\/secret-key)$/,
  /^POST \/(devices\/trust|devices\/approval\/status|organization\/approval-policies)$/,
  /^POST \/session(\/activity|\/idp|\/passkey)?$/,
  /^POST \/account\/(step-up\/\{scope\}|settings\/mfa\/\{id\})$/,
  /^POST \/instant\/(quote|quote\/bulk|dust\/quote|bundles\/\{symbol\}\/quote)$/,
  /^POST \/instant\/.*(limits|limits\/v2|prospective)$/,
  /^DELETE \/instant\/quote\//,
  /^PUT \/v1\/consumer-dex\/quote\//,
  /^POST \/withdrawals\/addresses\/validate$/,
  /^POST \/deposits\/plaid\/(balances|link-token|payment-consents)$/,
  /^POST \/direct-funding\/(account\/initialize|session)$/,
  /^POST \/funding\/(account-names|v1\/claimed-addresses)$/,
  /^POST \/moneygram\//,
  /^POST \/earn\/hybrid\/wallets\/\{address\}\/export\/prepare$/,
  /^POST \/trade-chat\//,
  /^POST \/v0\/kyc\//,
];

/** Sent again they change nothing more, so a customer who is told of a failure has lost nothing by it. */
const MAY_FAIL = [
  /^POST \/(devices\/push-token(\/release)?|notifications\/\{threadId\}\/read)$/,
  /^POST \/deposits\/(request|methods\/activate|credit-card\/confirm)$/,
  /^POST \/(history-exports|oauth\/authorize|kyc\/flows\/\{id\}\/reset)$/,
  /^POST \/earn\/hybrid\/wallets\/\{address\}\/export$/,
];

/** No screen asks for them yet, or no demo customer can: `declarations.test.ts` tries the last. */
const NOT_SENT = [
  'POST /devices/approved',
  'POST /history-exports/otc-email',
  'POST /account/declaration',
];

/** All tests in which an answer is lost. */
function readTests(): string {
  const all = ['src', 'packages', 'testing', 'e2e'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((name) => `${folder}/${name}`),
  );
  return all
    .filter((path) => /\.(test|spec)\.tsx?$/.test(path))
    .map((path) => readFileSync(path, 'utf8'))
    .filter((text) => /loseAnswer|takesEffectOnce/.test(text))
    .join('');
}

test('each change is tried with lost answers', () => {
  const tests = readTests();
  const changes = [...operationTable.values()]
    .filter(({ row }) => row.method !== 'GET')
    .map(({ row: { method, route } }) => `${method} ${route}`)
    .filter((request) => ![...CHANGES_NOTHING, ...MAY_FAIL].some((each) => each.test(request)))
    .filter((request) => !NOT_SENT.includes(request));
  expect(changes.length).toBeGreaterThan(50);
  expect(changes.filter((request) => !tests.includes(`'${request}'`))).toEqual([]);
});
