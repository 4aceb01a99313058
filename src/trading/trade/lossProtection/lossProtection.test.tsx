/*
 * Runs the offer's screen inside the app against a sandbox backend. The tests follow the ways
 * through it: straight to the review, through a deposit and back, through a deposit in another
 * currency, and the ended state when there is no offer. Storage and sandbox are reset before each
 * test, so offers, balances and faults must be set up within the test that needs them.
 */
import { setLocalExperiments } from '@frontend/statsig';
import { persistentStorage } from '@frontend/storage';
import { fireEvent, screen } from '@testing-library/react';
import { shows, take } from '../../../../testing/money/steps';
import { profileLoaded, renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';

const sandbox = runSandbox();

const customer = 'demo@vorlan.test';

function open() {
  return renderRoute('Trade', { customer, params: { screen: 'LossProtectionAssetSelection' } });
}

beforeEach(() => persistentStorage.clearAll());
beforeEach(() => sandbox.reset());

test('the offer counts down in hours, and leads to the review of its buy', async () => {
  await sandbox.situations({ [customer]: ['lossProtection'] });
  await open();
  // The window is three days, shown as hours. It may read 72:00:00 or already 71:59:59, so both
  // are accepted.
  await screen.findByText(/within 7[12]:\d\d:\d\d/);
  await screen.findByText('USD balance');
  fireEvent.click(screen.getByText('Buy $100 of BTC'));
  await screen.findByText('for $100.00');
});

// The experiment changes the wording of the button that leads back after a deposit, so each
// variant brings the text to press.
test.each([
  ['variant_a', 'Buy now'],
  ['variant_b', 'Buy Bitcoin'],
])('a deposit that is made for it leads back to it (%s)', async (variant, back) => {
  setLocalExperiments({ funding_success_trade_cta: variant });
  const newcomer = 'empty@vorlan.test';
  await renderRoute('Trade', {
    customer: newcomer,
    params: { screen: 'LossProtectionAssetSelection' },
  });
  await take(['Deposit', /^Wire/, 'Fedwire', 'I understand'], sandbox);
  await shows(/Routing number/);
  // The $500 covers the $100 of the offer, so the button must offer the buy on return, no longer
  // the deposit.
  await sandbox.control('sendDeposit', { email: newcomer, asset: 'USD', amount: '500' });
  await sandbox.advanceClock(60_000);
  await take([back, 'Buy $100 of BTC'], sandbox);
  await screen.findByText('for $100.00');
});

test('who pays in reais is led to those, which arrive as dollars within minutes', async () => {
  const brazilian = 'brazilian@vorlan.test';
  await sandbox.situations({ [brazilian]: ['lossProtection'] });
  // The portfolio is answered without assets, so there are no dollars to pay with.
  const body = { result: { currency: 'USD', assets: [] }, errors: [] };
  await sandbox.fault({ route: 'GET /portfolio/detail', body });
  await renderRoute('Trade', {
    customer: brazilian,
    params: { screen: 'LossProtectionAssetSelection' },
  });
  await profileLoaded();
  await take(['Deposit'], sandbox);
  await shows(/Pay in BRL, receive USD/);
});

test('without the offer, no protection is promised', async () => {
  await open();
  await screen.findByText('This offer has ended');
  // The ended message alone isn't enough: the buy button must be absent too.
  expect(screen.queryByText(/^Buy \$100/)).toBeNull();
});
