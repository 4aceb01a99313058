/*
 * Drives the order entry screen through the real Trade route against the sandbox: typing amounts,
 * changing number format and currency, market notices, and a panel opened from the route. Helpers
 * open the screen, type on the keyboard and go on to the review, and the tests then check the text
 * shown or the current route.
 */
import { setNumberFormatSetting, setQuote } from '@frontend/app-core';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { navigationRef } from '../../navigation';
import type { TradeRouteParams } from '../router/params';

const sandbox = runSandbox();

/**
 * Flags are set before rendering, so the first render already sees them. It waits for the amount,
 * so that callers can type at once.
 */
async function open(
  contextualAsset: string,
  params?: Partial<TradeRouteParams>,
  customer = 'demo',
) {
  setMockedFlags({ tokenizedAssetsEnabled: true, enablePDTRestrictions: true });
  const view = await renderRoute('Trade', {
    customer,
    params: { tradeType: 'buy', contextualAsset, ...params },
  });
  await screen.findByTestId('TradeAmount');
  return view;
}

const shown = () => screen.getByTestId('TradeAmount').textContent;
const reviewButton = () => screen.getByRole('button', { name: 'Review order' });
/**
 * Sends one key event per character to the document body, so no field needs the focus.
 */
function type(keys: string) {
  for (const key of keys) fireEvent.keyDown(document.body, { key });
}

async function review() {
  // The button may be disabled at first, and a click then would lead nowhere.
  await waitFor(() => expect(reviewButton().getAttribute('aria-disabled')).not.toBe('true'));
  fireEvent.click(reviewButton());
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).not.toBe('Define'));
  return navigationRef.current?.getCurrentRoute();
}

test('ten decimals are typed behind a comma, and reach the review with a point', async () => {
  const { store } = await open('DOT', { amount: '1', amountAsset: 'receive' });
  act(() => void store.dispatch(setNumberFormatSetting('de-DE')));
  // The typing goes on behind the given 1, making 12,012345678999. Ten decimals are kept and the
  // last two digits are dropped.
  type('2,012345678999');
  expect(shown()).toBe('12,0123456789DOT');
  // The comma belongs to the display; the route parameter keeps a point whatever the number
  // format.
  expect((await review())?.params).toMatchObject({
    amount: '12.0123456789',
    inputAsset: { asset: 'DOT' },
  });
});

test('yen are grouped and have no decimals', async () => {
  const { store } = await open('BTC', { tradeType: 'sell' });
  type('2500.75');
  act(() => void store.dispatch(setQuote('JPY')));
  // The 0.75 is cut off, not rounded, as rounding would show 2,501. The key for the decimal point
  // goes as well.
  await waitFor(() => expect(shown()).toBe('¥2,500'));
  expect(screen.queryByRole('button', { name: '.' })).toBeNull();
  act(() => void store.dispatch(setQuote('USD')));
});

// The last column says whether an order is taken in spite of the notice. On a holiday the
// tokenized asset still reaches the review, while the two equities leave the button disabled.
test.each([
  ['ALDV', 'equity', 'halted', 'Trading is halted', false],
  ['BRKF', 'equity', 'open', 'This stock can only be sold', false],
  ['QTRAx', 'tokenized_asset', 'holiday', 'Closed for a holiday', true],
] as const)(
  'buying %s (%s) while %s says "%s"',
  async (asset, assetClass, state, notice, isTaken) => {
    // A halt concerns one stock, the other states the market as a whole, hence two sandbox
    // controls.
    if (state === 'halted') await sandbox.control('haltStock', { asset });
    else await sandbox.control('stockMarket', { state });
    await open(asset, { assetClass, amount: '100' });
    await waitFor(() => expect(screen.getByTestId('MarketNotice').textContent).toContain(notice));
    if (isTaken) expect((await review())?.name).toBe('Review');
    else expect(reviewButton().getAttribute('aria-disabled')).toBe('true');
  },
);

test('the route opens the choice of payment once', async () => {
  await open('BTC', { openOnMountPanelType: 'paymentMethodPanel' });
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()?.name).toBe('PaymentMethodPanel'),
  );
  // Going back must not open the panel again, so the parameter that asked for it has to be cleared
  // by then.
  act(() => navigationRef.current?.goBack());
  expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
    name: 'Define',
    params: { openOnMountPanelType: undefined },
  });
});
