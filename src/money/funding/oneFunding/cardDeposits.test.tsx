import { METHOD_NAMES, readDepositVerdict } from '@frontend/funding-sdk';
import {
  directFundingCreateDepositRequest,
  directFundingUpdateDepositRequest,
  listDepositStatus,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { askAsTest } from '../../../../testing/browserFetch';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { walletPayService } from '../../../trading/trade/payment/WalletPayService';

const sandbox = runSandbox();
afterEach(() => sandbox.reset());

const STATUS = 'GET /deposits/status';

const see = (text: string | RegExp) => screen.findByText(text);

const inDollars = (method: string) => ({ asset: 'USD', method });

async function openReview(method: string, card = 'Visa ••••0002') {
  await renderRoute('OneFunding', {
    customer: 'demo',
    params: { entrypointDescriptor: { type: 'depositAsset', payload: inDollars(method) } },
  });
  if (method === METHOD_NAMES.CARD_PAY_DEPOSIT) fireEvent.click(await see(card));
  await see(/^Up to /);
  for (const key of '75') fireEvent.click(screen.getByText(key));
  const review = () => screen.getByLabelText('Review');
  await waitFor(() => expect(review().closest('[aria-disabled=true]')).toBeNull());
  fireEvent.click(review());
}

const countDeposits = async () =>
  selectResult(await listDepositStatus({ query: { asset: 'USD' } }))?.length;

test('a declined card has paid nothing, and is taken no more after the third time', async () => {
  await openReview(METHOD_NAMES.CARD_PAY_DEPOSIT);
  const before = await countDeposits();
  for (const told of [/didn’t approve/, /didn’t approve/, /didn’t approve/, /too often/]) {
    fireEvent.click(await see('Confirm deposit'));
    await waitFor(() => expect(screen.queryByText(/didn’t approve|too often/)).toBeNull());
    await see(told);
  }
  expect(await countDeposits()).toBe(before);
});

test.each([
  ['refuses to cancel what is paid', () => sandbox.beUnkind()],
  [
    'refuses a reading of its status',
    () => sandbox.fault({ route: STATUS, status: 429, times: 1 }),
  ],
  [
    'loses the answer that asks for the issuer’s check',
    () => sandbox.fault({ route: 'POST /direct-funding/deposit', loseAnswer: true, times: 1 }),
  ],
])('a card that has paid is never told as failed, though the backend %s', async (_, worsen) => {
  await openReview(METHOD_NAMES.CARD_PAY_DEPOSIT, 'Mastercard ••••3220');
  await worsen();
  fireEvent.click(await see('Confirm deposit'));
  const bankPage = await screen.findByTitle<HTMLIFrameElement>('Your bank’s check');
  await fetch(`${bankPage.src}?answer=approve`);
  fireEvent.click(screen.getAllByLabelText('Close').at(-1) as HTMLElement);
  await see(/\$73\.12 is in your portfolio/);
});

test.each([
  ['who may trade', [], true],
  ['who has to wait a day for that', ['tradingCoolOff'], false],
] as const)(
  'after a deposit, somebody %s is offered what they can do',
  async (_, situations, isOffered) => {
    await sandbox.situations({ 'demo@vorlan.test': [...situations] });
    await openReview(METHOD_NAMES.CARD_PAY_DEPOSIT, 'Visa ••••4242');
    fireEvent.click(await see('Confirm deposit'));
    await see(/is in your portfolio/);
    await see('View receipt');
    expect(screen.queryByText('Buy now') !== null).toBe(isOffered);
  },
);

test('a chosen card of which nothing is told isn’t asked for again', async () => {
  await sandbox.answerSparsely();
  await renderRoute('OneFunding', {
    customer: 'demo',
    params: {
      entrypointDescriptor: {
        type: 'depositAsset',
        payload: inDollars(METHOD_NAMES.CARD_PAY_DEPOSIT),
      },
    },
  });
  fireEvent.click((await screen.findAllByText('Debit card'))[0] as HTMLElement);
  await see(/^Up to /);
  // The title of the page below.
  expect(screen.getAllByText('Choose a card')).toHaveLength(1);
});

test('a wallet that can’t be asked, or whose card isn’t taken, is told of, and then pays', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['walletRefused'] });
  await openReview(METHOD_NAMES.WALLET_PAY_DEPOSIT);
  jest.spyOn(walletPayService, 'authorize').mockRejectedValueOnce(new Error('unknown status'));
  fireEvent.click(await see('Confirm deposit'));
  await see(/^We couldn’t reach your wallet/);
  const pay = async () => {
    fireEvent.click(await see('Confirm deposit'));
    fireEvent.click(await see('Pay'));
  };
  await pay();
  await see(/^This card in your wallet can’t be used/);
  await sandbox.situations({ 'demo@vorlan.test': [] });
  await pay();
  await see(/\$73\.12 is in your portfolio/);
});

test('a deposit that was cut off at the issuer’s page is no success', async () => {
  await renderRoute('PaymentMethodsSettings', { customer: 'demo' });
  const method = inDollars(METHOD_NAMES.CARD_PAY_DEPOSIT);
  const payload = { card_id: 'card-demo-3ds' };
  await directFundingCreateDepositRequest({
    payload: { ...method, amount: '20', request_id: 'cut-off', payload },
  });
  expect(await readDepositVerdict('cut-off')).toEqual({ status: 'pending' });
  await directFundingUpdateDepositRequest({
    payload: { ...method, payload: { payment_id: 'cut-off', status: 'cancelled' } },
  });
  const verdict = await askAsTest(() => readDepositVerdict('cut-off'));
  expect(verdict).toMatchObject({ status: 'failed' });
});
