/*
 * Checks which callback follows each answer of the device check, with the check, the navigation
 * and the logger replaced. `outcomeOf` renders the component, lets the answer arrive and returns
 * the calls in order, so a second report fails a case too.
 */
import { act, render } from '@testing-library/react';
import { GainTrustContent } from './GainTrustContent';

/**
 * Needs its "mock" prefix: jest lifts `jest.mock` above the imports and refuses other outer
 * variables in a factory.
 */
const mockCheck = jest.fn();
jest.mock('@frontend/security-mobile', () => ({
  useVerifyDevice: () => ({ checkDeviceVerification: mockCheck }),
}));
jest.mock('./routes', () => ({ useKitNavigation: () => ({}) }));
jest.mock('@frontend/logger', () => ({ getLogger: () => ({ error: jest.fn() }) }));

async function outcomeOf(answer: () => Promise<object>, { leaves = false } = {}) {
  const outcomes: unknown[] = [];
  mockCheck.mockImplementationOnce(answer);
  const { unmount } = render(
    <GainTrustContent
      onClose={(result) => outcomes.push(result ?? 'closed')}
      onSuccess={() => outcomes.push('trusted')}
    />,
  );
  // The check has begun by now, but its answer is still to come.
  if (leaves) unmount();
  // An async `act` lets the promise's callbacks run before the outcomes are read.
  await act(async () => undefined);
  return outcomes;
}

test.each([
  ['DeviceVerifiedSuccessfully', 'trusted'],
  ['FundingFlowEmailFallback', { fallback: 'email' }],
  ['UserVerificationPending', 'closed'],
  ['VerificationCancelledByUser', 'closed'],
])('reports %s', async (type, outcome) => {
  expect(await outcomeOf(async () => ({ type }))).toEqual([outcome]);
});

test('closes when the check fails, rather than leave an empty screen', async () => {
  expect(await outcomeOf(() => Promise.reject(new Error('down')))).toEqual(['closed']);
});

test('reports nothing once the customer has left', async () => {
  const cancelled = async () => ({ type: 'VerificationCancelledByUser' });
  expect(await outcomeOf(cancelled, { leaves: true })).toEqual([]);
});
