/*
 * Checks when a copied secret is taken off the clipboard and when it must be left alone. The
 * mocked clipboard keeps its text, the number of reads and its listeners in one object that all
 * the tests share, and fake timers move the clock. Nothing empties that object between tests, so
 * each begins with a copy of its own.
 */
import { copyText } from '@frontend/design-system-ui-kit-mobile';
import { AppState, Platform } from 'react-native';

const mockPhone = {
  text: '',
  reads: 0,
  listeners: new Set<() => void>(),
  // Tells the listeners 50 ms later and not at once, so a test has to move the clock before they
  // hear of it.
  put(text: string) {
    mockPhone.text = text;
    for (const tell of mockPhone.listeners) setTimeout(tell, 50);
  },
};
jest.mock('expo-clipboard', () => ({
  async setStringAsync(text: string) {
    mockPhone.put(text);
    return true;
  },
  async getStringAsync() {
    mockPhone.reads += 1;
    return mockPhone.text;
  },
  addClipboardListener(listener: () => void) {
    mockPhone.listeners.add(listener);
    return { remove: () => mockPhone.listeners.delete(listener) };
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  // A test that fails while the app is in the background would otherwise hand that state to the
  // next one.
  AppState.currentState = 'active';
});
afterEach(() => jest.useRealTimers());

test('a secret leaves the clipboard, twice in a run, and no listener stays', async () => {
  for (const secret of ['key', 'another key']) {
    await copyText(secret, 60_000);
    // At 59 s the secret must still be there, and 3 s more lead past its 60 s. The second round
    // shows that the first left nothing that disturbs it.
    await jest.advanceTimersByTimeAsync(59_000);
    expect(mockPhone.text).toBe(secret);
    await jest.advanceTimersByTimeAsync(3000);
    expect(mockPhone.text).toBe('');
    expect(mockPhone.listeners.size).toBe(0);
  }
});

test('a secret that is copied again leaves the clipboard a minute after the second time', async () => {
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(10_000);
  await copyText('key', 60_000);
  // Now it is 69 s after the first copy and 59 s after the second. A timer left over from the
  // first would have emptied the clipboard at 60 s.
  await jest.advanceTimersByTimeAsync(59_000);
  expect(mockPhone.text).toBe('key');
  await jest.advanceTimersByTimeAsync(3000);
  expect(mockPhone.text).toBe('');
  expect(mockPhone.listeners.size).toBe(0);
});

test('what is copied by hand after a secret stays', async () => {
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(10_000);
  // Goes through `put`, so the listeners hear of it, as they do when something is copied while the
  // app is open.
  mockPhone.put('address');
  await jest.advanceTimersByTimeAsync(70_000);
  expect(mockPhone.text).toBe('address');
  expect(mockPhone.listeners.size).toBe(0);
});

test('what was copied in another app meanwhile stays, and an iPhone asks nothing', async () => {
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(1000);
  AppState.currentState = 'background';
  // Counted from here, so that reads made while the secret was being copied don't matter.
  mockPhone.reads = 0;
  // Set without `put`: an app in the background is not told of the change.
  mockPhone.text = 'address';
  await jest.advanceTimersByTimeAsync(70_000);
  AppState.currentState = 'active';
  // An iPhone tells on the way back, Android never.
  if (Platform.OS === 'ios') mockPhone.put('address');
  await jest.advanceTimersByTimeAsync(5000);
  expect(mockPhone.text).toBe('address');
  if (Platform.OS === 'ios') expect(mockPhone.reads).toBe(0);
});
