/*
 * Checks that a purchase made on another device shows up here: the first step, the trading
 * history, the fee allowance and the points must all change. Probe renders useFacts and records
 * each result in a mock, and facts returns the latest. The test compares them before and after the
 * purchase, with a refetch of the balances in between.
 */
import { getPortfolioDetailCacheKeys } from '@frontend/portfolio-sdk';
import { operationKeyPrefix, useGetLeaderboard } from '@frontend/zweb-internal-handlers';
import { waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { queryClient } from '../../base/queryClient';
import { useVorlanPlusVisibility } from '../../customer/membershipStatus';
import { usePortfolioBalances } from '../../markets/balances';
import { useUserLifecyclePreferences } from '../../markets/markets';
import { useHomeFTUEState } from './ftue/useHomeFTUEState';

const backend = runSandbox();
const email = 'credit@vorlan.test';

const useFacts = () => ({
  isBalanceKnown: usePortfolioBalances().balance !== undefined,
  firstStep: useHomeFTUEState(),
  hasTraded: useUserLifecyclePreferences({ select: (entry) => entry?.value?.has_traded }).data,
  withoutFees: useVorlanPlusVisibility().benefits?.['ptl/fees_1']?.remaining,
  points: useGetLeaderboard().data,
});

const seen = jest.fn<void, [ReturnType<typeof useFacts>]>();
/**
 * Undefined until Probe has rendered once, hence the optional chaining at each use.
 */
const facts = () => seen.mock.lastCall?.[0];

function Probe() {
  seen(useFacts());
  return null;
}

test('what a trade changes is read again, although another phone has placed it', async () => {
  await backend.situations({ [email]: ['member', 'lossProtection'] });
  await renderApp(Probe, { customer: email });
  await waitFor(() =>
    expect(facts()).toMatchObject({
      isBalanceKnown: true,
      firstStep: 'loss-protection',
      hasTraded: false,
      withoutFees: '7500.00',
    }),
  );
  // Kept from before the purchase, as the test asks only that the points differ afterwards, not by
  // how much.
  const points = facts()?.points;
  // Buying for 250 has to lower the remaining allowance from 7500.00 to 7250.00.
  await backend.control('buyElsewhere', { email, asset: 'BTC', amount: '250' });
  await backend.advanceClock(1000);
  // Balances are read all the time while they are shown.
  await queryClient.refetchQueries({ queryKey: operationKeyPrefix(getPortfolioDetailCacheKeys()) });
  // The test itself refetched nothing but the balances, so the other facts have to follow from
  // that.
  await waitFor(() =>
    expect(facts()).toMatchObject({ firstStep: 'none', hasTraded: true, withoutFees: '7250.00' }),
  );
  await waitFor(() => expect(facts()?.points).not.toEqual(points));
});
