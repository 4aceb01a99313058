/*
 * Checks `copyText` against a mocked browser clipboard and a faked clock: that a secret is cleared
 * in time, that a later copy survives, and what happens when writing is refused.
 */
import { copyText } from './copyText';

// Without a way to read: a browser would ask the customer.
const writeText = jest.fn(async (_text: string) => {});
Object.assign(navigator, { clipboard: { writeText } });

/**
 * The last text passed to `writeText` stands for the clipboard's content, even if that call was
 * rejected.
 */
const clipboard = () => writeText.mock.lastCall?.[0];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a secret leaves the clipboard in time, or as the customer next types, and is then let be', async () => {
  const older = jest.fn();
  Object.assign(document, { execCommand: older });
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(clipboard()).toBe('key');
  // The first attempt to clear fails, so the clearing has to wait for an `input` event.
  writeText.mockClear().mockRejectedValueOnce(new Error('no press'));
  await jest.advanceTimersByTimeAsync(600_000);
  expect(writeText.mock.calls).toEqual([['']]);
  document.body.click();
  expect(clipboard()).toBe('');
  for (const _key of [1, 2]) document.body.dispatchEvent(new Event('input'));
  // Two inputs add only one write, because the listener removes itself after the first.
  expect(writeText.mock.calls).toEqual([[''], ['']]);
  expect(older).not.toHaveBeenCalled();
});

test.each([
  ['by a button', () => copyText('address')],
  ['by hand', () => document.dispatchEvent(new Event('copy'))],
])('what is copied after a secret %s stays', async (_way, copy) => {
  await copyText('key', 60_000);
  await jest.advanceTimersByTimeAsync(10_000);
  await copy();
  // 80 seconds in all, well past the secret's 60.
  await jest.advanceTimersByTimeAsync(70_000);
  expect(clipboard()).not.toBe('');
});

test.each([true, false])(
  'where a page may not write, the older way decides: %s',
  async (isTaken) => {
    writeText.mockRejectedValueOnce(new Error('denied'));
    Object.assign(document, { execCommand: () => isTaken });
    expect(await copyText('code')).toBe(isTaken);
  },
);
