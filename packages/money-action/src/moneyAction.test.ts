import { defineStoredValue, persistentStorage, setStorageCustomer } from '@frontend/storage';
import { ZwebRequestError } from '@frontend/zweb-request';
import { createMoneyAction, inTwoSteps, type MoneyActionOptions, type Reading } from '.';
import { judgeReadings } from './judgeReadings';

const unsettled = defineStoredValue<string | null>('order', { default: null, owner: 'customer' });

const failure = (reason: string, status?: number, type?: string) =>
  new ZwebRequestError({
    reason,
    response: status && { status },
    zwebErrors: type && [{ type }],
  } as never);

const DONE = { status: 'succeeded', result: 'receipt' } as const;
const PENDING = { status: 'pending' } as const;
const NOT_MADE = { status: 'notMade', error: new Error('It never arrived') } as const;

function setUp(options: Partial<MoneyActionOptions<string, string>> = {}) {
  const calls = {
    submit: jest.fn().mockResolvedValue(PENDING),
    readStatus: jest.fn().mockResolvedValue(DONE),
    onOutcome: jest.fn(),
  };
  const invalidateQueries = jest.fn();
  const action = createMoneyAction<string, string>({ invalidateQueries }, () => ({
    ...calls,
    referenceOf: (quote) => quote,
    refreshes: [['GET', 'orders', { page: 1 }]],
    unsettled,
    ...options,
  }));
  return { action, invalidateQueries, ...calls };
}

async function settled<Value>(promise: Promise<Value>) {
  await jest.runAllTimersAsync();
  return promise;
}

beforeEach(() => {
  jest.useFakeTimers();
  persistentStorage.clearAll();
  setStorageCustomer('ann');
});
afterEach(() => jest.useRealTimers());

test('taps in one frame and after the success send once, and the success refreshes', async () => {
  const { action, submit, readStatus, onOutcome, invalidateQueries } = setUp();
  readStatus.mockResolvedValueOnce(PENDING).mockRejectedValueOnce(failure('answer', 404));
  const taps = Promise.all([action.submit('Q'), action.submit('Q')]);
  expect(await settled(taps)).toEqual([DONE, undefined]);
  expect(await action.submit('Q')).toBeUndefined();
  expect(submit).toHaveBeenCalledTimes(1);
  expect(onOutcome.mock.calls).toEqual([[DONE]]);
  expect(invalidateQueries).toHaveBeenCalledWith({ queryKey: ['GET', 'orders'] });
  expect(unsettled.get()).toBeNull();
});

test.each([
  ['a cut connection', failure('network'), 'succeeded'],
  ['a timeout', failure('timeout'), 'succeeded'],
  ['a 502', failure('answer', 502, 'Bad gateway'), 'succeeded'],
  ['an internal error in a 200', failure('answer', 200, 'Internal error'), 'succeeded'],
  ['an unreadable answer', new TypeError('no result'), 'succeeded'],
  ['a 400', failure('answer', 400), 'failed'],
  ['a refusal in a 200', failure('answer', 200, 'Insufficient funds'), 'failed'],
])('after %s the status decides only if money may have moved', async (_, error, status) => {
  const { action, submit, invalidateQueries } = setUp();
  submit.mockRejectedValue(error);
  expect(await settled(action.submit('Q'))).toMatchObject({ status });
  expect(invalidateQueries).toHaveBeenCalled();
  expect(submit).toHaveBeenCalledTimes(1);
});

test('an outcome that cannot be read is unknown, and can only be read again', async () => {
  const { action, submit, readStatus } = setUp();
  submit.mockRejectedValue(failure('network'));
  readStatus.mockRejectedValue(failure('network'));
  expect(await settled(action.submit('Q'))).toEqual({ status: 'unknown', wasAccepted: false });
  expect(await action.submit('Q')).toBeUndefined();
  readStatus.mockResolvedValue(DONE);
  expect(await action.resume()).toEqual(DONE);
  expect(submit).toHaveBeenCalledTimes(1);
});

test.each([
  ['nothing at first, as a copy that lags does', [NOT_MADE, NOT_MADE], 'succeeded'],
  ['nothing for long', Array(9).fill(NOT_MADE), 'failed'],
])('after a lost answer, a status that tells %s means that it has %s', async (_, told, status) => {
  const { action, submit, readStatus } = setUp();
  submit.mockRejectedValue(failure('network'));
  for (const each of told) readStatus.mockResolvedValueOnce(each);
  expect(await settled(action.submit('Q'))).toMatchObject({ status });
  expect(readStatus.mock.calls.map(([, { isDecisive }]) => isDecisive)).toEqual([
    false,
    false,
    true,
  ]);
});

test('what may be refused as a mere copy is looked up, also by who sends it again', async () => {
  const { action, submit, readStatus } = setUp();
  submit.mockRejectedValue(failure('answer', 409));
  readStatus.mockRejectedValue(failure('network'));
  expect(await settled(action.submit('Q'))).toEqual({ status: 'unknown', wasAccepted: false });
  readStatus.mockReset().mockRejectedValueOnce(failure('network')).mockResolvedValue(DONE);
  expect(await settled(setUp({ submit, readStatus }).action.submit('Q'))).toEqual(DONE);
  expect(submit).toHaveBeenCalledTimes(1);
});

const REFUSED = { status: 'failed', error: 'no funds' } as const;
const FAILED = { status: 'failed', error: 'cancelled' } as const;
const HALFWAY = { status: 'failed', error: 'halfway' } as const;
const NO_TRACE = { status: 'missing' } as const;
const NEVER_CAME = { status: 'notMade', error: 'never came' } as const;

const refused = { refusal: 'no funds', wasAccepted: false };
const lost = { wasAccepted: false };
const accepted = { wasAccepted: true };

test.each<[string, Partial<typeof refused>, readonly Reading<string>[], object | undefined]>([
  ['refused, and made', refused, [NO_TRACE, DONE], DONE],
  ['refused, and failed', refused, [PENDING, FAILED], REFUSED],
  ['refused, and halfway', refused, [HALFWAY], HALFWAY],
  ['refused, with no trace yet', refused, [NO_TRACE, NO_TRACE], undefined],
  ['refused, with no trace', refused, [NO_TRACE, NO_TRACE, NO_TRACE], REFUSED],
  ['refused, with no reading', refused, [PENDING, PENDING, PENDING, PENDING], undefined],
  ['refused, with readings that fail', refused, [NO_TRACE, PENDING, PENDING, NO_TRACE], undefined],
  ['lost, and failed', lost, [FAILED], FAILED],
  ['lost, and perhaps on its way', lost, [NO_TRACE, NO_TRACE, NO_TRACE, NO_TRACE], undefined],
  [
    'lost for good',
    lost,
    [NEVER_CAME, PENDING, NEVER_CAME, NEVER_CAME],
    { ...FAILED, error: 'never came' },
  ],
  ['accepted', accepted, [NEVER_CAME, NEVER_CAME, NEVER_CAME, NEVER_CAME], undefined],
])('by its readings, an action is %s', (_, sent, readings, outcome) => {
  const isHalfway = (error: unknown) => error === 'halfway';
  const circumstances = { wasAccepted: false, pollIntervalMs: 2000, isHalfway, ...sent };
  expect(judgeReadings(readings, circumstances)).toEqual(outcome);
});

test('an order that the backend has accepted is never taken for lost', async () => {
  const { action, readStatus } = setUp();
  readStatus.mockResolvedValue(NOT_MADE);
  expect(await settled(action.submit('Q'))).toEqual({ status: 'unknown', wasAccepted: true });
});

test.each(['resume', 'submit'] as const)('after a restart, %s sends nothing', async (call) => {
  void setUp({ submit: () => new Promise(() => {}) }).action.submit('Q');
  const { action, submit, readStatus } = setUp();
  expect(await (call === 'resume' ? action.resume() : action.submit('Q'))).toEqual(DONE);
  expect(readStatus).toHaveBeenCalledWith('Q', {
    attempt: 1,
    wasAccepted: false,
    isDecisive: false,
  });
  expect(submit).not.toHaveBeenCalled();
});

describe('in a browser that knows of its other tabs', () => {
  let held: { name: string }[] = [];

  beforeEach(() => {
    held = [];
    const request = async (name: string, _options: object, work: () => Promise<unknown>) => {
      const lock = { name };
      held.push(lock);
      await work();
      // The browser hears of the end a moment later than the page.
      await new Promise((resolve) => setTimeout(resolve, 5));
      held.splice(held.indexOf(lock), 1);
    };
    const value = { query: async () => ({ held: [...held] }), request };
    Object.defineProperty(navigator, 'locks', { configurable: true, value });
  });
  afterEach(() => Reflect.deleteProperty(navigator, 'locks'));

  test('what another tab is sending is left alone until that is done', async () => {
    held.push({ name: '["order"]' });
    const { action, readStatus } = setUp();
    const outcome = action.resume('order');
    await jest.advanceTimersByTimeAsync(10_000);
    expect(readStatus).not.toHaveBeenCalled();
    held.pop();
    expect(await settled(outcome)).toEqual(DONE);
  });

  test('what this tab has sent is read at once', async () => {
    const { action, readStatus } = setUp();
    void action.submit('order');
    await jest.advanceTimersByTimeAsync(10);
    expect(readStatus).toHaveBeenCalledTimes(1);
    expect(action.getState()).toEqual(DONE);
  });
});

test('the next customer hears nothing of it, and the first can still find out', async () => {
  const { action, readStatus, onOutcome } = setUp();
  const outcome = action.submit('Q');
  setStorageCustomer('bob');
  expect(await settled(outcome)).toBeUndefined();
  expect([readStatus.mock.calls, onOutcome.mock.calls, unsettled.get()]).toEqual([[], [], null]);
  setStorageCustomer('ann');
  expect(unsettled.get()).toBe('Q');
});

test('a customer who is back at once finds it stored, not told by a screen that is gone', async () => {
  const { action } = setUp();
  const outcome = action.submit('Q');
  setStorageCustomer(undefined);
  setStorageCustomer('ann');
  expect([await settled(outcome), unsettled.get()]).toEqual([undefined, 'Q']);
});

test('what the backend has to name first is not sent without it, nor by the next customer', async () => {
  const prepare = jest.fn().mockRejectedValueOnce(failure('network')).mockResolvedValue('after 7');
  const { action, submit, readStatus } = setUp({ prepare, referenceOf: undefined });
  expect(await settled(action.submit('Q'))).toMatchObject({ status: 'failed' });
  const outcome = action.submit('Q');
  setStorageCustomer('bob');
  expect(await settled(outcome)).toBeUndefined();
  expect([submit.mock.calls, unsettled.get()]).toEqual([[], null]);
  submit.mockRejectedValue(failure('network'));
  expect(await settled(action.submit('Q'))).toEqual(DONE);
  expect(readStatus).toHaveBeenCalledWith('after 7', {
    attempt: 1,
    wasAccepted: false,
    isDecisive: false,
  });
});

test('of two steps, a retry repeats only the one that failed', async () => {
  const [buy, allocate] = [setUp(), setUp()];
  allocate.submit.mockRejectedValueOnce(failure('answer', 400));
  const submit = inTwoSteps(buy.action, allocate.action, (receipt) => receipt);
  expect(await Promise.all([submit('Q'), submit('Q')])).toMatchObject([
    { status: 'failed' },
    undefined,
  ]);
  expect(await submit('Q')).toEqual(DONE);
  expect(buy.submit).toHaveBeenCalledTimes(1);
  expect(allocate.submit.mock.calls).toEqual([['receipt'], ['receipt']]);
});
