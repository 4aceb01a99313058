/*
 * Checks the frame around the funding flow: how it opens and closes in the navigator, what it
 * tells its starter, and how it bears a screen that is missing or throws. `startDeposit` opens the
 * network choice for Bitcoin and returns the callback to watch. Some tests put another hook in
 * that screen's place in the map of screens, which must be resolved first so that the remaining
 * screens can be kept. The last tests look at the linked accounts, reached by a route of their
 * own.
 */
import { asyncScreenHookMap, useOneFundingInternal } from '@frontend/funding-sdk';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { getCurrentRoute, navigationRef } from '../../../base/navigation/navigationRef';
import { setBalancesVisible } from '../../../base/preferences/preferencesSlice';
import { store } from '../../../base/store/store';
import { getDepositEntrypoint } from '../modal/DeeplinkFundingView';

const sandbox = runSandbox();

// This undoes replaced properties as well as spies, so the map of screens is whole again for the
// next test.
afterEach(() => jest.restoreAllMocks());

const openRoutes = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);

async function startDeposit() {
  const onEnd = jest.fn();
  const entrypointDescriptor = { type: 'depositAsset', payload: { asset: 'BTC' } } as const;
  await renderRoute('OneFunding', { customer: 'demo', params: { entrypointDescriptor, onEnd } });
  return onEnd;
}

test('a link’s asset name wins over its record, and both over the wish for cash', () => {
  // All three hints are given at once, so the result shows their order: BTC is taken, not XBT and
  // not cash. With no link at all, no asset is preset.
  const link = { assetName: 'BTC', asset: { asset: 'XBT' }, isDefaultFiat: true };
  expect(getDepositEntrypoint(link)).toEqual({ type: 'depositAsset', payload: { asset: 'BTC' } });
  expect(getDepositEntrypoint()).toEqual({ type: 'deposit' });
});

test('the choice of an asset shows what is held of each, unless balances are hidden', async () => {
  const entrypointDescriptor = { type: 'withdraw' } as const;
  await renderRoute('OneFunding', { customer: 'demo', params: { entrypointDescriptor } });
  const bitcoin = await screen.findByRole('button', { name: /^Bitcoin/ });
  // The worth in dollars comes first and the amount in BTC last, both in the button's own text.
  expect(bitcoin.textContent).toMatch(/\$[\d,.]+.*\d BTC$/);
  act(() => void store.dispatch(setBalancesVisible(false)));
  // The same button is watched throughout, so it has to change in place. Not one digit may be left
  // in it.
  await waitFor(() => expect(bitcoin.textContent).not.toMatch(/\d/));
  // The store is a module shared by the tests, so the setting is put back for those that follow.
  act(() => void store.dispatch(setBalancesVisible(true)));
});

test('closing takes the flow’s route away, and tells its starter once', async () => {
  const onEnd = await startDeposit();
  await screen.findByText('Choose a network');
  // Without this, a callback that ran on opening would pass the count below.
  expect(onEnd).not.toHaveBeenCalled();
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  await waitFor(() => expect(onEnd).toHaveBeenCalledTimes(1));
  expect(openRoutes()).toEqual(['HomeTabs']);
});

/**
 * Serves as the hook of the network screen. It offers nothing but help, which opens a sheet above
 * that screen from the flow's inside.
 */
function useExplainingScreen() {
  const { inlineSecondaryScreen } = useOneFundingInternal();
  return { onHelp: () => inlineSecondaryScreen.open({ title: 'What a network is' }) };
}

test('a sheet that is swiped away leaves the screen below it working', async () => {
  const map = await asyncScreenHookMap.resolve();
  jest.replaceProperty(asyncScreenHookMap, 'resolvedMap', {
    ...map,
    CryptoNetworkSelection: useExplainingScreen,
  });
  await startDeposit();
  // One round would only show that the sheet can go. The second shows that the flow noticed, and
  // can open it again.
  for (let round = 0; round < 2; round += 1) {
    fireEvent.click(await screen.findByRole('button', { name: /help|support/i }));
    await screen.findByRole('dialog', { name: 'What a network is' });
    // Going back takes the sheet away from the navigator's side, as a swipe does, without a press
    // on anything in the flow.
    act(() => navigationRef.current?.goBack());
    await waitFor(() => expect(screen.queryByRole('dialog')).toBeNull());
  }
  expect(getCurrentRoute()).toBe('OneFundingMain');
});

test('the message about a screen that can’t be fetched stays until the screen comes', async () => {
  const map = await asyncScreenHookMap.resolve();
  const resolver = jest.fn().mockRejectedValue(new Error('The connection was cut'));
  // An entry of the map may be an object with a `resolver` instead of the hook itself; the hook is
  // then fetched when the screen is needed.
  const away = { ...map, CryptoNetworkSelection: { resolver } };
  jest.replaceProperty(asyncScreenHookMap, 'resolvedMap', away);
  await startDeposit();
  const message = await screen.findByTestId('FailureMessage');
  await waitFor(() => expect(resolver).toHaveBeenCalledTimes(3));
  // The element found first must still be in the document after three attempts. One that was
  // removed and drawn anew with the same words would fail here.
  expect(message.isConnected).toBe(true);
  // The next attempt succeeds. No button is pressed, so the app must go on trying by itself.
  resolver.mockResolvedValue(useExplainingScreen);
  await waitFor(() => expect(message.isConnected).toBe(false));
});

test('a screen that throws ends the flow', async () => {
  const map = await asyncScreenHookMap.resolve();
  // React reports an error thrown while rendering to the console; here it is expected and would
  // only clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.replaceProperty(asyncScreenHookMap, 'resolvedMap', {
    ...map,
    CryptoNetworkSelection: () => {
      throw new Error('No networks');
    },
  });
  const onEnd = await startDeposit();
  await waitFor(() => expect(onEnd).toHaveBeenCalled());
  expect(openRoutes()).toEqual(['HomeTabs']);
});

test('the linked accounts can be asked for again after a failure', async () => {
  await sandbox.fault({ route: 'GET /deposits/methods', status: 500 });
  const params = { screen: 'FiatFundingLinkedAccountsList' } as const;
  await renderRoute('FundingModal', { customer: 'demo', params });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await sandbox.endFaults();
  fireEvent.click(retry);
  // The message disappears only once the list has been asked for again, as the fault has ended by
  // then.
  await waitFor(() => expect(screen.queryByText(/couldn’t load/)).toBeNull());
});

test.each([
  ['Meadow Savings', 'Review'],
  ['Harbor Credit Union', 'Reconnect'],
])('a deposit that starts at %s draws on it: %s', async (bank, next) => {
  const params = { screen: 'FiatFundingLinkedAccountsList' } as const;
  await renderRoute('FundingModal', { customer: 'demo', params });
  const account = await screen.findByRole('button', { name: new RegExp(`^${bank}`) });
  // The list itself already marks the account that has to be connected again, before it is chosen.
  expect(account.textContent?.includes('Reconnect')).toBe(next === 'Reconnect');
  fireEvent.click(account);
  await screen.findByRole('button', { name: next });
  // The next screen still names the bank, which shows that the choice was carried over and not
  // replaced by another account.
  screen.getByRole('button', { name: new RegExp(`^${bank}`) });
});
