import {
  listSubscriptionOffers,
  listUserSubscriptions,
  resolveSubscriptionBenefits,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { isIn, situations } from './situations';

const BOOSTED_YIELD = 'earn/boosted_yield';
const BOOSTED_YIELDS = [{ asset_name: 'USDG', apr_estimate: { high: '4.25' }, apy: '4.34' }];

const FREE_TRADES = 'ptl/fees_1';
const BENEFITS = [BOOSTED_YIELD, FREE_TRADES];
const TEN_DAYS_S = 864_000;

export const membership = defineFeature({
  situations,
  answers: [
    answer(listSubscriptionOffers, () => ({
      offers: [{ id: 'vorlan_plus', benefits: BENEFITS }],
    })),
    answer(listUserSubscriptions, (call) => ({
      subscriptions: isIn(call, 'member')
        ? [
            {
              id: 'vorlan_plus',
              status: 'active',
              start_date: String(Math.floor(call.world.now() / 1000) - TEN_DAYS_S),
              price: { milliunits: '4990', currency_code: 'USD' },
              benefits: BENEFITS,
            },
          ]
        : [],
    })),
    answer(resolveSubscriptionBenefits, ({ query }) => {
      const ids = String(query.ids).split(',');
      return {
        ...(ids.includes(BOOSTED_YIELD) && { [BOOSTED_YIELD]: BOOSTED_YIELDS }),
        ...(ids.includes(FREE_TRADES) && { [FREE_TRADES]: { remaining: '7500' } }),
      };
    }),
  ],
});
