/*
 * Walks one money action after another through the rendered app and checks that the same figures
 * stand on the review, in the booked entries, on the receipt and in the change of the balances.
 * `WALKS` describes each action as data, partly built by `order`, `inSomeCurrency` and
 * `bankDeposit`, and a single test body at the end performs them. Amounts and coins come from one
 * seeded generator shared by the whole module, so the order in which it is asked decides who gets
 * which figure. Entries and balances have to be read before the button is pressed, because the
 * test judges only what came after it.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { EarnMode } from '@frontend/earn-sdk';
import { METHOD_NAMES } from '@frontend/funding-sdk';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { setE2eExperimentOverrides, setLocalExperiments } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { Decimal } from 'decimal.js';
import type { Backend } from '../../sandbox/testing/steer';
import { openRoute } from '../../src/base/navigation/openRoute';
import { setPtlPaymentMethod } from '../../src/trading/trade/ptlSlice';
import { renderRoute } from '../renderApp';
import { runSandbox } from '../runSandbox';
import { figureBeside, readBalances, readEntries, textBeside, toFigure } from './books';
import {
  draftPosition,
  enter,
  openFunding,
  openOffering,
  openPositionSheet,
  reviewToken,
  toPreOrder,
} from './roads';
import { at, findButton, type Steps, shownText, shows, take, tick } from './steps';
import { hurryPolls, wait } from './takesEffectOnce';

// Jest lifts these calls above the imports, so the screens get the replacement although they are
// imported higher up. For the same reason the factory loads its module itself, through
// `jest.requireActual`, and uses no imported name.
jest.mock('../../packages/linking/src/openProviderPage', () =>
  jest.requireActual('./approvingProvider'),
);
// Outside a development build, nothing could be approved.
jest.mock('../../packages/linking/src/providerStandIn', () => ({
  ...jest.requireActual('../../packages/linking/src/providerStandIn'),
  // Hands the page back as it came. The spread before it keeps the rest of the module real, so
  // only this one function differs.
  standInForProvider: (page: object) => page,
}));

/** Another with each run. To walk one again: `FIGURES_SEED=123 npx jest testing/money/figures`. */
const SEED = Number(process.env.FIGURES_SEED ?? Date.now() % 100_000);

/** Mulberry32. */
function createRandom(seed: number) {
  // Lives on between calls: each draw moves it on, so one more call to `random` anywhere changes
  // every draw that comes after it.
  let state = seed;
  return () => {
    // The `| 0` wraps the sum to a signed 32-bit number, so the state never grows beyond what the
    // bit operations below can hold.
    state = (state + 0x6d2b79f5) | 0;
    let bits = Math.imul(state ^ (state >>> 15), 1 | state);
    bits = (bits + Math.imul(bits ^ (bits >>> 7), 61 | bits)) ^ bits;
    // `>>> 0` reads the bits as an unsigned number below 2 to the power of 32, so the quotient is
    // at least 0 and always less than 1. `pick` relies on that.
    return ((bits ^ (bits >>> 14)) >>> 0) / 4_294_967_296;
  };
}
const random = createRandom(SEED);
/**
 * As the draw stays below 1, the index stays below the length: of six items, a draw of 0.5 takes
 * index 3. The cast holds only for a list that is not empty.
 */
const pick = <Item>(items: readonly Item[]) => items[Math.floor(random() * items.length)] as Item;
/** Small amounts are as likely as large ones. */
const amountOf = (least: number, most: number, decimals: number) =>
  new Decimal(least * (most / least) ** random()).toFixed(decimals, Decimal.ROUND_UP);

/**
 * One action as the test performs it: `open` renders the screen, `steps` lead to the review,
 * `press` commits, and `done` has to match what is shown next. The remaining fields say which
 * figures can be compared and where they stand.
 */
interface Walk {
  /**
   * `DEMO` unless given.
   */
  customer?: string;
  open: (customer: string, backend: Backend) => Promise<unknown>;
  /**
   * What is done between opening the screen and finding the button. Digits of an amount are steps
   * of their own.
   */
  steps?: Steps;
  press: string | RegExp;
  /**
   * Its first group, where it has one, catches the figure that the last screen tells, and the test
   * looks for that figure among the booked ones.
   */
  done: RegExp;
  /** The review's rows that tell what leaves the account and what arrives. */
  leaves?: string | RegExp;
  /**
   * Either row may be left out or set to undefined when the review has no exact figure to hold
   * against the booking.
   */
  arrives?: string | RegExp;
  /** What pays was never a balance. */
  isPaidFromOutside?: boolean;
  /** How the receipt's title begins. */
  title?: string;
  /** The review's rows that add up to the receipt's fee; "Fee" unless given. */
  feeRows?: readonly string[];
  /** Brings about what the customer has ordered for later. */
  passTime?: (backend: Backend) => Promise<unknown>;
}

const DEMO = 'demo@vorlan.test';
/**
 * The default class covers coins as well as money: BTC and USD are both a "currency" here, and
 * only stocks and bundles name another.
 */
const coin = (asset: string, asset_class = 'currency') => ({ asset, asset_class });

/**
 * `unit` scales the range of amounts to the currency, and `decimals` is how finely it is divided,
 * so yen get whole amounts.
 */
const ACCOUNTS = [
  { customer: DEMO, money: 'USD', unit: 1, decimals: 2 },
  { customer: 'totp@vorlan.test', money: 'EUR', unit: 1, decimals: 2 },
  { customer: 'yen@vorlan.test', money: 'JPY', unit: 150, decimals: 0 },
] as const;
const CHEAP_AND_DEAR = ['BTC', 'ETH', 'DOGE', 'TRX', 'SOL', 'XLM'];

/**
 * The keys are the trade types themselves, so `order` can look up the labels by type. Note that
 * "Amount" is what arrives in a buy or a conversion, but what leaves in a sale.
 */
const ORDERS = {
  buy: { leaves: 'Total', arrives: 'Amount', title: 'Buy' },
  sell: { leaves: 'Amount', arrives: 'You get', title: 'Sell' },
  convert: { leaves: 'Total', arrives: 'Amount', title: 'Convert' },
};

/**
 * What `order` needs to open the review directly, without typing anything on the screens before
 * it.
 */
interface Order {
  tradeType: keyof typeof ORDERS;
  spend: ReturnType<typeof coin>;
  receive: ReturnType<typeof coin>;
  /** In money for a sale, else in what is spent. */
  amount: string;
  /**
   * Without it, the balance of the spent asset pays. With it, the walk counts as paid from outside
   * and the spent side is left out of the expected balances.
   */
  method?: { type: string; id?: string };
  /** Of an order for later. */
  schedule?: object;
}

/**
 * Turns an order into a walk that starts on the review. It names no customer, so a caller adds one
 * beside the spread, or the default applies.
 */
function order({
  tradeType,
  spend,
  receive,
  amount,
  method,
  schedule,
}: Order): Omit<Walk, 'customer'> {
  // Tells what `amount` is counted in. Selling BTC for EUR with an amount of 250.00 means bitcoin
  // worth 250 euros, so the input is the received side. In a buy or conversion it is the spent
  // side.
  const inputAsset = tradeType === 'sell' ? receive : spend;
  const params = {
    tradeType,
    spendAsset: spend,
    receiveAsset: receive,
    inputAsset,
    amount,
    ...schedule,
  };
  // The side that is a bundle is not compared with the review. Buying TOP10 clears `arrives` and
  // keeps `leaves` as "Total"; selling DEFI does the reverse. The override works only because it
  // is spread after the labels.
  const isBundle = [spend, receive].some(({ asset_class }) => asset_class === 'bundle');
  return {
    async open(customer) {
      const route = { screen: 'Review', params } as never;
      // The store exists only once the route is rendered, so the payment method is set afterwards,
      // inside `act` to let the screen follow.
      const { store } = await renderRoute('Trade', { customer, params: route });
      const paid = method ?? { type: 'balance', id: spend.asset };
      act(() => void store.dispatch(setPtlPaymentMethod(paid)));
    },
    press: 'SubmitOrder',
    done: /You (?:bought|sold|converted) (\S+)/,
    ...ORDERS[tradeType],
    ...(isBundle && { [tradeType === 'sell' ? 'leaves' : 'arrives']: undefined }),
    isPaidFromOutside: method !== undefined,
  };
}

/**
 * With a draw of 0.5, `cents(12, 900)` is 12 times the square root of 75, or 103.923…, and
 * rounding up makes it 103.93. Rounding up also keeps the result from falling below the least
 * amount.
 */
const cents = (least: number, most: number) => amountOf(least, most, 2);

/** Each kind of order in another currency, and the next time in yet another. */
const currencies = Array.from(
  { length: 3 },
  (_, index) => ACCOUNTS[(SEED + index) % 3] ?? ACCOUNTS[0],
);
/**
 * `place` is an index into `currencies`. With a seed of 4, places 0, 1 and 2 get EUR, JPY and USD;
 * with a seed of 5 they get JPY, USD and EUR. So the three walks that use it never share a
 * currency in one run.
 */
const inSomeCurrency = (
  place: number,
  toOrder: (money: ReturnType<typeof coin>, amount: string) => Order,
): Walk => {
  const { customer, money, unit, decimals } = currencies[place] ?? ACCOUNTS[0];
  // For yen this is between 1800 and 135000 without decimals, for dollars and euros between 12.00
  // and 900.00. It is drawn before `toOrder` runs, so a coin picked there uses a later draw.
  const amount = amountOf(12 * unit, 900 * unit, decimals);
  return { customer, ...order(toOrder(coin(money), amount)) };
};

/**
 * `first` holds what a method asks before the amount can be typed, such as connecting an account.
 * The amount always comes last.
 */
const bankDeposit = (method: string, ...first: Steps): Walk => ({
  customer: 'dutch@vorlan.test',
  open: openFunding('depositAsset', 'EUR', method),
  steps: [...first, ...enter(cents(60, 900))],
  press: 'Confirm deposit',
  done: /(\S+) is in your portfolio/,
  arrives: 'You receive',
});

/**
 * Takes the last of the matching fields, as several may be in the tree at once; the walk that uses
 * it calls it twice, with "Continue" between. The number has the right check digits for a CPF: the
 * weighted sums 162 and 204 leave 8 and 6 when divided by 11, which gives 3 and 5.
 */
async function tellTaxNumber() {
  const [field] = (await screen.findAllByLabelText('CPF or CNPJ')).slice(-1);
  if (field) fireEvent.change(field, { target: { value: '111.444.777-35' } });
}

/** The fee is part of what the transfer pays for. */
const NONE = ['None'];
const MINUTE_MS = 60_000;

/**
 * The key becomes the test's name. Nearly all draws happen while this table is built, from top to
 * bottom, so a new walk that draws shifts the figures of those below it for the same seed. Where a
 * whole walk is picked, as for the withdrawal, a run tries only one of the choices.
 */
const WALKS: Record<string, Walk> = {
  'a buy': inSomeCurrency(0, (spend, amount) => ({
    tradeType: 'buy',
    spend,
    receive: coin(pick(CHEAP_AND_DEAR)),
    amount,
  })),
  'a sale': inSomeCurrency(1, (receive, amount) => ({
    tradeType: 'sell',
    spend: coin('BTC'),
    receive,
    amount,
  })),
  'a bundle': inSomeCurrency(2, (spend, amount) => ({
    tradeType: 'buy',
    spend,
    receive: coin('TOP10', 'bundle'),
    amount,
  })),
  'a buy by card': order({
    tradeType: 'buy',
    spend: coin('USD'),
    receive: coin(pick(CHEAP_AND_DEAR)),
    amount: cents(12, 900),
    method: { type: 'creditCard', id: 'card-demo' },
  }),
  'a buy with a stablecoin': order({
    tradeType: 'buy',
    spend: coin('USDC'),
    receive: coin(pick(CHEAP_AND_DEAR)),
    amount: cents(12, 900),
  }),
  'a stablecoin sold': order({
    tradeType: 'sell',
    spend: coin('USDC'),
    receive: coin(pick(['USD', 'USDG', 'USDT'])),
    amount: cents(12, 900),
  }),
  'a stablecoin bought': order({
    tradeType: 'buy',
    spend: coin(pick(['USD', 'USDC'])),
    receive: coin('USDT'),
    amount: cents(12, 900),
  }),
  'a conversion into money': order({
    tradeType: 'convert',
    spend: coin('USDC'),
    receive: coin('USD'),
    amount: cents(12, 900),
  }),
  'a conversion': order({
    tradeType: 'convert',
    receive: coin(pick(['ETH', 'DOGE'])),
    ...pick([
      { spend: coin('BTC'), amount: amountOf(0.001, 0.01, 8) },
      { spend: coin('USDC'), amount: amountOf(12, 900, 6) },
    ]),
  }),
  'a stock': order({
    tradeType: 'buy',
    spend: coin('USD'),
    receive: coin('QTRA', 'equity'),
    amount: cents(12, 900),
  }),
  'a stock sold': order({
    tradeType: 'sell',
    spend: coin('ALDV', 'equity'),
    receive: coin('USD'),
    amount: cents(12, 900),
  }),
  'a bundle sold': {
    customer: 'history@vorlan.test',
    ...order({
      tradeType: 'sell',
      spend: coin('DEFI', 'bundle'),
      receive: coin('USD'),
      amount: cents(12, 300),
    }),
  },
  'small balances': {
    open: at('DustSweep'),
    steps: ['Review'],
    press: 'Confirm conversion',
    done: /Your small balances are converted/,
    arrives: 'You get',
  },
  'a deposit by card': {
    open: openFunding('depositAsset', 'USD', METHOD_NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••4242/, ...enter(cents(20, 900))],
    press: 'Confirm deposit',
    done: /(\S+) is in your portfolio/,
    arrives: 'You receive',
  },
  'a withdrawal': pick<Walk>([
    {
      open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
      steps: enter(amountOf(0.01, 1, 6)),
      press: 'Confirm withdrawal',
      done: /Your withdrawal is on its way/,
      leaves: 'Total',
    },
    {
      open: openFunding('withdrawFiat', 'USD', METHOD_NAMES.MONEYGRAM),
      steps: ['Continue', ...enter(cents(30, 900)), 'Continue', 'I agree'],
      press: 'Confirm and send',
      done: /You can collect (\S+?)\.Reference/,
      leaves: 'Taken from your balance',
    },
  ]),
  'a withdrawal in another currency': {
    customer: 'brazilian@vorlan.test',
    open: openFunding('withdrawFiat', 'BRL', METHOD_NAMES.PAYAMIGO_PIX),
    steps: [
      'I understand',
      tellTaxNumber,
      'Continue',
      tellTaxNumber,
      'Continue',
      ...enter(cents(60, 900)),
    ],
    press: 'Confirm withdrawal',
    done: /We’re sending (\S+)/,
    leaves: 'Taken from your balance',
  },
  'a transfer to another account': {
    open: at('WalletTransfer'),
    steps: enter(cents(5, 900)),
    press: 'Confirm transfer',
    done: /You moved (\S+)/,
    leaves: /^Transfer/,
  },
  'money put to earn': {
    open: at('EarnAmountInputFlow', {
      mode: EarnMode.allocate,
      asset: 'SOL',
      strategyId: 'bonded-SOL',
      skipToReview: true,
      nativeAmount: amountOf(0.1, 2, 6),
    }),
    press: 'Stake',
    done: /You moved (\S+) SOL to Earn/,
  },
  'a loan': {
    open: at('BorrowFlow'),
    steps: ['BorrowAmount', ...pick(['375', '525', '1175']), 'Continue', tick],
    press: /^Borrow \$/,
    done: /(\S+) is in your balance/,
    arrives: 'You receive now',
  },
  'a loan repaid': {
    customer: 'borrower@vorlan.test',
    open: at('LoanCentre'),
    steps: ['Repay', 'Review'],
    press: /^Repay \$/,
    done: /Your loan is repaid/,
    leaves: 'Total',
  },
  'a recurring order': {
    ...order({
      tradeType: 'buy',
      spend: coin('USD'),
      receive: coin(pick(CHEAP_AND_DEAR)),
      amount: cents(12, 900),
      schedule: { recurringInterval: 'week' },
    }),
    done: /You’ll buy (\S+)/,
    arrives: undefined,
    // Confirming only sets up the schedule. The clock has to move on before the test reads the
    // entries, or there would be no order to compare.
    passTime: (backend) => backend.advanceClock(MINUTE_MS),
  },
  'a deposit by PayPal': bankDeposit(METHOD_NAMES.PAYPAL, 'Connect PayPal'),
  'a deposit by iDEAL': bankDeposit(METHOD_NAMES.IDEAL),
  'a deposit by Ivy': bankDeposit(METHOD_NAMES.IVY_DEPOSIT),
  'an on-chain token': {
    open: reviewToken(cents(20, 900)),
    press: 'SubmitDexOrder',
    done: /Your order to buy (\S+)/,
    leaves: 'You pay',
    feeRows: ['Trading fee', 'Transfer to your wallet', 'Token account'],
    passTime: (backend) => backend.advanceClock(MINUTE_MS),
  },
  'a pre-order': {
    open: openOffering(false),
    steps: toPreOrder,
    press: 'Place pre-order',
    done: /You pre-ordered/,
    // A pre-order waits for the company to be listed, so the listing is brought about here, ahead
    // of reading the entries.
    passTime: (backend) => backend.control('listCompany', { id: 'lumara' }),
  },
  'a futures position': {
    open: draftPosition,
    steps: [
      'SelectedPaymentMethod',
      'FuturesPaymentMethod-USD',
      ...cents(50, 500),
      'Submit button',
    ],
    press: 'Open long position',
    done: /You opened a/,
    leaves: 'You pay',
    feeRows: NONE,
  },
  'a futures position closed': {
    customer: 'trader@vorlan.test',
    open: openPositionSheet('FuturesClosePositionSheet'),
    press: 'ConfirmClosePosition',
    done: /(\S+) (?:is|will be) back in your USD balance/,
    feeRows: NONE,
  },
  'the price of a challenge': {
    open: at('PropsPlansSheet'),
    press: 'PayForChallenge',
    leaves: /^Pay /,
    done: /Your challenge has begun/,
  },
  'a profit paid out': {
    customer: 'trader@vorlan.test',
    open: at('PropPayoutSheet', { accountId: 'AA46 PERP N84G 0046 PROP 3' }),
    press: 'ConfirmPropPayout',
    arrives: 'Your part',
    done: /(\S+) is in your balance/,
  },
  'a member’s buy': {
    // The membership has to be in place before the review is rendered. `order` is called in here
    // for its `open` alone, so the labels are spread again below, and its coin and amount are
    // drawn when the test runs, after those of the table.
    async open(customer, backend) {
      await backend.situations({ [customer]: ['member'] });
      await order({
        tradeType: 'buy',
        spend: coin('USD'),
        receive: coin(pick(CHEAP_AND_DEAR)),
        amount: cents(12, 900),
      }).open(customer, backend);
    },
    press: 'SubmitOrder',
    done: /You bought (\S+)/,
    ...ORDERS.buy,
  },
  'a spin': {
    // The outcome is arranged before the game opens, so the spin is sure to have a prize to tell.
    async open(customer, backend) {
      await backend.situations({ [customer]: ['spinJackpot'] });
      await at('SpinGame')(customer);
    },
    press: 'Or launch with a tap',
    done: /You won (\$[\d,]+)/,
  },
};

/**
 * Adds sizes without their signs and counts a missing figure as 0: "-12.5", undefined and "3" give
 * "15.5". The leading 0 lets an empty list give "0", and `toFixed` without an argument writes
 * plain digits, never an exponent.
 */
const sum = (figures: (string | undefined)[]) =>
  Decimal.sum(0, ...figures.map((figure) => Decimal.abs(figure ?? 0))).toFixed();

/** "Free" and a fee of nothing are the same. */
const readFees = (root: HTMLElement, rows: readonly string[] = []) => ({
  fee: rows.length
    ? sum(rows.map((row) => figureBeside(root, row)))
    : (figureBeside(root, /^Fee( \(.+\))?$/) ?? '0'),
  processing: figureBeside(root, 'Card processing'),
});

/**
 * One sandbox serves all the walks, which is why it is reset before each of them.
 */
const backend = runSandbox();

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

// Runs before every walk, so that neither stored settings nor bookings of the previous one can
// reach it. The flags and experiments are set before a screen is rendered, because they decide
// which screens and buttons appear.
beforeEach(async () => {
  persistentStorage.clearAll();
  await backend.reset();
  await backend.beUnkind();
  setMockedFlags({ tokenizedAssetsEnabled: false });
  setLocalExperiments({ consumer_props: true, futures_instant_payments: 'A' });
  setE2eExperimentOverrides({ borrow_launch_de_nl_v1: 'A' });
});
afterEach(() => {
  // Takes back what `hurryPolls` did to the timer. It stands here and not at the end of the test,
  // so it also happens after a failure.
  globalThis.setTimeout = wait;
  cleanup();
});

type Entry = Awaited<ReturnType<typeof readEntries>>[number];

/** What the entries did to each balance that they name. */
function changesBy(entries: readonly Entry[], isPaidFromOutside: boolean) {
  // Maps an asset to its change, as text, so that the comparison at the end is exact.
  const changes: Record<string, string> = {};
  for (const { status, spend, receive } of entries) {
    // Spent amounts carry their own minus sign, so adding is enough for both sides. Entries of
    // -100 USD and 0.03 ETH give USD "-100" and ETH "0.03". Paid by card, the USD side is left
    // out, since no balance went down.
    const legs = [isPaidFromOutside ? undefined : spend, receive];
    for (const { asset, amount, ...total } of legs.flatMap((leg) => leg?.total ?? [])) {
      // It is in the customer's own wallet.
      if (total.class === 'onchain_asset') continue;
      // An entry that did not succeed adds 0 but still names its asset, so the test then checks
      // that this balance stayed as it was.
      const moved = status === 'successful' ? amount : 0;
      changes[asset] = Decimal.add(changes[asset] ?? 0, moved).toFixed();
    }
  }
  return changes;
}

/**
 * The trip through JSON drops keys whose value is undefined. `toMatchObject` would otherwise
 * insist that the booked figure be undefined too, where the review simply had none.
 */
const given = <Value extends object>(value: Value): Value => JSON.parse(JSON.stringify(value));

test.each(Object.entries(WALKS))(
  `%s reads alike from review to balance (seed ${SEED})`,
  async (_name, walk) => {
    // An empty `title` is contained in any text, so a walk without one passes that check.
    const { customer = DEMO, open, steps, press, done, leaves, arrives, title = '' } = walk;
    await open(customer, backend);
    await take(steps, backend);
    // Waits until the review is there. Entries and balances are read after this point, so whatever
    // the steps did belongs to the state before.
    await findButton(press);
    const earlier = (await readEntries()).map(({ ref_id }) => ref_id);
    const before = await readBalances();
    // Anew: what the account prefers may have come meanwhile, and with it another quote.
    const button = await findButton(press);
    // The figures are taken down now, because the press replaces this page.
    const page = document.body;
    const price = figureBeside(page, /^Price( of 1 .+)?$/);
    const rate = textBeside(page, 'Rate');
    // A price marked with "≈" may still move until the order is carried out, so it is not held
    // against the receipt.
    const isEstimate = textBeside(page, 'Price')?.includes('≈');
    const fees = readFees(page, walk.feeRows);
    const reviewed = given({
      leaves: figureBeside(page, leaves),
      arrives: figureBeside(page, arrives),
    });
    hurryPolls();
    fireEvent.click(button);
    await shows(done);
    await walk.passTime?.(backend);
    const said = toFigure(done.exec(shownText())?.[1]);

    // Only what this walk booked. There may be several entries, and their figures are added up
    // below.
    const entries = (await readEntries()).filter(({ ref_id }) => !earlier.includes(ref_id));
    const booked = {
      leaves: sum(entries.map(({ spend }) => spend?.total?.amount)),
      arrives: sum(entries.map(({ receive }) => receive?.total?.amount)),
    };
    const [entry] = entries;
    // Opens the receipt as a route by its id, so the check doesn't depend on a link from the last
    // screen.
    act(() => void openRoute('TransactionReceipt', { id: entry?.ref_id ?? '' }));
    await screen.findByTestId('ReceiptAmount');
    const receipt = screen.getByTestId('TransactionReceiptScreen');
    // Compares only the rows that the review gave; see `given`.
    expect(booked).toMatchObject(reviewed);
    // Where the fee comes on top, the screen after it tells what was asked for.
    const asked = Decimal.sub(booked.leaves, fees.fee ?? 0).toFixed();
    const worth = entry?.receive?.quoted_total?.amount;
    // Screens differ in which figure they tell. If 103.99 leaves with a fee of 3.99, "103.99"
    // matches what left and "100" matches `asked`; others name what arrived or its quoted worth.
    if (said)
      expect([booked.leaves, booked.arrives, asked, worth]).toContain(new Decimal(said).toFixed());

    expect(receipt.textContent).toContain(title);
    // The receipt is read without `feeRows`: its single fee has to equal the sum of the review's
    // rows.
    expect(readFees(receipt)).toEqual(fees);
    // Not each receipt has both rows, so each is compared only where it is found.
    const [total, received] = ['Total', 'Received'].map((label) => figureBeside(receipt, label));
    if (total) expect(total).toBe(booked.leaves);
    if (received) expect(received).toBe(booked.arrives);
    const toldPrice = figureBeside(receipt, 'Price');
    if (price && toldPrice && !isEstimate) expect(toldPrice).toBe(price);
    if (rate) expect(textBeside(receipt, 'Rate')).toBe(rate);

    const after = await readBalances();
    // The entries decide which balances are compared. An asset missing from a reading counts as 0,
    // as with a coin that is bought for the first time.
    const expected = changesBy(entries, walk.isPaidFromOutside === true);
    const changes = Object.keys(expected).map((asset) => [
      asset,
      Decimal.sub(after[asset] ?? 0, before[asset] ?? 0).toFixed(),
    ]);
    expect(Object.fromEntries(changes)).toEqual(expected);
  },
);
