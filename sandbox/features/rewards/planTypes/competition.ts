/*
 * Presents the trading competitions as plans and pays their prizes. Volume and prize come from the
 * standings each time they are asked for, so while a competition runs the prize is only an
 * estimate. Three days after the end the settling job pays it in dollars, and the enrolment's
 * payments count, 0 or 1, records that this was done.
 */
import type { IncentivePlan } from '@frontend/zweb-internal-handlers';
import { customersState } from '../../../seeds/customers';
import { mayHoldStocks } from '../../market/equities';
import { DAY_MS, type Trader } from '../../trade/payment';
import {
  COMPETITIONS,
  type Competition,
  endOf,
  trackedAssetsOf,
} from '../competitions/competitions';
import { prizeOf, volumeOf } from '../competitions/standings';
import { type Enrolment, enrolments, findEnrolment } from '../enrolments';
import { payReward } from '../payReward';
import type { PlanType } from '../planType';
import { isIn } from '../situations';

const TERMS = 'https://vorlan.example/legal/competitions';

/** From the end to the payout, in which the trades are checked. */
const HOLD_MS = 3 * DAY_MS;

const usd = (amount: string) => ({ asset: 'USD', amount });

type Instance = NonNullable<IncentivePlan['instance']>;

function instanceOf(trader: Trader, competition: Competition, enrolment: Enrolment): Instance {
  const { world } = trader;
  const end = endOf(world, competition);
  const prize = prizeOf(trader, competition, enrolment);
  const volume = volumeOf(trader, competition, enrolment.joinedAt);
  const isOver = world.now() > end;
  const isPaid = enrolment.payments > 0;
  const wonStatus = isPaid ? 'granted' : 'scheduled';
  // The minimum volume itself is enough. This status also holds after the end if there is no
  // prize, until the returned object replaces it.
  const runningStatus = volume.gte(competition.minimumVolume)
    ? 'initial_conditions_met'
    : 'incomplete';
  const status = isOver && prize ? wonStatus : runningStatus;
  // The order matters: a suspension is spread in after reward_status and so overrides whatever was
  // worked out before.
  return {
    // Whoever has traded enough and still won nothing has no prize to wait for.
    reward_status: isOver && !prize ? 'incomplete' : status,
    ...(isIn(trader, 'rewardsSuspended') && { reward_status: 'wash_trading_suspended' }),
    completed: isOver && prize !== undefined,
    expired: isOver && prize === undefined,
    expires_on: new Date(end).toISOString(),
    ...(isPaid && { payout_date: new Date(end + HOLD_MS).toISOString() }),
    trading_challenge: {
      total_volume: { amount: volume.toString() },
      ...(prize && { estimated_share: { reward: usd(prize) } }),
    },
  };
}

function toPlan(trader: Trader, competition: Competition): IncentivePlan {
  const { name, pools, minimumVolume } = competition;
  const enrolment = findEnrolment(trader, name);
  // The first pool sets the largest reward shown, shared equally among its ranks: 3,000 dollars
  // for ranks 1 to 3 are 1,000 each. A pool without bottomRank covers one rank. There must be at
  // least one pool.
  const [{ topRank, bottomRank = topRank, amount }] = pools;
  return {
    name,
    plan_type: 'trading_challenge',
    conditions: [],
    reward: 'nothing',
    expiry: { fixed: new Date(endOf(trader.world, competition)).toISOString() },
    landing_page_url: TERMS,
    trading_challenge_plan_info: {
      tracked_assets: trackedAssetsOf(competition).all.map(({ asset, assetClass }) => ({
        name: asset,
        class: assetClass,
      })),
      prize_pools: pools.map((pool) => ({
        top_rank: pool.topRank,
        bottom_rank: pool.bottomRank,
        pool_size: { direct: usd(pool.amount) },
      })),
      qualifying_product: 'spot',
      max_reward_amount: usd(String(Number(amount) / (bottomRank - topRank + 1))),
      min_volume_threshold: { amount: minimumVolume },
    },
    ...(enrolment && { instance: instanceOf(trader, competition, enrolment) }),
  };
}

/** The customer’s rank by volume, among others who trade as well, decides what is paid. */
export const competition: PlanType = {
  // Stock competitions are hidden from customers who may not hold stocks. Settling has no such
  // filter, so it looks only at who has joined.
  plansOf: (trader) =>
    COMPETITIONS.filter(({ assetClass }) => assetClass !== 'equity' || mayHoldStocks(trader)).map(
      (each) => toPlan(trader, each),
    ),
  settle(world) {
    for (const enrolment of enrolments(world)) {
      const joined = COMPETITIONS.find(({ name }) => name === enrolment.planName);
      // Enrolments in other types of plan find no competition, and a paid one is finished for
      // good.
      if (!joined || enrolment.payments > 0) continue;
      // Also the date of the ledger entry, so it agrees with the payout_date shown, however late
      // the job runs.
      const time = endOf(world, joined) + HOLD_MS;
      const customer = customersState(world).find(
        ({ accountId }) => accountId === enrolment.accountId,
      );
      if (!customer || world.now() < time || isIn({ world, customer }, 'rewardsSuspended'))
        continue;
      const prize = prizeOf({ world, customer }, joined, enrolment);
      // Without a prize the count stays at 0, and the plan goes on reading as expired rather than
      // granted.
      if (!prize) continue;
      // Set before booking, so that an error there cannot lead to a second prize.
      enrolment.payments = 1;
      const reward = { asset_transfer: usd(prize) };
      payReward(world, customer, { reward, time, rewardType: 'incentives' });
    }
  },
};
