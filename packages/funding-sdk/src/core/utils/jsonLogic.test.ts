/*
 * Runs small rules against one set of facts and checks the final yes or no, from branches and
 * fallbacks to lists and an unknown operator.
 */
import { matchesJsonLogic } from './jsonLogic';

jest.mock('@frontend/logger', () => ({ getLogger: () => ({ warn: jest.fn() }) }));

const facts = { asset: 'USDC', method: 'USDC.e - Polygon', country: undefined };
const [asset, method] = [{ var: 'asset' }, { var: 'method' }];

// The last row matters most: an unknown operator inside a negation must fail the whole rule, not
// count as false and be turned into true.
test.each<[object, boolean]>([
  [{ if: [{ '==': [asset, 'BTC'] }, false, { in: ['Polygon', method] }, true, false] }, true],
  [{ if: [{ var: 'country' }, true] }, false],
  [{ '==': [{ or: [{ var: 'country' }, 'US'] }, 'US'] }, true],
  [{ '==': [{ substr: [method, 0, 6] }, { cat: [asset, '.e'] }] }, true],
  [{ in: [asset, { merge: [['BTC'], 'USDC'] }] }, true],
  [{ missing: ['asset', 'country'] }, true],
  [{ missing: 'asset' }, false],
  [{ some: [['ETH', 'BTC'], { '==': [{ var: '' }, 'BTC'] }] }, true],
  [{ all: [[], true] }, false],
  [{ '!': { unheardOf: [] } }, false],
])('%j is met: %s', (rule, isMet) => {
  expect(matchesJsonLogic(rule, facts)).toBe(isMet);
});
