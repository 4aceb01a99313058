import type {
  ConsolidatedTransaction,
  ConsolidatedTransactionCore,
  ConsolidatedTransactionLeg,
} from '@frontend/zweb-internal-handlers';
import type { Decimal } from 'decimal.js';
import { asList, asRecord, asTexts } from '../../core/input';
import type { World } from '../../core/world';
import { type Asset, isFiat } from '../../seeds/assets';
import { rateOf } from '../market/prices';
import { toUnitPrice } from '../trade/orders';
import { ENTRY_TYPES, type Entry, type Leg } from './entries';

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

const tradeTypeOf = (spend: Asset, receive: Asset): ConsolidatedTransactionCore['trade_type'] => {
  if (isFiat(spend)) return 'buy';
  return isFiat(receive) ? 'sell' : 'convert';
};

const FUNDING_STATES: Partial<Record<Entry['status'], string>> = {
  successful: 'success',
  in_progress: 'in_progress',
  failed: 'failed',
};

function toCore(entry: Entry): ConsolidatedTransactionCore | undefined {
  const { type, status, spend, receive, fundingType, quoteId } = entry;
  const state = FUNDING_STATES[status];
  if (type === 'deposit') return { state: { deposit: { status: state } } };
  if (type === 'withdrawal') return { state: { withdrawal: state } };
  if (!spend || !receive) return undefined;
  return {
    trade_type: tradeTypeOf(spend.asset, receive.asset),
    order_type: 'market',
    market_type: type === 'trade' ? 'equity' : 'spot',
    funding_type: fundingType ?? 'balance',
    user_price: toUnitPrice(
      { spend: spend.asset, receive: receive.asset },
      receive.amount.plus(receive.fee ?? 0).div(spend.amount.minus(spend.fee ?? 0)),
    ),
    quote_id: quoteId,
  };
}

export function toTransaction(world: World, entry: Entry, quote: Asset): ConsolidatedTransaction {
  const { id, quoteId, type, status, time, spend, receive, swept } = entry;
  const quoted: Quoted = ({ asset }, amount) => ({
    asset: quote.asset,
    amount: amount
      .mul(rateOf(world, asset, quote, time))
      .toDecimalPlaces(quote.decimals)
      .toFixed(),
  });
  const core = toCore(entry);
  return {
    ref_id: id,
    ref_id_2: quoteId,
    type,
    status,
    time: new Date(time).toISOString(),
    ...(spend && { spend: toLeg(spend, -1, quoted) }),
    ...(receive && { receive: toLeg(receive, 1, quoted) }),
    ...(swept && {
      auxiliary_ledger: swept.map((leg) => ({
        type: 'dust_sweep_spend',
        amount: toLeg(leg, -1, quoted).amount,
        quoted_amount: quoted(leg, leg.amount.neg()),
      })),
    }),
    ...(core && { details: { core } }),
  };
}

/** Each query name that narrows the list, with the test that an entry must pass. */
const FILTERS: Record<string, (entry: Entry, wanted: unknown) => boolean> = {
  categories: ({ type }, wanted) => asTexts(wanted).includes(ENTRY_TYPES[type].category),
  areas: ({ type }, wanted) => asTexts(wanted).includes(ENTRY_TYPES[type].area ?? ''),
  types: ({ type }, wanted) => asTexts(wanted).includes(type),
  statuses: ({ status }, wanted) => asTexts(wanted).includes(status),
  assets: ({ spend, receive, swept = [] }, wanted) =>
    asList(wanted).some((reference) =>
      [spend, receive, ...swept].some((leg) => leg?.asset.asset === asRecord(reference).asset),
    ),
  from_time: ({ time }, wanted) => time >= Date.parse(String(wanted)),
  until_time: ({ time }, wanted) => time <= Date.parse(String(wanted)),
  // No demo customer has had a referral reward, which is all that this one asks for.
  domain_filter: () => false,
};

/** Newest first unless asked otherwise. */
export function findEntries(entries: readonly Entry[], query: Record<string, unknown>): Entry[] {
  const filters = Object.entries(FILTERS).filter(([name]) => query[name]);
  const found = entries.filter((entry) =>
    filters.every(([name, passes]) => passes(entry, query[name])),
  );
  return asRecord(query.sorting).order === 'ascending' ? found : found.reverse();
}
