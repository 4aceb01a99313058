import {
  getPtlFeeDiscounts,
  listSubscriptionOffers,
  listUserSubscriptions,
  resolveSubscriptionBenefits,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { defineFeature } from '../../core/feature';
import { Refusal } from '../../core/refusal';
import { allowanceOf, feesSavedSince } from './freeTrading';
import { endOf, isMember, membershipOf, PLANS, periodEnd } from './memberships';
import { situations } from './situations';
import { addStorePage } from './storePage';

const BENEFITS = {
  'earn/boosted_yield': [
    { asset_name: 'USDG', apr_estimate: { high: '4.25' }, apy: '4.34' },
    { asset_name: 'USDC', apr_estimate: { high: '3.75' }, apy: '3.82' },
  ],
  'koinly/discount_1': { discount_percent: '40', transaction_count: 3000 },
};
const FREE_TRADES = 'ptl/fees_1';
const BENEFIT_IDS = [...Object.keys(BENEFITS), FREE_TRADES];

const toSeconds = (time: number) => String(Math.floor(time / 1000));

const toSavings = () =>
  Decimal.mul(PLANS.vorlan_plus_monthly.price, 12).minus(PLANS.vorlan_plus_annual.price).toFixed();

export const membership = defineFeature({
  situations,
  routes: addStorePage,
  answers: [
    answer(listSubscriptionOffers, ({ customer }) => ({
      offers: [
        {
          id: 'vorlan_plus',
          benefits: BENEFIT_IDS,
          currency: customer.currency,
          monthly: { price: PLANS.vorlan_plus_monthly.price },
          annual: { price: PLANS.vorlan_plus_annual.price, savings: toSavings() },
        },
      ],
    })),
    answer(listUserSubscriptions, (call) => {
      const current = membershipOf(call);
      if (!current) return { subscriptions: [] };
      const end = endOf(current);
      const price = Decimal.mul(PLANS[current.plan].price, 1000).toNumber();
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
      const since = Date.parse(String(call.query.fromTime));
      if (Number.isNaN(since)) throw new Refusal('Invalid arguments', { field: 'fromTime' });
      return { totalFeeDiscount: feesSavedSince(call, since).toFixed(2) };
    }),
  ],
});
