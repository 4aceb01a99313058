import { fireEvent, screen } from '@testing-library/react';
import { shows, take } from '../../../../testing/money/steps';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const sandbox = runSandbox();

const customer = 'demo@vorlan.test';

function open() {
  return renderRoute('Trade', { customer, params: { screen: 'LossProtectionAssetSelection' } });
}

beforeEach(() => sandbox.reset());

test('the offer counts down in hours, and leads to the review of its buy', async () => {
  await sandbox.situations({ [customer]: ['lossProtection'] });
  await open();
  await screen.findByText(/within 7[12]:\d\d:\d\d/);
  await screen.findByText('USD balance');
  fireEvent.click(screen.getByText('Buy $100 of BTC'));
  await screen.findByText('for $100.00');
});

test('a deposit that is made for it leads back to it', async () => {
  const newcomer = 'empty@vorlan.test';
  await renderRoute('Trade', {
    customer: newcomer,
    params: { screen: 'LossProtectionAssetSelection' },
  });
  await take(['Deposit', /^Wire/, /^Fedwire/, 'I understand'], sandbox);
  await shows(/Routing number/);
  await sandbox.control('sendDeposit', { email: newcomer, asset: 'USD', amount: '500' });
  await sandbox.advanceClock(60_000);
  await take(['Buy now', 'Buy $100 of BTC'], sandbox);
  await screen.findByText('for $100.00');
});

test('without the offer, no protection is promised', async () => {
  await open();
  await screen.findByText('This offer has ended');
  expect(screen.queryByText(/^Buy \$100/)).toBeNull();
});
