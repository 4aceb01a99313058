/** @jest-environment node */
import type { PropAccount, PropPosition } from '@frontend/zweb-internal-handlers';
import { deriveAccountState, pickActiveAccount } from './accountState';
import { pnlOf, toHoldings, valueAccount } from './valuation';

/**
 * The id also serves as the creation date, so a higher id is a newer account.
 */
const account = (
  account_id: string,
  status: PropAccount['status'],
  details: Partial<PropAccount> = {},
) => ({ account_id, status, phase: 'evaluation', created_at: account_id, ...details }) as const;

test('an account is what can be done with it', () => {
  // Yields two states for each status, first in evaluation and then funded. A failure outweighs
  // the funded phase, while "passed" makes no difference to a funded account.
  const states = (['active', 'passed', 'failed'] as const).flatMap((status) => [
    deriveAccountState({ phase: 'evaluation', status }),
    deriveAccountState({ phase: 'funded', status }),
  ]);
  expect(states).toEqual([
    'in_evaluation',
    'funded',
    'challenge_passed',
    'funded',
    'challenge_failed',
    'challenge_failed',
  ]);
});

test('the most useful account is the active one, unless another was chosen', () => {
  const failed = account('1', 'failed');
  const passed = account('2', 'passed');
  const running = account('3', 'active');
  // With the id "0" it is the oldest, so it can win only by its rank.
  const funded = account('0', 'active', { phase: 'funded' });
  // The newest of all, but its funded account is there already, which puts it in the last rank.
  const done = account('4', 'passed', { funded_account_id: '0' });
  const pick = (accounts: (typeof failed)[], chosen?: string) =>
    pickActiveAccount(accounts, chosen)?.account_id;
  // In the third case "4" is newer, yet "2" wins because its challenge still has no funded
  // account. A choice beats the rank, as with "3" over the funded "0", and an id that isn't in the
  // list is ignored.
  expect([
    pick([]),
    pick([failed]),
    pick([failed, passed, done]),
    pick([failed, passed, running]),
    pick([running, funded, done]),
    pick([running, funded], '3'),
    pick([running], 'gone'),
  ]).toEqual([undefined, '1', '2', '3', '0', '3', '3']);
});

const position = (pair: string, volume_open: string, open_price: string, leverage: number) =>
  ({ trade_id: pair + volume_open, pair, volume_open, open_price, leverage }) as PropPosition;

test('markets stand in the order in which they were entered, however they come', () => {
  const opened = (pair: string, day: number) => ({
    ...position(pair, '1', '100', 1),
    opened_at: `2026-01-0${day}T12:00:00Z`,
  });
  // Passed in as days 3, 1 and 2, to show that the result follows opened_at.
  const holdings = toHoldings([opened('SOL/USD', 3), opened('ETH/USD', 1), opened('BTC/USD', 2)]);
  expect(holdings.map(({ pair }) => pair)).toEqual(['ETH/USD', 'BTC/USD', 'SOL/USD']);
});

test('positions of one market are one holding, and its gain follows the price', () => {
  // The ETH positions add up to a volume of 2 and a cost of 100 + 200 = 300. Their margin is 100 /
  // 2 + 200 / 4 = 100, so the joint leverage is 300 / 100 = 3, which also happens to be the mean
  // of 2 and 4. The position without an open volume gives no holding.
  const holdings = toHoldings([
    position('ETH/USD', '1', '100', 2),
    position('BTC/USD', '0.1', '1000', 1),
    position('ETH/USD', '1', '200', 4),
    // Closed, and still listed.
    position('SOL/USD', '', '150', 2),
  ]);
  expect(holdings).toMatchObject([
    { pair: 'ETH/USD', volume: '2', cost: '300.00', margin: '100.00', leverage: 3 },
    { pair: 'BTC/USD', margin: '100.00', leverage: 1 },
  ]);
  const [ether] = holdings;
  if (!ether) throw new Error('No holding');
  // At 140 the two units are worth 280, which is 20 less than their cost.
  expect(pnlOf(ether, 140)).toBe('-20.00');

  const balances = {
    balance: '1000',
    equity: '990.00',
    starting_balance: '1000',
    day_start_equity: '1010',
    max_daily_loss: '50',
    max_loss: '100',
    profit_target: '80',
  };
  const valueAt = (prices: Record<string, number>) =>
    valueAccount(balances, holdings, (pair) => prices[pair]);
  // ETH loses 20 and BTC gains 0.1 × 1100 - 100 = 10, so equity is 1000 - 10 = 990. The day's
  // floor is 1010 - 50 = 960, which leaves 30; the overall floor is 1000 - 100 = 900, which leaves
  // 90; the target of 1080 is 90 away.
  expect(valueAt({ 'ETH/USD': 140, 'BTC/USD': 1100 })).toEqual({
    equity: '990.00',
    pnl: '-10.00',
    dailyLossLeft: '30.00',
    lossLeft: '90.00',
    toTarget: '90.00',
  });
  // Equity is 140 above the day's floor, but what is left never exceeds the limit of 50. The
  // target of 1080 is passed by 20, and the distance stops at 0.
  expect(valueAt({ 'ETH/USD': 200, 'BTC/USD': 1000 })).toMatchObject({
    equity: '1100.00',
    dailyLossLeft: '50.00',
    toTarget: '0.00',
  });
  // A sum without one of its parts would be wrong.
  expect(valueAt({ 'ETH/USD': 500 }).equity).toBe('990.00');
  // Without holdings the equity is the reported 990, not the balance of 1000.
  expect(valueAccount(balances, undefined, () => 1).equity).toBe('990.00');
});
