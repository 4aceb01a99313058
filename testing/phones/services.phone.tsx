/*
 * Checks how the app deals with services outside its own code: bank linking, payment, the in-app
 * browser, file choice, video and links. Several native modules are swapped for mocks, and the
 * tests read the calls these recorded or run the callbacks they were given. Modules that depend on
 * configuration are loaded with require inside a test, after the setting is in place. Where a wait
 * matters, fake timers are on before the work starts and off again before the final check.
 */
import { noteLeavingSheet } from '@frontend/hooks';
import { openInAppBrowser } from '@frontend/linking';
import { LONGEST_LOADING_MS } from '@frontend/zweb-request';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { addListener } from 'expo-quick-actions';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { usePickDocument } from '../../packages/kyc-flows-ui-mobile/src/documents/files/pickers';
import { incomingLinks$ } from '../../src/base/deeplinks/incomingLinks';
import { getLaunchLink } from '../../src/base/deeplinks/platformLinks';
import { Film } from '../../src/tabs/explore/video/Film';

jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({ type: 'opened' })),
}));

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn(async () => ({})) }));

jest.mock('expo-quick-actions', () => ({
  initial: { id: 'vorlan://explore' },
  addListener: jest.fn(() => ({ remove() {} })),
}));

// The library's own answer on both phones when a customer closes Link.
const mockLeft = { error: {}, metadata: { linkSessionId: 'session' } };
jest.mock('react-native-plaid-link-sdk', () => ({
  // Never settles, so a bank link that waits for this session can end only through a time limit of
  // its own.
  createPlaidLinkSession: () => new Promise(() => {}),
  createPlaidIdentityVerificationSession: async (link: { onExit: (exit: object) => void }) => ({
    open: async () => link.onExit(mockLeft),
  }),
}));

const mockPaymentRequest = jest.fn((_methods: unknown) => ({ show: async () => null }));
// Jest lifts this call above the constants, and the factory reads mockPaymentRequest when the
// module is first loaded. That must happen after the constant has its value, as it does when the
// wallet is loaded inside its test.
jest.mock('@google/react-native-make-payment', () => ({ PaymentRequest: mockPaymentRequest }));

const { result: chooseFile } = renderHook(() => usePickDocument(undefined));

/** Read as a build with a key for the service reads it. */
function loadPlaid(): typeof import('@frontend/plaid') {
  // Set before the require, which runs the module; an import at the top would run it earlier.
  process.env.EXPO_PUBLIC_PLAID_ENVIRONMENT = 'sandbox';
  return require('@frontend/plaid');
}

test('whoever leaves Link is told of no failure', async () => {
  const { plaidLink } = loadPlaid();
  const exit = await new Promise((onExit) => {
    plaidLink.create({ token: 'link', noLoadingState: true, product: 'identity' });
    plaidLink.open({ onExit, onSuccess: () => {} });
  });
  // toEqual treats an undefined key like an absent one, but the empty error object of mockLeft
  // would fail here.
  expect(exit).toEqual({ error: undefined, metadata: mockLeft.metadata });
});

test('a bank link that doesn’t load ends', async () => {
  const { runPlaidLink } = loadPlaid();
  jest.useFakeTimers();
  const outcome = runPlaidLink('link');
  await act(() => jest.advanceTimersByTimeAsync(LONGEST_LOADING_MS));
  jest.useRealTimers();
  expect(await outcome).toMatchObject({ type: 'failed' });
});

test('Google Pay is asked for an amount in the form that it takes', async () => {
  const { serviceKeys } = require('../../src/base/config/serviceKeys');
  serviceKeys.googlePayGateway = 'gateway';
  const { createDeviceWallet } = require('../../src/trading/trade/payment/wallet/deviceWallet');
  await createDeviceWallet().authorize({ total: '10.5', currencyCode: 'USD' });
  // Searching the serialised arguments finds the amount at whatever depth it stands: '10.5' has to
  // arrive as "10.50".
  expect(JSON.stringify(mockPaymentRequest.mock.lastCall)).toContain('"totalPrice":"10.50"');
});

const films = () => screen.UNSAFE_queryAllByType('VideoView' as never);

test('a film that goes on for ever lets the phone lock itself', () => {
  render(
    <>
      <Film isPlaying loop uri="https://films.test/card.mp4" />
      <Film isPlaying uri="https://films.test/lesson.mp4" />
    </>,
  );
  const keepOn = films().map(({ props }) => props.player.keepScreenOnWhilePlaying);
  expect(keepOn).toEqual([false, true]);
});

test.each([
  ['a page', openBrowserAsync, () => openInAppBrowser('terms')],
  ['the choice of a file', getDocumentAsync, () => chooseFile.current(true)],
])('%s that a sheet leads to waits until the sheet is gone', async (_, present, open) => {
  jest.useFakeTimers();
  noteLeavingSheet('Trade');
  void open();
  await act(() => jest.advanceTimersByTimeAsync(300));
  // On iOS nothing is presented after 300 ms, and one call has come by 1300 ms. Elsewhere that
  // call is there at the first check.
  expect(present).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 0 : 1);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(present).toHaveBeenCalledTimes(1);
});

test('links come from the system and the icon’s menu, and no provider’s answer is one', async () => {
  expect(await getLaunchLink()).toBe('vorlan://explore');
  // Has to be in place before the subscription, because arrive calls the handler that was
  // registered last.
  const listen = jest.spyOn(Linking, 'addEventListener');
  const followed: string[] = [];
  const subscription = incomingLinks$.subscribe((link) => followed.push(link));
  const arrive = (url: string) => listen.mock.lastCall?.[1]({ url });
  // This link and the next must be dropped: one carries a fragment, the other has a different
  // scheme.
  arrive('vorlan://provider#token');
  arrive('com.vorlan.app:/identity?code=1');
  arrive('vorlan://asset/BTC');
  jest.mocked(addListener).mock.lastCall?.[0]({ id: 'vorlan://portfolio', title: '' });
  subscription.unsubscribe();
  expect(followed).toEqual(['vorlan://asset/BTC', 'vorlan://portfolio']);
});
