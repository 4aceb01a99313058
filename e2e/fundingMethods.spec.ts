/*
 * Takes customers through funding methods in a browser, with a backend that can be told to fail,
 * and checks that money moves once and that the customer is told. Rows in two tables say where a
 * customer starts, what leads up to the payment and which words end it; one loop turns them into
 * tests. Where a row names a request, the loop loses its answer, double taps the button and
 * compares the number of calls before and after. The tests below the loop take single situations,
 * such as windows left open, expired rates and lost deposits, with the same small helpers.
 */
import type { FundingFlowKey } from '@frontend/funding-sdk/constants';
import type { Page } from '@playwright/test';
import { requireCustomer } from '../sandbox/seeds/customers';
import type { Backend } from '../sandbox/testing/steer';
import { expect, hurry, openAs, passTime, test } from './test';

const email = 'demo@vorlan.test';

/**
 * An exact string has to be the whole name, so the key '5' is not taken for '$50'; patterns ignore
 * the flag. Of several visible matches the last in the document is taken.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/**
 * The names may lie on different screens: a click waits until its button is there and enabled, so
 * no checks are needed between them.
 */
async function press(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await button(page, name).click();
}

/**
 * Spreading a string gives its characters, so '250' becomes presses on 2, 5 and 0, and then on
 * Review. An amount with other characters needs a key of that name.
 */
const review = (page: Page, amount: string) => press(page, ...amount, 'Review');

async function withdraw(page: Page, asset: RegExp, method: RegExp) {
  await press(page, 'Withdraw');
  await see(page, 'Available balance');
  await press(page, asset, method);
}

/** Names the account whose details have been filled in, and approves it by e-mail. */
async function saveAccount(page: Page, backend: Backend) {
  // The name is taken to be the last text box in the document, so this works only on a form that
  // ends with it.
  await page.getByRole('textbox').last().fill('Everyday');
  await press(page, 'Save');
  await see(page, 'Send the e-mail again');
  // The outbox is read only once the page offers to send the mail again, and its first entry is
  // taken to be the one for this account.
  const [mail] = await backend.outbox();
  // Requested beside the page, with its cookies, so the form stays open and has to notice the
  // approval by itself.
  await page.request.get(mail?.link ?? '');
  await hurry(page, () => expect(button(page, 'Review')).toBeVisible());
}

/** On the provider's page that the button opens; without a choice, the customer closes it. */
async function answerProvider(page: Page, opener: string, choice?: 'Approve' | 'Refuse') {
  // Listening starts before the press, since a window that opens at once would otherwise be
  // missed.
  const opening = page.context().waitForEvent('page');
  await press(page, opener);
  const provider = await opening;
  await (choice ? provider.getByRole('button', { name: choice }).click() : provider.close());
}

const bankPage = (page: Page) => page.frameLocator('iframe[title="Your bank’s check"]');

interface Row {
  /**
   * Without one the loop signs in as demo. The name is also the first part of the e-mail address
   * under which the situations are set.
   */
  customer?: string;
  situations?: 'canadian'[];
  path: string;
  /** From the entry to the last tap before the money moves. */
  prepare: (page: Page, backend: Backend) => Promise<void>;
  /** The button that moves it, and its request: tapped twice, and the answer is lost. */
  submit?: [button: string, route: string];
  /**
   * Follows the submit, or the preparation where a row has none, and does what still stands before
   * the outcome, such as an approval at the provider or a clock moved on.
   */
  finish?: (page: Page, backend: Backend) => Promise<void>;
  outcome: RegExp;
}

/** `deposit.spec.ts` and `withdraw.spec.ts` walk these. */
type StandardFlow = Extract<FundingFlowKey, `Standard${string}` | `BitcoinLightning${string}`>;
/**
 * Picks the keys by their prefix, so a new PayAmigo key stops the table below from compiling until
 * it has a row.
 */
type LatamFlow = Extract<FundingFlowKey, `PayAmigo${string}`>;

/** A row for each flow of a provider: the type check tells of one that lacks it. */
const FLOWS: Record<Exclude<FundingFlowKey, StandardFlow | LatamFlow>, Row> = {
  PlaidUSDeposit: {
    customer: 'empty',
    path: '/#/deposit/USD',
    async prepare(page, backend) {
      await press(page, /^Linked bank/, 'Continue with Plaid', 'Leave');
      await press(page, 'Continue with Plaid', 'Fail', 'Try again');
      // Dropped once, so the link has to be completed although its first exchange is lost.
      await backend.fault({ route: 'POST /deposits/plaid/exchange', drop: true, times: 1 });
      await press(page, 'Continue with Plaid', 'Succeed');
      await see(page, 'Summit Bank');
      await review(page, '250');
      // The button stays disabled until the box is ticked; without the tick that follows, the
      // loop's double tap would wait in vain.
      await expect(button(page, 'Confirm deposit')).toBeDisabled();
      await page.getByRole('checkbox').click();
    },
    submit: ['Confirm deposit', 'POST /deposits/plaid'],
    outcome: /\$250 is in your portfolio/,
  },
  PlaidUSWithdrawalRTP: {
    path: '/portfolio',
    async prepare(page) {
      await withdraw(page, /^US Dollar/i, /Instant withdrawal/);
      await press(page, /^Meadow Savings/, 'Reconnect', 'Continue with Plaid', 'Succeed');
      await expect(button(page, 'Review')).toBeVisible();
      await see(page, 'Harbor Credit Union');
      // Of the 203 typed, the outcome expects 200 to be sent, 3 less. Its \b lets no further digit
      // follow, so $2000 would not pass.
      await review(page, '203');
    },
    submit: ['Confirm withdrawal', 'POST /withdrawals'],
    finish: (_page, backend) => backend.advanceClock(5000).then(),
    outcome: /We’ve sent \$200\b/,
  },
  PlaidEUDeposit: {
    customer: 'totp',
    path: '/#/deposit/EUR',
    async prepare(page, backend) {
      await press(page, /^Easy bank/, /^Polder Bank/);
      await review(page, '120');
      await see(page, 'Near-instant');
      // The pattern for SEPA fits SEPA Instant as well, and the press takes the last visible
      // match, so the plain transfer has to come after it in the document for the slower time to
      // show.
      await press(page, 'Back', /^SEPA Instant/, /^SEPA\b/, 'Review');
      await see(page, '1–3 business days');
      await press(page, 'Back', /^SEPA/, /^SEPA Instant/, 'Review');
      // Leaving and failing both come back to the confirmation, and neither may reach the payment
      // request, which the count of zero below checks.
      await press(page, 'Confirm deposit', 'Leave', 'Confirm deposit', 'Fail');
      await see(page, 'This payment wasn’t approved');
      expect(await backend.calls('POST /deposits/plaid/payments')).toBe(0);
    },
    submit: ['Confirm deposit', 'POST /deposits/plaid/payments'],
    // The payment request follows the success in the provider's dialog, not the tap, so the lost
    // answer that the loop has set up is met only here.
    finish: (page) => press(page, 'Succeed'),
    outcome: /120.* is in your portfolio/,
  },
  EtanaCustodyDeposit: {
    customer: 'yen',
    path: '/#/deposit/USD',
    async prepare(page) {
      await press(page, /^Etana Custody/);
      // A refusal comes first, so that the same button is shown to work a second time.
      await answerProvider(page, 'Continue to Etana', 'Refuse');
      await see(page, 'Nothing was released');
      await answerProvider(page, 'Continue to Etana', 'Approve');
    },
    async finish(page, backend) {
      // The deposit is waited for before the clock moves; otherwise the thirty seconds could pass
      // before there is anything to settle.
      await hurry(page, () => see(page, /\$500.* is on its way/));
      await backend.advanceClock(30_000);
    },
    outcome: /\$500.* is in your portfolio/,
  },
  EtanaConnectDeposit: {
    customer: 'yen',
    path: '/#/deposit/USD',
    async prepare(page, backend) {
      await press(page, /^Bank transfer/, /^Etana Connect/, 'Share my profile with Etana');
      await see(page, 'Etana is checking');
      // The check of the profile ends with time, so the clock moves on only after the check is
      // seen to have begun.
      await backend.advanceClock(3000);
      await hurry(page, () => press(page, 'I understand'));
      await see(page, 'Etana Custody Limited');
      // The money comes from outside and not from a button in the flow, so the row has no submit
      // and no count of calls. It is sent once the details to pay to are on the screen.
      await backend.control('sendDeposit', {
        email: 'yen@vorlan.test',
        asset: 'USD',
        amount: '300',
        method: 'Etana Connect',
      });
      await hurry(page, () => see(page, 'is on its way'));
      await backend.advanceClock(30_000);
    },
    outcome: /\$300.* is in your portfolio/,
  },
  EtanaConnectWithdrawal: {
    customer: 'yen',
    path: '/portfolio',
    async prepare(page, backend) {
      const method = 'Alder Bank (SWIFT)';
      const transfer = { email: 'yen@vorlan.test', asset: 'USD', amount: '900', method };
      // The customer is given 900 dollars to withdraw from. After thirty seconds on the clock the
      // page is loaded anew, so that it reads the new balance.
      await backend.control('sendDeposit', transfer);
      await backend.advanceClock(30_000);
      await page.reload();
      await withdraw(page, /^US Dollar/i, /^Etana Connect/);
      for (const [name, text] of [
        ['Bank name', 'Kiso Bank'],
        ['Routing number', '123456780'],
        ['Account number', '20881140'],
      ] as const)
        await page.getByRole('textbox', { name }).fill(text);
      await saveAccount(page, backend);
      // Typed 235, sent 200: the outcome counts on 35 going off on the way.
      await review(page, '235');
    },
    submit: ['Confirm withdrawal', 'POST /withdrawals'],
    outcome: /We’re sending \$200\b/,
  },
  AdyenPlnBlikDeposit: {
    customer: 'polish',
    path: '/#/deposit/PLN',
    async prepare(page) {
      // 200 zloty are typed, and 46 euros and some cents are to arrive, about 4.3 to one. The
      // outcome leaves the cents open.
      await review(page, '200');
      await page.getByRole('textbox').first().fill('777123');
      await press(page, 'Continue');
      await see(page, 'BLIK code');
    },
    submit: ['Confirm deposit', 'POST /direct-funding/deposit'],
    // The bank is opened after the answer to the deposit was lost, so the button that leads there
    // must appear all the same.
    finish: (page) => answerProvider(page, 'Open my bank', 'Approve'),
    outcome: /€46\.\d\d is in your portfolio/,
  },
  MoneyGramWithdrawal: {
    customer: 'mexican',
    path: '/portfolio',
    async prepare(page) {
      await withdraw(page, /^Mexican Peso/i, /^Cash pickup/);
      await press(page, 'Continue');
      await review(page, '900');
      await see(page, /^1 USD = /);
      // 900 pesos are typed and 830 can be collected, 70 less.
      await see(page, /^MX\$830/);
      await press(page, 'Continue', 'I agree');
    },
    submit: ['Confirm and send', 'POST /withdrawals'],
    // The amount to collect is told before the money moves, too.
    finish: (page) => hurry(page, () => see(page, 'Your cash is on its way')),
    outcome: /collect MX\$830\b/,
  },
  InteracETransferDeposit: {
    situations: ['canadian'],
    path: '/#/deposit/CAD',
    async prepare(page) {
      await press(page, /Interac/);
      await review(page, '75');
    },
    submit: ['Confirm deposit', 'POST /deposits/interac'],
    finish: (page) => answerProvider(page, 'Continue with Interac', 'Approve'),
    outcome: /75.* is in your portfolio/,
  },
  InteracETransferWithdrawal: {
    situations: ['canadian'],
    path: '/portfolio',
    async prepare(page, backend) {
      // The 500 dollars must be there before the withdrawal, and the reload makes the page read
      // them. Of the 110 typed, 100 are expected to go out.
      await backend.control('sendDeposit', { email, asset: 'CAD', amount: '500' });
      await backend.advanceClock(30_000);
      await page.reload();
      await withdraw(page, /^Canadian Dollar/i, /Interac/);
      await page.getByRole('textbox', { name: 'E-mail' }).fill('dana@example.test');
      await saveAccount(page, backend);
      await review(page, '110');
    },
    submit: ['Confirm withdrawal', 'POST /withdrawals'],
    outcome: /We’re sending .*100\b/,
  },
  PayPalDeposit: {
    path: '/#/deposit/USD',
    async prepare(page) {
      await press(page, /^PayPal/);
      // With no choice given the window is closed, which must be told and must leave the button
      // usable for a second attempt.
      await answerProvider(page, 'Connect PayPal');
      await hurry(page, () => see(page, 'You closed PayPal'));
      await answerProvider(page, 'Connect PayPal', 'Approve');
      await review(page, '60');
    },
    submit: ['Confirm deposit', 'POST /direct-funding/deposit'],
    outcome: /\$60 is in your portfolio/,
  },
  CardPayDeposit: {
    path: '/#/deposit/USD',
    async prepare(page) {
      await press(page, /^Debit card/, /3220/);
      await review(page, '40');
      // The deposit is confirmed twice in the preparation, refused once and left once. The loop
      // starts counting after that, so these calls do not add to the one it expects. Of the 40
      // dollars typed, 39 are to arrive.
      await press(page, 'Confirm deposit');
      await bankPage(page).getByText('Refuse').click();
      await see(page, 'Your bank didn’t approve');
      await press(page, 'Confirm deposit');
      // The bank's page must be showing before Close, or the flow would be left at an earlier
      // stage than the one meant.
      await expect(bankPage(page).getByText('Confirm your payment')).toBeVisible();
      await press(page, 'Close');
      await see(page, 'You left before');
    },
    submit: ['Confirm deposit', 'POST /direct-funding/deposit'],
    finish: (page) => bankPage(page).getByText('Approve').click(),
    outcome: /\$39 is in your portfolio/,
  },
  WalletPayDeposit: {
    path: '/#/deposit/USD',
    async prepare(page) {
      await press(page, /^Google Pay/);
      await review(page, '80');
      // The wallet's sheet is cancelled once; the loop's tap opens it again, and finish pays. Of
      // the 80 dollars typed, 78 are expected to arrive.
      await press(page, 'Confirm deposit', 'Cancel');
    },
    submit: ['Confirm deposit', 'POST /direct-funding/deposit'],
    finish: (page) => press(page, 'Pay'),
    outcome: /\$78 is in your portfolio/,
  },
  IdealDeposit: {
    customer: 'dutch',
    path: '/#/deposit/EUR',
    async prepare(page) {
      await press(page, /^iDEAL/);
      await review(page, '45');
      await answerProvider(page, 'Confirm deposit', 'Refuse');
      await see(page, 'Your bank didn’t approve');
      // Either wording of the button will do.
      await press(page, /^(Retry|Try again)$/);
    },
    // The confirming button opens the bank's window itself, so the row has no submit: the loop's
    // double tap would open it with nobody listening for the window.
    finish: (page) => answerProvider(page, 'Confirm deposit', 'Approve'),
    outcome: /45.* is in your portfolio/,
  },
  IvyDeposit: {
    customer: 'dutch',
    path: '/#/deposit/EUR',
    async prepare(page, backend) {
      await press(page, /^Easy bank/);
      await review(page, '80');
      // Closed before the bank's address has come.
      await backend.fault({ route: 'POST /direct-funding/deposit', answerDelayMs: 2000, times: 1 });
      await answerProvider(page, 'Confirm deposit');
      await see(page, /^You left before approving/);
      await answerProvider(page, 'Confirm deposit', 'Refuse');
      // After a refusal the list of methods is open again. Taking the same one leads through the
      // amount once more, so 80 is typed a second time.
      await press(page, 'Use another method');
      await page.getByRole('radio', { name: /^Easy bank/ }).click();
      await review(page, '80');
    },
    finish: (page) => answerProvider(page, 'Confirm deposit', 'Approve'),
    outcome: /80.* is in your portfolio/,
  },
  BillPayApayloDeposit: {
    situations: ['canadian'],
    path: '/#/deposit/CAD',
    async prepare(page, backend) {
      await press(page, /Bill payment/, 'I understand');
      await see(page, 'Apaylo Finance');
      // Nothing is typed in the flow, so the amount is whatever the payer sends: the 300 in the
      // outcome comes from this payment.
      await backend.control('sendDeposit', {
        email,
        asset: 'CAD',
        amount: '300',
        method: 'Bill Pay (Apaylo)',
      });
      await hurry(page, () => see(page, 'is on its way'));
      await backend.advanceClock(30_000);
    },
    outcome: /300.* is in your portfolio/,
  },
};

async function choose(page: Page, label: string, option: string) {
  // The label opens the button's name and goes into the pattern as it stands, so it must hold no
  // characters with a special meaning there.
  await press(page, new RegExp(`^${label}`));
  // The last exact match is taken, as the same word may also stand in the page beneath the list.
  await page.getByText(option, { exact: true }).last().click();
}

/** Answers what a country asks for: a list of choices and of texts. */
async function answerForm(page: Page, answers: Record<string, string>) {
  // Entries come in the order in which they were written, so the kind of document is chosen before
  // its number is filled in.
  for (const [label, text] of Object.entries(answers)) {
    // Exact, or 'Document' would also fit 'Document number'.
    const field = page
      .getByRole('textbox', { name: label, exact: true })
      .filter({ visible: true })
      .last();
    // A list shows as a text box that cannot be typed in, which tells the two kinds apart without
    // a mark in the answers.
    if (await field.isEditable()) await field.fill(text);
    else await choose(page, label, text);
  }
  // An empty set of answers comes straight here and so confirms what the screen already holds.
  await press(page, 'Continue');
}

interface LatamRow {
  customer: string;
  asset: string;
  /** What each screen is answered with, or the bank that is chosen. A tax number may be known. */
  forms: (Record<string, string> | string)[];
  amount: string;
}

/**
 * Answers the screens in the order of the forms. For the Colombian deposit that is the document, a
 * press on Banco Quindiano, the phone number, then 2, five zeros and the button named by the last
 * argument.
 */
async function prepareLatam(page: Page, { forms, amount }: LatamRow, submit: string) {
  await press(page, 'I understand');
  for (const form of forms) {
    if (typeof form === 'string') await press(page, form);
    else await answerForm(page, form);
  }
  await press(page, ...amount, submit);
}

/** Paid as soon as the details are there. */
const latamDeposit = (row: LatamRow, submit = 'Review'): Row => ({
  customer: row.customer,
  path: `/#/deposit/${row.asset}`,
  // The argument is only the label of the button that ends the amount screen. The row itself has
  // no submit, so the loop neither double taps nor counts.
  prepare: (page) => prepareLatam(page, row, submit),
  // The payment is made only when the time left to pay is showing, so that there is a deposit for
  // it to meet.
  async finish(page, backend) {
    await see(page, 'Pay within');
    await backend.control('payLatamDeposit', { email: `${row.customer}@vorlan.test` });
    await backend.advanceClock(3000);
  },
  outcome: /\$\d+\.\d\d is in your portfolio/,
});

const latamWithdrawal = (row: LatamRow, names: RegExp | RegExp[], outcome: RegExp): Row => ({
  customer: row.customer,
  path: '/portfolio',
  async prepare(page) {
    await press(page, 'Withdraw');
    await see(page, 'Available balance');
    // One press on the asset is enough for some rows, while Mexican pesos need the method as a
    // second one; flat() makes a single list of either form.
    await press(page, ...[names].flat());
    await prepareLatam(page, row, 'Review');
  },
  submit: ['Confirm withdrawal', 'POST /withdrawals'],
  outcome,
});

/**
 * The keys are the labels of the fields on screen. Withdrawals in reais use this set twice, for
 * two screens that ask for the same field.
 */
const CPF = { 'CPF or CNPJ': '111.444.777-35' };
const CURP = { 'CURP or RFC': 'GODE561231GR8' };
const ARGENTINE_ACCOUNT = {
  'CUIT or CUIL': '20-12345678-6',
  'CBU, CVU or alias': '1234567412345678901233',
};
const CEDULA = { Document: 'Cédula de ciudadanía', 'Document number': '1.053.812.345' };

/**
 * The extra key is not a flow key, only the title of one more test. Three withdrawals expect less
 * to be sent than was typed: 498 of 500 reais, 888 of 900 Mexican pesos and 195,500 of 200,000
 * Colombian ones. The 90,000 Argentine pesos go out whole.
 */
const LATAM_FLOWS: Record<LatamFlow | 'A withdrawal in Argentine pesos', Row> = {
  PayAmigoPixDeposit: latamDeposit(
    { customer: 'brazilian', asset: 'BRL', forms: [{}], amount: '500' },
    'Get PIX code',
  ),
  PayAmigoSpeiDeposit: latamDeposit(
    { customer: 'mexican', asset: 'MXN', forms: [{}], amount: '900' },
    'Get SPEI details',
  ),
  PayAmigoArObtDeposit: latamDeposit({
    customer: 'argentinian',
    asset: 'ARS',
    forms: [ARGENTINE_ACCOUNT],
    amount: '90000',
  }),
  PayAmigoCopDeposit: latamDeposit({
    customer: 'colombian',
    asset: 'COP',
    forms: [CEDULA, 'Banco Quindiano', { 'Phone number': '+57 300 123 4567' }],
    amount: '200000',
  }),
  PayAmigoPixWithdrawal: latamWithdrawal(
    { customer: 'brazilian', asset: 'BRL', forms: [CPF, CPF], amount: '500' },
    /^Brazilian Real/i,
    /We’re sending R\$498/,
  ),
  PayAmigoSpeiWithdrawal: latamWithdrawal(
    {
      customer: 'mexican',
      asset: 'MXN',
      forms: [CURP, { CLABE: '032180000118359719' }],
      amount: '900',
    },
    [/^Mexican Peso/i, /^SPEI/],
    /We’re sending MX\$888/,
  ),
  PayAmigoCopWithdrawal: latamWithdrawal(
    {
      customer: 'colombian',
      asset: 'COP',
      forms: [
        CEDULA,
        'Banco Quindiano',
        { 'Account type': 'Savings', 'Account number': '20881140937' },
      ],
      amount: '200000',
    },
    /^Colombian Peso/i,
    /We’re sending .*195,500/,
  ),
  'A withdrawal in Argentine pesos': latamWithdrawal(
    { customer: 'argentinian', asset: 'ARS', forms: [ARGENTINE_ACCOUNT], amount: '90000' },
    /^Argentine Peso/i,
    /We’re sending .*90,000/,
  ),
};

// A key in both tables would lose its first row in this merge, but the key types of the two do not
// overlap.
for (const [flowKey, row] of Object.entries({ ...FLOWS, ...LATAM_FLOWS })) {
  test(`${flowKey} moves the money once`, async ({ page, backend }) => {
    const { customer = 'demo', situations = [], submit } = row;
    // Set before the app opens, so that its first reads already meet them. A row without
    // situations sets an empty list.
    await backend.situations({ [`${customer}@vorlan.test`]: situations });
    await openAs(page, customer, row.path);
    await row.prepare(page, backend);
    // Counted after the preparation, which may have sent the same request already, as
    // CardPayDeposit does. Only what comes later has to be a single call.
    const callsBefore = submit ? await backend.calls(submit[1]) : 0;
    if (submit) {
      // Set up only now, or attempts made during the preparation would lose their answers as well.
      await backend.fault({ route: submit[1], loseAnswer: true });
      // Two taps in quick succession must give one request, and the lost answer must not lead the
      // app to send a second.
      await button(page, submit[0]).dblclick();
    }
    await row.finish?.(page, backend);
    await hurry(page, () => see(page, row.outcome));
    // Compared last, when the outcome is on the screen, so that a repeat sent on the way there is
    // counted too.
    if (submit) expect(await backend.calls(submit[1])).toBe(callsBefore + 1);
  });
}

test('the window that waits for a provider closes when its deposit is left', async ({
  page,
  backend,
}) => {
  // Serves twice: as the request that is held back, and as the mark of a method that asks for an
  // amount first. PayPal is connected before the amount, so its round goes straight to the opener.
  const reading = 'GET /account/settings';
  for (const [method, route, opener] of [
    [/^Easy bank/, reading, 'Confirm deposit'],
    [/^iDEAL/, reading, 'Confirm deposit'],
    [/^PayPal/, 'POST /direct-funding/account/initialize', 'Connect PayPal'],
  ] as const) {
    await openAs(page, 'dutch', '/#/deposit/EUR');
    await press(page, method);
    if (route === reading) await review(page, '45');
    // With the answer a second away, the window is still waiting when the deposit is closed.
    await backend.fault({ route, answerDelayMs: 1000, times: 1 });
    const opening = page.context().waitForEvent('page');
    await press(page, opener);
    const provider = await opening;
    await press(page, 'Close');
    // isClosed() tells only the state of the moment, so it is asked repeatedly.
    await expect.poll(() => provider.isClosed()).toBe(true);
  }
});

test('a declined Interac request is no deposit', async ({ page, backend }) => {
  await backend.situations({ [email]: ['canadian'] });
  await openAs(page, 'demo', '/#/deposit/CAD');
  await press(page, /Interac/);
  await review(page, '75');
  await press(page, 'Confirm deposit');
  await answerProvider(page, 'Continue with Interac', 'Refuse');
  await hurry(page, () => see(page, 'The request wasn’t approved'));
});

test('a linked account is removed, and a lost deposit is told after a reload', async ({
  page,
  backend,
}) => {
  await openAs(page, 'demo', '/#/deposit/USD');
  await press(page, /^Linked bank/, /^Meadow Savings/);
  await page.getByTestId('More options').last().click();
  await page.getByText('Remove').click();
  await see(page, 'Remove this account?');
  // The answer to the removal is lost, so the account has to vanish without a confirmation. Meadow
  // Savings is held at Harbor Credit Union, whose name is looked for afterwards.
  await backend.fault({ route: 'POST /deposits/plaid/remove-account', loseAnswer: true });
  await press(page, 'Remove');
  await expect(page.getByText('Harbor Credit Union')).toHaveCount(0);
  await press(page, /^Checking/);
  await review(page, '40');
  await page.getByRole('checkbox').click();
  // Two faults work together: the deposit's answer is lost, and asking for its state fails with
  // 503. The app cannot learn what became of it until the faults end.
  await backend.fault({ route: 'POST /deposits/plaid', loseAnswer: true });
  await backend.fault({ route: 'GET /deposits/status', status: 503 });
  await press(page, 'Confirm deposit');
  await see(page, /^Checking whether/);
  await passTime(page, 30_000);
  await expect(page.getByTestId('UnknownOutcome')).toBeVisible();
  await backend.endFaults();
  // Loaded anew, the app must still know of the deposit and, now that its state can be read, tell
  // how it went.
  await page.goto('/portfolio');
  await see(page, 'Your last deposit went through');
});

test('a bank is reconnected and another linked, on the way to a buy, though no answer comes', async ({
  page,
  backend,
}) => {
  // The fault has no limit on its times, so that both links in this test, the reconnection and the
  // new bank, have to do without an answer.
  await backend.fault({ route: 'POST /deposits/plaid/exchange', loseAnswer: true });
  await openAs(page, 'demo', '/portfolio');
  await press(page, 'Trade', /^Buy/, /^Bitcoin BTC/);
  await page.getByTestId('PaymentMethodButton').click();
  const methods = page.getByTestId('PaymentMethodPanel');
  await methods.getByLabel(/Harbor/).click();
  await see(page, 'Reconnect Harbor Credit Union');
  await press(page, 'Continue with Plaid', 'Succeed');
  // Reconnecting ends the funding flow and must lead back to the order.
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  await press(
    page,
    'Add a payment method',
    'Link a bank account',
    'Continue with Plaid',
    'Succeed',
  );
  await expect(page.getByTestId('FundingScreen')).toHaveCount(0);
  // The bank just linked must be the chosen one without another press.
  await expect(page.getByTestId('PaymentMethodButton')).toContainText('Summit');
  await press(page, '$100', 'Review order');
  await expect(page.getByTestId('ReviewTotal')).toHaveText('$100.00');
});

test('an account in somebody else’s name is turned away before the amount', async ({
  page,
  backend,
}) => {
  await backend.situations({ 'credit@vorlan.test': ['foreignBankAccount'] });
  await backend.flags({}, { plaid_us_bad_name_account_linking_v1: 'varianta' });
  await openAs(page, 'credit', '/#/deposit/USD');
  await press(page, /^Linked bank/);
  await hurry(page, () => see(page, 'This account isn’t in your name'));
  // The way on leads through another bank, and only then is an amount asked for.
  await press(page, 'Link another bank', 'Continue with Plaid', 'Succeed');
  await review(page, '10');
  await see(page, 'Summit Bank');
});

test('a tax number that is wrong on file can be corrected', async ({ page, sandbox }) => {
  // Written straight into the sandbox's data before the app reads it. The customer then presses
  // Continue on the number that is on file.
  requireCustomer(sandbox.server.world, 'brazilian@vorlan.test').taxId = '123';
  await openAs(page, 'brazilian', '/#/deposit/BRL');
  await press(page, 'I understand', 'Continue');
  await see(page, 'That isn’t a valid CPF or CNPJ. Check its digits.');
  await answerForm(page, CPF);
  await see(page, 'Get PIX code');
});

test('a PIX code that has expired unpaid gives way to a new one, and so does a rate', async ({
  page,
  backend,
}) => {
  const row = { customer: 'brazilian', asset: 'BRL', amount: '500' };
  await openAs(page, 'brazilian', '/#/deposit/BRL');
  await prepareLatam(page, { ...row, forms: [{}] }, 'Get PIX code');
  await see(page, 'Pay within');
  // Ten minutes let the first code run out. The same wait is repeated after the second code has
  // been paid, and must not end in an expired one.
  await passTime(page, 10 * 60_000);
  await press(page, 'Get new details');
  await see(page, 'Pay within');
  // Whoever pays in time is not told that it was too late.
  await backend.control('payLatamDeposit', { email: 'brazilian@vorlan.test' });
  await passTime(page, 10 * 60_000);
  // Either state will do: what counts is that the payment is recognised, not how far it has come.
  await see(page, /is on its way|is in your portfolio/);

  await openAs(page, 'brazilian', '/portfolio');
  await press(page, 'Withdraw', /^Brazilian Real/i);
  await prepareLatam(page, { ...row, forms: [CPF, CPF] }, 'Review');
  await see(page, 'Taken from your balance');
  // One second past two minutes, so that the rate on the review has just run out when it is
  // confirmed.
  await backend.advanceClock(2 * 60_000 + 1000);
  // Until the new rate is there, the old one would only be refused again.
  await backend.fault({ route: 'POST /direct-funding/session', answerDelayMs: 1500 });
  await press(page, 'Confirm withdrawal');
  await see(page, /^The exchange rate has expired, so nothing was sent/);
  // The refused attempt sent nothing, so the same button serves again. As in the table above, 498
  // of the 500 reais are expected to go out.
  await press(page, 'Confirm withdrawal');
  await see(page, /We’re sending R\$498/);
});
