import { screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

jest.mock('../../money/earn/assetPage/EarnSection', () => ({ EarnSection: () => 'Earn.' }));
jest.mock('../../trading/futures/assetPage/FuturesInfo', () => ({ FuturesInfo: () => 'Futures.' }));
jest.mock('../../money/borrow/BorrowAgainstAsset', () => ({
  BorrowAgainstAsset() {
    throw new Error('Broken');
  },
}));

runSandbox();

const customer = 'demo@vorlan.test';

test('other features’ parts of a screen stand in their order, and one that throws fails alone', async () => {
  // React reports an error to the console even when a boundary catches it. The spy keeps that out
  // of the test's output and proves that the part did throw.
  const reported = jest.spyOn(console, 'error').mockImplementation(() => {});
  await renderRoute('Asset', { customer, params: { assetName: 'BTC', assetClass: 'currency' } });
  await screen.findByText('Futures.Earn.');
  await screen.findByRole('alert');
  expect(reported).toHaveBeenCalled();
});

test('a part is left out where it has nothing to say', async () => {
  await renderRoute('Asset', { customer, params: { assetName: 'EMLN', assetClass: 'equity' } });
  await screen.findByText('Stats');
  expect(screen.queryByText(/Futures\.|Earn\./)).toBeNull();
});
