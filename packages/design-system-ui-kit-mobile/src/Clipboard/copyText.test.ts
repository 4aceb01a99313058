import { setStringAsync } from 'expo-clipboard';
import { AppState } from 'react-native';
import { copyText } from './copyText';

// Without a way to read: a browser would ask the customer.
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const clipboard = () => jest.mocked(setStringAsync).mock.lastCall?.[0];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a secret leaves the clipboard in time, or as soon as the app is in use again', async () => {
  const state = jest.spyOn(AppState, 'currentState', 'get').mockReturnValue('background');
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(70_000);
  expect(clipboard()).toBe('key');
  state.mockRestore();
  await jest.advanceTimersByTimeAsync(3000);
  expect(clipboard()).toBe('');
});

test.each([
  ['by a button', () => copyText('address')],
  ['by hand', () => document.dispatchEvent(new Event('copy'))],
])('what is copied after a secret %s stays', async (_way, copy) => {
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(10_000);
  await copy();
  await jest.advanceTimersByTimeAsync(70_000);
  expect(clipboard()).not.toBe('');
});
