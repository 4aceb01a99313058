/*
 * Takes deposits and withdrawals to their different endings, and compares what the customer reads
 * with what the backend has booked. `WAYS` holds the cases, with helpers such as `transferred`,
 * `approved` and `withdrawn` for endings that several ways share. `cells` turns them into one test
 * per ending, which opens the way, takes its steps and then the ending's, and checks the screen,
 * entries, balances, receipt, history and notifications in turn. Pages of providers are answered
 * by a mock that reads `mockAnswer`, so a step has to set it before the page is opened.
 */
import { METHOD_NAMES as NAMES } from '@frontend/funding-sdk';
import { persistentStorage } from '@frontend/storage';
import {
  getPortfolioDetail,
  getPortfolioTransactionsV2,
  listUserNotifications,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { Backend, Situations } from '../../sandbox/testing/steer';
import { openRoute } from '../../src/base/navigation/openRoute';
import { runSandbox } from '../runSandbox';
import { at, type Steps, shownText, shows, take, tick } from './steps';

/**
 * The query that the mock below sends to the provider's page, or `undefined` for a customer who
 * closes it. Jest hoists `jest.mock` above the imports and accepts an outer variable in its
 * factory if the name begins with `mock`, so the prefix has to stay.
 */
let mockAnswer: string | undefined;

jest.mock('../../packages/linking/src/openProviderPage', () => ({
  async openProviderPage(url: string) {
    if (!mockAnswer) return undefined;
    const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
    // Of the address asked for, only the path is kept. It is fetched from the API that the app
    // uses, with the customer's choice as the query.
    const page = await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?${mockAnswer}`);
    // The page states its result as `answer: '…'`. Without a match this gives `undefined`, the
    // same as for a closed page.
    return /answer: '(.+?)'/.exec(await page.text())?.[1];
  },
}));

// Outside a development build, nothing could be approved.
jest.mock('../../packages/linking/src/providerStandIn', () => ({
  ...jest.requireActual('../../packages/linking/src/providerStandIn'),
  standInForProvider: (page: object) => page,
}));

/** What the customer finds afterwards: on the receipt, in the history, and in the notifications. */
const OUTCOMES = {
  arrived: { status: 'Completed', told: /^Your (deposit has arrived|withdrawal is on its way)$/ },
  failed: { status: 'Failed', told: /^Your (deposit|withdrawal) didn’t go through$/ },
  cancelled: { status: 'Cancelled', told: undefined },
  'under way': { status: 'In progress', told: undefined },
} as const;

/**
 * The statuses in `OUTCOMES` other than `Completed`. One that is added there belongs here too, or
 * a completed entry could show it in the history unnoticed.
 */
const UNFINISHED = /Failed|Cancelled|In progress/;

interface Ending {
  /** From the way's last step on: what the customer does, and what happens elsewhere. */
  by: Steps;
  /**
   * Added to the situations of the way, not put in their place.
   */
  situations?: Situations[string];
  /** The screen that the customer is looking at. */
  says: RegExp;
  /** What it must no longer say. */
  saysNoMore?: RegExp;
  /** Nothing where the backend has it on no record. */
  leaves?: keyof typeof OUTCOMES;
  /** On the receipt: why it has failed, or where the money came from or went to. */
  receipt?: RegExp;
}

/**
 * One way to move money, up to the point where its endings part. Its `steps` are taken anew for
 * each ending, before the ending's own `by`.
 */
interface Way {
  customer?: string;
  open: (customer: string, backend: Backend) => Promise<unknown>;
  steps?: Steps;
  situations?: Ending['situations'];
  endings: Record<string, Ending>;
}

const MINUTE_MS = 60_000;
const DEMO = 'demo@vorlan.test';

/** The app looks after what is under way every few seconds. */
const hurried = (ms: number) => (ms >= 1000 && ms <= 5000 ? ms / 20 : ms);

/**
 * Taken before a test replaces the global ones. The hurrying timers call these, and `afterEach`
 * puts them back.
 */
const { setTimeout, setInterval } = globalThis;
// Not by a spy, which would pass for Jest's own timers.
const hurryingTimers = {
  // A wait of 3000 ms becomes 150 ms, while 500 ms and 60,000 ms stay as they are. The inner
  // `setTimeout` is the constant from above; the global one would be this function itself once it
  // is installed, and would call itself without end.
  setTimeout: (run: () => void, ms = 0, ...rest: []) => setTimeout(run, hurried(ms), ...rest),
  setInterval: (run: () => void, ms = 0) => setInterval(run, hurried(ms)),
};

/**
 * Moves the backend's clock and not the app's. The app finds out when it next asks, which is why
 * its waits are hurried.
 */
const later = (ms: number) => (backend: Backend) => backend.advanceClock(ms);

/**
 * Without a `method`, the flow is told only the type and the asset, as for XLM, BRL and ARS.
 */
const openFunding = (type: string, asset: string, method?: string) =>
  at('OneFunding', { entrypointDescriptor: { type, payload: { asset, method } } as never });

/**
 * Waits for the line on the limit or the balance before the amount is entered. `enter('75')` then
 * gives the steps `'7'`, `'5'` and `'Review'`.
 */
const enter = (amount: string, submit = 'Review'): Steps => [
  () => screen.findByText(/^Up to | available$/),
  ...amount,
  submit,
];

const fill = (label: string, value: string) => async () => {
  // Takes the last field with the label. A withdrawal by PIX fills in `CPF or CNPJ` twice in a
  // row, and the first match could belong to a screen that has been left behind.
  const field = (await screen.findAllByLabelText(label)).at(-1) as HTMLElement;
  fireEvent.change(field, { target: { value } });
};

/** What the customer does on the page of whoever moves the money; without it, they close the page. */
const answer = (text?: string) => () => {
  // `answer('approve&amount=640')` sets `answer=approve&amount=640`, and `answer()` sets
  // `undefined`. As a step it has to stand before the button that opens the page.
  mockAnswer = text && `answer=${text}`;
};

interface Transfer {
  email?: string;
  asset: string;
  amount: string;
  method?: string;
}
/**
 * The transfer is spread after the demo customer's `email`, so one of its own would replace it.
 * Nothing is sent until `take` reaches the step.
 */
const send = (transfer: Transfer) => (backend: Backend) =>
  backend.control('sendDeposit', { email: DEMO, ...transfer });

/** Money that comes by itself, while its details are shown. */
const transferred = (transfer: Transfer, tooLittle: string): Way['endings'] => ({
  arrives: {
    by: [send(transfer), () => shows(/is on its way/), later(MINUTE_MS)],
    says: /is in your portfolio/,
    leaves: 'arrived',
  },
  'is turned away': {
    by: [send({ ...transfer, amount: tooLittle }), () => shows(/on its way/), later(MINUTE_MS)],
    says: /didn’t arrive/,
    leaves: 'failed',
    receipt: /The amount was below the minimum/,
  },
});

/** An amount that the customer's bank sends to details, which hold for a while. */
function paidToDetails(email: string, details: RegExp): Way['endings'] {
  // Gives a step and not a payment, so the money is sent only once the details are on the screen.
  // Both endings below also demand that those details disappear, since nobody should pay to them
  // again.
  const pay = (isRefused?: boolean) => (backend: Backend) =>
    backend.control('payLatamDeposit', { email, isRefused });
  return {
    arrives: {
      by: [pay(), later(MINUTE_MS)],
      says: /is in your portfolio/,
      saysNoMore: details,
      leaves: 'arrived',
    },
    'is refused': {
      by: [pay(true), later(MINUTE_MS)],
      says: /didn’t arrive/,
      saysNoMore: details,
      leaves: 'failed',
      receipt: /an account that isn’t in your name/,
    },
  };
}

/** Approved on a page that the last button opens. */
const approved = (
  press: string,
  told: { refused: RegExp; left: RegExp; expired?: RegExp },
): Way['endings'] => ({
  arrives: {
    by: [answer('approve'), press],
    says: /is in your portfolio/,
    leaves: 'arrived',
  },
  'is refused': {
    by: [answer('refuse'), press],
    says: told.refused,
    leaves: 'failed',
    receipt: /wasn’t approved/,
  },
  'is left half-way': {
    by: [answer(), press, () => shows(told.left), later(11 * MINUTE_MS)],
    says: told.expired ?? told.left,
    leaves: 'failed',
    receipt: /wasn’t approved/,
  },
});

/** An instant one may have ended by then. */
const accepted = () => shows(/on its way|We’ve sent|back in your/);

/**
 * After the confirmation any of the three messages in `accepted` will do, as the withdrawal may
 * already have ended; three minutes on the backend's clock then bring the final one. `receipt`
 * tells where the money went and is checked only if it arrives, as a returned one has to give its
 * reason instead.
 */
const withdrawn = (receipt?: RegExp): Way['endings'] => ({
  arrives: {
    by: ['Confirm withdrawal', accepted, later(3 * MINUTE_MS)],
    says: /We’ve sent/,
    leaves: 'arrived',
    receipt,
  },
  'is returned': {
    situations: ['failingWithdrawals'],
    by: ['Confirm withdrawal', accepted, later(3 * MINUTE_MS)],
    says: /back in your/,
    leaves: 'failed',
    receipt: /returned it/,
  },
});

/**
 * `steps` lead to the last point that the endings have in common, and `by` goes on from there.
 * Functions among the steps that call `shows` or `findBy…` wait for a screen before the next
 * press. A way can add endings to shared ones, as the withdrawal of coins does with `waits for an
 * approval`. For cash that is collected, `/./` fits any text, so that case rests on the records
 * alone.
 */
const WAYS: Record<string, Way> = {
  'a deposit of coins': {
    open: openFunding('depositAsset', 'XLM'),
    steps: ['I understand', () => screen.findByTestId('DepositQRCode')],
    endings: transferred({ asset: 'XLM', amount: '50' }, '0.5'),
  },
  'a deposit by Lightning': {
    open: openFunding('depositAsset', 'BTC', NAMES.BITCOIN_LIGHTNING),
    steps: [
      () => shows(/Create request/),
      ...'0.001',
      'Create request',
      () => screen.findByTestId('DepositQRCode'),
    ],
    endings: {
      arrives: {
        by: [(backend) => backend.control('payLightningRequest', { email: DEMO })],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
    },
  },
  'a bank transfer': {
    open: openFunding('depositAsset', 'USD', NAMES.FEDWIRE),
    steps: ['I understand', () => screen.findByText('Reference')],
    endings: transferred({ asset: 'USD', amount: '200', method: NAMES.FEDWIRE }, '0.5'),
  },
  'a deposit by PIX': {
    customer: 'brazilian@vorlan.test',
    open: openFunding('depositAsset', 'BRL'),
    steps: [
      'I understand',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      ...enter('500', 'Get PIX code'),
      () => shows(/Copy PIX code/),
    ],
    endings: paidToDetails('brazilian@vorlan.test', /Copy PIX code|Pay within/),
  },
  'a deposit in Argentine pesos': {
    customer: 'argentinian@vorlan.test',
    open: openFunding('depositAsset', 'ARS'),
    steps: [
      'I understand',
      fill('CUIT or CUIL', '20-12345678-6'),
      fill('CBU, CVU or alias', 'mi.alias.banco'),
      'Continue',
      ...enter('90000'),
      () => shows(/Pay within/),
    ],
    endings: paidToDetails('argentinian@vorlan.test', /Pay within|Beneficiary/),
  },
  'a deposit by card': {
    open: openFunding('depositAsset', 'USD', NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••4242/, ...enter('75')],
    endings: {
      arrives: {
        by: ['Confirm deposit'],
        says: /is in your portfolio/,
        leaves: 'arrived',
        receipt: /••••/,
      },
    },
  },
  'a deposit by a declined card': {
    open: openFunding('depositAsset', 'USD', NAMES.CARD_PAY_DEPOSIT),
    steps: [/••••0002/, ...enter('75')],
    endings: { 'is refused': { by: ['Confirm deposit'], says: /didn’t approve/ } },
  },
  'a deposit by a phone’s wallet': {
    open: openFunding('depositAsset', 'USD', NAMES.WALLET_PAY_DEPOSIT),
    steps: [...enter('75'), 'Confirm deposit'],
    endings: {
      arrives: { by: ['Pay'], says: /is in your portfolio/, leaves: 'arrived' },
      'is called off': { by: ['Cancel'], says: /Confirm deposit/ },
    },
  },
  'a deposit by PayPal': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.PAYPAL),
    steps: [answer('approve'), 'Connect PayPal', ...enter('75')],
    endings: {
      arrives: { by: ['Confirm deposit'], says: /is in your portfolio/, leaves: 'arrived' },
    },
  },
  'a deposit by iDEAL': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.IDEAL),
    steps: enter('75'),
    endings: approved('Confirm deposit', {
      refused: /didn’t approve the payment/,
      left: /left before approving/,
    }),
  },
  'a deposit by Ivy': {
    customer: 'dutch@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.IVY_DEPOSIT),
    steps: enter('75'),
    endings: approved('Confirm deposit', {
      refused: /didn’t approve/,
      left: /left before approving/,
    }),
  },
  'a deposit by BLIK': {
    customer: 'polish@vorlan.test',
    open: openFunding('depositAsset', 'PLN', NAMES.ADYEN_BLIK),
    steps: [
      ...enter('200'),
      () => shows(/Create a BLIK code/),
      async () =>
        fireEvent.change(await screen.findByRole('textbox'), { target: { value: '777123' } }),
      'Continue',
      'Confirm deposit',
      () => shows(/Open my bank/),
    ],
    endings: approved('Open my bank', {
      refused: /wasn’t approved/,
      left: /Approve the payment in your bank’s app/,
      expired: /wasn’t approved/,
    }),
  },
  'a deposit by Interac': {
    situations: ['canadian'],
    open: openFunding('depositAsset', 'CAD', NAMES.INTERAC_E_TRANSFER),
    steps: [...enter('75'), 'Confirm deposit', () => shows(/Continue with Interac/)],
    endings: approved('Continue with Interac', {
      refused: /wasn’t approved/,
      left: /Continue with Interac/,
      expired: /wasn’t approved/,
    }),
  },
  'a deposit from a linked bank': {
    open: openFunding('depositAsset', 'USD', NAMES.PLAID_US_DEPOSIT),
    steps: [...enter('75'), tick],
    endings: {
      arrives: {
        by: ['Confirm deposit'],
        says: /is in your portfolio/,
        leaves: 'arrived',
        receipt: /Meadow Savings/,
      },
    },
  },
  'a deposit by open banking': {
    customer: 'totp@vorlan.test',
    open: openFunding('depositAsset', 'EUR', NAMES.BANKING_CIRCLE_PLAID_EU_PLAID),
    steps: [/^Polder Bank/, ...enter('120'), 'Confirm deposit'],
    endings: {
      arrives: {
        by: ['Succeed', () => shows(/on its way/), later(MINUTE_MS)],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
      'is returned': {
        situations: ['failingDeposits'],
        by: ['Succeed', () => shows(/on its way/), later(MINUTE_MS)],
        says: /wasn’t added to your balance/,
        leaves: 'failed',
        receipt: /returned it/,
      },
      'is refused': { by: ['Fail'], says: /wasn’t approved/ },
    },
  },
  'a deposit from Etana': {
    customer: 'yen@vorlan.test',
    open: openFunding('depositAsset', 'USD', NAMES.ETANA_CUSTODY),
    endings: {
      'is refused': { by: [answer('refuse'), 'Continue to Etana'], says: /Nothing was released/ },
      arrives: {
        by: [
          answer('approve&amount=640'),
          'Continue to Etana',
          () => shows(/is on its way/),
          later(MINUTE_MS),
        ],
        says: /is in your portfolio/,
        leaves: 'arrived',
      },
      'is turned away': {
        by: [
          answer('approve&amount=20'),
          'Continue to Etana',
          () => shows(/is on its way/),
          later(MINUTE_MS),
        ],
        says: /didn’t arrive/,
        leaves: 'failed',
        receipt: /below the minimum/,
      },
    },
  },
  'a withdrawal of coins': {
    open: openFunding('withdraw', 'ETH', 'Ether (Hex)'),
    steps: enter('0.1'),
    endings: {
      ...withdrawn(/Ethereum/),
      'waits for an approval': {
        situations: ['organizationMember'],
        by: ['Confirm withdrawal'],
        says: /approv/,
        leaves: 'under way',
      },
    },
  },
  'a withdrawal to a bank': {
    open: openFunding('withdraw', 'USD', NAMES.ACH),
    steps: enter('50'),
    endings: withdrawn(/Everyday checking •••• 7823/),
  },
  'an instant withdrawal': {
    open: openFunding('withdraw', 'USD', NAMES.PLAID_US_WITHDRAWAL_RTP),
    steps: enter('50'),
    endings: withdrawn(/Meadow Savings •••• 6021/),
  },
  'a withdrawal by PIX': {
    customer: 'brazilian@vorlan.test',
    open: openFunding('withdraw', 'BRL', NAMES.PAYAMIGO_PIX),
    steps: [
      'I understand',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      fill('CPF or CNPJ', '111.444.777-35'),
      'Continue',
      ...enter('500'),
    ],
    endings: withdrawn(/111/),
  },
  'cash to pick up': {
    open: openFunding('withdrawFiat', 'USD', NAMES.MONEYGRAM),
    steps: [
      'Continue',
      ...enter('103.99'),
      () => screen.findByText('$3.99'),
      'Continue',
      'I agree',
      'Confirm and send',
      () => shows(/Find a location/),
    ],
    endings: {
      'waits for the customer': { by: [], says: /You can collect/, leaves: 'under way' },
      'is collected': { by: [later(31 * MINUTE_MS)], says: /./, leaves: 'arrived' },
      'is called off': {
        by: ['View receipt or cancel', 'Cancel transfer', 'Yes, cancel it'],
        says: /Transfer cancelled/,
        leaves: 'cancelled',
      },
    },
  },
};

const backend = runSandbox();

beforeEach(async () => {
  persistentStorage.clearAll();
  await backend.reset();
  // Comes last, so that the reset still runs on the real timers.
  Object.assign(globalThis, hurryingTimers);
});
afterEach(() => {
  // The shorthand names stand for the constants of this module, which hold the real timers, and
  // not for the globals that are being replaced.
  Object.assign(globalThis, { setTimeout, setInterval });
  cleanup();
});

const readEntries = async () =>
  selectResult(await getPortfolioTransactionsV2({ query: {} })).transactions;

/**
 * Pairs in the order of the answer, with what is available for trading, so that `toEqual` notices
 * a changed amount as well as an asset that has come or gone.
 */
const readBalances = async () =>
  selectResult(await getPortfolioDetail({ query: {} as never })).assets.map(
    ({ asset, avail_trade }) => [asset, avail_trade],
  );

/**
 * One row per ending: `a deposit of coins` gives two, `arrives` and `is turned away`. The
 * situations are joined after both spreads, because `...ending` alone would let the ending's list
 * replace the way's.
 */
const cells = Object.entries(WAYS).flatMap(([way, { endings, ...road }]) =>
  Object.entries(endings).map(([end, ending]) => ({
    way,
    end,
    ...road,
    ...ending,
    situations: [...(road.situations ?? []), ...(ending.situations ?? [])],
  })),
);

test.each(cells)('$way $end', async (cell) => {
  const { customer = DEMO, open, steps, by, situations, leaves, says, saysNoMore } = cell;
  await backend.situations({ [customer]: situations });
  await open(customer, backend);
  // Read after `open`, as the request itself names no customer, and before the first step, so that
  // whatever is new later comes from this test.
  const earlier = (await readEntries()).map(({ ref_id }) => ref_id);
  const before = await readBalances();
  await take(steps, backend);
  await take(by, backend);
  await shows(says);
  // The new text may show before the old one has gone, so its absence is waited for.
  if (saysNoMore) await waitFor(() => expect(shownText()).not.toMatch(saysNoMore));

  // Entries are new if their `ref_id` wasn't there before. A second one, such as from a payment
  // booked twice, fails the next check; with none, `entry` is `undefined`.
  const [entry, ...others] = (await readEntries()).filter(
    ({ ref_id }) => !earlier.includes(ref_id),
  );
  expect(others).toEqual([]);
  // What is withdrawn leaves the balance at once, and comes back if it fails.
  const isMoved =
    leaves === 'arrived' || (leaves === 'under way' && /^withdraw/.test(entry?.type ?? ''));
  // A withdrawal under way must therefore show in the balances already, and a deposit under way
  // must not. What failed, was cancelled or left no record has to leave them exactly as they were.
  if (isMoved) expect(await readBalances()).not.toEqual(before);
  else expect(await readBalances()).toEqual(before);
  // Holds in both directions: a declined card, which has no `leaves`, must not be booked, and an
  // ending with `leaves` must be.
  expect(entry !== undefined).toBe(leaves !== undefined);
  // Without an entry there is no receipt, history row or notification to look for.
  if (!leaves) return;

  const { status, told } = OUTCOMES[leaves];
  const id = entry?.ref_id ?? '';
  // `void` makes the callback return nothing, so `act` treats it as synchronous; the wait for the
  // screen is left to `waitFor`.
  act(() => void openRoute('TransactionReceipt', { id }));
  await waitFor(() => {
    // The last one is the receipt just opened, should the steps have left another on the stack, as
    // `View receipt or cancel` may.
    const receipt = screen.getAllByTestId('TransactionReceiptScreen').at(-1)?.textContent;
    expect(receipt).toContain(`Status${status}`);
    expect(receipt).toMatch(cell.receipt ?? '');
  });

  act(() => void openRoute('TransactionsHistory'));
  await waitFor(() => {
    // Only the first row is read, so the new entry has to stand at the top of the history.
    const [row] = screen.getAllByTestId('TransactionItem');
    // What went well has no badge.
    if (status === 'Completed') expect(row?.textContent).not.toMatch(UNFINISHED);
    else expect(row?.textContent).toContain(status);
  });

  const { items = [] } = selectResult(await listUserNotifications({ query: {} }));
  // Picked out by the link to this entry, so that notifications about anything else don't count.
  const about = items.filter(
    ({ latest }) => latest.data?.deeplink === `vorlan://transaction/${id}`,
  );
  // Compares the whole list: an ending that arrived or failed is told exactly once, and one that
  // was cancelled or is under way not at all.
  expect(about.map(({ latest }) => latest.title)).toEqual(
    told ? [expect.stringMatching(told)] : [],
  );
});
