/*
 * Follows the roads by which a customer saves, changes, deletes or links an account, once with the
 * settings locked and once without. A road names the start of the flow, the presses on the way and
 * a text that marks its goal. Under the lock the notice must show and that text must not; without
 * it, the reverse. The second run also proves that the road reaches its goal, which gives the
 * absence in the first run its meaning. The last test does the same for cards on two other routes.
 */
import { type EntrypointDescriptor, METHOD_NAMES } from '@frontend/funding-sdk';
import { persistentStorage } from '@frontend/storage';
import { shownText, shows, take } from '../../../testing/money/steps';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const sandbox = runSandbox();
// Clears what an earlier test may have stored, before the next one renders.
beforeEach(() => persistentStorage.clearAll());
afterEach(() => sandbox.reset());

const LOCKED = /Your settings are locked/;

/**
 * Takes the type first and the asset and method later: saving('BTC', 'Bitcoin') gives the type
 * 'addWithdrawalAddress' with both in the payload. Without a method, as in withdrawing('BRL'), the
 * payload's method is undefined.
 */
const begin =
  (type: 'addWithdrawalAddress' | 'withdraw' | 'depositAsset') =>
  (asset: string, method?: string): EntrypointDescriptor => {
    const payload = { asset, method };
    return { type, payload };
  };
const saving = begin('addWithdrawalAddress');
const withdrawing = begin('withdraw');
const depositing = begin('depositAsset');

interface Road {
  /**
   * Left out, it means 'demo', both in walk and where the lock is set. The two defaults must
   * agree, or the lock would fall on another customer than the one rendered.
   */
  customer?: string;
  entrypointDescriptor: EntrypointDescriptor;
  /** What is pressed on the way. */
  steps?: string[];
  /** What is there for whoever has no lock. */
  plain: RegExp;
}

/**
 * A key opens the names of its two tests, as in 'a card asks for nothing more without a lock'. The
 * plain pattern must not match an earlier step: /Add card/ passes over the button 'Add a card'
 * that leads there.
 */
const ROADS: Record<string, Road> = {
  'a wallet': { entrypointDescriptor: saving('BTC', 'Bitcoin'), plain: /Name for this address/ },
  'a bank account': {
    entrypointDescriptor: saving('USD', METHOD_NAMES.ACH),
    plain: /Name for this account/,
  },
  'a bank account that is changed': {
    entrypointDescriptor: withdrawing('USD', METHOD_NAMES.ACH),
    steps: ['Everyday checking', 'More options', 'Edit'],
    plain: /Name for this account/,
  },
  'a wallet that is deleted': {
    entrypointDescriptor: withdrawing('BTC', 'Bitcoin'),
    steps: ['More options', 'Delete'],
    plain: /Delete Phone wallet\?/,
  },
  'a PIX key': {
    customer: 'brazilian',
    entrypointDescriptor: withdrawing('BRL'),
    steps: ['I understand'],
    plain: /Your CPF or CNPJ/,
  },
  'a Lightning request': {
    entrypointDescriptor: withdrawing('BTC', METHOD_NAMES.BITCOIN_LIGHTNING),
    plain: /Lightning request/,
  },
  'a linked bank': {
    entrypointDescriptor: { type: 'depositFiatPlaidUSConnectBankAccount', payload: {} },
    plain: /Link your bank account/,
  },
  'a PayPal account': {
    customer: 'dutch',
    entrypointDescriptor: depositing('EUR', METHOD_NAMES.PAYPAL),
    plain: /Connect your PayPal account/,
  },
  'a card': {
    entrypointDescriptor: depositing('USD', METHOD_NAMES.CARD_PAY_DEPOSIT),
    steps: ['Add a card'],
    plain: /Add card/,
  },
};

async function walk({ customer = 'demo', entrypointDescriptor, steps }: Road) {
  // Each run of a flow has a descriptor of its own.
  const params = { entrypointDescriptor: { ...entrypointDescriptor } };
  await renderRoute('OneFunding', { customer, params });
  await take(steps, sandbox);
}

describe.each(Object.entries(ROADS))('%s', (_, road) => {
  test('is explained in the place of its form while the settings are locked', async () => {
    // Set before the walk, so the lock is in place when the flow first loads.
    await sandbox.situations({ [`${road.customer ?? 'demo'}@vorlan.test`]: ['settingsLocked'] });
    await walk(road);
    await shows(LOCKED);
    // Checked only after the notice has shown; before that, the form could be absent just because
    // nothing had loaded.
    expect(shownText()).not.toMatch(road.plain);
  });
  test('asks for nothing more without a lock', async () => {
    await walk(road);
    await shows(road.plain);
    expect(shownText()).not.toMatch(LOCKED);
  });
});

test('a card for trades can neither be added nor removed while the settings are locked', async () => {
  await sandbox.situations({ 'demo@vorlan.test': ['settingsLocked'] });
  await renderRoute('AddCardPciVault', { customer: 'demo' });
  await shows(LOCKED);
  // Adding is stopped as soon as its page opens, but removal only once it is tried, so this page
  // needs a press before the message appears.
  await renderRoute('PaymentMethodsSettings', { customer: 'demo' });
  await take(['Remove Visa ••••4242'], sandbox);
  await shows(/global settings lock is on/);
});
