import { Refusal } from '../../../core/refusal';
import type { World } from '../../../core/world';
import { requireAsset } from '../../market/prices';
import { DAY_MS } from '../../trade/payment';

interface PrizePool {
  topRank: number;
  /** Without it, all who remain and have traded enough share the pool. */
  bottomRank?: number;
  /** In US dollars. */
  amount: string;
}

export interface Competition {
  name: string;
  /** Days from the start of the backend; negative for the past. */
  startsInDays: number;
  endsInDays: number;
  /** Trades in any of them count, in units of the first. */
  assets: readonly [string, ...string[]];
  /** Of all of them; coins unless given. */
  assetClass?: string;
  /** To win anything. */
  minimumVolume: string;
  pools: readonly [PrizePool, ...PrizePool[]];
}

export const COMPETITIONS: readonly Competition[] = [
  {
    name: 'summer_competition',
    startsInDays: -9.4,
    endsInDays: 18.3,
    assets: ['SOL'],
    minimumVolume: '2',
    pools: [
      { topRank: 1, bottomRank: 1, amount: '5000' },
      { topRank: 2, bottomRank: 10, amount: '9000' },
      { topRank: 11, bottomRank: 50, amount: '4000' },
      { topRank: 51, amount: '2000' },
    ],
  },
  {
    name: 'altcoin_competition',
    startsInDays: -14.2,
    endsInDays: 3.6,
    assets: ['ETH', 'SOL', 'LINK', 'ADA', 'DOT'],
    minimumVolume: '0.03',
    pools: [
      { topRank: 1, bottomRank: 3, amount: '3000' },
      { topRank: 4, bottomRank: 150, amount: '7350' },
    ],
  },
  {
    name: 'stocks_competition',
    startsInDays: -6.1,
    endsInDays: 22.5,
    assets: ['ALDV', 'QTRA'],
    assetClass: 'equity',
    minimumVolume: '1',
    pools: [{ topRank: 1, bottomRank: 100, amount: '2000' }],
  },
  {
    name: 'spring_competition',
    startsInDays: -30,
    endsInDays: -2.2,
    assets: ['BTC'],
    minimumVolume: '0.002',
    pools: [
      { topRank: 1, bottomRank: 1, amount: '2500' },
      { topRank: 2, amount: '7500' },
    ],
  },
  {
    name: 'winter_competition',
    startsInDays: -38,
    endsInDays: -13,
    assets: ['ETH'],
    minimumVolume: '0.1',
    pools: [{ topRank: 1, bottomRank: 150, amount: '3000' }],
  },
];

/** The first is the one that volumes are counted in. */
export const trackedAssetsOf = ({ assets: [first, ...others], assetClass }: Competition) => ({
  first: requireAsset(first, assetClass),
  all: [first, ...others].map((name) => requireAsset(name, assetClass)),
});

export const startOf = (world: World, { startsInDays }: Competition) =>
  world.startedAt + startsInDays * DAY_MS;

export const endOf = (world: World, { endsInDays }: Competition) =>
  world.startedAt + endsInDays * DAY_MS;

export function findCompetition(name: string | undefined): Competition {
  const competition = COMPETITIONS.find((each) => each.name === name);
  if (!competition) throw new Refusal('Unknown competition', { status: 404 });
  return competition;
}
