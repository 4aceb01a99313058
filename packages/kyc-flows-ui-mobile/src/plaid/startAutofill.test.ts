/*
 * Runs `startAutofill` with its real state machine, while Plaid's `create` and `open` are replaced
 * by mocks, and plays Plaid's part by calling the callbacks they received. The first table checks
 * which token is used and what answer is sent, the second that a try without success reports
 * exactly one ending.
 */
import { type LinkEvent, plaidLink } from '@frontend/plaid';
import { waitFor } from '@testing-library/react';
import { startAutofill } from './startAutofill';

const link = {
  create: jest.spyOn(plaidLink, 'create').mockImplementation(),
  open: jest.spyOn(plaidLink, 'open').mockImplementation(),
  onEvent: jest.spyOn(plaidLink, 'onEvent'),
};
/**
 * Takes the listener from the latest `onEvent` call, so the event reaches the try that was started
 * last.
 */
const emit = (eventName: LinkEvent['eventName']) =>
  link.onEvent.mock.lastCall?.[0]({ eventName, metadata: {} });
const succeed = (linkSessionId = 'idv') =>
  link.open.mock.lastCall?.[0].onSuccess({
    publicToken: 'public',
    metadata: { linkSessionId, accounts: [] },
  });

let stop: () => void;

/**
 * `changes` is spread last and can replace a callback too, in which case the mock returned for it
 * isn't the one in use.
 */
function start(changes?: Partial<Parameters<typeof startAutofill>[0]>) {
  const calls = { onDone: jest.fn(async () => {}), onEnd: jest.fn() };
  const tokens = { linkToken: 'plain', linkTokenLayer: 'layer', phoneNumber: '+15550100' };
  stop = startAutofill({ ...tokens, mayUseLayer: false, ...calls, ...changes });
  return calls;
}

afterEach(() => {
  // Ends the timer and the listener, and clears the module's open flag, which would otherwise make
  // the next test's `open` do nothing.
  stop();
  jest.clearAllMocks();
});

test.each([
  [{}, undefined, 'plain', {}],
  [{ mayUseLayer: true, phoneNumber: '+445550100' }, undefined, 'plain', {}],
  [{ mayUseLayer: true }, 'LAYER_NOT_AVAILABLE', 'plain', {}],
  [{ mayUseLayer: true }, 'LAYER_READY', 'layer', { plaid_public_token: 'public' }],
])('with %j and %s, the %s link answers the step', async (settings, event, token, extra) => {
  const { onDone } = start(settings);
  if (event) {
    expect(link.open).not.toHaveBeenCalled();
    emit(event);
  }
  // By now the link is open in each row, so this event must not open it again.
  emit('LAYER_READY');
  expect(link.open).toHaveBeenCalledTimes(1);
  expect(link.create.mock.lastCall?.[0].token).toBe(token);
  succeed();
  const answer = { plaid_identity_verification_id: 'idv', ...extra };
  // `succeed` hands over a public token in each row, but only the Layer row may pass it on in its
  // answer.
  await waitFor(() => expect(onDone.mock.calls).toEqual([[answer]]));
});

const exit = (error?: { errorCode: string; errorMessage: string }) =>
  link.open.mock.lastCall?.[0].onExit({ error, metadata: {} });

test.each([
  ['no token', { linkToken: undefined }, () => {}, 'Fallback'],
  ['leaving', {}, () => exit(), 'Canceled'],
  ['a failure', {}, () => exit({ errorCode: 'A', errorMessage: 'B' }), 'Error'],
  ['no id', {}, () => succeed(''), 'Error'],
  ['a refused answer', { onDone: () => Promise.reject(new Error('No')) }, succeed, 'Error'],
])('%s is no success', async (_name, settings, act, ending) => {
  const { onEnd } = start(settings);
  act();
  await waitFor(() => expect(onEnd.mock.calls).toEqual([[ending]]));
});
