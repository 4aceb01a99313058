/*
 * Lists actions that put money or stocks to work, for `takesEffectOnce` to try. Each row tells how
 * its form is opened, which button is pressed last, which request that sends, and what the screen
 * says once it is done. The rows on paused rewards, lent stocks and loans also give `records`,
 * which reads the state from the backend, and `reopened`, which tells what a screen opened afresh
 * has to show.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { setE2eExperimentOverrides } from '@frontend/statsig';
import {
  getAutoAllocateStatus,
  getBorvikV1Loans,
  getEquityAccountInfo,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { fireEvent, screen } from '@testing-library/react';
import type { RootParamList } from '../../src/base/navigation/routes';
import { at, tick } from './steps';
import { RELOAD, takesEffectOnce } from './takesEffectOnce';

/**
 * `params` comes last, so a row can replace the defaults: with `VAULT`, the asset is USDC and the
 * strategy `vault-balanced`, while the mode remains `allocate`.
 */
const openEarn = (params: Partial<RootParamList['EarnAmountInputFlow']>) =>
  at('EarnAmountInputFlow', {
    mode: EarnMode.allocate,
    asset: 'SOL',
    strategyId: 'bonded-SOL',
    ...params,
  });
const VAULT = { asset: 'USDC', strategyId: 'vault-balanced' };
/**
 * Named with its placeholder and not with an id, so it serves the SOL strategy as well as the
 * vault.
 */
const ALLOCATE = 'POST /earn/strategies/{strategyId}/allocate';

/**
 * Logs in to the wallet by a direct call, without the screen. Both vault rows do so as their first
 * step, before `Convert` or `Buy`.
 */
const enterWallet = () => getPrivy().loginWithCode({ email: 'demo@vorlan.test', code: '123456' });

/**
 * `getAllByRole` doesn't wait, so the SOL field is awaited first. The other amounts are emptied,
 * which leaves 200 SOL as the only stake.
 */
async function stakeOnlySolana() {
  await screen.findByLabelText('Amount of SOL');
  for (const field of screen.getAllByRole('textbox')) {
    const value = field.getAttribute('aria-label') === 'Amount of SOL' ? '200' : '';
    fireEvent.change(field, { target: { value } });
  }
}

/**
 * Waits until the switch stands as asked: the row on rewards finds it on to press it, and off once
 * the settings are reopened.
 */
const findStakingSwitch = (checked: boolean) =>
  screen.findByRole('switch', { name: 'Staking rewards', checked });

/**
 * Id and status together, so that the list differs when a loan is added and also when one only
 * changes its status.
 */
const listLoans = async () =>
  (selectResult(await getBorvikV1Loans()).loans ?? []).map(
    ({ loan_id, status }) => `${loan_id} ${status}`,
  );

beforeEach(() => {
  setE2eExperimentOverrides({ borrow_launch_de_nl_v1: 'A' });
});

// A figure such as `...'500'` spreads into the steps `'5'`, `'0'`, `'0'`.
takesEffectOnce({
  'money put to earn': {
    open: openEarn({ skipToReview: true, nativeAmount: '2' }),
    press: 'Stake',
    request: ALLOCATE,
    done: /You moved 2\S* SOL to Earn/,
    faults: ['a 500', RELOAD],
  },
  'money taken out of Earn': {
    open: openEarn({ mode: EarnMode.deallocate, asset: 'ETH', strategyId: 'bonded-ETH' }),
    steps: ['Max', 'Review'],
    press: 'Unstake',
    request: 'POST /earn/strategies/{strategyId}/deallocate',
    done: /ETH is on its way out of Earn.*It stays locked until/,
  },
  'several assets put to earn': {
    open: at('MultiAssetStaking'),
    steps: [stakeOnlySolana, 'Review'],
    press: 'Stake all',
    request: ALLOCATE,
    done: /Your assets are staked/,
    notDone: /Some were not staked/,
  },
  'money converted for a vault': {
    open: openEarn(VAULT),
    steps: [enterWallet, 'Convert', 'All BTC', 'Review'],
    press: 'Allocate',
    request: ALLOCATE,
    effect: 2,
    done: /You moved \S+ USDC to Earn/,
  },
  'money bought for a vault': {
    open: openEarn(VAULT),
    steps: [enterWallet, 'Buy', '5', '0', 'Review'],
    press: 'Buy and earn',
    request: 'POST /instant/quote/{quoteId}',
    effect: 2,
    done: /You bought \$50.00 of USDC and moved it to Earn/,
    faults: ['a slow answer', 'a 500', 'a lost answer'],
  },
  'rewards that are paused': {
    customer: 'totp@vorlan.test',
    open: at('AutoEarnSettings'),
    steps: [async () => fireEvent.click(await findStakingSwitch(true))],
    press: 'Pause',
    request: 'PUT /earn/auto/set',
    // A setting is one state and not a list of entries, so it is wrapped in an array of one.
    records: async () => [selectResult(await getAutoAllocateStatus())],
    done: /The rewards are paused/,
    notDone: /They are still on/,
    reopened: { open: at('AutoEarnSettings'), shows: () => findStakingSwitch(false) },
  },
  'stocks lent out': {
    open: at('StockLendingIntro'),
    press: 'Agree and start lending',
    request: 'PUT /equities/account/lending',
    records: async () => [selectResult(await getEquityAccountInfo()).stock_lending_status ?? ''],
    done: /Stop lending/,
    reopened: { open: at('StockLendingOverview'), shows: /Stop lending/ },
    faults: ['a slow answer', RELOAD],
  },
  'a loan': {
    open: at('BorrowFlow'),
    steps: ['BorrowAmount', ...'500', 'Continue', tick],
    press: /^Borrow \$500/,
    request: 'POST /borvik/v1/loans',
    records: listLoans,
    done: /is in your balance/,
    reopened: { open: at('LoanCentre'), shows: /Your loans\$500/ },
    faults: [RELOAD],
  },
  'a loan repaid': {
    customer: 'borrower@vorlan.test',
    open: at('LoanCentre'),
    steps: ['Repay', 'Review'],
    press: /^Repay \$/,
    request: 'POST /borvik/v1/loans/{loanId}/close',
    records: listLoans,
    done: /Your loan is repaid/,
    reopened: { open: at('LoanCentre'), shows: /Your loans\$4,000\.00[^$]*$/ },
    faults: ['a 500', RELOAD],
  },
});
