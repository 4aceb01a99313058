/** @jest-environment node */
import { logMissingTranslation } from './missingTranslations';

// A logged missing translation would fail this test like any other.
const mockError = jest.fn();
jest.mock('@frontend/logger', () => ({
  getLogger: () => ({ error: (...entry: unknown[]) => mockError(...entry) }),
}));

test('a key without any text is logged, a plain sentence or a key with a given text is not', () => {
  for (const [key, fallback] of [
    ['TRADE.GONE', 'TRADE.GONE'],
    ['1,234.56', '1,234.56'],
    ['TRADE.ELSEWHERE', 'Given'],
  ] as const) {
    logMissingTranslation(['en'], 'translation', key, fallback, false, {});
  }
  expect(mockError.mock.calls).toEqual([
    ['Missing translation: TRADE.GONE', expect.objectContaining({ persist: true })],
  ]);
});
