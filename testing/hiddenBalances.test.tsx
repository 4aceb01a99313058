/*
 * Opens pages and forms with balances switched off and fails if a figure that may be the
 * customer's own can still be read there. An entry of the tables says how to get to a page, as
 * whom and in which situations. The test sets those situations, opens the page, takes the steps
 * and waits for `shows`; then it gathers the visible text and that of some attributes. Public
 * figures are blanked out of this, and whatever `AMOUNT` still finds is a leak. A second test
 * holds the tables against the app's routes, so that a page with an address can't be forgotten.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { getPrivy } from '@frontend/hybrid-earn-sdk';
import { setE2eExperimentOverrides, setLocalExperiments } from '@frontend/statsig';
import { Decimal } from 'decimal.js';
import { encodeLightningRequest } from '../sandbox/features/funding/lightningRequests';
import type { Situations } from '../sandbox/testing/steer';
import type { RootParamList } from '../src/base/navigation/routes';
import { setBalancesVisible } from '../src/base/preferences/preferencesSlice';
import { getRoutes } from '../src/base/registry';
import { store } from '../src/base/store/store';
import { hasDexWallet } from '../src/markets/balances';
import { draftPosition, openFunding, openOffering } from './money/roads';
import { at, fill, type Steps, shownText, shows, take } from './money/steps';
import { renderRoute } from './renderApp';
import { runSandbox } from './runSandbox';

/**
 * One backend serves the whole file. It is reset before each test, as pages ask for different
 * customers and situations.
 */
const backend = runSandbox();

/**
 * An entry gives either `route` or `open`. If both are there, `route` wins and `open` isn't
 * called; with neither, nothing is rendered before the steps.
 */
interface Page {
  /**
   * Typed by the app's own list of routes, so a page that is renamed there no longer compiles
   * here.
   */
  route?: keyof RootParamList;
  /** Of what has no address. */
  open?: (customer: string) => unknown;
  customer?: string;
  /**
   * Handed on with `route` alone; whoever uses `open` puts the parameters into that call.
   */
  params?: object;
  /**
   * What to press or do between opening the page and the wait for `shows`, for figures that lie
   * behind a tab, a row or a typed amount.
   */
  steps?: Steps;
  /**
   * States of the backend for this customer, such as `member`; none when left out.
   */
  situations?: Situations[string];
  /** By this, the customer's own figures have come. */
  shows: RegExp;
  /** What it tells of offers and of other customers. */
  others?: RegExp;
}

/**
 * Four bullets stand where a figure would be. Where this alone is `shows`, any masked figure on
 * the page ends the wait.
 */
const HIDDEN = /•{4}/;
const QUILL = { tokenId: 'token-quill' };
/**
 * The parameters of the `Asset` page. A share or a bundle has to name its class, as the default is
 * that of coins and currencies.
 */
const asset = (assetName: string, assetClass = 'currency') => ({ assetName, assetClass });

/**
 * Most patterns tie a label to its bullets, as in `Cost basis$•`. Waiting for that proves two
 * things at once: that the figure has arrived, and that it is masked. `others` needs the g flag,
 * since `replaceAll` throws for a pattern without it.
 */
const PAGES: Record<string, Page> = {
  home: { route: 'HomeTabs', shows: /Total value•/ },
  'the portfolio': { route: 'HomeTabs', steps: ['Portfolio'], shows: /Bitcoin•{4} BTC/ },
  'a coin': {
    route: 'Asset',
    params: asset('SOL'),
    shows: /Cost basis\$•/,
    others: /drop of [\d,]+ USDG/g,
  },
  'a share': { route: 'Asset', params: asset('ALDV', 'equity'), shows: /Cost basis\$•/ },
  'a currency': { route: 'Asset', params: asset('USD'), shows: HIDDEN },
  'a bundle': {
    route: 'Asset',
    customer: 'history',
    params: asset('DEFI', 'bundle'),
    shows: /Your holding.*•{4} UNI/,
  },
  'the history': { route: 'TransactionsHistory', shows: /Deposit.*•/ },
  'a receipt': { route: 'TransactionsHistory', steps: [/Buy LINK/], shows: /Total\$•/ },
  orders: { route: 'ScheduledOrders', shows: HIDDEN },
  'an order': { route: 'ScheduledOrders', steps: ['Bitcoin'], shows: /Bought.*•{4} BTC/ },
  'a pre-order': {
    route: 'IpoPreOrderDetails',
    params: { ipoId: 'lumara' },
    situations: ['ipoPreOrder'],
    shows: HIDDEN,
  },
  'a token': { route: 'DexAsset', params: QUILL, shows: /Value\$•+Amount•{4} QUILL/ },
  'an order of tokens': {
    route: 'DexAsset',
    params: { ...QUILL, tab: 'orders' },
    steps: ['DexOrderRow'],
    shows: /Total•/,
  },
  'moves of a token': {
    route: 'DexTransactions',
    params: { ...QUILL, symbol: 'QUILL' },
    steps: ['DexTransaction'],
    shows: /Total•/,
  },
  'a prop account': { route: 'Props', shows: /Account value\$•/ },
  earning: { route: 'EarnView', shows: /Lifetime rewards\$•/ },
  'an asset that earns': {
    route: 'EarnAssetEarningScreen',
    params: { asset: 'SOL' },
    shows: /Earned so far\$•/,
  },
  'a loan': {
    route: 'LoanCentre',
    customer: 'borrower',
    steps: [/^Due /],
    shows: /Borrowed.*\$•/,
  },
  'the history of loans': { route: 'LoanHistory', customer: 'borrower', shows: HIDDEN },
  'stock lending': {
    route: 'StockLendingOverview',
    situations: ['stockLending'],
    shows: /Earned so far\$•/,
  },
  'small balances': { route: 'DustSweep', shows: /•{4} [A-Z]+/ },
  'a transfer': { route: 'WalletTransfer', shows: /•{4} availa/ },
  rewards: {
    route: 'RewardsHub',
    situations: ['matchedDeposit'],
    shows: /Completed\$•/,
    others: /(to|for|of|get|every|trade) \$[\d,]+|\$15 in/gi,
  },
  'a matched deposit': {
    route: 'DepositMatchIncentiveDetails',
    params: { incentiveId: 'deposit-match-winter' },
    situations: ['matchedDeposit'],
    shows: /You’ve got\$•/,
  },
  'what friends have brought': {
    route: 'Referrals',
    customer: 'inviter',
    steps: ['Rewards'],
    shows: /Paid so far\$•.*Futures10%\$•/,
  },
  competitions: { route: 'CompetitionsDashboard', customer: 'collector', shows: /prize \$•/ },
  'a competition': {
    route: 'TradingCompetitionIncentiveDetails',
    customer: 'collector',
    params: { incentiveId: 'altcoin_competition' },
    shows: /Your volume•{4} ETH.*You•{4} ETH/,
    others: /\$[\d,]+(?=Prize pool)|(?<=Needed to win|\d[A-Z][a-z]+[A-Z][a-z]+)[\d.]+ ETH/g,
  },
  'a drop': {
    route: 'AirdropDetails',
    params: { asset: 'BTC' },
    shows: /You traded \$•/,
    others: /Trade \$100\.00/g,
  },
  'a membership': {
    route: 'SubscriptionPlansManage',
    situations: ['member'],
    shows: /has saved you \$•/,
    others: /\$[\d,]+(?= left to trade)/g,
  },
  notifications: { route: 'Notifications', shows: /You bought •{4} LINK for •{4} USD/ },
};

/** More of it than there is. */
const tooMuch = (asset: string, asset_class = 'currency') => ({
  amount: { asset, asset_class, amount: '99999' },
});
/**
 * Asks to sell 99999, so that the form tells how much there is instead, which is the sentence
 * where a balance could slip out. `sell('BTC', 'currency')` asks for 99999 BTC, `sell('DEFI',
 * 'bundle')` for 99999 USD of the bundle.
 */
const sell = (contextualAsset: string, assetClass: string) =>
  at('Trade', {
    tradeType: 'sell',
    contextualAsset,
    assetClass,
    // A bundle has no units.
    ...(assetClass === 'bundle' ? tooMuch('USD') : tooMuch(contextualAsset, assetClass)),
  });
/**
 * Names what is spent but not what is bought, and again asks for more BTC than the customer has.
 */
const convert = at('Trade', {
  tradeType: 'convert',
  spendAsset: 'BTC',
  spendAssetClass: 'currency',
  ...tooMuch('BTC'),
});
/**
 * Takes no amount: entries that want to be told of a shortfall type their nines as steps.
 * `deallocate` opens the same form for taking a stake out.
 */
const earn = (strategyId: string, asset: string, mode = 'allocate') =>
  at('EarnAmountInputFlow', { mode, asset, strategyId } as never);
/**
 * The trade's own screen is nested in `DexTrade`, so its parameters go one level deeper than those
 * of the other forms.
 */
const tradeToken = (tradeType: string) =>
  at('DexTrade', {
    screen: 'DexTradeDefine',
    params: { tradeType, tokenId: 'token-quill' },
  } as never);
/**
 * A step like any other, but a function: it signs in to the wallet before the vault's form is
 * asked to convert.
 */
const enterWallet = () => getPrivy().loginWithCode({ email: 'demo@vorlan.test', code: '123456' });

/** What is typed, what it is worth, and what a review says that it moves are told: they are asked for. */
const FORMS: Record<string, Page> = {
  'payment methods': { route: 'PaymentMethodsSettings', shows: /US Dollar.*\$•/ },
  'ways to pay': {
    open: at('Trade', { tradeType: 'buy', contextualAsset: 'ADA', ...tooMuch('USD') }),
    steps: ['PaymentMethodButton'],
    shows: /only \$•.*\$•{4} available.*•{4} USDC/,
  },
  'a sale': {
    open: sell('BTC', 'currency'),
    steps: ['Asset balance available'],
    shows: /only •{4} BTC.*On hold•/,
  },
  'the sale of a bundle': {
    customer: 'history',
    open: sell('DEFI', 'bundle'),
    shows: /only \$•.*\$•{4} available/,
  },
  'a bundle taken apart': {
    customer: 'history',
    open: at('UnbundleView', { userBundle: { asset: 'DEFI' }, amount: 5 }),
    shows: /Together\$•/,
  },
  'a conversion': {
    open: convert,
    steps: ['ConvertAsset-spend'],
    shows: /•{4} BTC available.*Ethereum.*•{4} ETH/,
  },
  staking: { open: earn('bonded-SOL', 'SOL'), steps: '9999'.split(''), shows: /only •{4} SOL/ },
  unstaking: { open: earn('bonded-ETH', 'ETH', 'deallocate'), shows: /•{4} ETH available/ },
  'several stakes': { open: at('MultiAssetStaking'), shows: /\$•{4} available/ },
  'a conversion for a vault': {
    open: earn('vault-balanced', 'USDC'),
    steps: [enterWallet, 'Convert'],
    shows: /•{4} BTC available/,
  },
  'a new loan': { open: at('BorrowFlow'), shows: /Up to \$•/ },
  'a repayment': {
    customer: 'borrower',
    open: at('LoanCentre'),
    steps: ['Repay'],
    shows: /Repay with.*••••.*••••Review/,
  },
  'a withdrawal': {
    open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
    steps: [/•{4} ETH available/, 'Got it', ...'9999'],
    shows: /only •{4} ETH/,
  },
  'a withdrawal by Lightning': {
    open: openFunding('withdraw', 'BTC', METHOD_NAMES.BITCOIN_LIGHTNING),
    steps: [() => fill('Lightning request', encodeLightningRequest(new Decimal(99), Date.now()))()],
    shows: /now is •{4} BTC/,
  },
  'the choice of a linked bank account': {
    open: openFunding('depositAsset', 'USD', METHOD_NAMES.PLAID_US_DEPOSIT),
    steps: [() => shows(/•{4} available/), ...'99999', /Meadow Savings/],
    shows: /have only \$•.*Link another/,
    // Round sums near the last deposit, and the usual ones until that is read.
    others: /\$(250|600|900|1,200|1,500)/g,
  },
  'a token’s purchase': {
    open: tradeToken('buy'),
    steps: '9999'.split(''),
    shows: /only •{4} USDC/,
  },
  'a token’s sale': { open: tradeToken('sell'), steps: '9999'.split(''), shows: /only \$•/ },
  'a pre-order': {
    open: openOffering(false),
    steps: ['Pre-order shares', ...'99999'],
    shows: /only \$•/,
  },
  'a futures order': {
    open: draftPosition,
    steps: ['SelectedPaymentMethod', 'FuturesPaymentMethod-USD', ...'99999'],
    shows: /You’re \$•{4} short/,
  },
};

/** Prices and what offers promise are nobody’s own. */
const PUBLIC = [
  /(\$[\d.,]+){2}(Market \w+)?\$[\d.,]+ \(/g,
  /(\$[\d.,]+)?\$100 → \$[\d.,]+/g,
  /(?<![\d.])1 [A-Z]{3,5}x?( = )?(\$[\d.,]+|[\d.,]+ [A-Z]{3,5})?/g,
  /(price|paid|range|time|cap|volume|high|low|dividend|share|loss|target|at|get|put in)(est:)?( of)?( [-+]?)?(–?\$[\d.,]+[KMBT]?)+/gi,
  /Chart from \$[\d.,]+|[AP]M to \$[\d.,]+/g,
  // An amount that is yet to be typed.
  /\$0(\.00)?(?![\d.])/g,
];
/** In a form: what is typed and its worth, quick amounts, fees, and limits that hold for anybody. */
const OF_FORMS = [
  /\$?\b9[9,]+( ?SOL| ?ETH| ?BTC)?|≈ \$[\d.,]+|\$(20|50|100|250)(?![\d.,])/g,
  /fee of [\d.]+ ETH|\$[\d.,]+(?= ?(Limit )?left)|limit \d+ USD/g,
];
/**
 * Finds a currency sign with digits, or a number before a code of three to five capitals or before
 * "available". `$1,234.50` and `2.5 ETH` are found; `•••• ETH` and `10%` are not, nor is a number
 * without sign or unit. The up to 30 characters in front don't decide anything: they show in a
 * failure where the figure stood.
 */
const AMOUNT = /.{0,30}([$€£]\s?\d[\d.,]*|\d(?:[\d.,]*\d)? (?:[A-Z]{3,5}x?\b|available))/g;

/** What only a screen reader tells. */
const heardText = () =>
  ['aria-label', 'aria-valuetext', 'placeholder', 'title', 'value']
    .flatMap((name) =>
      [...document.body.querySelectorAll(`[${name}]`)].map((each) => each.getAttribute(name)),
    )
    .join(' ¦ ');

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
// The order counts: the backend is reset first, then experiments, wallet and hidden balances are
// set, all before a test renders anything. A page thus has them from its first paint and doesn't
// show a figure before it is masked.
beforeEach(async () => {
  await backend.reset();
  setLocalExperiments({ consumer_props: true });
  setE2eExperimentOverrides({ borrow_launch_de_nl_v1: 'A' });
  hasDexWallet.set(true);
  store.dispatch(setBalancesVisible(false));
});
// The store outlives the single test, so balances are made visible again at the end. `void` keeps
// the dispatched action from being what the hook returns.
afterAll(() => void store.dispatch(setBalancesVisible(true)));

// `Object.entries` gives pairs, so the title fills the `%s` and arrives as the first argument. It
// is needed again below, to tell forms from pages.
test.each(Object.entries({ ...PAGES, ...FORMS }))(
  'hidden balances stay hidden on %s',
  async (title, page) => {
    const { route, open, customer: name = 'demo', params, steps, situations = [], others } = page;
    const customer = `${name}@vorlan.test`;
    // Has to come before rendering, or the page's first requests would be answered without the
    // situations.
    await backend.situations({ [customer]: situations });
    if (route) await renderRoute(route, { customer, params: params as never });
    else await open?.(customer);
    // Pages that show their figures at once have no steps. The backend goes along because a step
    // may want to change it on the way.
    await take(steps, backend);
    // Without this wait a page that is still loading would pass, as it has no amounts at all.
    await shows(page.shows);
    // Blanks out pattern after pattern: public figures, then for a form what was typed, then the
    // entry's own `others`. "You traded $•••• Trade $100.00" loses its second half to the `others`
    // of the drop, and no amount is left. A match is replaced by a space and not by nothing, so
    // that the pieces around it can't join into a new amount.
    const own = [
      ...PUBLIC,
      ...(title in FORMS ? OF_FORMS : []),
      ...(others ? [others] : []),
    ].reduce((text, pattern) => text.replaceAll(pattern, ' '), `${shownText()} ${heardText()}`);
    // `match` gives null when nothing is found, hence the empty list. Comparing lists rather than
    // counting them makes a failure print the leaked figures themselves.
    expect(own.match(AMOUNT) ?? []).toEqual([]);
  },
);

/**
 * They tell no amount of the customer’s, but what an offer promises, and what an assistant was
 * asked for. Futures have a test of their own.
 */
const OTHERS = `
  Account AccountCreation AccountStatements AutoEarnSettings Documents
  ExportHistory HybridWallets InAppSupportPortalScreen InAppSupportVoipCallScreen Language Loyalty
  ManageAlerts NotificationsSettings OtherDocuments PreferenceCenter
  Preferences Referee RewardsHubCompleted SecurityScreen SignInRouter
  SpinGameCalendar SpinGamePrimer TaxDocuments TradingCompetitionList
  VorlanCardHub
  Orvax OrvaxScript OrvaxToolComponentsPlayground TradeChatAI
  FuturesContractSelect
`.match(/\w+/g) as string[];

// Compares names alone and renders nothing. A new route with an address fails here by its name
// until an entry of the tables walks it or `OTHERS` has it; a name in `OTHERS` is taken at its
// word.
test('every page that has an address is walked, or tells no amount', () => {
  // Forms that are reached by `open` give undefined here, which equals no page's name and so
  // excuses none.
  const walked = Object.values({ ...PAGES, ...FORMS }).map(({ route }) => route as string);
  const pages = getRoutes('root').filter(({ address }) => address);
  const unknown = pages.filter(({ name }) => ![...walked, ...OTHERS].includes(name));
  expect(unknown.map(({ name }) => name)).toEqual([]);
});
