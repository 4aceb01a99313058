/*
 * Drives whole routes against a sandbox backend to check what a customer has to see or accept
 * before money is put to earn. Experiments, situations and faults are set before renderRoute, so
 * that the first render already meets them. Buttons are found by their visible text, which ties
 * these tests to the wording, and what was sent is read from the backend's count of calls.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const backend = runSandbox();
const ALLOCATE = 'POST /earn/strategies/{strategyId}/allocate';
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

test('where staking has to be explained, nothing is staked before that', async () => {
  setLocalExperiments({ consumer_mobile_enable_staking_disclaimer_ca: true });
  const amount = { skipToReview: true, nativeAmount: '2' };
  await renderRoute('EarnAmountInputFlow', {
    customer: 'demo@vorlan.test',
    params: { mode: EarnMode.allocate, asset: 'SOL', strategyId: 'bonded-SOL', ...amount },
  });
  await press('Stake');
  await screen.findByText('Before you stake');
  // The explanation is on screen by now, so a count of 0 shows that the press on "Stake" alone
  // sent nothing.
  expect(await backend.calls(ALLOCATE)).toBe(0);
  await press('I understand the risks');
  // The request follows the press asynchronously, hence the wait; exactly 1 also rules out a
  // second allocation from the same confirmation.
  await waitFor(async () => expect(await backend.calls(ALLOCATE)).toBe(1));
  setLocalExperiments({});
});

test('a deposit that will be staked by itself says so in Canada', async () => {
  await backend.situations({ 'totp@vorlan.test': ['canadian'] });
  // The strategies come 1500 ms late, once, so the flow has to cope with not knowing them at
  // first.
  await backend.fault({ route: 'GET /earn/strategies', delayMs: 1500, times: 1 });
  await renderRoute('OneFunding', {
    customer: 'totp@vorlan.test',
    params: { entrypointDescriptor: { type: 'depositAsset', payload: { asset: 'SOL' } } },
  });
  await press('Continue');
  await press('I understand');
  await screen.findByText('Your SOL will be staked for you');
});

test.each([
  ['a European', undefined],
  ['whoever has no country on file yet', { result: { tier: 2, tier_bucket: 'intermediate' } }],
])('%s accepts the terms of vaults before the first one', async (_who, profile) => {
  // Only the second case replaces the profile, with a body that has no country; the first passes
  // undefined and keeps what the sandbox holds.
  if (profile) await backend.fault({ route: 'GET /account/profile', body: profile });
  await renderRoute('EarnAmountInputFlow', {
    customer: 'dutch@vorlan.test',
    params: {
      mode: EarnMode.allocate,
      asset: 'USDC',
      strategyId: 'vault-balanced',
      skipToReview: true,
      nativeAmount: '20',
    },
  });
  // Looks the button up again on each call, so that waitFor reads the attribute as it is now.
  const isDisabled = async () =>
    (await screen.findByRole('button', { name: 'Allocate' })).getAttribute('aria-disabled');
  expect(await isDisabled()).toBe('true');
  fireEvent.click(await screen.findByRole('checkbox'));
  await waitFor(async () => expect(await isDisabled()).not.toBe('true'));
});
