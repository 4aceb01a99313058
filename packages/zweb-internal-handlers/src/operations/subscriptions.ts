import { query } from '../operation';
import { resultOf } from '../selectors';
import type { TypeOf } from '../shape';
import * as shape from '../shape';

/** Others are sold under the same routes. */
const isMembership = ({ id }: Record<string, unknown>) => id === 'vorlan_plus';

const offer = shape.record({
  id: shape.text,
  benefits: shape.optional(shape.list(shape.text), 'none', []),
  currency: shape.text,
  monthly: shape.record({ price: shape.charge }),
  /** The savings are what twelve monthly payments would cost more. */
  annual: shape.record({ price: shape.charge, savings: shape.optional(shape.numeric) }),
});
export type SubscriptionOffer = TypeOf<typeof offer>;

export const {
  listSubscriptionOffers,
  listSubscriptionOffersCacheKeys,
  createListSubscriptionOffersQueryOptions,
  useListSubscriptionOffers,
} = query('listSubscriptionOffers', {
  module: 'subscriptions',
  method: 'GET',
  route: '/subscriptions/offers',
  select: resultOf(shape.record({ offers: shape.list(offer, isMembership) })),
});

/** Rates are in percent. */
const boostedYield = shape.record({
  asset_name: shape.text,
  apr_estimate: shape.record({ high: shape.decimal }),
  apy: shape.optional(shape.decimal),
});
export type BoostedYieldBenefit = TypeOf<typeof boostedYield>;

/** Of a tax report for so many transactions. */
const koinlyDiscount = shape.record({
  discount_percent: shape.optional(shape.numeric),
  transaction_count: shape.number,
});

/** By benefit, what it is for this customer. */
const resolvedBenefits = shape.record({
  'earn/boosted_yield': shape.optional(shape.list(boostedYield), 'none'),
  /** What may still be traded without a fee this month. */
  'ptl/fees_1': shape.optional(shape.record({ remaining: shape.optional(shape.decimal) }), 'none'),
  'koinly/discount_1': shape.optional(koinlyDiscount),
});
export type ResolvedSubscriptionBenefits = TypeOf<typeof resolvedBenefits>;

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
  select: resultOf(resolvedBenefits),
});

const subscription = shape.record({
  id: shape.text,
  /** "active" while it runs. */
  status: shape.text,
  start_date: shape.optional(shape.unixSeconds, 'none'),
  /** Absent once it is cancelled. */
  next_renewal_date: shape.optional(shape.unixSeconds),
  /** When a cancelled one ends, or has ended. */
  end_date: shape.optional(shape.unixSeconds, 'none'),
  price: shape.record({
    milliunits: shape.numeric,
    currency_code: shape.optional(shape.text, 'unknown', 'USD'),
  }),
  benefits: shape.optional(shape.list(shape.text), 'none', []),
  /** The store that bills it: "google_play", "app_store". */
  provider: shape.optional(shape.text, 'none'),
  /** The store's own name for it. */
  group_id: shape.optional(shape.text, 'none'),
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
  select: resultOf(shape.record({ subscriptions: shape.list(subscription, isMembership) })),
});
