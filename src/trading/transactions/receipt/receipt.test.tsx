/*
 * Runs receipts against a sandboxed backend, for one demo customer. Most tests mount the small
 * Receipt harness once, read the history through the SDK and push raw transactions into it one
 * after another through the shared `show`, then match the run-together text of the screen. The
 * tests of loading and of cancelling go through real routes instead, with faults set on the
 * sandbox beforehand. The last test mounts only the fee line of an equity order. Faults and server
 * state are cleared after each test.
 */
import { setNumberFormatSetting } from '@frontend/app-core';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  createExtendedConsolidatedTransaction,
  getPortfolioTransactionsV2,
} from '@frontend/portfolio-sdk';
import {
  type ConsolidatedTransaction,
  cancelPeerToPeerTransfer,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { act, cleanup, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { useState } from 'react';
import { renderApp, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { openRoute } from '../../../base/navigation/openRoute';
import { setBalancesVisible } from '../../../base/preferences/preferencesSlice';
import { EquityOrderFee } from '../../trade/orders/details/EquityOrderFee';
import { TransactionReceipt } from './TransactionReceipt';

const sandbox = runSandbox();

const customer = 'history@vorlan.test';
/**
 * Serves both to set the fault and to count the calls, so the two speak of the same route.
 */
const CANCEL = 'DELETE /p2p/transfers/{id}';

afterEach(() => sandbox.reset());

/**
 * Waits for the text to appear, so it can follow a navigation or another press directly.
 */
const press = async (name: string | RegExp) => fireEvent.click(await screen.findByText(name));

/**
 * Asks for one page of 1000 and follows no further page, so a history longer than that would be
 * tested only in part.
 */
const readHistory = async () =>
  selectResult(await getPortfolioTransactionsV2({ query: { page_size: 1000 } })).transactions;

/**
 * Set while Receipt renders, so a test must await renderApp(Receipt) before it calls this.
 */
let show: (raw: ConsolidatedTransaction) => void;

/**
 * Keeps the raw transaction in state, so that a test can swap it without mounting the app anew,
 * and extends it with 'USD' on the way to the receipt.
 */
function Receipt() {
  const [raw, setRaw] = useState<ConsolidatedTransaction>();
  show = setRaw;
  const transaction = createExtendedConsolidatedTransaction('USD', raw);
  return transaction && <TransactionReceipt transaction={transaction} />;
}

/**
 * Matched at the end only, since the row's text begins with its label. A status that has no entry
 * here is held against '^$' and fails as soon as its row says anything.
 */
const STATUS_TEXTS: Record<string, RegExp> = {
  successful: /(Completed|Successful)$/,
  in_progress: /(In progress|Bonding|Unbonding|Confirm by e-mail)$/,
  failed: /(Failed|Expired|Cancelled)$/,
};

/** What at least one receipt of each of these types says. */
const EXPECTED: [type: string, text: RegExp][] = [
  [
    'simple_order',
    /Buy ETH[\d.]+ ETHfor \$6,000.00Price\$.*Fee\$.*Total\$6,000.00.*USD balance.*Make it recurring/,
  ],
  ['simple_order', /Sell SOL1.50 SOLfor \$.*InstantReference ID/],
  ['simple_order', /Convert to BTC.*Rate1 ETH = [\d.]+ BTC/],
  ['simple_order', /CounterpartyHoldex/],
  ['simple_order_with_deposit', /Payment methodCard/],
  ['recurring_simple_order', /Order typeRecurring/],
  ['custom_simple_order', /Order typePrice target/],
  ['trade', /Buy ALDV.*Order typeMarketPayment methodUSD balance.*Securities/],
  ['bundle_trade', /Buy Open finance\$500.00.*Amounts and fees/],
  ['dust_sweep', /Algorand4.7 ALGO.*7.1 XLM.*Received\$/],
  ['margin', /Margin short[-−]\$18.35/],
  ['nft_trade', /Harbour Lights #212for 0.08 ETH/],
  [
    'corporate_action',
    /SplitReverseRate0.50? HTWF per shareShares before20 HTWFShares after10 HTWF/,
  ],
  ['equity_dividend', /Rate\$0.62 per share.*Cash dividend/],
  ['equity_acats', /Transfer1 asset.*Robin Hale.*Northgate Securities/],
  ['deposit', /Network.*Deposit address.*Transaction ID.*View on block explorer/],
  ['deposit', /Your ETH is on hold/],
  ['deposit_action', /Deposit250.00 USDT.*Conversion fee.*Converted to\$/],
  ['withdrawal_action', /Withdrawal[\d.]+ USDC.*Converted from\$100.00Conversion fee\$/],
  ['withdrawal', /Fee0.00005 BTC.*Total0.00205 BTC.*Sent to.*View on block explorer/],
  ['withdrawal', /Cancelled.*Sent to(?!.*(Transaction ID|explorer))/],
  ['paytag_request_transfer', /To@amara.*NoteCinema/],
  ['paylink_transfer', /Share linkCancel transfer/],
  ['hybrid_earn_ejection', /Return from vault600 USDC.*StatusFailed/],
  ['subscription', /Price\$4.99Fee\$0.00Total\$4.99PlanMonthlyPayment methodUSD balanceReference/],
  ['subscription', /PlanAnnualPayment methodUSDCAmount\$49.99/],
  ['bixo_card', /Corner Bakery.*Merchant charged€11.45.*4417/],
  ['futures_transfer', /Futures margin\+\$112.40/],
  ['fork_credit', /Transaction\+0.02 BCH/],
];

// The text of a receipt comes without gaps between label and value, as in 'Fee$3.00', and its
// no-break spaces are made plain so that the patterns can be written with ordinary ones. The
// lookahead rejects 'undefined', 'NaN' and an unfilled '{{' anywhere in the text. The type is part
// of the compared object just to name the culprit when one fails.
test('each transaction of the demo history has a receipt with its amount, its true status and an id', async () => {
  await renderApp(Receipt, { customer });
  const texts: [type: string, text: string][] = [];
  for (const raw of await readHistory()) {
    await act(async () => show(raw));
    const receipt = screen.getByTestId('TransactionReceiptScreen');
    const text = (receipt.textContent ?? '').replaceAll('\u00a0', ' ');
    texts.push([raw.type, text]);
    expect({
      type: raw.type,
      amount: within(receipt).getByTestId('ReceiptAmount').textContent,
      status: within(receipt).getByTestId('ReceiptStatus').textContent,
      text,
    }).toEqual({
      type: raw.type,
      amount: expect.stringMatching(/[1-9]/),
      status: expect.stringMatching(STATUS_TEXTS[raw.status] ?? '^$'),
      text: expect.stringMatching(/^(?!.*(undefined|NaN|\{\{)).*Reference ID\w/),
    });
  }
  // One match among the receipts of a type is enough, so several patterns for the same type may be
  // met by different transactions.
  for (const [wanted, text] of EXPECTED) {
    const ofType = texts.flatMap(([type, text]) => (type === wanted ? text : []));
    expect(ofType).toContainEqual(expect.stringMatching(text));
  }
}, 120_000);

test('a receipt writes all its figures the way the customer does', async () => {
  const { store } = await renderApp(Receipt, { customer });
  const history = await readHistory();
  act(() => void store.dispatch(setNumberFormatSetting('de-DE')));
  // The amount of an ejection is shown as it comes.
  const types = new Map(history.map((raw) => [raw.type, raw]));
  types.delete('hybrid_earn_ejection');
  // The map holds one transaction for each type, the last of the history, as later entries replace
  // earlier ones. The pattern finds a point used as a decimal sign: '6,000.00' has two digits
  // after it and is caught, as is '0.00005' with five. Exactly three digits pass, because
  // '6.000,00' is how German groups thousands.
  for (const [type, raw] of types) {
    await act(async () => show(raw));
    const text = screen.getByTestId('TransactionReceiptScreen').textContent;
    expect([type, text]).toEqual([type, expect.not.stringMatching(/\d\.(\d{1,2}|\d{4,})(?!\d)/)]);
  }
  // Later tests expect figures such as '$100.00', so the English style is put back.
  act(() => void store.dispatch(setNumberFormatSetting('en-US')));
}, 60_000);

// A rate takes both counts, as 20 shares before and 10 after give 0.50. Here only the 2 that came
// in are known, so the rows for the rate and for the shares before must be left out instead of
// being filled with 0.
test('a split that tells only what came in has no rate of zero', async () => {
  await renderApp(Receipt, { customer });
  const receive = { amount: { asset: 'LMNO', class: 'equity', amount: '2' } };
  const facts = { ref_id: 'S1', type: 'corporate_action', status: 'successful' } as const;
  await act(async () => show({ ...facts, time: '2024-05-01T09:00:00Z', receive }));
  const text = screen.getByTestId('TransactionReceiptScreen').textContent;
  expect(text).toContain('Shares after2 LMNO');
  expect(text).not.toMatch(/Rate|Shares before/);
});

// Of 100 with a fee of 3, 97 would have arrived. As the status is failed, that sum has to be
// called 'Total', the choice that TransactionDetailsTotal makes.
test('a deposit that has failed tells of its fee, and of nothing received', async () => {
  await renderApp(Receipt, { customer });
  const money = (amount: string) => ({ asset: 'USD', class: 'currency', amount });
  const receive = { amount: money('100'), fee: money('3'), total: money('97') };
  const facts = { ref_id: 'D1', type: 'deposit', status: 'failed' } as const;
  await act(async () => show({ ...facts, time: '2024-05-01T09:00:00Z', receive }));
  const text = screen.getByTestId('TransactionReceiptScreen').textContent;
  expect(text).toContain('Amount$100.00Fee$3.00Total$97.00');
  expect(text).not.toContain('Received');
});

/**
 * Market prices may stay visible, so they are cut out before the search. From 'Rate1 ETH = 0.05
 * BTC' this leaves ' BTC', which has no digit left to be taken for an amount.
 */
const PUBLIC_PRICE = /(Price|Rate)(1\s\w+\s=\s)?[$€£]?[\d.,]+/g;
/**
 * Finds a currency sign before a digit, or a digit before three capitals. AM and PM are excluded
 * because texts run together: '9:30 PMStatus' would otherwise read as an amount of 'PMS'. The
 * twelve characters on either side only show in a failure where the amount stood.
 */
const AMOUNT = /.{0,12}([$€£]\s?\d|\d\s(?!AM|PM)[A-Z]{3}).{0,12}/g;

// Gathers the finds of the whole history and compares them once, so that a failure lists every
// leak and not just the first.
test('no receipt tells an amount while balances are hidden', async () => {
  const { store } = await renderApp(Receipt, { customer });
  store.dispatch(setBalancesVisible(false));
  const told: string[] = [];
  for (const raw of await readHistory()) {
    await act(async () => show(raw));
    const text = screen.getByTestId('TransactionReceiptScreen').textContent ?? '';
    told.push(...(text.replaceAll(PUBLIC_PRICE, '').match(AMOUNT) ?? []));
  }
  // Comes before the expectation, so that a failure cannot skip it.
  store.dispatch(setBalancesVisible(true));
  expect(told).toEqual([]);
}, 120_000);

// The fault is spent after one request, which lets the one sent by 'Try again' through.
test('a receipt that cannot be loaded says so, and can be asked for again', async () => {
  await sandbox.fault({ route: 'GET /portfolio/transactions/{id}', status: 404, times: 1 });
  await renderRoute('TransactionReceipt', { customer, params: { id: 'T00001-HISTORY' } });
  await screen.findByText('We couldn’t load this receipt');
  await press('Try again');
  expect((await screen.findByTestId('ReceiptAmount')).textContent).toBe('$30,000.00');
});

// The number is how many DELETE requests the sandbox must have seen in the end. With a lost answer
// it is 1: the second tap sends nothing, nor is the request repeated. With another device it is 2,
// that device's own and then the app's, which must still end in the same good news.
test.each([
  ['a second tap and a lost answer', () => sandbox.fault({ route: CANCEL, loseAnswer: true }), 1],
  [
    'another device that has cancelled it already',
    (id: string) => cancelPeerToPeerTransfer({ path: { id } }),
    2,
  ],
])('a transfer is cancelled once, despite %s', async (_, hinder, calls) => {
  await renderRoute('Documents', { customer });
  const unclaimed = (await readHistory()).find(({ details }) => details?.core?.is_cancellable);
  const id = unclaimed?.ref_id ?? '';
  act(() => void openRoute('TransactionReceipt', { id }));
  await press('Cancel transfer');
  const confirm = await screen.findByText('Yes, cancel it');
  // Has to come after the question is on screen and before it is answered, so that the receipt
  // still offers the cancelling when the trouble strikes.
  await hinder(id);
  // Spying again on a method that is already spied on gives back the same spy, with the calls of
  // the previous case unless they are cleared.
  const toast = jest.spyOn(ToastService, 'show').mockClear();
  // Both taps are fired without waiting, so the second arrives while the first is still being
  // dealt with.
  fireEvent.click(confirm);
  fireEvent.click(confirm);

  await screen.findByText('Cancelled');
  await waitFor(() => expect(toast).toHaveBeenCalled());
  expect(toast.mock.calls).toEqual([[{ tone: 'positive', text: 'Transfer cancelled' }]]);
  expect(screen.queryByText('Cancel transfer')).toBeNull();
  expect(await sandbox.calls(CANCEL)).toBe(calls);
});

const Fees = () => (
  <>
    <EquityOrderFee orderType="buy" volume={100} />
    <EquityOrderFee orderType="sell" volume={100} />
  </>
);

// The component under test is the one from the orders' details, which also takes `proceeds`. With
// the fee route failing, the buy must still say $0.00 and the sale a dash. With the route working,
// a sale without proceeds keeps its dash.
test('a buy of shares is free, and a sale’s fee that is not known never reads as zero', async () => {
  await sandbox.fault({ route: 'GET /equities/fees', status: 400 });
  await renderApp(Fees, { customer });
  await waitFor(() => screen.getByText('Fee: $0.00'));
  await screen.findByText('Estimated regulatory fees: –');

  await sandbox.endFaults();
  // Unmounts the first pair. Its dash would otherwise still be on screen, and getByText throws
  // when it finds two.
  cleanup();
  await renderApp(
    () => (
      <>
        <EquityOrderFee orderType="sell" proceeds="5000" volume={100} />
        <EquityOrderFee orderType="sell" volume={100} />
      </>
    ),
    { customer },
  );
  await screen.findByText(/fees: \$/);
  screen.getByText('Estimated regulatory fees: –');
});
