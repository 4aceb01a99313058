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
  resolveSubscriptionBenefits,
  resolveSubscriptionBenefitsCacheKeys,
  createResolveSubscriptionBenefitsQueryOptions,
  useResolveSubscriptionBenefits,
} = query('resolveSubscriptionBenefits', {
  module: 'subscriptions',
  method: 'GET',
  route: '/subscriptions/benefits',
  query: ['ids'],
  select: resultOf(
    shape.record({
      'earn/boosted_yield': shape.optional(shape.list(boostedYield)),
      /** What may still be traded without a fee this month. */
      'ptl/fees_1': shape.optional(shape.record({ remaining: shape.optional(shape.decimal) })),
    }),
  ),
});

const subscription = shape.record({
  id: shape.text,
  /** "active" while it runs. */
  status: shape.text,
  /** In Unix seconds. */
  start_date: shape.decimal,
  price: shape.record({ milliunits: shape.decimal, currency_code: shape.text }),
  benefits: shape.list(shape.text),
});
export type Subscription = TypeOf<typeof subscription>;

export const {
  listUserSubscriptions,
  listUserSubscriptionsCacheKeys,
  createListUserSubscriptionsQueryOptions,
  useListUserSubscriptions,
} = query('listUserSubscriptions', {
  module: 'subscriptions',
  method: 'GET',
  route: '/subscriptions',
  query: ['preferred_asset_name'],
  select: resultOf(shape.record({ subscriptions: shape.list(subscription) })),
});
