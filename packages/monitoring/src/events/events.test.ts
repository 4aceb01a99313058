/** @jest-environment node */
import { type ApiError, ZwebRequestError } from '@frontend/zweb-request';
import { getState, type MonitoringConfig, reset, setConfig } from '..';
import type { ErrorEvent } from '../types';
import { getBeforeSend } from './getBeforeSend';

const eventWith = (parts: Partial<ErrorEvent> = {}): ErrorEvent => ({ type: undefined, ...parts });

/**
 * Makes one exception with a stack frame for each file given, which is what the frame steps judge
 * by.
 */
const eventFrom = (...files: { filename?: string; in_app?: boolean }[]) =>
  eventWith({ exception: { values: [{ value: 'Oops', stacktrace: { frames: files } }] } });

/**
 * The `otp` in the query is one of the secrets that must not reach the sent event; `asset` is
 * there to show that harmless values stay.
 */
const requestError = (zwebErrors?: ApiError[]) =>
  new ZwebRequestError({
    reason: 'answer',
    request: {
      path: '/session',
      query: { otp: '123456', asset: 'BTC' },
      operation: undefined,
      fetch: { url: 'https://api.test/session', options: { method: 'POST' } },
    },
    zwebErrors,
  });

const send = (
  event: ErrorEvent,
  config: Partial<MonitoringConfig> = {},
  originalException = {},
) => {
  // Settings go in first, then a new filter is made for this one event. The rate limit test needs
  // several events to pass through the same filter, so it doesn't use this helper.
  setConfig(config);
  return getBeforeSend({})(event, { originalException });
};

// The session's draw outlives a single event, so without a reset one test would decide the next.
beforeEach(reset);
afterEach(() => jest.restoreAllMocks());

test('the first draw of a session holds until the reset, whatever the settings become', () => {
  // A draw of 0.9 against a rate of 0.5 is a refusal, and session sampling keeps it.
  jest.spyOn(Math, 'random').mockReturnValue(0.9);
  const config = { sampleRate: 0.5, enableSessionSampleRate: true };
  expect(send(eventWith(), config)).toBeNull();
  // A rate of 1 would let this event through by itself; it is dropped because the kept refusal is
  // looked at first.
  expect(send(eventWith(), { sampleRate: 1 })).toBeNull();
  reset();
  expect(send(eventWith(), { ...config, sampleRate: 1 })).not.toBeNull();
  // The full rate returned before any draw, so nothing was kept although session sampling was on.
  expect(getState().isEventProcessingAllowed).toBeUndefined();
});

// Each row has a name, settings, an event and the result: null when it must be dropped, otherwise
// the parts that the sent event must have. Some rows lean on the defaults: the local address is
// dropped with only a prefix set, and the last extension with no settings at all.
test.each<[string, Partial<MonitoringConfig>, ErrorEvent, Partial<ErrorEvent> | null]>([
  [
    'a local host header',
    { disableOnLocalHost: true },
    eventWith({ request: { headers: { host: 'localhost:8081' } } }),
    null,
  ],
  [
    'a local address',
    { localHostPrefix: 'dev.' },
    eventWith({ request: { url: 'https://dev.vorlan.test/trade' } }),
    null,
  ],
  [
    'anonymous frames, marked and excluded',
    { markForExclusionAnonymousEvents: true, excludeAnonymousEvents: true },
    eventFrom({ filename: '<anonymous>' }),
    null,
  ],
  [
    'frames of others, only marked',
    { markForExclusionNonAppEvents: true },
    eventFrom({ filename: 'https://ads.test/a.js', in_app: false }),
    { tags: { markedForExclusion: 'To be filtered: no frame of the app' } },
  ],
  [
    'an extension, marked and excluded',
    { markForExclusionAnyExtensionEvents: true, excludeAnyExtensionFrame: true },
    eventFrom({ filename: 'moz-extension://1/a.js' }, { filename: 'app.js' }),
    { tags: { markedForExclusion: 'To be filtered: frames of an extension' } },
  ],
  [
    'an extension, only excluded',
    {},
    eventFrom({ filename: 'chrome-extension://1/a.js' }, { filename: 'app.js' }),
    null,
  ],
])('%s', (_name, config, event, expected) => {
  const sent = send(event, config);
  if (expected) expect(sent).toMatchObject(expected);
  else expect(sent).toBeNull();
});

test('dropped events do not use up the rate limit, which opens again with the next window', () => {
  // The clock stands still, so all three events fall into one window.
  jest.spyOn(Date, 'now').mockReturnValue(0);
  setConfig({ rateLimit: { maxEvents: 1, windowMs: 1000 } });
  const filter = getBeforeSend({});
  const local = eventWith({ request: { headers: { host: 'localhost' } } });
  // The local event goes first on purpose. If it were counted, it would take the only place and
  // the second event would be refused as well.
  expect([local, eventWith(), eventWith()].map((event) => filter(event, {}) !== null)).toEqual([
    false,
    true,
    false,
  ]);
  // The window of 1000 ms that began at 0 is over by now.
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  expect(filter(eventWith(), {})).not.toBeNull();
});

test('an uncaught request error reads like a reported one and holds no secret', () => {
  const token = 'DEVICE-CHECK-TOKEN';
  const error = requestError([{ type: 'Unapproved device', msg: token }]);
  // The token stands in plain text and in a list, where no field name gives it away, so it must be
  // found by its value. `password` and `reset_code` must be caught by their names.
  const event = eventWith({
    exception: { values: [{ value: `Refused with ${token}` }] },
    extra: { password: 'hunter2', answer: [token] },
    request: { url: 'https://app.test/reset?reset_code=99&lang=en' },
  });
  const sent = send(event, {}, error);
  expect(sent).toMatchObject({
    message: 'API Error: post https://api.test/session | status: 0 | Unapproved device',
    exception: {
      values: [
        { value: 'API Error: post https://api.test/session | status: 0 | Unapproved device' },
      ],
    },
    tags: {
      apiUncaughtException: true,
      apiOriginalException: 'Refused with [redacted]',
      apiErrorMessage: '[redacted]',
      apiQuery: 'otp=%5Bredacted%5D&asset=BTC',
    },
    request: { url: 'https://app.test/reset?reset_code=[redacted]&lang=en' },
  });
  // Searches the whole event, because a secret could survive in a field that the match above
  // doesn't mention, such as `extra`.
  expect(JSON.stringify(sent)).not.toMatch(/DEVICE-CHECK|hunter2|123456/);
});
