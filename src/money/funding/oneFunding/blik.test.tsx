import { METHOD_NAMES } from '@frontend/funding-sdk';
import {
  getPortfolioDetail,
  listDepositStatus,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

let mockAnswer: string | undefined;

jest.mock('../../../../packages/linking/src/openProviderPage', () => ({
  async openProviderPage(url: string) {
    const { VORLAN_IAPI_URL } = jest.requireActual('@frontend/app-core');
    if (mockAnswer) await fetch(`${VORLAN_IAPI_URL}${new URL(url).pathname}?answer=${mockAnswer}`);
  },
}));

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

const see = async (text: string | RegExp) =>
  (await screen.findAllByText(text)).at(-1) as HTMLElement;
async function press(...texts: (string | RegExp)[]) {
  for (const text of texts) fireEvent.click(await see(text));
}

async function enterCode(code: string) {
  await see(/^Create a BLIK code/);
  fireEvent.change(await screen.findByRole('textbox'), { target: { value: code } });
  await press('Continue');
}

async function depositZloty() {
  const payload = { asset: 'PLN', method: METHOD_NAMES.ADYEN_BLIK };
  await renderRoute('OneFunding', {
    customer: 'polish',
    params: { entrypointDescriptor: { type: 'depositAsset', payload } },
  });
  await see(/^Up to /);
  await press(...'200');
  const review = () => screen.queryByLabelText('Review') ?? screen.getByText('Review');
  await waitFor(() => expect(review().closest('[aria-disabled=true]')).toBeNull());
  fireEvent.click(review());
}

test('a refused code is replaced, and the approved payment is credited in euros once', async () => {
  await depositZloty();
  await enterCode('012345');
  await see('Added to your balance');
  expect(screen.queryByText('You receive')).toBeNull();
  await press('Confirm deposit');
  await see(/^Your bank didn’t accept this code/);
  expect(screen.queryByText('Confirm deposit')).toBeNull();
  await press('Enter a new code');
  await enterCode('777123');
  await sandbox.fault({ route: 'POST /direct-funding/deposit', loseAnswer: true, times: 1 });
  await press('Confirm deposit');
  mockAnswer = 'approve';
  await press('Open my bank');
  await see(/^€46\.\d\d is in your portfolio/);
  const deposits = selectResult(await listDepositStatus({ query: { asset: 'PLN' } }));
  expect(deposits.map(({ status, amount }) => [status, Number(amount)])).toEqual([
    ['Success', 200],
  ]);
  const { assets } = selectResult(await getPortfolioDetail({ query: {} }));
  expect(assets.map(({ asset }) => asset)).not.toContain('PLN');
});

test('a payment that the customer declines takes nothing', async () => {
  await depositZloty();
  await enterCode('777124');
  await press('Confirm deposit');
  mockAnswer = undefined;
  await press('Open my bank');
  await see('Approve the payment in your bank’s app');
  mockAnswer = 'refuse';
  await press('Open my bank');
  await see('The payment wasn’t approved');
});

test('after a refused rate, only a new one can be confirmed', async () => {
  await depositZloty();
  await enterCode('777125');
  await see('Added to your balance');
  await sandbox.advanceClock(5 * 60_000);
  await sandbox.fault({ route: 'POST /direct-funding/session', answerDelayMs: 500 });
  await press('Confirm deposit');
  await see(/^The exchange rate has changed/);
  const confirm = () => screen.getByRole('button', { name: 'Confirm deposit' });
  expect(confirm().getAttribute('aria-busy')).toBe('true');
  await waitFor(() => expect(confirm().getAttribute('aria-busy')).toBeNull());
  fireEvent.click(confirm());
  await see('Open my bank');
});
