import type {
  ConsolidatedTransaction,
  ConsolidatedTransactionLeg,
} from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { asList, asRecord, asTexts } from '../../core/input';
import type { World } from '../../core/world';
import { type Asset, keyOf } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import { toDetails } from './details';
import { type Entry, filingOf, type Leg } from './entries';

type Quoted = (leg: Leg, amount: Decimal) => { asset: string; amount: string };

/** What left the account stands with a minus; the total is the amount less the fee. */
function toLeg({ asset, amount, fee }: Leg, sign: 1 | -1, quoted: Quoted) {
  const reference = { asset: asset.asset, class: asset.assetClass };
  const net = amount.mul(sign).plus(fee ?? 0);
  const leg: ConsolidatedTransactionLeg = {
    amount: { ...reference, amount: net.toFixed() },
    total: { ...reference, amount: amount.mul(sign).toFixed() },
    quoted_amount: quoted({ asset, amount }, net),
    quoted_total: quoted({ asset, amount }, amount.mul(sign)),
  };
  if (!fee) return leg;
  return {
    ...leg,
    fee: { ...reference, amount: fee.toFixed() },
    quoted_fee: quoted({ asset, amount }, fee),
  };
}

/** The assets of a sweep or a bundle, each with all that moved of it and its fee's worth. */
const toAuxiliaryEntry = (type: string, sign: 1 | -1, quoted: Quoted) => (leg: Leg) => ({
  type,
  amount: {
    asset: leg.asset.asset,
    class: leg.asset.assetClass,
    amount: leg.amount.mul(sign).toFixed(),
  },
  quoted_amount: quoted(leg, leg.amount.mul(sign)),
  fee: quoted(leg, leg.fee ?? new Decimal(0)),
});

/** A rebalanced bundle is told by the worth of what was exchanged in it. */
function turnoverOf(world: World, { core, bought = [], time }: Entry, quote: Asset) {
  if (core?.trade_type !== 'rebalance') return undefined;
  const worths = bought.map(({ asset, amount }) => amount.mul(rateOf(world, asset, quote, time)));
  return { asset: quote, amount: Decimal.sum(0, ...worths).toDecimalPlaces(quote.decimals) };
}

export function toTransaction(world: World, entry: Entry, quote: Asset): ConsolidatedTransaction {
  const {
    id,
    quoteId,
    type,
    status,
    time,
    spend,
    receive = turnoverOf(world, entry, quote),
    subtype,
    swept = [],
    bought = [],
  } = entry;
  const quoted: Quoted = ({ asset }, amount) => ({
    asset: quote.asset,
    amount: amount
      .mul(rateOf(world, asset, quote, time))
      .toDecimalPlaces(quote.decimals)
      .toFixed(),
  });
  const auxiliary = [
    ...swept.map(toAuxiliaryEntry(`${type}_spend`, -1, quoted)),
    ...bought.map(toAuxiliaryEntry(`${type}_receive`, 1, quoted)),
  ];
  return {
    ref_id: id,
    ref_id_2: quoteId,
    type,
    status,
    time: new Date(time).toISOString(),
    ...(spend && { spend: { ...toLeg(spend, -1, quoted), subtype } }),
    ...(receive && { receive: toLeg(receive, 1, quoted) }),
    ...(auxiliary.length > 0 && { auxiliary_ledger: auxiliary }),
    details: toDetails(entry),
  };
}

/** A dividend also belongs to the share that paid it, and a bundle's trade to the bundle. */
const assetsOf = ({ spend, receive, swept = [], bought = [], core }: Entry) => [
  ...[spend, receive, ...swept, ...bought].map((leg) => leg && keyOf(leg.asset)),
  core?.trigger_asset && `${core.trigger_asset.class}:${core.trigger_asset.asset}`,
  core?.bundle && `bundle:${core.bundle.id}`,
];

/** Each query name that narrows the list, with the test that an entry must pass. */
const FILTERS: Record<string, (entry: Entry, wanted: unknown) => boolean> = {
  categories: (entry, wanted) => asTexts(wanted).includes(filingOf(entry).category),
  areas: (entry, wanted) => asTexts(wanted).includes(filingOf(entry).area ?? ''),
  types: ({ type }, wanted) => asTexts(wanted).includes(type),
  statuses: ({ status }, wanted) => asTexts(wanted).includes(status),
  assets: (entry, wanted) =>
    asList(wanted).some((reference) => {
      const { asset, class: assetClass = 'currency' } = asRecord(reference);
      return assetsOf(entry).includes(`${assetClass}:${asset}`);
    }),
  from_time: ({ time }, wanted) => time >= Date.parse(String(wanted)),
  until_time: ({ time }, wanted) => time <= Date.parse(String(wanted)),
  domain_filter: ({ rewardType = '' }, wanted) =>
    asTexts(asRecord(asRecord(wanted).rewards).types).includes(rewardType),
};

/** Newest first unless asked otherwise. */
export function findEntries(entries: readonly Entry[], query: Record<string, unknown>): Entry[] {
  const filters = Object.entries(FILTERS).filter(([name]) => query[name]);
  const found = entries.filter((entry) =>
    filters.every(([name, passes]) => passes(entry, query[name])),
  );
  return asRecord(query.sorting).order === 'ascending' ? found : found.reverse();
}
