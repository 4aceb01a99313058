/*
 * Checks how prize pools become tiers and how they add up to a total. Each case builds a small
 * plan with the competition helper and compares the whole result.
 */
import type { IncentivePlan } from '@frontend/rewards-core';
import { getTradingCompetitionPrizeTiers, getTradingCompetitionTotalPrizePool } from './plan';

type Pool = [amount: string, topRank?: number, bottomRank?: number, asset?: string];

const SOL = { name: 'SOL', class: 'currency' };

/**
 * Pools are written as short tuples. A missing top rank becomes 1 and a missing asset USD, while a
 * missing bottom rank stays undefined, which makes a remaining tier.
 */
const competition = (pools: Pool[], tracked_assets = [SOL]): IncentivePlan => ({
  name: 'cup',
  plan_type: 'trading_challenge',
  conditions: [],
  reward: 'nothing',
  trading_challenge_plan_info: {
    tracked_assets,
    prize_pools: pools.map(([amount, top_rank = 1, bottom_rank, asset = 'USD']) => ({
      top_rank,
      bottom_rank,
      pool_size: { direct: { amount, asset } },
    })),
  },
});

test('a place, a range and the others each have their prize, in the asset of their pool', () => {
  const usd = (amount: number) => ({ amount, asset: { name: 'USD' } });
  // The third pool has no readable amount and must vanish from the result; the fourth ends at 0
  // and so covers all the others.
  const plan = competition([
    ['500', 1, 1],
    ['100', 2, 4],
    ['abc', 5, 6],
    ['1000', 7, 0],
  ]);
  // Ranks 2 to 4 are three places, hence 100 / 3 for each.
  expect(getTradingCompetitionPrizeTiers(plan)).toEqual([
    { rank: { type: 'single', rank: 1 }, poolSize: usd(500), individualReward: usd(500) },
    {
      rank: { type: 'range', topRank: 2, bottomRank: 4 },
      poolSize: usd(100),
      individualReward: usd(100 / 3),
    },
    { rank: { type: 'remaining' }, poolSize: usd(1000), individualReward: null },
  ]);
  const [unnamed] = getTradingCompetitionPrizeTiers(competition([['', 1, 1, '']]));
  expect(unnamed?.poolSize).toEqual({ amount: 0, asset: SOL });
  expect(getTradingCompetitionPrizeTiers(competition([['500', 1, 1]], []))).toEqual([]);
  expect(getTradingCompetitionPrizeTiers(competition([]))).toEqual([]);
});

// The unreadable amount is skipped, whereas a second asset leaves no total at all.
test.each<[Pool[], object | undefined]>([
  [[['1000'], ['0.1'], ['0.2'], ['abc']], { amount: 1000.3, asset: 'USD' }],
  [[['1000'], ['500', 2, 2, 'BTC']], undefined],
  [[['abc']], undefined],
  [[], undefined],
])('the pools %j add up to %j', (pools, total) => {
  expect(getTradingCompetitionTotalPrizePool(competition(pools))).toEqual(total);
});
