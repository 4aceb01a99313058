/*
 * Answers the app's questions about the paid membership: the offer, the customer's subscription,
 * its benefits and the fees saved. The answers only read the memberships and the ledger; changes
 * are made on the store page, which is registered as this feature's routes. Plan prices are in
 * dollars and pass through localSum before they are shown.
 */
import {
  getPtlFeeDiscounts,
  listSubscriptionOffers,
  listUserSubscriptions,
  resolveSubscriptionBenefits,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { toApy } from '../earn/strategies';
import { allowanceOf, feesSavedSince } from './freeTrading';
import {
  endOf,
  isMember,
  localSum,
  MEMBER_YIELDS,
  membershipOf,
  PLANS,
  periodEnd,
} from './memberships';
import { situations } from './situations';
import { addStorePage } from './storePage';

const BENEFITS = {
  'earn/boosted_yield': Object.entries(MEMBER_YIELDS).map(([asset_name, rate]) => ({
    asset_name,
    apr_estimate: { high: String(rate) },
    apy: toApy([rate, rate]),
  })),
  'koinly/discount_1': { discount_percent: '40', transaction_count: 3000 },
};
/**
 * Kept out of BENEFITS because what remains of it differs by customer and has to be worked out for
 * each call.
 */
const FREE_TRADES = 'ptl/fees_1';
const BENEFIT_IDS = [...Object.keys(BENEFITS), FREE_TRADES];

const toSeconds = (time: number) => Math.floor(time / 1000);

export const membership = defineFeature({
  situations,
  routes: addStorePage,
  answers: [
    answer(listSubscriptionOffers, (call) => {
      // The savings compare twelve monthly payments with one annual one: where the dollar figures
      // are kept, 59.88 less 49.99 gives 9.89.
      const monthly = localSum(call, PLANS.vorlan_plus_monthly.price);
      const annual = localSum(call, PLANS.vorlan_plus_annual.price);
      return {
        offers: [
          {
            id: 'vorlan_plus',
            benefits: BENEFIT_IDS,
            currency: call.customer.currency,
            monthly: { price: monthly.toFixed() },
            annual: { price: annual.toFixed(), savings: monthly.mul(12).minus(annual).toFixed() },
          },
        ],
      };
    }),
    answer(listUserSubscriptions, (call) => {
      const current = membershipOf(call);
      if (!current) return { subscriptions: [] };
      // Set only once the membership is cancelled; until then the answer carries the next renewal
      // date in its place.
      const end = endOf(current);
      // Thousandths of the currency unit: 4.99 becomes 4990.
      const price = localSum(call, PLANS[current.plan].price).mul(1000).toNumber();
      return {
        subscriptions: [
          {
            id: 'vorlan_plus',
            status: isMember(call) ? 'active' : 'expired',
            start_date: toSeconds(current.startedAt),
            ...(end
              ? { end_date: toSeconds(end) }
              : { next_renewal_date: toSeconds(periodEnd(current, call.world.now())) }),
            price: { milliunits: price, currency_code: call.customer.currency },
            benefits: BENEFIT_IDS,
            provider: current.store,
            group_id: current.plan,
          },
        ],
      };
    }),
    answer(resolveSubscriptionBenefits, (call) => {
      // Ids that are not known are left out of the answer, without a refusal.
      const ids = String(call.query.ids).split(',');
      const wanted = Object.entries(BENEFITS).filter(([id]) => ids.includes(id));
      return {
        ...Object.fromEntries(wanted),
        ...(ids.includes(FREE_TRADES) && {
          [FREE_TRADES]: { remaining: allowanceOf(call).toFixed(2) },
        }),
      };
    }),
    answer(getPtlFeeDiscounts, (call) => {
      const { fromTime } = call.query;
      const since = fromTime === undefined ? 0 : Date.parse(String(fromTime));
      // A date that cannot be parsed would fail every comparison and pass for a saving of 0.00.
      if (Number.isNaN(since)) throw new Refusal('Invalid arguments', { field: 'fromTime' });
      return { totalFeeDiscount: feesSavedSince(call, since).toFixed(2) };
    }),
  ],
});
