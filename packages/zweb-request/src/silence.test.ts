import { fetchInTime, setZwebRequestConfig, zwebRequestXhr } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** After how many seconds it fails. */
async function endOf(promise: Promise<unknown>): Promise<number> {
  const begin = Date.now();
  const end = promise.catch(() => (Date.now() - begin) / 1000);
  await jest.runAllTimersAsync();
  return (await end) as number;
}

test('a body that falls silent after its headers ends in time', async () => {
  global.fetch = jest.fn(async (_url, init) => {
    const json = () =>
      new Promise((_, reject) =>
        init?.signal?.addEventListener('abort', () => reject(init.signal)),
      );
    return { json } as never;
  });
  expect(await endOf(fetchInTime('https://other.test').then((answer) => answer.json()))).toBe(30);
});

test('an upload lasts for as long as it gets on, and no longer', async () => {
  setZwebRequestConfig({ domain: 'https://api.test' });
  const upload: { onprogress?: (event: object) => void } = {};
  const ignored = Object.fromEntries(
    ['open', 'setRequestHeader', 'send', 'abort'].map((name) => [name, () => {}]),
  );
  jest
    .spyOn(globalThis, 'XMLHttpRequest')
    .mockImplementation(() => ({ ...ignored, upload }) as never);
  const options = { timeoutMs: 10_000, onUploadProgress: () => {} };
  const sending = zwebRequestXhr({ path: '/picture', options });
  for (const second of [8, 16, 24]) setTimeout(() => upload.onprogress?.({}), second * 1000);
  expect(await endOf(sending)).toBe(34);
});
