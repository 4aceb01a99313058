import { setZwebRequestConfig, ZwebRequestError } from '@frontend/zweb-request';
import { onlineManager } from '@tanstack/react-query';
import { operation, selectResult, sendOnce, UnknownOutcomeError } from './index';

const row = {
  module: 'things',
  method: 'PUT' as const,
  route: '/thing',
  select: selectResult<string>,
};
const { setThing } = operation('setThing', { ...row, isRepeatable: true });
const { addThing } = operation('addThing', row);

let customer = 'ann';
const fetchMock = jest.fn();

const cut = () => Promise.reject(new TypeError('The connection was cut'));
const answer = async () => Response.json({ result: 'done' });
const refusal = async () => Response.json({ errors: [{ type: 'No' }] }, { status: 400 });
const outage = async () => new Response('', { status: 503 });

beforeEach(() => {
  jest.useFakeTimers();
  customer = 'ann';
  fetchMock.mockReset();
  global.fetch = fetchMock;
  setZwebRequestConfig({ domain: 'https://api.test', getCsrfAuthToken: () => customer });
});
afterEach(() => {
  jest.useRealTimers();
  onlineManager.setOnline(true);
});

async function ended<Value>(promise: Promise<Value>) {
  const outcome = promise.then(
    () => 'done',
    (error: Error) => error.constructor,
  );
  await jest.runAllTimersAsync();
  return outcome;
}

test.each([
  ['what may be repeated, after a lost answer', setThing, [cut, outage, answer], 'done', 3],
  ['nothing a fourth time', setThing, [cut, cut, cut, answer], ZwebRequestError, 3],
  ['nothing that was refused', setThing, [refusal, answer], ZwebRequestError, 1],
  ['nothing else', addThing, [cut, answer], ZwebRequestError, 1],
])('it sends again %s', async (_, send, answers, outcome, times) => {
  for (const each of answers) fetchMock.mockImplementationOnce(each);
  expect(await ended(send())).toBe(outcome);
  expect(fetchMock).toHaveBeenCalledTimes(times);
});

test('nothing is sent again for the next customer, nor for a device that was offline', async () => {
  fetchMock.mockImplementationOnce(() => {
    customer = 'bob';
    return cut();
  });
  expect(await ended(setThing())).toBe(ZwebRequestError);
  onlineManager.setOnline(false);
  fetchMock.mockImplementation(cut);
  expect(await ended(setThing())).toBe(ZwebRequestError);
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

const isMade = async () => true;
const isNotMade = async () => false;

test.each([
  ['was made', cut, [isMade], 'done'],
  ['is made late', cut, [isNotMade, cut, isMade], 'done'],
  ['was not made', cut, [isNotMade, isNotMade, isMade], ZwebRequestError],
  ['may have been made', cut, [cut, cut, cut], UnknownOutcomeError],
  ['was refused', refusal, [isMade], ZwebRequestError],
])('a change that %s is sent once, and told as what it is', async (_, sent, looks, outcome) => {
  fetchMock.mockImplementation(sent);
  const look = jest.fn();
  for (const each of looks) look.mockImplementationOnce(each);
  expect(await ended(sendOnce(addThing, look))).toBe(outcome);
  expect(fetchMock).toHaveBeenCalledTimes(1);
});
