/*
 * Checks that earning and share trading still work when the backend leaves something out of an
 * answer. An entry names a route, an `edit` that changes its answer in place, and the way to the
 * text that proves the page copes.
 */
import { EarnMode } from '@frontend/earn-sdk';
import { enter } from '../money/roads';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

const buyShare = at('Trade', { tradeType: 'buy', contextualAsset: 'ALDV', assetClass: 'equity' });

testAnswers({
  'a share without a price can be bought': {
    route: 'GET /markets/equities/details',
    // The order is by sum, so $25 can be reviewed without knowing how many shares that is.
    edit: ({ result }) => {
      delete result.ALDV.price;
    },
    open: buyShare,
    steps: enter('25', 'Review order'),
    shows: /ALDVfor \$25/,
  },
  'no result for the stock account is no account': {
    route: 'GET /equities/account',
    edit: (answer) => {
      delete answer.result;
    },
    situations: { 'demo@vorlan.test': ['noStockAccount'] },
    open: at('EquitiesAcatsDeepLink'),
    shows: /Open a stock account/,
  },
  'a stake without its worth can be taken out': {
    route: 'GET /earn/allocations',
    // Takes away the converted total alone, so "Max" and the review have to do without it.
    edit: ({ result }) => {
      for (const { amount_allocated } of result.items) delete amount_allocated.total.converted;
    },
    open: at('EarnAmountInputFlow', {
      mode: EarnMode.deallocate,
      asset: 'ETH',
      strategyId: 'bonded-ETH',
    }),
    steps: ['Max', 'Review'],
    shows: /Unstake/,
  },
  'no allocations are none': {
    route: 'GET /earn/allocations',
    // A missing list has to read like an empty one.
    edit: ({ result }) => {
      delete result.items;
    },
    customer: 'totp@vorlan.test',
    open: at('EarnView'),
    shows: /Nothing earns by itself yet/,
  },
  'the high end of a rate is told alone': {
    route: 'GET /earn/strategies',
    // Some strategies may have no estimate, hence the `?.`. With `low` gone, 7% follows its label
    // directly instead of ending a range.
    edit: ({ result }) => {
      for (const { apr_estimate } of result.items) delete apr_estimate?.low;
    },
    open: at('EarnAmountInputFlow', {
      mode: EarnMode.allocate,
      asset: 'SOL',
      strategyId: 'bonded-SOL',
      skipToReview: true,
      nativeAmount: '2',
    }),
    shows: /Rewards rate7%/,
  },
});
