/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { operationTable } from '@frontend/zweb-internal-handlers';

/** They change settings, sign in, prepare an action, or ask. */
const MOVES_NOTHING = [
  /^\w+ \/(account|session|sessions|recovery|devices|oauth|preferences|communications)(\/|$)/,
  /^\w+ \/(documents|kyc|v0\/kyc|travel-rule|organization)(\/|$)/,
  /^\w+ \/(markets|notifications|history-exports|trade-chat|bundles|moneygram)(\/|$)/,
  /^POST \/instant\/(quote|quote\/bulk|dust\/quote|bundles\/\{symbol\}\/quote)$/,
  /^POST \/instant\/.*(limits|limits\/v2|prospective)$/,
  /^DELETE \/instant\/quote\//,
  /^PUT \/v1\/consumer-dex\/quote\//,
  /^\w+ \/withdrawals\/addresses/,
  /^\w+ \/deposits\/(addresses|credit-card|methods|request)/,
  /^POST \/deposits\/plaid\/(balances|exchange|link-token|remove-account|payment-consents)$/,
  /^POST \/direct-funding\/(account|session|deposit\/details)/,
  /^POST \/funding\//,
  /^POST \/earn\/hybrid\/wallets\//,
];

/** Tried with its double tap and its lost answer where the page of its provider is real. */
const TRIED_IN_BROWSER = readFileSync('e2e/fundingMethods.spec.ts', 'utf8');

test('each request that may move money is tried under every fault', () => {
  const tables = readdirSync(__dirname)
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => readFileSync(`${__dirname}/${name}`, 'utf8'))
    .join('');
  const untried = [...operationTable.values()]
    .map(({ row: { method, route } }) => `${method} ${route}`)
    .filter((request) => !request.startsWith('GET '))
    .filter((request) => !MOVES_NOTHING.some((pattern) => pattern.test(request)))
    .filter((request) => !`${tables}${TRIED_IN_BROWSER}`.includes(`'${request}'`));
  expect(untried).toEqual([]);
});
