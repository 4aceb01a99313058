/*
 * Checks which of three openers handleDeeplink picks for a link: the asset route, the system or
 * the in-app browser. Each opener is a mock, and a test compares the names of those called; an
 * empty list means that the link was refused or missing.
 */
import { directOpenInAppBrowser, followLink } from '@frontend/linking';
import { Linking } from 'react-native';
import { openRoute } from '../../base/navigation/openRoute';
import { handleDeeplink } from './handleDeeplink';

// The rest of the module stays real, so the URL scheme and the check for allowed links are the
// ones the app uses.
jest.mock('@frontend/linking', () => ({
  ...jest.requireActual('@frontend/linking'),
  directOpenInAppBrowser: jest.fn(),
  followLink: jest.fn(),
}));
jest.mock('../../base/navigation/openRoute', () => ({
  // The route can always open here, which leaves the asset lookup to decide.
  canOpenRoute: () => true,
  openRoute: jest.fn(),
}));
jest.mock('../../base/store/store', () => ({ store: { getState: () => ({}) } }));
jest.mock('../../base/appLoading/assetsSlice', () => ({
  // BTC is the one known asset. The link with xbt passes only because its code is upper-cased and
  // turned into the common name first, while "BTC?from=push" is looked up with its query and is
  // not found.
  assetSelector: (_state: unknown, { assetName }: { assetName: string }) =>
    assetName === 'BTC' ? { asset_class: 'currency' } : undefined,
}));

const PAGE = 'https://surveys.test/learn';
const openers = { asset: openRoute, system: followLink, browser: directOpenInAppBrowser };
/**
 * One name for each call, so a link opened twice would show up as two entries.
 */
const used = () =>
  Object.entries(openers).flatMap(([name, open]) => jest.mocked(open).mock.calls.map(() => name));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['vorlan://asset/xbt/chart', undefined, ['asset']],
  ['vorlan://asset/NOPE', undefined, ['system']],
  ['vorlan://asset/BTC?from=push', undefined, ['system']],
  ['vorlan://portfolio', undefined, ['system']],
  [PAGE, undefined, ['browser']],
  [PAGE, false, ['system']],
  ['https://evil.test/vorlan://asset/BTC', false, ['system']],
  ['javascript:alert(1)', false, []],
  ['tel:0900123', undefined, []],
  ['', undefined, []],
])('%s (in the app’s browser: %s) is opened by %j', async (url, openURLInWebView, expected) => {
  await handleDeeplink(url, { openURLInWebView });
  expect(used()).toEqual(expected);
});

test('a link that the system cannot open is left alone', async () => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValueOnce(false);
  await handleDeeplink('vorlan://portfolio');
  expect(used()).toEqual([]);
});
