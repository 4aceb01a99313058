/** @jest-environment node */
import {
  clearOrvaxAssetSelectionHandler,
  consumeOrvaxAssetSelectionHandler,
  registerOrvaxAssetSelectionHandler,
} from './selectionHandlers';

// The ids come from a counter in the module that is not reset between tests. Another registration
// before this test would shift the numbers expected here. Two distinct mocks show that each id
// gives back its own function.
test('each request has its own handler, which is given once', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  expect(registerOrvaxAssetSelectionHandler(first)).toBe('orvax-asset-selection-1');
  expect(consumeOrvaxAssetSelectionHandler('orvax-asset-selection-1')).toBe(first);
  expect(consumeOrvaxAssetSelectionHandler('orvax-asset-selection-1')).toBeUndefined();
  expect(registerOrvaxAssetSelectionHandler(second)).toBe('orvax-asset-selection-2');
  clearOrvaxAssetSelectionHandler('orvax-asset-selection-2');
  expect(consumeOrvaxAssetSelectionHandler('orvax-asset-selection-2')).toBeUndefined();
});
