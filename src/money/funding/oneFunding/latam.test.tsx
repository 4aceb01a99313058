/*
 * Follows deposits and a withdrawal in Brazilian, Argentinian and Colombian money through the
 * forms they ask for, up to the payment details. `begin` opens a deposit, `fill` and `press`
 * answer its forms, and `enterAmount` takes it from the keypad to the details. Faults and shifts
 * of the sandbox's clock supply lost answers, missing rates and codes that run out. Storage is
 * emptied before each test, so one customer's answers don't spare the next a step.
 */
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { shows } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const sandbox = runSandbox();
beforeEach(() => persistentStorage.clearAll());
afterEach(() => sandbox.reset());

const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text)).at(-1) as HTMLElement;
const press = async (text: string | RegExp) => fireEvent.click(await see(text));

async function fill(label: string, value: string) {
  const field = (await screen.findAllByLabelText(label)).at(-1) as HTMLElement;
  fireEvent.change(field, { target: { value } });
}

const begin = (customer: string, asset: string) =>
  renderRoute('OneFunding', {
    customer,
    params: { entrypointDescriptor: { type: 'depositAsset', payload: { asset } } },
  });

async function enterAmount(amount: string) {
  await see(/^Up to /);
  for (const key of amount) fireEvent.click(screen.getByText(key));
  // The button is looked up anew each time, because it reads “Review” in one flow and “Get PIX
  // code” in another, and may be replaced while the amount is being checked.
  const submit = () => screen.queryByLabelText('Review') ?? screen.getByText('Get PIX code');
  // The limit and the amount need a moment to be weighed; a click on a disabled button would be
  // lost.
  await waitFor(() => expect(submit().closest('[aria-disabled=true]')).toBeNull());
  fireEvent.click(submit());
}

const MINUTE_MS = 60_000;
const DETAILS = 'POST /direct-funding/deposit/details';

test('a PIX deposit asks for a real tax number, and a lost code is the same code', async () => {
  await begin('brazilian', 'BRL');
  await see('Pay in BRL, receive USD');
  await press('I understand');
  // The last two digits are a checksum of the nine before them. For 111.444.777 the weighted sums
  // are 162 and 204, which leave 8 and 6 when divided by 11; taken from 11, these give 3 and 5. So
  // 35 is right and 34 is not.
  await fill('CPF or CNPJ', '111.444.777-34');
  await press('Continue');
  await see('That isn’t a valid CPF or CNPJ. Check its digits.');
  await fill('CPF or CNPJ', '111.444.777-35');
  await press('Continue');
  // The backend does its work, but the answer is lost once, so the app has to ask again without
  // making a second deposit.
  await sandbox.fault({ route: DETAILS, loseAnswer: true, times: 1 });
  await enterAmount('500');
  await see('Copy PIX code');
  await see(/^\$9\d\.\d\d$/);
  expect(await sandbox.calls(DETAILS)).toBe(2);
  await sandbox.control('payLatamDeposit', { email: 'brazilian@vorlan.test' });
  // The second request asked for nothing new.
  await expect(
    sandbox.control('payLatamDeposit', { email: 'brazilian@vorlan.test' }),
  ).rejects.toThrow();
});

// The shift is longer than the code's ten minutes. Read by the device's clock, a code would have
// ended ten minutes ago at 20 minutes fast, and would last 30:00 at 20 slow.
test.each([20, -20])(
  'a PIX code lasts as long where the clock is %i minutes fast',
  async (fast) => {
    await sandbox.advanceClock(-fast * MINUTE_MS);
    await begin('brazilian', 'BRL');
    await press('I understand');
    await fill('CPF or CNPJ', '111.444.777-35');
    await press('Continue');
    await enterAmount('500');
    await see('Copy PIX code');
    await see(/^(10:00|09:\d\d)$/);
    await sandbox.advanceClock(10 * MINUTE_MS);
    await waitFor(() => {
      // Coming back into view makes the app look at the time again. It is repeated within
      // `waitFor`, since one event may come too early.
      fireEvent(document, new Event('visibilitychange'));
      screen.getByText('Get new details');
    });
  },
);

test('without its rate, nothing is said of what a deposit costs', async () => {
  await sandbox.fault({ route: 'POST /direct-funding/session', status: 500 });
  await begin('brazilian', 'BRL');
  await see('Pay in BRL, receive USD');
  expect(screen.queryByText(/^No fee/)).toBeNull();
  await sandbox.endFaults();
  // Nothing is pressed after the fault ends: the rate has to be asked for again by the app itself.
  await see(/^The exchange rate includes a margin/);
});

test('what can be withdrawn is told also where the limits say nothing of the balance', async () => {
  // The request succeeds here, but with an empty result, which is another case than a failure.
  await sandbox.fault({ route: 'GET /withdrawals/limits', body: { result: {}, errors: [] } });
  const entrypointDescriptor = { type: 'withdraw', payload: { asset: 'BRL' } } as const;
  await renderRoute('OneFunding', { customer: 'brazilian', params: { entrypointDescriptor } });
  await press('I understand');
  // The same form comes twice, first about the customer and then about the key that receives the
  // money. The words only name the rounds.
  for (const _ of ['the customer', 'the key']) {
    await fill('CPF or CNPJ', '111.444.777-35');
    await press('Continue');
  }
  await press(/ available$/);
  // The text of neighbouring elements is joined without spaces, hence “balance” directly before
  // the dollar sign.
  await shows(/USD balance\$[\d,.]+Available now\$[\d,.]+At the current rate/);
});

test('after a step back, the amount leads to new details', async () => {
  await begin('argentinian', 'ARS');
  await press('I understand');
  await fill('CUIT or CUIL', '20-12345678-6');
  await fill('CBU, CVU or alias', 'mi.alias.banco');
  await press('Continue');
  await enterAmount('90000');
  await see('Pay within');
  fireEvent.click(screen.getAllByLabelText('Back').at(-1) as HTMLElement);
  await waitFor(() => expect(screen.queryByText('Pay within')).toBeNull());
  // The amount isn't typed again: it must have outlived the step back, and still lead on to
  // details.
  fireEvent.click(screen.getByLabelText('Review'));
  await see('Pay within');
});

test('with the newer API, a customer in Colombia chooses among the banks too', async () => {
  const gates = ['funding_api_v1_shadow', 'funding_api_v1_switchover', 'funding_api_v0_kill'];
  const experiments = Object.fromEntries(gates.map((gate) => [gate, true]));
  setLocalExperiments(experiments);
  await begin('colombian', 'COP');
  await see('Pay in COP, receive USD');
  // It is 1%, which these records don't tell.
  expect(screen.queryByText(/^No fee/)).toBeNull();
  await press('I understand');
  fireEvent.click(await screen.findByRole('button', { name: 'Document' }));
  await press('Passport');
  // The hyphen is what is refused: the same number without it passes.
  await fill('Document number', 'AB-1234');
  await press('Continue');
  await see('That isn’t a valid number for this document.');
  await fill('Document number', 'AB1234');
  await press('Continue');
  await press('Banco Quindiano');
  await fill('Phone number', '300 123 4567');
  await press('Continue');
  await enterAmount('200000');
  await see('20881140937');
  setLocalExperiments({});
});
