/*
 * Checks the target editor in its conversion form, from the opening target to the arguments its
 * callback receives. DOT at 8 USD and SOL at 160 make one DOT worth 0.05 SOL, and one SOL worth 20
 * DOT.
 */
import { clearMockedFlags, setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { setLastPrices } from '../../../testing/setLastPrices';

runSandbox();

async function openConversion(initialValue: string) {
  const onTargetPriceSelected = jest.fn();
  await renderRoute('PriceTargetView', {
    customer: 'demo@vorlan.test',
    params: {
      variant: 'convert',
      baseAsset: { asset: 'DOT', asset_class: 'currency' },
      quoteAsset: { asset: 'SOL', asset_class: 'currency' },
      initialValue,
      initialReversed: false,
      requirePriceChange: true,
      analyticsProps: {},
      onTargetPriceSelected,
    },
  });
  await screen.findByTestId('TargetLine');
  return onTargetPriceSelected;
}

/**
 * The button is disabled while the history loads and a click then does nothing, so each retry
 * clicks again until the check passes.
 */
const confirmUntil = (check: () => void) =>
  waitFor(() => {
    fireEvent.click(screen.getByText('Set target price'));
    check();
  });

beforeEach(() => setLastPrices({ 'DOT/USD': 8, 'SOL/USD': 160 }));
afterEach(() => clearMockedFlags());

test('a pair without a market of its own can be priced the other way round', async () => {
  const selected = await openConversion('0.5');
  fireEvent.click(screen.getByLabelText('Show the price in DOT'));
  await screen.findByText(/^High .*DOT/);
  for (const key of '42') fireEvent.keyDown(document.body, { key });
  await confirmUntil(() => expect(selected).toHaveBeenCalled());
  // The price and the current amount are both in DOT per SOL by now; the latter comes from a
  // division, hence closeTo.
  const [price, reversed, current] = selected.mock.calls[0];
  expect([Number(price), reversed, current.amount]).toEqual([42, true, expect.closeTo(20)]);
});

test('a look at the price the other way round leaves the target', async () => {
  // Each direction keeps its own target, so the 7 has to survive the trip there and back.
  const selected = await openConversion('');
  fireEvent.keyDown(document.body, { key: '7' });
  fireEvent.click(screen.getByLabelText('Show the price in DOT'));
  await screen.findByText(/^High .*DOT/);
  fireEvent.click(screen.getByLabelText('Show the price in SOL'));
  await confirmUntil(() => expect(selected).toHaveBeenCalled());
  expect(Number(selected.mock.calls[0][0])).toBe(7);
});

test('the simple editor keeps an earlier target, even one beyond the line’s reach', async () => {
  setMockedFlags({ simplePriceTargetExperiment: 'A' });
  // Far above the live 0.05, and expected back as the same string, neither clamped nor rounded.
  const selected = await openConversion('12.345');
  expect(screen.queryByLabelText('Raise the target')).toBeNull();
  await confirmUntil(() =>
    expect(selected).toHaveBeenCalledWith('12.345', false, expect.anything()),
  );
});
