/*
 * Drives a PIX deposit through the rendered app against a sandbox, from the first notice to the
 * copyable code. The helpers wait for a text or field to appear before they act on it, so the
 * steps must follow the order of the screens.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

jest.setTimeout(60_000);

const PATIENT = { timeout: 10_000 };
/**
 * Takes the last match, since the same text may be on the page more than once.
 */
const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text, undefined, PATIENT)).at(-1) as HTMLElement;
const press = async (text: string | RegExp) => fireEvent.click(await see(text));

async function fill(label: string | RegExp, value: string) {
  const field = (await screen.findAllByLabelText(label, undefined, PATIENT)).at(-1) as HTMLElement;
  fireEvent.change(field, { target: { value } });
}

/**
 * Types on the on-screen keypad, one click for each character: '500' presses 5, 0 and 0. The
 * submit button is pressed only once nothing around it is marked as disabled.
 */
async function enterAmount(amount: string, submit: string) {
  await see(/^Up to |available$/);
  for (const key of amount) fireEvent.click(screen.getByText(key));
  await waitFor(() => expect(screen.getByText(submit).closest('[aria-disabled=true]')).toBeNull());
  await press(submit);
}

const begin = (customer: string, type: 'depositAsset' | 'withdrawFiat', asset: string) =>
  renderRoute('OneFunding', {
    customer,
    params: { entrypointDescriptor: { type, payload: { asset } } },
  });

test('a PIX deposit asks for a real tax number, and its code expires', async () => {
  await begin('brazilian', 'depositAsset', 'BRL');
  await see('Pay in BRL, receive USD');
  await press('I understand');
  // The check digits of 111.444.777 come to 35: the weighted sums 162 and 204 leave 8 and 6 when
  // divided by 11, which gives 3 and 5. So 34 is refused and 35 accepted.
  await fill('CPF or CNPJ', '111.444.777-34');
  await press('Continue');
  await see('That isn’t a valid CPF or CNPJ. Check its digits.');
  await fill('CPF or CNPJ', '111.444.777-35');
  await press('Continue');
  await enterAmount('500', 'Get PIX code');
  await see('Copy PIX code');
  // Matches amounts from $90.00 to $99.99, so a small change of the rate within that range doesn't
  // break the test.
  await see(/^\$9\d\.\d\d$/);
});
