/*
 * Checks what the portfolio and the trades that start from it make of holdings, bundles and prices
 * that are told in part. An entry edits one answer in place, while the other requests are answered
 * as usual. What is missing may cost the customer a figure, but not the page or the trade.
 */
import { at } from '../money/steps';
import { testAnswers } from './testAnswers';

/**
 * Describes just the fields that the edits remove from a holding and its parts. They are optional
 * because TypeScript lets `delete` take no others.
 */
interface Held {
  class?: string;
  bundles: { value?: string }[];
}

const openPortfolio = at('HomeTabs', { screen: 'Portfolio' } as never);

testAnswers({
  'a holding without its worth leaves the others': {
    route: 'GET /portfolio/detail',
    // One holding loses its worth, and Bitcoin has to be listed nonetheless.
    edit: ({ result }) => {
      delete result.assets[1].cash_value;
    },
    open: openPortfolio,
    shows: /Bitcoin/,
  },
  'a bundle is worth its share of the coins where its parts tell no worth': {
    route: 'GET /portfolio/detail',
    customer: 'history@vorlan.test',
    // The parts lie inside the holdings of coins, hence the `flatMap`. The pattern wants a first
    // digit from 1 to 9, so that a bundle worth $0 doesn't pass.
    edit: ({ result }) => {
      for (const part of result.assets.flatMap(({ bundles }: Held) => bundles)) delete part.value;
    },
    open: at('Trade', { tradeType: 'sell', contextualAsset: 'DEFI', assetClass: 'bundle' }),
    shows: /DEFI\$[1-9][\d,.]* available/,
  },
  'who holds nothing needs no list of it': {
    route: 'GET /portfolio/detail',
    customer: 'empty@vorlan.test',
    // The key itself goes, so nothing may loop over the assets unasked.
    edit: ({ result }) => {
      delete result.assets;
    },
    open: openPortfolio,
    shows: /Your portfolio starts here/,
  },
  'a coin that names no class can be sold': {
    route: 'GET /portfolio/detail',
    edit: ({ result }) => {
      for (const held of result.assets as Held[]) delete held.class;
    },
    open: at('Asset', { assetName: 'BTC', assetClass: 'currency' }),
    shows: /Sell/,
  },
  'a bundle without worth is none': {
    route: 'GET /portfolio/summary',
    customer: 'history@vorlan.test',
    // Adds a second bundle with a worth of 0. The lookahead fails if TOP10 is named anywhere after
    // DEFI.
    edit: ({ result }) => {
      result.bundles.push({ id: 'TOP10', total_value: '0' });
    },
    open: openPortfolio,
    shows: /Counted aboveDDEFI(?!.*TOP10)/,
  },
  'fees to come can’t be converted': {
    route: 'GET /portfolio/detail',
    // Puts the fees first and gives them a large worth, so a form that simply took the first
    // holding would start with them and not with Bitcoin.
    edit: ({ result }) => {
      result.assets.unshift({ asset: 'FEE', cash_balance: '9000000', cash_value: '9000000' });
    },
    open: at('Trade', { tradeType: 'convert' }),
    shows: /From Bitcoin/,
  },
  'a bundle that doesn’t tell its parts can be sold': {
    route: 'GET /referenceBundles',
    customer: 'history@vorlan.test',
    // Here the list of bundles lacks the parts; the entry below takes them from the answer about a
    // single bundle.
    edit: ({ result }) => {
      for (const bundle of result) delete bundle.allocations;
    },
    open: at('Asset', { assetName: 'DEFI', assetClass: 'bundle' }),
    steps: ['Sell'],
    shows: /Sell DEFI\$/,
  },
  'a bundle whose parts are not told can be bought': {
    route: 'GET /referenceBundles/DEFI',
    edit: ({ result }) => {
      delete result.allocations;
    },
    open: at('Trade', {
      tradeType: 'buy',
      contextualAsset: 'DEFI',
      assetClass: 'bundle',
      amount: { asset: 'USD', asset_class: 'currency', amount: '50' },
    }),
    steps: ['Review order'],
    shows: /Buy now/,
  },
  'a bundle without an id has its name in the history': {
    route: 'GET /portfolio/transactions',
    customer: 'history@vorlan.test',
    // Not all transactions need have a bundle, hence the chain of `?.`. The name "Open finance"
    // then has to be found without the id.
    edit: ({ result }) => {
      for (const { details } of result.transactions) delete details?.core?.bundle?.id;
    },
    open: at('Asset', { assetName: 'DEFI', assetClass: 'bundle' }),
    steps: ['Activity'],
    shows: /Sell Open finance/,
  },
  'a price without a history of it isn’t a failure': {
    route: 'GET /markets/BTCUSD/ticker/history',
    // An answer without data has to lead to the text for an empty chart, not to an error.
    edit: ({ result }) => {
      delete result.data;
    },
    open: at('Asset', { assetName: 'BTC', assetClass: 'currency' }),
    shows: /There is no history for this time span yet/,
  },
  'nothing is said of a risk that isn’t known': {
    route: 'GET /referenceBundles/MAKERS',
    // Changes the rating to a word that names no risk; the order has to reach "Buy now" anyway.
    edit: ({ result }) => {
      result.risk_rating = 'unknown';
    },
    open: at('Trade', { tradeType: 'buy', contextualAsset: 'MAKERS', assetClass: 'bundle' }),
    steps: ['$50', 'Review order'],
    shows: /Brought back.*Buy now/,
  },
});
