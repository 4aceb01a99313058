import { query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

export const {
  listSubscriptionOffers,
  listSubscriptionOffersCacheKeys,
  createListSubscriptionOffersQueryOptions,
  useListSubscriptionOffers,
} = query('listSubscriptionOffers', {
  module: 'subscriptions',
  method: 'GET',
  route: '/subscriptions/offers',
  select: resultOf(
    shape.record({
      offers: shape.list(shape.record({ id: shape.text, benefits: shape.list(shape.text) })),
    }),
  ),
});

/** Rates are in percent. */
const boostedYield = shape.record({
  asset_name: shape.text,
  apr_estimate: shape.record({ high: shape.decimal }),
  apy: shape.optional(shape.decimal),
});
export type BoostedYieldBenefit = TypeOf<typeof boostedYield>;

export const {
  getSubscriptionBenefits,
  getSubscriptionBenefitsCacheKeys,
  createGetSubscriptionBenefitsQueryOptions,
  useGetSubscriptionBenefits,
} = query('getSubscriptionBenefits', {
  module: 'subscriptions',
  method: 'GET',
  route: '/subscriptions/benefits',
  query: ['ids'],
  select: resultOf(
    shape.record({ 'earn/boosted_yield': shape.optional(shape.list(boostedYield)) }),
  ),
});
