/*
 * Answers the calls that read a customer's portfolio: its worth, holdings, history and
 * transactions. The figures come from the ledger, the positions and the valuation; the code here
 * reads the query, fills in defaults, filters and shapes the result. Amounts are valued in the
 * asset that `quoteOf` finds. Wrong input and missing rights end in a `Refusal`, thrown before a
 * result is built.
 */
import {
  getAccountBalance,
  getAccountBalanceV2,
  getHistoricalAccountBalances,
  getOwnedAssets,
  getPortfolioDetail,
  getPortfolioSummary,
  getPortfolioTransactionIdV2,
  getPortfolioTransactionsV2,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asRecord, asTexts, findIn, isTrue } from '../../core/input';
import { Refusal } from '../../core/refusal';
import type { Asset } from '../../seeds/assets';
import { loanSummaryOf } from '../loans/answers';
import { requireAsset } from '../market/prices';
import { quoteIdOf } from './details';
import type { Entry } from './entries';
import { entriesOf, walletOf } from './ledger';
import { availableOf, positionsOf } from './positions';
import { findEntries, toTransaction } from './transactions';
import { accountValueOf, readBundles, readDetail, readHistory } from './valuation';

/** What an id can name. A stock's order is no simple one, so its quote finds nothing. */
const REFERENCES: Record<string, (entry: Entry, id: string | undefined) => boolean> = {
  ref_id: (entry, id) => entry.id === id,
  // An entry without a quote id of its own is found under "Q" and its id, as `quoteIdOf` makes one
  // up.
  simple_order_quote_v2: (entry, id) => entry.type !== 'trade' && quoteIdOf(entry) === id,
};

/**
 * Drawn in the history when the call names no category.
 */
const CATEGORIES = ['spot', 'earn-locked', 'equity'];
const PAGE_SIZE = 20;
const HISTORY_POINTS = 100;

/** The quote comes as a reference or as a name; without one, the customer's own currency holds. */
function quoteOf({ query, customer }: CustomerCall): Asset {
  // Both "EUR" and { asset: "EUR" } work. An empty name counts as none, because `||` passes over
  // it.
  const { quote } = query;
  return requireAsset(
    (typeof quote === 'string' ? quote : asRecord(quote).asset) || customer.currency,
  );
}

const toReference = ({ asset, assetClass }: Asset) => ({ asset: asset, class: assetClass });

/**
 * The account id chooses between the main account and the pay app's; any id but the latter's means
 * the main one.
 */
const readDetailOf = (call: CustomerCall) =>
  readDetail(call.world, walletOf(call.customer, call.query.account_id), quoteOf(call));

export const portfolioAnswers = [
  answer(getPortfolioSummary, (call) => ({
    portfolio_value: accountValueOf(
      call.world,
      walletOf(call.customer, call.query.account_id),
      quoteOf(call),
    ),
    bundles: readBundles(call.world, call.customer, quoteOf(call)).map(({ id, total_value }) => ({
      id,
      total_value,
    })),
    ...loanSummaryOf(call, quoteOf(call)),
  })),
  answer(getPortfolioDetail, (call) => {
    // Both conditions must hold: an asset asked for by name is still left out at zero, unless zero
    // balances are wanted too. Zero is recognised by its text, so the valuation has to write it as
    // exactly "0".
    const { assets: wanted, with_zero_balances: withZero } = call.query;
    return {
      currency: quoteOf(call).asset,
      assets: readDetailOf(call).filter(
        ({ asset, cash_balance }) =>
          (isTrue(withZero) || cash_balance !== '0') &&
          (!wanted || asTexts(wanted).includes(asset)),
      ),
    };
  }),
  answer(getHistoricalAccountBalances, (call) => {
    // The start comes in seconds and goes on in milliseconds. The resolution is kept between 2 and
    // 1000 points: 1 becomes 2, 5000 becomes 1000, and 0 or a text that is no number becomes 100.
    const { start_date, resolution, selected_asset_categories, selected_account_pnl_types } =
      call.query;
    const categories = asTexts(selected_asset_categories);
    return readHistory(call.world, call.customer, {
      quote: quoteOf(call),
      start: start_date ? Number(start_date) * 1000 : undefined,
      points: Math.min(1000, Math.max(2, Number(resolution) || HISTORY_POINTS)),
      categories: categories.length > 0 ? categories : CATEGORIES,
      pnlTypes: asTexts(selected_account_pnl_types),
    });
  }),
  answer(getOwnedAssets, ({ world, customer, query }) =>
    positionsOf(world, customer)
      .filter(({ balance }) => isTrue(query.include_historical) || !balance.isZero())
      .map(({ asset }) => toReference(asset)),
  ),
  answer(getAccountBalance, ({ world, customer }) =>
    positionsOf(world, customer).map(({ asset }) => toReference(asset)),
  ),
  answer(getAccountBalanceV2, ({ world, customer }) => ({
    account: {
      // Its rows name no class, and a share can have the code of a coin.
      data: positionsOf(world, customer)
        .filter(({ asset }) => asset.assetClass === 'currency')
        .map((position) => {
          // What is locked appears in neither figure. With a balance of 10, 4 of it locked and 5
          // available, the row shows a balance of 6 and a hold of 1.
          const balance = position.balance.minus(position.locked);
          const hold = balance.minus(availableOf(world, customer, position));
          return {
            asset: position.asset.asset,
            balance: balance.toFixed(),
            hold: hold.toFixed(),
          };
        }),
    },
  })),
  answer(getPortfolioTransactionsV2, (call) => {
    const { world, customer, query } = call;
    if (customer.hasCreditLine) {
      throw new Refusal('Permission denied', { status: 403, severity: 'E' });
    }
    const quote = quoteOf(call);
    // The cursor is looked up among the entries that pass the filter, so a caller has to repeat
    // the same filter for every page.
    const found = findEntries(entriesOf(world, customer), query);
    // The last entry that a page showed: later entries then shift no page.
    const start = query.cursor ? found.findIndex(({ id }) => id === query.cursor) + 1 : 0;
    // An id that isn't found gives -1, and so a start of 0, which no found cursor can give: even
    // the first entry leads to 1.
    if (query.cursor && start === 0) throw new Refusal('Invalid cursor', { field: 'cursor' });
    // With 45 entries and pages of 20, the third page ends at 60, beyond the list, and its cursor
    // is null. With exactly 40, the second page already says null, so no empty page follows.
    const end = start + (Number(query.page_size) || PAGE_SIZE);
    return {
      transactions: found.slice(start, end).map((entry) => toTransaction(world, entry, quote)),
      next_cursor: end < found.length ? found[end - 1]?.id : null,
    };
  }),
  answer(getPortfolioTransactionIdV2, (call) => {
    const { world, customer, path, query } = call;
    // Without a type, the id is taken for the entry's own. An unknown type is refused before the
    // ledger is searched.
    const isNamed = findIn(REFERENCES, query.ref_id_type ?? 'ref_id');
    if (!isNamed) throw new Refusal('Invalid arguments', { field: 'ref_id_type' });
    const entry = entriesOf(world, customer).find((one) => isNamed(one, path.id));
    if (!entry) throw new Refusal('Unknown transaction', { status: 404 });
    return { transaction: toTransaction(world, entry, quoteOf(call)) };
  }),
];
