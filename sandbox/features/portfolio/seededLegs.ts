import { Decimal } from 'decimal.js';
import type { World } from '../../core/world';
import { NFT } from '../../seeds/assets';
import type { SeedAmount, SeedDetails } from '../../seeds/seedEvents';
import { BUNDLES } from '../bundles/referenceBundles';
import { rateOf, requireAsset } from '../market/prices';
import { priceTrade, roundDown, toBooked } from '../trade/pricing';
import type { Entry, Leg } from './entries';

type Legs = Pick<Entry, 'spend' | 'receive' | 'swept' | 'bought' | 'rate' | 'paymentFee'>;

const toLeg = ({ asset, amount = '0', fee }: SeedAmount): Leg => ({
  asset: asset === NFT.asset ? NFT : requireAsset(asset),
  amount: new Decimal(amount),
  ...(fee && { fee: new Decimal(fee) }),
});

const sum = (amounts: (Decimal | undefined)[]) =>
  Decimal.sum(0, ...amounts.map((amount) => amount ?? 0));

/** One trade for each of the bundle's assets, by its weight. */
function tradeBundle(
  world: World,
  id: string,
  money: Leg,
  side: 'spend' | 'receive',
  time: number,
) {
  const { allocations = [] } = BUNDLES.find(({ asset }) => asset === id) ?? {};
  const trades = allocations.map(({ asset: { asset: name }, weight }) => {
    const asset = requireAsset(name);
    const [spend, receive] = side === 'spend' ? [money.asset, asset] : [asset, money.asset];
    const amount = money.amount.mul(weight).div(100);
    const terms = priceTrade(world, { spend, receive, amount, amountSide: side }, time);
    const { fee } = terms[side];
    const part = terms[side === 'spend' ? 'receive' : 'spend'];
    return { fee, part: { ...part, fee: fee?.mul(rateOf(world, money.asset, asset, time)) } };
  });
  const paid = { ...money, fee: sum(trades.map(({ fee }) => fee)) };
  const parts = trades.map(({ part }) => part);
  return side === 'spend' ? { spend: paid, bought: parts } : { receive: paid, swept: parts };
}

/** Fills in what a seed leaves to the prices of its day. */
export function toLegs(world: World, seed: SeedDetails, time: number): Legs {
  const spend = seed.spend && toLeg(seed.spend);
  const receive = seed.receive && toLeg(seed.receive);
  const money = spend ?? receive;
  const bundle = seed.core?.bundle;
  if (bundle && money)
    return tradeBundle(world, bundle.id, money, spend ? 'spend' : 'receive', time);
  if (!receive || seed.receive?.amount) return { spend, receive };
  if (spend) {
    const order = { spend: spend.asset, receive: receive.asset, amount: spend.amount };
    const { fundingType } = seed;
    const terms = priceTrade(world, { ...order, amountSide: 'spend', fundingType }, time);
    return toBooked(terms);
  }
  const swept = seed.swept?.map(toLeg) ?? [];
  const worth = sum(
    swept.map(({ asset, amount }) => amount.mul(rateOf(world, asset, receive.asset, time))),
  );
  return { swept, receive: { ...receive, amount: roundDown(worth, receive.asset) } };
}
