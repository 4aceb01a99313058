/*
 * Opens rewards pages with figures or a whole plan missing from the answers, and checks that the
 * offer can still be used.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

testAnswers({
  'a competition without a volume and prizes yet can be traded in': {
    route: 'GET /rewards/incentives',
    // Other incentives are skipped, as they may have no `trading_challenge` to write to. Volume
    // and pool size become empty objects, so the objects are found but not the amounts in them.
    edit: ({ result }) => {
      for (const { name, instance, trading_challenge_plan_info } of result) {
        if (name !== 'altcoin_competition') continue;
        instance.trading_challenge.total_volume = {};
        trading_challenge_plan_info.prize_pools = [{ top_rank: 1, pool_size: {} }];
      }
    },
    customer: 'collector@vorlan.test',
    open: at('TradingCompetitionIncentiveDetails', { incentiveId: 'altcoin_competition' }),
    shows: /Trade ETH/,
  },
  'a share of fees without a payout interval is still offered': {
    route: 'GET /referrals/plans',
    // Without an interval the page can't say how often it pays, but the customer's code has to
    // stay.
    edit: ({ result }) => {
      for (const { reward_per_user } of result) delete reward_per_user.revshare.payout.interval;
    },
    customer: 'inviter@vorlan.test',
    open: at('Referrals'),
    shows: /Your code/,
  },
  'no answer to the plan of a friend’s code leaves the customer’s own on the account page': {
    route: 'GET /referrals/enrolled',
    // Sets null where other edits delete the key: the friend's plan is answered with nothing, and
    // the customer's own $25 offer remains.
    edit: (answer) => {
      answer.result = null;
    },
    open: at('Account'),
    shows: /Get \$25 for each friend/,
  },
});
