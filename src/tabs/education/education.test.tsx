/*
 * Tests the margin actions directly, with spies on Linking, and the two education routes by
 * rendering them in the app. The amounts are checked by switching the quote currency in the store
 * while the page stays open.
 */
import { setQuote } from '@frontend/app-core';
import { getLocalEvents } from '@frontend/monorepo-tracking-legacy';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { handleDownload, handleLearnMore } from './marginActions';

// The rest of the module stays real; just the in-app browser is made to fail.
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  // This failure sends openPage to its fallback, so the address of a page can be read from the
  // openURL spy.
  openBrowserAsync: () => Promise.reject(new Error('No browser')),
}));

runSandbox();

const trackedElements = () =>
  getLocalEvents().map(({ properties }) => (properties as { elementId?: string }).elementId);

test('margin trading leads to the Pro app, and only what has opened is tracked', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const close = jest.fn();
  await handleDownload(true, close);
  expect(openURL).toHaveBeenLastCalledWith('vorlanpro://goToMarkets');
  await handleDownload(false, close);
  expect(openURL.mock.lastCall?.[0]).toMatch(/com\.vorlan\.pro$/);
  expect(close).toHaveBeenCalledTimes(2);
  // Refuses one opening. The count of closes has to stay at two, and no second 'Open' event may
  // show up in the list below.
  openURL.mockRejectedValueOnce(new Error('Refused'));
  await expect(handleDownload(true, close)).rejects.toThrow();
  expect(close).toHaveBeenCalledTimes(2);

  await handleLearnMore();
  expect(openURL.mock.lastCall?.[0]).toMatch(/\/features\/margin-trading$/);
  expect(trackedElements()).toEqual(['Open Vorlan Pro', 'Download Vorlan Pro', 'Learn more']);
});

test('who may trade on margin is told in the app', async () => {
  await renderRoute('MarginInfoSheet');
  fireEvent.click(await screen.findByText('Who may trade on margin'));
  // The article opens as a route of the app itself, so the current route is checked and not an
  // address.
  await waitFor(() => expect(getCurrentRoute()).toBe('InAppSupportCenterArticleModal'));
});

test('the pages speak of an amount in the customer’s currency', async () => {
  const { store } = await renderRoute('LearnTheBasics');
  await screen.findByText(/\$10 is enough to begin/);
  act(() => void store.dispatch(setQuote('EUR')));
  await screen.findByText(/€10 is enough to begin/);
  act(() => void store.dispatch(setQuote('JPY')));
  // The minimum is not one number with a changing sign: it is 10 in dollars and euros but 2,000 in
  // yen.
  await screen.findByText(/¥2,000 is enough to begin/);
  // textContent joins the nodes without line breaks, so the title and its three points read as one
  // string. The two parent steps depend on how deep the title is nested.
  expect(screen.getByText('Good to know').parentElement?.parentElement?.textContent).toBe(
    'Good to know•  Crypto trades day and night.•  No deposit guarantee covers it.•  Large coins tend to move less than small ones.',
  );
});
