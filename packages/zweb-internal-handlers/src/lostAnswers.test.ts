/*
 * Runs `sendOnce` against a mocked `fetch` and a faked clock, and pins down for each course of
 * events how it ends and after how many seconds. `ending` runs all timers and gives both. The
 * token callback reads `customer`, so a test can change who is signed in while a request is under
 * way.
 */
import { setZwebRequestConfig, ZwebRequestError } from '@frontend/zweb-request';
import { onlineManager } from '@tanstack/react-query';
import { operation, selectResult, sendOnce, UnknownOutcomeError } from './index';

const { addThing } = operation('addThing', {
  module: 'things',
  method: 'POST',
  route: '/thing',
  select: selectResult<string>,
});

let customer = 'ann';
const fetchMock = jest.fn();

const cut = () => Promise.reject(new TypeError('The connection was cut'));
/**
 * Never settles, so only a time limit in the tested code can end the wait.
 */
const hang = () => new Promise<never>(() => {});
const refuse = (status: number) => async () =>
  Response.json({ errors: [{ type: 'No' }] }, { status });

beforeEach(() => {
  jest.useFakeTimers();
  customer = 'ann';
  fetchMock.mockReset();
  global.fetch = fetchMock;
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => customer });
});
// `onlineManager` is shared by all tests here, so an offline setting would carry over to the next
// one.
afterEach(() => {
  jest.useRealTimers();
  onlineManager.setOnline(true);
});

/** How it ended, and after how many seconds. */
async function ending(promise: Promise<unknown>) {
  const begin = Date.now();
  // Both outcomes are handled before the timers run, so that a rejection meanwhile isn't reported
  // as unhandled.
  const end = promise.then(
    () => 'done',
    (error: Error) => error.constructor,
  );
  // Taken when the promise settles, since timers left over may move the clock on after that.
  const seconds = end.then(() => Math.round((Date.now() - begin) / 1000));
  await jest.runAllTimersAsync();
  return [await end, await seconds];
}

const isMade = async () => true;
const isNotMade = async () => false;

// Each row has what `fetch` does, what the looks find in turn, the ending and its seconds. A
// hanging request takes 30 seconds and a hanging look 10, hence 40 for both. After a 400 the error
// stands, although the look would find the change made; after a 409 the look decides.
test.each([
  ['was made', cut, [isMade], 'done', 0],
  ['is made late', cut, [isNotMade, cut, isMade], 'done', 4],
  ['is told late by a copy that lags', cut, [isNotMade, isNotMade, isMade], 'done', 4],
  ['was not made', cut, [isNotMade, cut, isNotMade], ZwebRequestError, 4],
  ['may have been made', cut, [cut, cut, cut], UnknownOutcomeError, 4],
  ['was missing in one look alone', cut, [cut, cut, isNotMade], UnknownOutcomeError, 4],
  ['was missing only at first', cut, [isNotMade, isNotMade, cut], UnknownOutcomeError, 4],
  ['was made, with an answer that never comes', hang, [isMade], 'done', 30],
  ['gets no answer at all', hang, [hang], UnknownOutcomeError, 40],
  ['can’t be looked up', cut, [hang], UnknownOutcomeError, 10],
  ['was refused', refuse(400), [isMade], ZwebRequestError, 0],
  ['was refused as a repeat', refuse(409), [isMade], 'done', 0],
])('a change that %s is sent once, and told as what it is', async (_, sent, looks, ...end) => {
  fetchMock.mockImplementation(sent);
  const look = jest.fn();
  for (const each of looks) look.mockImplementationOnce(each);
  expect(await ending(sendOnce(addThing, look))).toEqual(end);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});

test('a customer may take their time before it is sent, as at a passkey’s prompt', async () => {
  fetchMock.mockImplementation(async () => Response.json({ result: 'made' }));
  // Three times the 30 seconds after which a hanging request is given up, so that limit can't
  // include the prompt.
  const prompt = () => new Promise((resolve) => setTimeout(resolve, 90_000));
  expect(await ending(sendOnce(() => prompt().then(() => addThing())))).toEqual(['done', 90]);
});

test('nothing is looked up for the next customer', async () => {
  const look = jest.fn(isMade);
  // The customer changes before the connection is cut, so the failure is met under another one.
  fetchMock.mockImplementationOnce(() => {
    customer = 'bob';
    return cut();
  });
  expect(await ending(sendOnce(addThing, look))).toEqual([ZwebRequestError, 0]);
  expect(look).not.toHaveBeenCalled();
});

// Here one function answers every look. The 34 seconds are 30 for the request and 4 for the looks;
// a cut request with cut looks ends at once, where online it takes 4 seconds and stays unknown.
test.each([
  ['was made', cut, isMade, 'done', 0],
  ['gets no answer, and was made', hang, isMade, 'done', 30],
  ['gets no answer, nor does any look', hang, cut, UnknownOutcomeError, 34],
  ['was not made', cut, isNotMade, ZwebRequestError, 4],
  ['never left the device', cut, cut, ZwebRequestError, 0],
])(
  'while the app takes itself for offline, a change that %s is told so',
  async (_, sent, look, ...end) => {
    onlineManager.setOnline(false);
    fetchMock.mockImplementation(sent);
    expect(await ending(sendOnce(addThing, look))).toEqual(end);
  },
);
