import type { LeaderboardContext } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import type { World } from '../../../core/world';
import { customersState } from '../../../seeds/customers';
import { hashOf } from '../../../seeds/seedEvents';
import { rateOf } from '../../market/prices';
import { filingOf } from '../../portfolio/entries';
import { entriesOf } from '../../portfolio/ledger';
import type { Trader } from '../../trade/payment';
import { type Enrolment, enrolments } from '../enrolments';
import { type Competition, endOf, startOf, trackedAssetsOf } from './competitions';

interface Player {
  name: string;
  /** Nobody’s, for a rival that the backend plays. */
  accountId?: string;
  /** In the competition’s first asset. */
  volume: Decimal;
}

const RIVALS = 160;
/** What the best one trades in the end, in US dollars. */
const BEST_VOLUME = 60_000;

const FIRST_NAMES = ['Quiet', 'Swift', 'Lucky', 'Brave', 'Early', 'Sunny', 'Patient', 'Bold'];
const LAST_NAMES = ['Otter', 'Falcon', 'Maple', 'Comet', 'Harbor', 'Lynx', 'Ember', 'Willow'];

/** From 0 to 1, and always the same for the same lot. */
const draw = (lot: string) => Number.parseInt(hashOf(lot).slice(0, 8), 16) / 0xffffffff;

const pick = (names: readonly string[], lot: string) =>
  names[Math.floor(draw(lot) * names.length) % names.length];

/** Few trade much and many trade little, each at a pace of their own. */
function playRival(world: World, competition: Competition, place: number): Player {
  const lot = `${competition.name} ${place}`;
  const [start, end] = [startOf(world, competition), endOf(world, competition)];
  const elapsed = Math.min((world.now() - start) / (end - start), 1);
  const dollars = (BEST_VOLUME * (0.8 + 0.4 * draw(lot))) / place ** 1.25;
  const { price, decimals } = trackedAssetsOf(competition).first;
  const first = pick(FIRST_NAMES, `${lot} first`);
  return {
    name: `${first}${pick(LAST_NAMES, `${lot} last`)}${place + 10}`,
    volume: new Decimal(dollars * elapsed ** (0.6 + draw(`${lot} pace`)))
      .div(price)
      .toDecimalPlaces(decimals),
  };
}

/** What the customer has traded since joining. Of a trade between two that count, one does. */
export function volumeOf({ world, customer }: Trader, competition: Competition, since: number) {
  const { first: unit, all } = trackedAssetsOf(competition);
  const [start, end] = [startOf(world, competition), endOf(world, competition)];
  const volumes = entriesOf(world, customer).flatMap((entry) => {
    const { spend, receive, status, time } = entry;
    const isTrade = filingOf(entry).area === 'simple_trading' && spend && receive;
    const isInTime = time >= Math.max(start, since) && time <= end;
    if (!isTrade || !isInTime || status !== 'successful') return [];
    const leg = [spend, receive].find(({ asset }) => all.includes(asset));
    return leg ? [leg.amount.mul(rateOf(world, leg.asset, unit, time))] : [];
  });
  return Decimal.sum(0, ...volumes).toDecimalPlaces(unit.decimals);
}

/** All who have traded, the best first. After the end it stays as it is. */
function playersOf(world: World, competition: Competition): Player[] {
  const customers = enrolments(world).flatMap(({ planName, accountId, joinedAt }) => {
    const customer = customersState(world).find((each) => each.accountId === accountId);
    if (!customer || planName !== competition.name) return [];
    const volume = volumeOf({ world, customer }, competition, joinedAt);
    return volume.isZero() ? [] : [{ name: customer.username, accountId, volume }];
  });
  const rivals = Array.from({ length: RIVALS }, (_unused, index) =>
    playRival(world, competition, index + 1),
  );
  return [...customers, ...rivals].sort((one, other) => other.volume.cmp(one.volume));
}

const BEST_SHOWN = 10;
/** How many before and after the customer. */
const NEIGHBOURS = 2;

export function leaderboardOf({ world, customer }: Trader, competition: Competition) {
  const players = playersOf(world, competition);
  const own = players.findIndex(({ accountId }) => accountId === customer.accountId);
  const entries = players.flatMap(({ name, accountId, volume }, index) => {
    const isNear = own >= 0 && Math.abs(index - own) <= NEIGHBOURS;
    if (index >= BEST_SHOWN && !isNear) return [];
    const is_current_user = accountId === customer.accountId;
    return [{ rank: index + 1, is_current_user, nickname: name, volume: volume.toString() }];
  });
  return { leaderboard_context: { entries } } satisfies LeaderboardContext;
}

/** In US dollars, by the present rank; nothing before the customer has traded enough. */
export function prizeOf(
  { world, customer }: Trader,
  competition: Competition,
  { joinedAt }: Enrolment,
): string | undefined {
  const { minimumVolume, pools } = competition;
  if (volumeOf({ world, customer }, competition, joinedAt).lt(minimumVolume)) return undefined;
  const players = playersOf(world, competition);
  const rank = players.findIndex(({ accountId }) => accountId === customer.accountId) + 1;
  const pool = pools.find(
    ({ topRank, bottomRank = players.length }) => rank >= topRank && rank <= bottomRank,
  );
  if (!pool) return undefined;
  const { topRank, bottomRank, amount } = pool;
  const sharers = bottomRank
    ? bottomRank - topRank + 1
    : players.slice(topRank - 1).filter(({ volume }) => volume.gte(minimumVolume)).length;
  return new Decimal(amount).div(sharers).toFixed(2, Decimal.ROUND_DOWN);
}
