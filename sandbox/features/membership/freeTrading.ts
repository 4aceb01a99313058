import { Decimal } from 'decimal.js';
import type { Asset } from '../../seeds/assets';
import { rateOf, requireAsset } from '../market/prices';
import type { Entry, Leg } from '../portfolio/entries';
import { entriesOf } from '../portfolio/ledger';
import { isMember, localSum, type Member } from './memberships';
import { isIn } from './situations';

const DAY_MS = 86_400_000;
const MONTH_MS = 30 * DAY_MS;
const MONTHLY_ALLOWANCE = 10_000;
/** What a seeded member has made of it. */
const EARLIER = { volume: 2500, fee: 25 };

/** In the currency of the account. */
type Waiver = NonNullable<Entry['feeWaiver']>;

function waiversSince(member: Member, since: number): Waiver[] {
  const { world, customer } = member;
  const isEarlierCounted = isIn(member, 'member') && world.startedAt - 5 * DAY_MS >= since;
  return entriesOf(world, customer)
    .filter(({ time, status }) => time >= since && status !== 'failed')
    .flatMap(({ feeWaiver }) => feeWaiver ?? [])
    .concat(
      isEarlierCounted
        ? { volume: localSum(member, EARLIER.volume), fee: localSum(member, EARLIER.fee) }
        : [],
    );
}

const inCurrencyOf = ({ world, customer }: Member, asset: Asset, amount: Decimal) =>
  amount.mul(rateOf(world, asset, requireAsset(customer.currency)));

/** What a member may still trade without a fee this month. */
export function allowanceOf(member: Member): Decimal {
  const used = waiversSince(member, member.world.now() - MONTH_MS).map(({ volume }) => volume);
  return Decimal.max(0, Decimal.sub(localSum(member, MONTHLY_ALLOWANCE), Decimal.sum(0, ...used)));
}

const freeVolumeOf = (member: Member) => (isMember(member) ? allowanceOf(member) : new Decimal(0));

export const feesSavedSince = (member: Member, since: number) =>
  Decimal.sum(0, ...waiversSince(member, since).map(({ fee }) => fee));

/** The part of the usual fee that is due for trades that are made together. */
export function feeShareOf(member: Member, ...traded: Leg[]): number {
  const volume = Decimal.sum(
    ...traded.map(({ asset, amount }) => inCurrencyOf(member, asset, amount)),
  );
  return Decimal.max(0, volume.minus(freeVolumeOf(member)))
    .div(volume)
    .toNumber();
}

/** For the ledger, once a trade was made at such a share. */
export function toWaiver(member: Member, traded: Leg, discount: Leg): Waiver {
  const volume = inCurrencyOf(member, traded.asset, traded.amount);
  return {
    volume: Decimal.min(volume, freeVolumeOf(member)),
    fee: inCurrencyOf(member, discount.asset, discount.amount),
  };
}
