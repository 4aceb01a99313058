/** @jest-environment node */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

const IN_DOLLARS = { asset: 'USD', method: METHOD_NAMES.MONEYGRAM };

/**
 * The amount includes the fee: 103.99 is 100 received plus 3.99. Each call connects and takes one
 * quote, and `withdraw` spends that quote unless `fields` replaces part of the body.
 */
async function begin(amount = '103.99', dryRun = false) {
  const { call } = await sandbox.connectAs('demo');
  const { result } = await call('POST /moneygram/quotes', {
    body: { ...IN_DOLLARS, payload: { amount, dryRun } },
  });
  const [quote] = result.quotes;
  const withdraw = async (fields?: object) =>
    call('POST /withdrawals', {
      body: {
        ...IN_DOLLARS,
        amount: quote.send.total,
        meta: { moneygram_transaction_id: quote.transactionId },
        ...fields,
      },
    });
  return { quote, withdraw };
}

test('the quoted total leaves, and the agent’s number is told', async () => {
  const { quote, withdraw } = await begin();
  expect(quote).toMatchObject({ send: { total: '103.99' }, receive: { amount: '100' } });
  expect((await withdraw()).result).toMatchObject({
    status: 'Pending',
    amount: '103.99',
    fee: '3.99',
    funding_reference: expect.stringMatching(/^\d{8}$/),
  });
});

test('another amount, a dry run, and a quote that is spent or has lapsed withdraw nothing', async () => {
  const { withdraw } = await begin();
  const refusals = [await withdraw({ amount: '5' }), await (await begin('50', true)).withdraw()];
  // Spends the quote, so that the same call on the next line is refused.
  await withdraw();
  refusals.push(await withdraw());
  // A fresh quote, so that only the wait of 31 minutes can be the cause of its refusal.
  const late = await begin();
  await sandbox.advanceClock(31 * 60_000);
  refusals.push(await late.withdraw());
  // The order follows the pushes: wrong amount, dry run, spent, lapsed. The last two share one
  // error type.
  expect(refusals.map(({ errors }) => errors[0].type)).toEqual([
    'Invalid arguments',
    'Invalid arguments',
    'Quote expired',
    'Quote expired',
  ]);
});
