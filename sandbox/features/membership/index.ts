import { getSubscriptionBenefits, listSubscriptionOffers } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';

const BOOSTED_YIELD = 'earn/boosted_yield';
const BOOSTED_YIELDS = [{ asset_name: 'USDG', apr_estimate: { high: '4.25' }, apy: '4.34' }];

export const membership = defineFeature({
  answers: [
    answer(listSubscriptionOffers, () => ({
      offers: [{ id: 'vorlan_plus', benefits: [BOOSTED_YIELD] }],
    })),
    answer(getSubscriptionBenefits, ({ query }) =>
      String(query.ids).split(',').includes(BOOSTED_YIELD)
        ? { [BOOSTED_YIELD]: BOOSTED_YIELDS }
        : {},
    ),
  ],
});
