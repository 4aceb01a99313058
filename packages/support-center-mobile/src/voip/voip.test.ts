/*
 * Runs the voice code through its public functions against a made-up manager, with the real state,
 * timing and caller id in between. The module keeps its manager for the whole file, so the tests
 * share one, and the hooks open the line before each test and leave it afterwards. Time and random
 * numbers are faked, which makes durations and codes exact.
 */
import { addLogSink } from '@frontend/logger';
import {
  callerIdState$,
  deriveDisplayStatus,
  endCall,
  initZendeskTalk,
  leaveVoiceLine,
  openVoiceLine,
  startCall,
  toggleMute,
  zendeskVoipState$,
} from '.';
import { generateCallCode } from './callerId';
import { formattedCallDuration } from './formattedCallDuration';
import type { CallRequest, CallStatus, VoiceManager } from './types';

let mockManager: VoiceManager & { request?: CallRequest; report(status: CallStatus): void };
const mockCreate = jest.fn(() => mockManager);

// Jest lifts this call above the imports, and lets the factory name only outer variables that
// begin with "mock". The arrow puts off reading mockCreate until the first getManager, when it has
// its value.
jest.mock('./nativeVoiceManager', () => ({ createNativeVoiceManager: () => mockCreate() }));
jest.mock('expo-crypto', () => ({
  ...jest.requireActual('expo-crypto'),
  getRandomValues: jest.fn(() => [0]),
}));

const user = { email: 'demo@vorlan.test', iban: 'AA11' };
const errors: string[] = [];
// Gathers error messages, so that a test can count the reports of short calls.
addLogSink(({ level, message }) => level === 'error' && errors.push(message));

beforeAll(() => {
  let isActive = false;
  let report: (status: CallStatus) => void = () => {};
  mockManager = {
    initManager() {},
    initTalk() {},
    registerAudioStateChangeCallback() {},
    registerCallStatusChangeCallback: (callback) => {
      report = callback;
    },
    // Reports "ready" before it resolves, without which the line would not count as initialized.
    identify: async () => report('ready'),
    getLineStatus: jest.fn(async () => 'open' as const),
    startCall(request) {
      isActive = true;
      // Works because startCall is called as a method of the manager; a detached call would lose
      // the object.
      this.request = request;
      report('connecting');
    },
    hasActiveCall: () => isActive,
    toggleSpeaker: (onSuccess) => onSuccess(),
    toggleMute: jest.fn((onSuccess) => onSuccess()),
    endCall() {
      isActive = false;
      report('disconnected');
    },
    report: (status) => report(status),
  };
});

beforeEach(async () => {
  // Also fakes Date.now, so advancing the timers moves the measured duration along.
  jest.useFakeTimers({ now: 1_000_000 });
  await openVoiceLine(user);
  // Forgets errors logged while leaving and opening the line, so the counts cover the test alone.
  errors.length = 0;
});
afterEach(leaveVoiceLine);

const state = () => zendeskVoipState$.peek();

// Parts of a second are cut off, not rounded: 3,599,999 ms are 3599 whole seconds, or 59:59. Hours
// may grow past two digits.
test.each([
  [65_000, '01:05'],
  [3_599_999, '59:59'],
  [3_600_000, '01:00:00'],
  [360_000_000, '100:00:00'],
])('%d ms last %s', (elapsed, text) => {
  expect(formattedCallDuration(Date.now() - elapsed)).toBe(text);
});

// 0xffffffff is 4,294,967,295, whose last six digits make 967-295; smaller remainders are filled
// up with zeros.
test.each([
  [0, '000-000'],
  [42, '000-042'],
  [0xffffffff, '967-295'],
])('the random number %d gives the code %s', (random, code) => {
  jest.requireMock('expo-crypto').getRandomValues.mockReturnValueOnce([random]);
  expect(generateCallCode()).toBe(code);
});

test.each<[CallStatus | undefined, string | undefined, string, string]>([
  ['connected', undefined, 'CONNECTED', 'positive'],
  ['reconnected', '00:07', '00:07', 'positive'],
  ['reconnecting', '00:07', 'RECONNECTING', 'warning'],
  ['disconnectedConnectionError', undefined, 'DISCONNECTED', 'negative'],
  ['ready', undefined, '', 'neutral'],
  [undefined, undefined, '', 'neutral'],
])('"%s" after %s reads "%s"', (status, duration, displayStatus, tone) => {
  const t = (key: string) => key.split('.').at(-1) ?? '';
  expect(deriveDisplayStatus(status, duration, t)).toEqual({ displayStatus, tone });
});

test('a call is timed from its connection on, also across a short interruption', () => {
  expect(startCall()).toBe(true);
  const { callerIdCode } = callerIdState$.peek();
  expect(callerIdCode).toBe('000-000');
  expect(mockManager.request).toEqual({
    tags: ['voip_call_request'],
    fields: { 43744993101972: callerIdCode },
  });
  mockManager.report('connected');
  expect(state().formattedCallDuration).toBe('00:00');
  jest.advanceTimersByTime(1000);
  mockManager.report('reconnecting');
  jest.advanceTimersByTime(1000);
  mockManager.report('reconnected');
  // One second before the interruption and one during it make two.
  expect(state().formattedCallDuration).toBe('00:02');

  endCall();
  expect(state()).toMatchObject({ callStatus: 'disconnected', callConnectedAtMs: undefined });
  expect(callerIdState$.peek()).toEqual({});
  // A clock left running would show up here.
  expect(jest.getTimerCount()).toBe(0);
});

// The limit itself is no longer short: 9999 ms is below 10,000 and reported, 10,000 ms is not.
test.each([
  [9999, 1],
  [10_000, 0],
])('a call that ends after %d ms is reported %d times', (lasted, times) => {
  startCall();
  mockManager.report('connected');
  jest.advanceTimersByTime(lasted);
  endCall();
  expect(errors).toHaveLength(times);
});

test('without a call there is nothing to end, and a refused switch changes nothing', () => {
  jest.mocked(mockManager.getLineStatus).mockClear();
  endCall();
  expect(mockManager.getLineStatus).not.toHaveBeenCalled();
  // The manager refuses once and throws once; neither reaches the success callback, so isMuted
  // stays false until the third press.
  jest.mocked(mockManager.toggleMute).mockImplementationOnce((_onSuccess, onError) => onError());
  toggleMute();
  jest.mocked(mockManager.toggleMute).mockImplementationOnce(() => {
    throw new Error('The library is gone');
  });
  toggleMute();
  expect(state().isMuted).toBe(false);
  toggleMute();
  expect(state().isMuted).toBe(true);
});

test('a call belongs to its customer', async () => {
  startCall();
  // Same email and iban, so the state is not reset and the call goes on.
  initZendeskTalk(user);
  expect(state().callStatus).toBe('connecting');
  leaveVoiceLine();
  expect(mockManager.hasActiveCall()).toBe(false);
  // A status that arrives after leaving finds no email in the state and is dropped.
  mockManager.report('disconnected');
  expect(state()).toMatchObject({ user: {}, initialized: false });
  expect(state().callStatus).toBeUndefined();
  expect(callerIdState$.peek()).toEqual({});
});
