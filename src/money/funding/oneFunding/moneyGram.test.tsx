/*
 * Takes cash pickups from the amount to the number that the customer collects with, and checks
 * that money is sent once and only at a total that was reviewed. `reviewCashPickup` brings a
 * dollar withdrawal to its quote, from where three tests go on; the one in pesos goes its own way,
 * because it needs the highest amount. Lost answers, delays and clock shifts strike between the
 * review and the sending, where a second withdrawal or an old price could slip in.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import {
  getWithdrawalStatus,
  invalidateOperations,
  moneygramGetQuoteCacheKeys,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, screen, waitFor } from '@testing-library/react';
import { take } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { openRoute } from '../../../base/navigation/openRoute';
import { queryClient } from '../../../base/queryClient';

const sandbox = runSandbox();
beforeEach(() => toSyncStorage(persistentStorage).removeItem('methodInstructions'));
afterEach(() => sandbox.reset());

const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text)).at(-1) as HTMLElement;
const press = (...names: (string | RegExp)[]) => take(names, sandbox);

async function reviewCashPickup() {
  const payload = { asset: 'USD', method: METHOD_NAMES.MONEYGRAM };
  await renderRoute('OneFunding', {
    customer: 'demo',
    params: { entrypointDescriptor: { type: 'withdrawFiat', payload } },
  });
  await press('Continue');
  await see(/available/i);
  // Spreading the string gives six presses, the point among them. Of 103.99 typed, 3.99 is the
  // fee, which leaves 100.00 to collect.
  await press(...'103.99');
  await press('Review');
  await see('$3.99');
}

test('a cash pickup is sent once, at the quoted total, and its number is shown', async () => {
  // Until it is known whether the withdrawal costs a reward, nothing can be sent.
  await sandbox.fault({ route: 'GET /rewards/deposit-match', delayMs: 1500 });
  await reviewCashPickup();
  await press('Continue', 'I agree');
  // The rewards answer is still held back, so the button is there but busy. Without the delay this
  // state could pass unseen.
  await screen.findByRole('button', { name: 'Confirm and send', busy: true });
  await see(/^You send \$103\.99, and collect \$100\.00 in cash/);
  // The withdrawal is made, but the app doesn't hear of it. It must find out or repeat the request
  // in a way that leaves one withdrawal.
  await sandbox.fault({ route: 'POST /withdrawals', loseAnswer: true, times: 1 });
  await press('Confirm and send');
  await see('Find a location');
  const [made, ...others] = selectResult(
    await getWithdrawalStatus({ query: { asset: 'USD', status: 'Pending' } }),
  );
  // The first entry has the full total, fee included, and there is no other.
  expect([Number(made?.amount), others.length]).toEqual([103.99, 0]);
  await see(made?.funding_reference ?? '');
  await see('You can collect $100.');

  act(() => void openRoute('TransactionReceipt', { id: made?.id ?? '' }));
  await see('Cash pickup reference');
  expect(screen.getAllByText(made?.funding_reference ?? '')).toHaveLength(2);
});

test('all pesos that were there at the last rate are more than there are at the quote’s', async () => {
  const payload = { asset: 'MXN', method: METHOD_NAMES.MONEYGRAM };
  await renderRoute('OneFunding', {
    customer: 'mexican',
    params: { entrypointDescriptor: { type: 'withdrawFiat', payload } },
  });
  await press('Continue');
  const [most = ''] = /[\d,.]+/.exec((await see(/available$/)).textContent) ?? [];
  // The rate changes after the highest amount was read and before the quote is made, so that
  // amount is now too much.
  await sandbox.control('movePrice', { asset: 'MXN', to: '0.08' });
  // The keypad has no key for the thousands separator: “1,234.50” is pressed as 1234.50.
  await press(...most.replaceAll(',', ''), 'Review');
  await see(/^The most that you can withdraw now is /);
  expect(screen.getByText('Continue').closest('[aria-disabled=true]')).not.toBeNull();
  // This button offers the amount that the new rate allows. Pressing it must take the message away
  // before the withdrawal can go on.
  await press(/^Withdraw /);
  await waitFor(() => expect(screen.queryByText(/^The most that/)).toBeNull());
  await press('Continue', 'I agree', 'Confirm and send');
  await see('Find a location');
});

test('a quote that has expired is renewed, and reviewed again before anything is sent', async () => {
  await reviewCashPickup();
  await press('Continue', 'I agree');
  await sandbox.advanceClock(31 * 60_000);
  // The renewal itself fails once, so the way through an error and back to the review is tried as
  // well.
  await sandbox.fault({ route: 'POST /moneygram/quotes', status: 500, times: 1 });
  await press('Confirm and send');
  await see('We couldn’t get a quote from MoneyGram.');
  await press(/^(Retry|Try again)$/);
  await see(/^Your quote had expired/);
  // Consent has to be given again, because the renewed quote may have another price than the one
  // agreed to.
  await press('Continue', 'I agree', 'Confirm and send');
  await see('Find a location');
  // The first is refused, or not sent where an answer has told the app meanwhile how late it is.
  expect([1, 2]).toContain(await sandbox.calls('POST /withdrawals'));
  const query = { asset: 'USD', status: 'Pending' } as const;
  expect(selectResult(await getWithdrawalStatus({ query }))).toHaveLength(1);
});

test('a quote that is renewed while the cash is being sent leads nowhere else', async () => {
  await reviewCashPickup();
  await press('Continue', 'I agree');
  await see(/^You send/);
  await sandbox.fault({ route: 'POST /withdrawals', delayMs: 3000, times: 1 });
  await press('Confirm and send');
  // The request must be on its way before the quote is made stale. Otherwise this would test a
  // renewal before sending, which does lead back to the review.
  await waitFor(async () => expect(await sandbox.calls('POST /withdrawals')).toBe(1));
  await act(() => invalidateOperations(queryClient, [moneygramGetQuoteCacheKeys()]));
  await see('Find a location');
  expect(screen.queryByText(/^Your quote had expired/)).toBeNull();
});
