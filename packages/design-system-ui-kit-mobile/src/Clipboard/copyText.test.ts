import { setStringAsync } from 'expo-clipboard';
import { AppState } from 'react-native';
import { copyText } from './copyText';

// Without a way to read: whoever reads a clipboard is announced to the customer, or has to ask.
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
  await jest.advanceTimersByTimeAsync(2000);
  expect(clipboard()).toBe('');
});

test('what is copied after a secret stays', async () => {
  await copyText('key', 60_000);
  await copyText('address');
  await jest.advanceTimersByTimeAsync(70_000);
  expect(clipboard()).toBe('address');
});
