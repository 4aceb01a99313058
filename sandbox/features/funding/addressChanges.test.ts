/** @jest-environment node */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { serveSandbox } from '../../testing/serveSandbox';
import { addressOn, NETWORKS } from './catalogue/networks';

const sandbox = serveSandbox();

const CREATE = 'POST /withdrawals/addresses';
const bitcoin = addressOn(NETWORKS.bitcoin, 'new') ?? '';
const ether = addressOn(NETWORKS.ethereum, 'new') ?? '';
/**
 * The refusals below start from this request or the next and change only what they need, so that
 * the fault lies in the field they name.
 */
const WALLET = { name: 'New', asset: 'BTC', method: 'Bitcoin', address: bitcoin };
/**
 * A bank account has no network, so without a step-up it has to be confirmed by e-mail.
 */
const ACCOUNT = {
  name: 'New',
  asset: 'EUR',
  method: METHOD_NAMES.BANKING_CIRCLE_SEPA,
  bank: 'Bank',
  bic: 'LSTBDE8L',
  iban: 'DE02120300000000202051',
};

/**
 * Capitals come before small letters in character order, so 'A' becomes 'a' and 'a' becomes 'A'.
 */
const flipCase = (letter: string) => (letter < 'a' ? letter.toLowerCase() : letter.toUpperCase());

// The IBAN with a slip has its last two digits swapped, 51 to 15. Its length and pattern still
// fit, so only the checksum can tell.
test.each([
  ['another network', 'address', { ...WALLET, address: ether }],
  ['a slip in an address', 'address', { ...WALLET, address: `${bitcoin}q` }],
  [
    'a broken checksum',
    'address',
    { ...WALLET, asset: 'ETH', method: 'Ether (Hex)', address: ether.replace(/[a-f]/i, flipCase) },
  ],
  [
    'a tag in words',
    'tag',
    { ...WALLET, asset: 'XRP', method: 'XRP', address: addressOn(NETWORKS.xrp, 'new'), tag: 'a' },
  ],
  ['a slip in an IBAN', 'iban', { ...ACCOUNT, iban: 'DE02120300000000202015' }],
  ['a name in use', 'name', { ...WALLET, name: 'tresor' }],
])('%s is refused at the field %s', async (_, field, body) => {
  const { call } = await sandbox.connectAs('totp');
  // Arrays must match in length here, so this also proves that no second field is reported.
  expect((await call(CREATE, { body })).errors).toMatchObject([{ field }]);
});

// Each row leads to another outcome of admitting a new address: verified, waiting for a mail,
// waiting for approval, or refused.
test.each([
  [[], { result: { verified: true } }],
  [['untrustedDevice'], { result: { verified: false } }],
  [['organizationMember'], { result: { approval_request: { status: 'pending_approval' } } }],
  [['addressStepUp'], { errors: [{ type: 'Step-up required' }] }],
] as const)('a new wallet in the situations %j', async (situations, answer) => {
  const { call } = await sandbox.connectAs();
  await sandbox.situations({ 'demo@vorlan.test': [...situations] });
  expect(await call(CREATE, { body: WALLET })).toMatchObject(answer);
});

test('only the latest link confirms, within its hour, and other details need a new one', async () => {
  const { call } = await sandbox.connectAs('totp');
  // The first call creates the account. Later ones repeat it word for word, which asks for a new
  // link.
  const ask = async () => {
    await call(CREATE, { body: ACCOUNT });
    return (await sandbox.outbox())[0]?.link ?? '';
  };
  // The calls run one after the other, so `second` holds the link that replaced `first`.
  const [first, second] = [await ask(), await ask()];
  expect((await fetch(first)).status).toBe(410);
  // One millisecond past the hour, as a link still works at the very moment it expires.
  await sandbox.advanceClock(3_600_001);
  expect((await fetch(second)).status).toBe(410);
  expect((await fetch(await ask())).status).toBe(200);

  const change = async (id: string, changes: object) =>
    (await call(`PUT /withdrawals/addresses/${id}`, { body: { ...ACCOUNT, ...changes } })).result;
  // A new name alone keeps the confirmation, while another IBAN below is a new destination and
  // loses it.
  expect(await change('New', { name: 'Newer' })).toMatchObject({ id: 'Newer', verified: true });
  expect(await change('Newer', { iban: 'DE89370400440532013000' })).toMatchObject({
    verified: false,
  });
});
