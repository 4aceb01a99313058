/*
 * Offers plans that pay once their conditions are met, and pays them. Progress is tracked from
 * joining to the offer's end, and from it comes a list of payments with due times. That list
 * serves both the status shown and the settling job. The enrolment stores only how many payments
 * were made, so the list must come out the same, in the same order, whenever it is computed again.
 */
import type {
  IncentiveConditionRecord,
  IncentivePlan,
  IncentiveReward,
} from '@frontend/zweb-internal-handlers';
import type { World } from '../../../core/world';
import { customersState } from '../../../seeds/customers';
import { DAY_MS, type Trader } from '../../trade/payment';
import { dueStepRewards, type PayableReward, trackConditions } from '../conditions';
import { type Enrolment, enrolments, findEnrolment } from '../enrolments';
import { drawReward, payReward } from '../payReward';
import type { PlanType } from '../planType';
import { isIn } from '../situations';

const TERMS = 'https://vorlan.example/legal/rewards';

/** From meeting the conditions to the payout. */
const HOLD_MS = 11 * DAY_MS;

interface Offer {
  name: string;
  plan_type: string;
  conditions: IncentiveConditionRecord[];
  reward: IncentiveReward;
  /**
   * Counted from the start of the world, not from joining. Fractions are allowed, and a negative
   * number means that the offer was over before the world began.
   */
  endsInDays: number;
  /** Each ticket stands for so many dollars traded; what is won is drawn at the end. */
  draw?: { dollarsPerTicket: number; prizes: PayableReward };
}

const dollars = (amount: string) => ({ asset_transfer: { asset: 'USD', amount } });
const paidIn = (to: string, amount: string) => ({ from: 'USD', to, amount });
const volume = (amount: string, reward?: IncentiveReward) => ({ asset: 'USD', amount, reward });

const OFFERS: readonly Offer[] = [
  {
    name: 'first_trade_bonus',
    plan_type: 'trade_and_get',
    conditions: [{ combined_trade_volume: volume('20') }],
    reward: { denominated_asset_transfer: paidIn('USDG', '10') },
    endsInDays: 30,
  },
  {
    name: 'bitcoin_boost',
    plan_type: 'trade_and_get',
    conditions: [{ combined_trade_volume: volume('500') }],
    reward: { denominated_asset_transfer: paidIn('BTC', '15') },
    endsInDays: 12.4,
  },
  {
    name: 'volume_levels',
    plan_type: 'trade_and_get',
    conditions: [
      {
        combined_trade_volume_levels: {
          milestones: [
            volume('100', dollars('5')),
            volume('1000', dollars('15')),
            volume('5000', dollars('50')),
          ],
        },
      },
    ],
    reward: 'nothing',
    endsInDays: 40.2,
  },
  {
    name: 'starter_steps',
    plan_type: 'user_activation',
    conditions: [
      'account_verified',
      { asset_deposit: { asset_amount: { asset: 'USD', amount: '100' } } },
      { combined_trade_volume: volume('50') },
    ],
    reward: dollars('20'),
    endsInDays: 0.9,
  },
  {
    name: 'prize_draw',
    plan_type: 'lottery',
    conditions: [{ combined_trade_volume: volume('50') }],
    reward: { lottery_tickets: { dollars_per_ticket: '50' } },
    endsInDays: 6.3,
    draw: {
      dollarsPerTicket: 50,
      prizes: {
        dynamic_payout: {
          distributions: [
            { probability_percentage: '85', value: paidIn('USDG', '5') },
            { probability_percentage: '14', value: paidIn('USDG', '50') },
            { probability_percentage: '1', value: paidIn('USDG', '1000') },
          ],
        },
      },
    },
  },
  {
    name: 'stock_explorer',
    plan_type: 'user_activation',
    conditions: [{ equity_trade_volume: volume('250') }],
    reward: dollars('20'),
    endsInDays: -1.1,
  },
];

const endOf = (world: World, { endsInDays }: Offer) => world.startedAt + endsInDays * DAY_MS;

const track = (trader: Trader, offer: Offer, { joinedAt }: Enrolment) =>
  trackConditions(trader, { from: joinedAt, until: endOf(trader.world, offer) }, offer.conditions);

const isSuspended = (trader: Trader) => isIn(trader, 'rewardsSuspended');

/** All that the plan pays the customer for what they have done, the first payment first. */
function paymentsOf(trader: Trader, offer: Offer, enrolment: Enrolment) {
  // Rewards for single steps are due even while the conditions as a whole are not met.
  const { steps, completedAt } = track(trader, offer, enrolment);
  const payments: { reward: PayableReward; time: number }[] = dueStepRewards(steps);
  if (completedAt === undefined) return payments;
  const { draw, reward } = offer;
  if (draw) {
    // The lot is made of the account and the offer alone, so each calculation draws the same
    // prize. A random draw could show one prize and pay another.
    const lot = `${enrolment.accountId} ${offer.name}`;
    return [{ reward: drawReward(draw.prizes, lot), time: endOf(trader.world, offer) }];
  }
  // Conditions met on day 3 are paid on day 14, after any step rewards. A reward of 'nothing'
  // leaves only those.
  return reward === 'nothing' ? payments : [...payments, { reward, time: completedAt + HOLD_MS }];
}

function enrolmentRecordOf(trader: Trader, offer: Offer, enrolment: Enrolment) {
  const { reports, completedAt } = track(trader, offer, enrolment);
  // Before anything is due this compares 0 with 0 and is true, which is why it is used only once
  // the plan is completed.
  const isPaid = enrolment.payments >= paymentsOf(trader, offer, enrolment).length;
  const end = endOf(trader.world, offer);
  // Until the draw, a player can win more tickets.
  const completed = completedAt !== undefined && (!offer.draw || trader.world.now() > end);
  // The first condition has to be the traded volume where there is a draw. With 50 dollars a
  // ticket, 170 dollars give 3 tickets.
  const traded = Number(reports[0]?.amount ?? 0);
  const statusOnceDone = isPaid ? ('granted' as const) : ('scheduled' as const);
  const status = completed ? statusOnceDone : ('incomplete' as const);
  return {
    reward_status: isSuspended(trader) ? ('wash_trading_suspended' as const) : status,
    completed,
    expired: !completed && trader.world.now() > end,
    expires_on: new Date(end).toISOString(),
    condition_progress: reports,
    ...(offer.draw && {
      lottery: { ticket_count: Math.floor(traded / offer.draw.dollarsPerTicket) },
    }),
  };
}

function toPlan(trader: Trader, offer: Offer): IncentivePlan {
  const { name, plan_type, conditions, reward } = offer;
  const enrolment = findEnrolment(trader, name);
  return {
    name,
    plan_type,
    conditions,
    reward,
    landing_page_url: TERMS,
    plan_expiry_date: new Date(endOf(trader.world, offer)).toISOString(),
    ...(enrolment && { instance: enrolmentRecordOf(trader, offer, enrolment) }),
  };
}

/** Offers that a customer joins, then meets the conditions of, then is paid for. */
export const activation: PlanType = {
  plansOf: (trader) => OFFERS.map((offer) => toPlan(trader, offer)),
  settle(world) {
    for (const enrolment of enrolments(world)) {
      const offer = OFFERS.find(({ name }) => name === enrolment.planName);
      const customer = customersState(world).find(
        ({ accountId }) => accountId === enrolment.accountId,
      );
      // The list also holds enrolments in other types of plan, which find no offer here. A
      // suspended customer's count stays as it is, so what fell due meanwhile is paid if the
      // suspension ends.
      if (!offer || !customer || isSuspended({ world, customer })) continue;
      const payments = paymentsOf({ world, customer }, offer, enrolment);
      // Skips what has been paid: with a count of 2, settling resumes at the third payment.
      for (const payment of payments.slice(enrolment.payments)) {
        // Later payments are taken to fall due later still, so the first that is not due ends the
        // search.
        if (payment.time > world.now()) break;
        // Counted before it is booked, so an error while booking cannot lead to a second payment.
        enrolment.payments += 1;
        // The entry carries the time at which it fell due, even if the clock has jumped far beyond
        // it.
        payReward(world, customer, { ...payment, rewardType: 'incentives' });
      }
    }
  },
};
