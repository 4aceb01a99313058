/*
 * Checks when a deposit may begin with an amount already filled in. The first test makes that
 * amount by going through the flow once and opening it again; the second writes it straight into
 * storage, in shapes that must not be used. Both judge the outcome by whether the review button
 * can be pressed.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { queryClient } from '../../../base/queryClient';

runSandbox();

const payload = { asset: 'USD', method: METHOD_NAMES.PLAID_US_DEPOSIT };
/** A descriptor serves one run. */
const newRun = () => ({ entrypointDescriptor: { type: 'depositAsset', payload } }) as const;

/**
 * The button may carry its name as a label or as text, so both are tried. One without
 * `aria-disabled` counts as ready.
 */
const canSubmit = () =>
  (screen.queryByLabelText('Review') ?? screen.getByText('Review'))
    .closest('button, [role=button]')
    ?.getAttribute('aria-disabled') !== 'true';

test.each([
  ['A', true],
  ['control', false],
])('in the variant %s, the next deposit begins with the last amount: %s', async (variant, does) => {
  setLocalExperiments({ prefill_last_deposit_amount_v1: variant });
  await renderRoute('OneFunding', { customer: 'demo@vorlan.test', params: newRun() });
  await screen.findByText(/ available$/);
  for (const key of '137') fireEvent.click(screen.getByText(key));
  await waitFor(() => expect(canSubmit()).toBe(true));
  fireEvent.click(screen.queryByLabelText('Review') ?? screen.getByText('Review'));
  // The deposit is never confirmed here: in variant A, getting as far as this screen is enough for
  // the amount to be remembered.
  await screen.findByText('Confirm deposit');

  navigationRef.current?.reset({ routes: [{ name: 'HomeTabs' }] });
  // The old screen must be gone first, or the next search for “available” would find it instead of
  // the new one.
  await waitFor(() => expect(screen.queryByText(/ available$/)).toBeNull());
  navigationRef.current?.navigate('OneFunding', newRun());
  await screen.findByText(/ available$/);
  await waitFor(() => expect(canSubmit()).toBe(does));
  expect(document.body.textContent.includes('137')).toBe(does);
});

test('a deposit begins with no amount of another currency, nor with one from before it had any', async () => {
  setLocalExperiments({ prefill_last_deposit_amount_v1: 'A' });
  const zloty = { asset: 'PLN', asset_class: 'currency', amount: '137' };
  await renderRoute('HomeTabs', { customer: 'demo@vorlan.test' });
  // The first value has a currency, but not the dollars of this deposit; the second is a bare
  // number with no currency at all.
  for (const value of [zloty, 137]) {
    persistentStorage.set('lastSuccessfulDepositAmount', JSON.stringify({ value }));
    act(() => void navigationRef.current?.navigate('OneFunding', newRun()));
    await screen.findByText(/ available$/);
    // A button that is disabled only because something is still loading would prove nothing, so
    // the queries have to come to rest first.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(canSubmit()).toBe(false);
    act(() => navigationRef.current?.reset({ routes: [{ name: 'HomeTabs' }] }));
    await waitFor(() => expect(screen.queryByText(/ available$/)).toBeNull());
  }
});
