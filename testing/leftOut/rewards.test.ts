import { configureContentSdk } from '@frontend/content-sdk';
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

testAnswers({
  'a competition without a volume and prizes yet can be traded in': {
    route: 'GET /rewards/incentives',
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
});
