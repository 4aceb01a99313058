/*
 * Derives the details of a transaction from its ledger entry. `toDetails` settles the outer shape
 * by type, `toCore` the state by category, and `toOrderCore` adds price and kind of trade for
 * orders. Facts that the entry itself carries in `core` are spread last and win over derived ones.
 */
import type {
  ConsolidatedTransactionCore,
  ConsolidatedTransactionDetails,
  TransactionTradeType,
} from '@frontend/zweb-internal-handlers';
import { type Asset, isFiat, isTokenized } from '../../seeds/assets';
import { toAmount, toUnitPrice } from '../trade/orders';
import { type Entry, filingOf, type Status } from './entries';

/**
 * Any other status gives no state, unless the entry has its own.
 */
const USUAL_STATES: Partial<Record<Status, string>> = {
  successful: 'success',
  in_progress: 'in_progress',
  failed: 'failed',
};

const isMoney = (asset: Asset) => isFiat(asset) || asset.subclass === 'stable_coin';

/** Of what was traded by no feature that says so. */
export const guessTradeType = (spend: Asset, receive: Asset): TransactionTradeType => {
  // Where both sides are money or neither is, fiat decides: fiat to stablecoin is a buy,
  // stablecoin to fiat a convert, coin to coin a convert.
  if (isMoney(spend) === isMoney(receive)) return isFiat(spend) ? 'buy' : 'convert';
  return isMoney(spend) ? 'buy' : 'sell';
};

export const quoteIdOf = ({ id, quoteId = `Q${id}` }: Entry) => quoteId;

function toOrderCore(entry: Entry): ConsolidatedTransactionCore {
  const { id, type, spend, receive, fundingType = 'balance' } = entry;
  const order = {
    funding_type: fundingType,
    quote_id: quoteIdOf(entry),
    quote_ref_id: id,
    payment_fee: entry.paymentFee && toAmount(entry.paymentFee),
    status: entry.state,
  };
  // With one leg missing there is neither a pair nor a price to tell.
  if (!spend || !receive) return order;
  const pair = { spend: spend.asset, receive: receive.asset };
  // Without a stored rate, the price leaves out the fees: 101 spent with a fee of 1, for 0.05
  // received, gives 0.05 / 100 = 0.0005.
  const tradeType = entry.core?.trade_type ?? guessTradeType(pair.spend, pair.receive);
  return {
    ...order,
    trade_type: tradeType,
    order_type: 'market',
    market_type: type === 'trade' ? 'equity' : 'spot',
    user_price: toUnitPrice(
      { ...pair, tradeType },
      entry.rate ?? receive.amount.plus(receive.fee ?? 0).div(spend.amount.minus(spend.fee ?? 0)),
    ),
    ...([spend.asset, receive.asset].some(isTokenized) && {
      holdex_inventory_counterparty: 'holdex',
    }),
  };
}

function toCore(entry: Entry): ConsolidatedTransactionCore {
  const { category, area } = filingOf(entry);
  const state = entry.state ?? USUAL_STATES[entry.status];
  if (category === 'deposit') return { state: { deposit: { status: state } } };
  if (category === 'withdrawal') return { state: { withdrawal: state } };
  // Conversions and stock trades have a category of their own and match by area; onchain trades
  // have no area and match by category.
  return [category, area].includes('simple_trading') ? toOrderCore(entry) : { status: state };
}

export function toDetails(entry: Entry): ConsolidatedTransactionDetails {
  const { id, type, extended } = entry;
  const details = { core: { ...toCore(entry), ...entry.core }, extended };
  if (type === 'dust_sweep') return { ...details, extended: { quote_ref_id: id } };
  if (type !== 'deposit_action' && type !== 'withdrawal_action') return details;
  // Here the usual details move one level down, under the funding transaction, and no `core` stays
  // at the top.
  return { extended: { funding_transaction: { type: filingOf(entry).category, details } } };
}
