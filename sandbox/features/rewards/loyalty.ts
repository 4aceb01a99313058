/*
 * Turns a customer's ledger into loyalty points, a level and a place among invented players.
 * Points are added up week by week within a season of twelve weeks, and both answers take their
 * figures from that one calculation. Only the start of the first season is kept per world; all
 * else is computed anew on each call, so a change in the ledger shows at once.
 */
import {
  getLeaderboard,
  getUserStatus,
  type LoyaltyStatusBenefit,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { answer } from '../../core/answer';
import { type World, worldState } from '../../core/world';
import { isIn } from '../account/situations';
import { dollarPrice } from '../market/prices';
import type { Entry } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { DAY_MS, type Trader } from '../trade/payment';
import { depositOf, equityTradeOf, tradeOf } from './conditions';
import { playersAt } from './loyaltyPlayers';

const WEEK_MS = 7 * DAY_MS;
const SEASON_MS = 12 * WEEK_MS;

const DOLLARS_PER_POINT = { trade: 10, deposit: 100 };

/**
 * Levels stand in rising order of requiredPoints, starting at zero. The lookup takes the last one
 * that is reached, and benefits are available up to its index.
 */
interface Level {
  name: string;
  requiredPoints: number;
  /** For whoever is on the level. */
  pointBoost?: number;
  benefits: readonly string[];
}

/** Editors name them and their benefits. VIP customers are on the last one from the start. */
const LEVELS: readonly Level[] = [
  { name: 'bronze', requiredPoints: 0, benefits: [] },
  { name: 'silver', requiredPoints: 100, benefits: ['earlyOffers'] },
  { name: 'gold', requiredPoints: 1000, pointBoost: 1.25, benefits: ['earlyOffers'] },
  {
    name: 'vip',
    requiredPoints: 10_000,
    pointBoost: 2,
    benefits: ['earlyOffers', 'prioritySupport', 'personalManager', 'invitations'],
  },
];

const VIP = LEVELS.length - 1;

/** A new world begins in the eighth week of a season. Weeks begin on Monday, in UTC. */
const firstSeasonState = worldState((world) => {
  const today = Math.floor(world.startedAt / DAY_MS);
  // Day 0 of the epoch was a Thursday: (0 + 3) % 7 gives 3 days since Monday.
  const daysSinceMonday = (today + 3) % 7;
  return (today - daysSinceMonday) * DAY_MS - 7 * WEEK_MS;
});

/**
 * Seasons follow each other without gaps, and endsAt already belongs to the next. At 13 weeks
 * after the first start, floor(13 / 12) is 1, so the season began at 12 weeks. Rounding down also
 * places times before the first season correctly.
 */
function seasonAt(world: World, time: number) {
  const first = firstSeasonState(world);
  const startsAt = first + Math.floor((time - first) / SEASON_MS) * SEASON_MS;
  return { startsAt, endsAt: startsAt + SEASON_MS };
}

/**
 * Entries that have not succeeded, or are neither deposit nor trade, bring zero. The result keeps
 * its fraction, since rounding comes once a week: 255 dollars traded are 25.5 points.
 */
function pointsOf(world: World, entry: Entry): Decimal {
  const deposit = depositOf(entry);
  const leg = deposit ?? tradeOf(entry) ?? equityTradeOf(entry);
  if (entry.status !== 'successful' || !leg) return new Decimal(0);
  const dollars = leg.amount.mul(dollarPrice(world, leg.asset, entry.time));
  return dollars.div(deposit ? DOLLARS_PER_POINT.deposit : DOLLARS_PER_POINT.trade);
}

const levelFor = (trader: Trader, points: number): number =>
  isIn(trader, 'vip')
    ? VIP
    : LEVELS.findLastIndex(({ requiredPoints }) => requiredPoints <= points);

/** What each week of the season has brought, with the boost of the level that it began on. */
function weeksOf(trader: Trader, until: number) {
  const { world, customer } = trader;
  const { startsAt } = seasonAt(world, until);
  const entries = entriesOf(world, customer);
  let total = 0;
  // The week in progress is included, so there is at least one. The callback has to run in order
  // of weeks, because total carries over from one to the next.
  return Array.from({ length: Math.floor((until - startsAt) / WEEK_MS) + 1 }, (_unused, week) => {
    const from = startsAt + week * WEEK_MS;
    const to = from + WEEK_MS;
    const earned = entries
      .filter(({ time }) => time >= from && time < to && time <= until)
      .map((entry) => pointsOf(world, entry));
    // Here total still lacks this week's points, so a level reached midweek boosts only from the
    // next week on. With 1,000 points on Monday and 1,010 dollars traded, 101 * 1.25 = 126.25
    // gives 126.
    const boost = LEVELS[levelFor(trader, total)]?.pointBoost ?? 1;
    const points = Decimal.sum(0, ...earned)
      .mul(boost)
      .floor()
      .toNumber();
    total += points;
    return { from, to, points, total };
  });
}

const seasonPointsOf = (trader: Trader, until: number) => weeksOf(trader, until).at(-1)?.total ?? 0;

function benefitsOf({ pointBoost, benefits }: Level, available: boolean): LoyaltyStatusBenefit[] {
  const boost = pointBoost ? [{ type: 'pointBoost', multiplier: pointBoost }] : [];
  return [...boost, ...benefits.map((key) => ({ key }))].map((benefit) => ({ benefit, available }));
}

/** The share of players that the customer is ahead of. */
function standingAt(trader: Trader, time: number) {
  const { startsAt, endsAt } = seasonAt(trader.world, time);
  const players = playersAt((time - startsAt) / (endsAt - startsAt));
  const points = seasonPointsOf(trader, time);
  // Players with equal points count as ahead. With 40 of 400 ahead, the rank is 41 and the
  // percentile 0.9.
  const ahead = players.filter((player) => player.points >= points).length;
  return { players, points, rank: ahead + 1, percentile: 1 - ahead / players.length };
}

const BEST = 10;
const NEIGHBOURS = 2;

export const loyaltyAnswers = [
  answer(getUserStatus, (call) => {
    const now = call.world.now();
    const weeks = weeksOf(call, now);
    const tierPoints = weeks.at(-1)?.total ?? 0;
    const current = levelFor(call, tierPoints);
    return {
      tierPoints,
      currentLevel: LEVELS[current]?.name,
      levels: LEVELS.map((level, index) => ({
        name: level.name,
        requiredPoints: String(level.requiredPoints),
        benefits: benefitsOf(level, index <= current),
      })),
      activity:
        tierPoints === 0
          ? []
          : weeks
              .map(({ from, to, points, total }) => ({
                startsOn: new Date(from).toISOString(),
                endsOn: new Date(to - 1).toISOString(),
                totalPoints: String(total),
                weeklyPoints: String(points),
              }))
              .toReversed(),
      seasonEndDate: new Date(seasonAt(call.world, now).endsAt).toISOString(),
    };
  }),
  answer(getLeaderboard, (call) => {
    const now = call.world.now();
    const { players, points, rank, percentile } = standingAt(call, now);
    const own = { name: call.customer.username, points };
    // The players come best first, so inserting at rank - 1 makes the position in the list agree
    // with the rank. Without points the customer is left out.
    const everyone = points > 0 ? players.toSpliced(rank - 1, 0, own) : players;
    // At rank 121 the board shows ranks 1 to 10 and 119 to 123.
    const entries = everyone
      .map((player, index) => ({ ...player, rank: index + 1 }))
      .filter(
        (player) =>
          player.rank <= BEST || (points > 0 && Math.abs(player.rank - rank) <= NEIGHBOURS),
      );
    if (points === 0) return { entries };
    // In a season's first week there is no earlier place to compare with.
    const weekAgo = now - WEEK_MS;
    // Points restart with the season, so a place from the season before would make the change
    // meaningless.
    const isSameSeason = weekAgo >= seasonAt(call.world, now).startsAt;
    const change = isSameSeason ? percentile - standingAt(call, weekAgo).percentile : 0;
    return {
      userStatus: {
        rank,
        percentile: percentile.toFixed(4),
        weeklyPercentileChange: change.toFixed(4),
      },
      entries,
    };
  }),
];
