import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { addLogSink, type LogEntry } from '@frontend/logger';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { openApp, openStore } from './apps';
import { followedLinks } from './followedLinks';
import { getDomain, isAllowedContentLink } from './linkRules';
import {
  directOpenInAppBrowser,
  handleExternalDeeplinkUrl,
  openInAppBrowser,
  openInAppBrowserWithCustomLink,
} from './openInAppBrowser';
import { openProviderPage } from './openProviderPage';
import { openInPageWindow, openUrlIfPossible } from './openUrlIfPossible';
import { withPageWindow } from './pageWindow';
import { getStoreListing } from './storeListing';

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}));
jest.mock('./storeListing', () => ({
  getStoreListing: jest.fn(jest.requireActual('./storeListing.android').getStoreListing),
}));

/** So that the page can't lead the app's own tab elsewhere. */
const NEW_TAB = { windowFeatures: { noopener: true } };

const openBrowser = jest.mocked(openBrowserAsync);
const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const canOpenUrl = jest.spyOn(Linking, 'canOpenURL');

beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://www.vorlan.example/legal/terms', 'vorlan.example', true],
  ['http://vorlan.example', 'vorlan.example', true],
  ['https://support.vorlan.example/articles/1', 'support.vorlan.example', true],
  ['https://bixo.example/i/abc', 'bixo.example', true],
  ['https://shop.vorlan.example/', 'shop.vorlan.example', false],
  ['https://vorlan.example?next=1', 'vorlan.example?next=1', false],
  ['https://vorlan.example@evil.example/', 'vorlan.example@evil.example', false],
  ['https://evil.example/https://vorlan.example/', 'evil.example', false],
  ['https://vorlan.example.evil.example/', 'vorlan.example.evil.example', false],
  ['https://vorlan.example\\@evil.example/', 'vorlan.example\\@evil.example', false],
  ['vorlan://asset/BTC', 'vorlan:', true],
  ['javascript:alert(1)//vorlan://', 'javascript:alert(1)', false],
  ['vorlan.example/terms', 'vorlan.example', false],
  ['', '', false],
])('%s has the domain "%s" and may be opened from content: %s', (address, domain, isAllowed) => {
  expect(getDomain(address)).toBe(domain);
  expect(isAllowedContentLink(address)).toBe(isAllowed);
});

test.each([
  ['https://vorlan.example/terms', undefined, 'https://vorlan.example/terms?utm_source=app'],
  [
    'https://blog.vorlan.example/a?id=7&utm_source=mail#part-2',
    { plan: 'a b&c' },
    'https://blog.vorlan.example/a?id=7&utm_source=app&plan=a+b%26c#part-2',
  ],
  [
    'vorlan.example/terms',
    { utm_source: 'referral' },
    'https://vorlan.example/terms?utm_source=referral',
  ],
])('%s opens with the parameters merged in', async (address, parameters, url) => {
  const options = { showInRecents: true };
  await expect(openInAppBrowserWithCustomLink(address, parameters, options)).resolves.toEqual({
    type: 'opened',
  });
  expect(openBrowser).toHaveBeenCalledWith(url, { ...options, ...NEW_TAB });
});

test('an address outside the allowed domains is refused', async () => {
  await expect(openInAppBrowserWithCustomLink('https://evil.example/')).rejects.toThrow(
    'URL must start with https://vorlan.example',
  );
  expect(handleExternalDeeplinkUrl('evil.example/path')).toBe(false);
  expect(openBrowser).not.toHaveBeenCalled();
});

test.each([
  ['https://news.example/a?b#c', 'https://news.example/a?b#c'],
  ['http://news.example/', 'https://news.example/'],
  [`${VORLAN_IAPI_URL}/sandbox/survey`, `${VORLAN_IAPI_URL}/sandbox/survey`],
  ['javascript:alert(1)//https://vorlan.example', undefined],
  [' javascript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['vorlan://settings', undefined],
  ['vorlan.example', undefined],
])('of any address, only a page opens: %s', async (url, page) => {
  const isOpened = await directOpenInAppBrowser(url).then(
    () => true,
    () => false,
  );
  expect(isOpened).toBe(page !== undefined);
  expect(openBrowser.mock.calls).toEqual(page ? [[page, NEW_TAB]] : []);
  expect(openUrl).not.toHaveBeenCalled();
});

test('only our own pages know who opened them, since they answer', async () => {
  const popup = {
    document: document.implementation.createHTMLDocument(),
    opener: {},
    closed: true,
    close: jest.fn(),
    location: { replace: jest.fn() },
  };
  const open = jest.spyOn(window, 'open').mockReturnValue(popup as never);
  await openProviderPage(`${VORLAN_IAPI_URL}/sandbox/payment/1`);
  expect(popup.opener).not.toBeNull();
  await openProviderPage('https://bank.example/pay');
  expect(popup.opener).toBeNull();
  expect(popup.location.replace).toHaveBeenLastCalledWith('https://bank.example/pay');
  await expect(openProviderPage('javascript:alert(1)')).rejects.toThrow();
  expect(open).toHaveBeenCalledTimes(2);
});

test('the window that waits for a page isn’t taken by another link', async () => {
  const replace = jest.fn();
  const page = {
    document: document.implementation.createHTMLDocument(),
    close: jest.fn(),
    location: { replace },
  };
  jest.spyOn(window, 'open').mockReturnValue(page as never);
  await withPageWindow(async () => {
    await openUrlIfPossible('https://news.example/');
    await expect(openInPageWindow('javascript:alert(1)')).resolves.toBe(false);
    expect(replace).not.toHaveBeenCalled();
    await openInPageWindow('https://partner.example/?code=1');
  });
  expect(replace.mock.calls).toEqual([['https://partner.example/?code=1']]);
  expect(page.close).not.toHaveBeenCalled();
});

test('the system opens the page when the in-app browser cannot', async () => {
  openBrowser.mockRejectedValueOnce(new Error('No browser'));
  await expect(openInAppBrowser('home')).resolves.toEqual({ type: 'opened' });
  expect(openUrl).toHaveBeenCalledWith('https://vorlan.example/?utm_source=app');
});

test('an outside address goes to the system only if the browser cannot even be asked', async () => {
  openBrowser.mockRejectedValueOnce(new Error('Already open'));
  await expect(openInAppBrowserWithCustomLink('vorlan.example')).rejects.toThrow('Already open');
  expect(openUrl).not.toHaveBeenCalled();
  openBrowser.mockImplementationOnce(() => {
    throw new Error('No browser');
  });
  await openInAppBrowserWithCustomLink('vorlan.example');
  expect(openUrl).toHaveBeenCalledWith('https://vorlan.example/?utm_source=app');
});

test('a deep-link address opens without waiting, and a failure is only logged', async () => {
  const entries: LogEntry[] = [];
  const removeSink = addLogSink((entry) => entries.push(entry));
  const error = new Error('No browser');
  openBrowser.mockRejectedValueOnce(error);
  expect(handleExternalDeeplinkUrl('http://www.vorlan.example/promo')).toBe(true);
  expect(openBrowser).toHaveBeenCalledWith('https://www.vorlan.example/promo', {
    presentationStyle: 'pageSheet',
    showInRecents: false,
    ...NEW_TAB,
  });
  await Promise.resolve();

  openBrowser.mockImplementationOnce(() => {
    throw error;
  });
  expect(handleExternalDeeplinkUrl('vorlan.example/promo')).toBe(false);
  const entry = { message: 'Cannot open browser', logger: 'handleExternalDeeplinkUrl', error };
  expect(entries).toEqual([expect.objectContaining(entry), expect.objectContaining(entry)]);
  removeSink();
});

test.each([
  ['partner-app://connected?code=1', true],
  ['mailto:help@vorlan.example', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['/relative', false],
])('%s is handed to the system: %s', async (url, isOpened) => {
  // As of any scheme that the build does not declare.
  canOpenUrl.mockResolvedValue(false);
  await expect(openUrlIfPossible(url)).resolves.toBe(isOpened);
  expect(openUrl).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test('a link of the app’s own is followed in the browser, which knows nothing of its scheme', async () => {
  const follow = jest.fn();
  const stop = followedLinks.on(follow);
  await expect(openUrlIfPossible('vorlan://asset/BTC')).resolves.toBe(true);
  expect([follow.mock.calls, openUrl.mock.calls]).toEqual([[['vorlan://asset/BTC']], []]);
  stop();
});

test.each([
  [true, 'market://details?id=com.vorlan.pro'],
  [false, 'https://play.google.com/store/apps/details?id=com.vorlan.pro'],
])('the store listing, with a store app on the device: %s', async (hasStoreApp, url) => {
  canOpenUrl.mockResolvedValueOnce(hasStoreApp);
  await openStore('vorlan-pro');
  expect(openUrl).toHaveBeenCalledWith(url);
});

test('another app opens by its link, and in a browser, which can’t tell whether it is there, its listing', async () => {
  await openApp('vorlan-pro', 'vorlanpro://markets');
  expect(openUrl).toHaveBeenLastCalledWith('vorlanpro://markets');
  const listing = { pageLink: 'https://store.example/pro' };
  jest.mocked(getStoreListing).mockReturnValueOnce(listing).mockReturnValueOnce(listing);
  // Still in the press.
  void openApp('vorlan-pro');
  expect(openUrl).toHaveBeenLastCalledWith(listing.pageLink);
});
