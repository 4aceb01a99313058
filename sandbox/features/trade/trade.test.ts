/** @jest-environment node */
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import {
  balanceChanges,
  balancesOf,
  execute,
  openQuote,
  createOrder as order,
  waitForEnd,
} from '../../testing/trades';

const sandbox = serveSandbox();

test('an executed quote changes the balances once, by what it said', async () => {
  const client = await sandbox.connectAs();
  const before = await balancesOf(client);
  const { result: quote } = await openQuote(client, order('USD', 'BTC', '250'));
  expect(quote.quote_id).toMatch(/^[A-Z\d]+-[A-Z\d]+-[A-Z\d]+$/);
  await execute(client, quote.quote_id);
  // Confirming again must not book again: the second call comes before the end is awaited, the
  // third after it, and the differences below would show a double booking.
  await execute(client, quote.quote_id);
  expect(await waitForEnd(client, quote.quote_id)).toBe('OrderComplete');
  expect((await execute(client, quote.quote_id)).result.status).toBe('OrderComplete');

  const after = await balancesOf(client);
  // The amounts are decimal strings, so Decimal keeps the subtraction exact. An asset of which
  // nothing is left is missing from the balances, hence the zero.
  expect(new Decimal(before.USD ?? 0).minus(after.USD ?? 0).toFixed()).toBe(quote.spend.amount);
  expect(new Decimal(after.BTC ?? 0).minus(before.BTC ?? 0).toFixed()).toBe(quote.receive.amount);
  const { result } = await client.call(
    `GET /portfolio/transactions/${quote.quote_id}?ref_id_type=simple_order_quote_v2`,
  );
  expect(result.transaction).toMatchObject({ type: 'simple_order', status: 'successful' });
});

test('a trading code that the customer has set up guards every order', async () => {
  await sandbox.control('addSecondFactor', { email: 'demo@vorlan.test', slot: 'trade' });
  const client = await sandbox.connectAs();
  const { result: quote } = await openQuote(client, order('USD', 'BTC', '250'));
  // Each call goes to the same quote, so the success at the end also shows that a missing or wrong
  // code doesn't use the quote up.
  const statusWith = async (tfa?: { otp: string }) =>
    (await client.call(`POST /instant/quote/${quote.quote_id}`, { body: { tfa } })).status;
  expect([await statusWith(), await statusWith({ otp: '000000' })]).toEqual([403, 403]);
  expect(await statusWith({ otp: '123456' })).toBe(200);
});

test('money promised to one order is not there for the next', async () => {
  const client = await sandbox.connectAs();
  const { USD = '0' } = await balancesOf(client);
  // Both quotes ask for the whole balance and are open before either is confirmed. Opening thus
  // reserves nothing; it is the first confirmation that takes the money.
  const [first, second] = await Promise.all(
    [USD, USD].map((amount) => openQuote(client, order('USD', 'ETH', amount))),
  );
  expect((await execute(client, first?.result.quote_id)).status).toBe(200);
  // This comes before the first order's end is awaited, so money that is only promised must
  // already count as gone.
  expect((await execute(client, second?.result.quote_id)).errors[0].type).toBe(
    'Insufficient funds',
  );
  await waitForEnd(client, first?.result.quote_id);
  expect((await balancesOf(client)).USD).toBeUndefined();
});

test('a quote ends after half a minute and serves only its own customer', async () => {
  const client = await sandbox.connectAs();
  const { result: quote } = await openQuote(client, order('ETH', 'USD', '0.1'));
  const other = await sandbox.connectAs('empty');
  // Tried while the quote is still fresh, so that the refusal can only come from the wrong
  // customer and not from its age.
  expect((await execute(other, quote.quote_id)).errors[0].type).toBe('Invalid quote');

  // The quote was opened a little before this moment, so at the mocked time it is at least 30,000
  // ms old.
  const later = Date.now() + 30_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  expect(await waitForEnd(client, quote.quote_id)).toBe('QuoteCancelled');
  expect((await execute(client, quote.quote_id)).errors[0].type).toBe('Quote expired');
  clock.mockRestore();
});

const CARD = { funding_type: 'creditCard', card_id: 'card-demo' };
const BANK = { funding_type: 'achPlaid', item_id: 'item-demo', account_id: 'bank-demo' };
/**
 * The payment data may stay empty: the purchase by wallet below settles with it.
 */
const WALLET = { funding_type: 'googlePay', payment_method_data: {} };
const BALANCE = { funding_type: 'balance' };

/** Executes a quote for the order, and lets it settle. */
async function trade(client: Client, body: object, payment: { funding_type: string } = BALANCE) {
  // A quote names the wallet without its suffix, so googlePay becomes google, while the
  // confirmation gets the full name. The other types don't contain Pay and pass unchanged.
  const funding_type = payment.funding_type.replace('Pay', '');
  const { result: quote } = await openQuote(client, { ...body, funding_type });
  const { errors, result } = await execute(client, quote.quote_id, payment);
  // Moves the sandbox's clock instead of waiting, so that the state read next is the one after
  // settlement.
  await sandbox.advanceClock(1000);
  const { result: end } = await client.call(`GET /instant/quote/${quote.quote_id}`);
  // A refusal on confirming stands in errors, a failure afterwards in the reason of the ended
  // quote. With neither, refusal is undefined, which callers read as success.
  return { quote, result, end, refusal: errors[0] ?? end.reason };
}

test.each([
  ['a sale', order('BTC', 'USD', '0.01234567'), BALANCE],
  ['a sale for a sum', { ...order('BTC', 'USD', '100'), amount_asset: 'receive' }, BALANCE],
  ['a conversion', order('ETH', 'DOT', '0.1'), BALANCE],
  ['a stock sale', order('ALDV', 'USD', '1.5'), BALANCE],
  ['whole shares', order('USD', 'CVNS', '1000'), BALANCE],
  ['a tokenized stock', order('USD', 'ALDVx', '50'), BALANCE],
  ['a card', order('USD', 'BTC', '100'), CARD],
  ['a bank', order('USD', 'BTC', '100'), BANK],
  ['a wallet', order('USD', 'BTC', '100'), WALLET],
])('with %s the ledger gets the quote to the last digit', async (_name, body, payment) => {
  const client = await sandbox.connectAs();
  // Filled in by the callback, since the amounts are known only once the quote is there. It is
  // compared after balanceChanges has returned.
  let expected = {};
  const changes = await balanceChanges(client, async () => {
    const { spend, receive, fee, unit_price: price } = (await trade(client, body, payment)).quote;
    // Only a payment from the balance takes the spent asset out of the ledger. Card, bank and
    // wallet bring the money from outside, so there the received asset is the sole change.
    expected = {
      ...(payment === BALANCE && { [spend.asset]: `-${spend.amount}` }),
      [receive.asset]: receive.amount,
    };
    // The fee sits on the side of the price's asset. Buying for 100 with a fee of 1 at a price of
    // 50,000 leaves 99 for 0.00198 units; selling 0.01 units brings 495 plus a fee of 5, which is
    // 500. The amounts are strings, so the sum needs Number, or plus would join them; minus and
    // times convert by themselves.
    const [money, units] =
      price.asset === spend.asset
        ? [spend.amount - fee.amount, receive.amount]
        : [Number(receive.amount) + Number(fee.amount), spend.amount];
    // Leaves room for a rounding of one cent, and a little more for floating point.
    expect(Math.abs(money - units * price.amount)).toBeLessThan(0.011);
  });
  expect(changes).toEqual(expected);
});

test('a card pays only for its owner, at its own fee, up to its limit, and not after three declines', async () => {
  const client = await sandbox.connectAs();
  // Gives the type of the refusal, or undefined when the purchase went through.
  const buy = async (amount: string, card_id = CARD.card_id) =>
    (await trade(client, order('USD', 'BTC', amount), { ...CARD, card_id } as typeof CARD)).refusal
      ?.type;
  // This quote is made without naming a card, so its fee isn't the card's, and paying it by card
  // must fail.
  const { result: cheap } = await openQuote(client, order('USD', 'BTC', '100'));
  expect((await execute(client, cheap.quote_id, CARD)).errors[0].type).toBe(
    'Invalid funding method',
  );
  expect(await buy('100', 'card-totp')).toBe('Invalid funding method');
  // The elements run in order and add up: 4950 passes, and 51 more would make 5001.
  expect([await buy('4950'), await buy('51')]).toEqual([undefined, 'Deposits exceeded']);
  for (const _try of [1, 2, 3])
    expect(await buy('20', 'card-demo-declined')).toBe('Card payment failed');
  // This card is good, and 4950 plus 20 stays within the limit just tested, so the refusal comes
  // from the three declines, which count for the customer and not for the one card.
  expect(await buy('20')).toBe('Declines exceeded');
});

// Type and field are matched loosely by toMatchObject, so a row names only what tells its refusal
// apart. The const assertion keeps each key a literal type instead of a plain string.
test.each([
  ['tradingLocked', BALANCE, { type: 'User Locked' }],
  ['tradeSecondFactor', BALANCE, { type: 'Permission denied' }],
  ['fundsGone', BALANCE, { type: 'Insufficient funds' }],
  ['quotesExpireOnConfirm', BALANCE, { type: 'Quote expired' }],
  ['acquisitionLimit', BALANCE, { type: 'Acquisition limit exceeded' }],
  ['suitabilityLimit', BALANCE, { type: 'Suitability limit exceeded' }],
  ['buyingLimitReached', CARD, { type: 'Deposits exceeded' }],
  ['tooManyDeclines', CARD, { type: 'Declines exceeded' }],
  ['issuerLimitExceeded', CARD, { field: 'Issuer limit exceeded' }],
  ['bankRefuses', BANK, { type: 'Bank payment failed' }],
  ['walletRefused', WALLET, { type: 'Invalid funding method' }],
  ['paymentTooLate', CARD, { type: 'Quote expired', field: 'deposit' }],
] as const)('in the situation %s nothing is bought', async (situation, payment, refusal) => {
  const client = await sandbox.connectAs();
  await sandbox.situations({ 'demo@vorlan.test': [situation] });
  const changes = await balanceChanges(client, async () =>
    expect((await trade(client, order('USD', 'BTC', '100'), payment)).refusal).toMatchObject(
      refusal,
    ),
  );
  // Here the card has been charged before the price ran out, so the 100 stays with the customer as
  // dollars. In the other situations nothing may move at all.
  expect(changes).toEqual(situation === 'paymentTooLate' ? { USD: '100' } : {});
});

test('a stock order waits for the bell with its money set aside, unless it is cancelled', async () => {
  const client = await sandbox.connectAs();
  await sandbox.control('stockMarket', { state: 'closed', opensInMs: 60_000 });
  const { USD = '' } = await balancesOf(client);
  // Gives the id of the waiting order, or undefined when the order was refused.
  const queue = async (amount: string) =>
    (await trade(client, order('USD', 'ALDV', amount))).result?.queued_order?.id;
  const first = await queue(USD);
  // The first order has set the whole balance aside, so not even 100 is left for another.
  expect(await queue('100')).toBeUndefined();
  // A sale of a stock is refused while a purchase of the same stock waits.
  expect((await trade(client, order('ALDV', 'USD', '1'))).refusal.type).toBe(
    'Potential wash trade',
  );
  expect((await openQuote(client, order('USD', 'ALDVx', '50'))).errors[0].type).toMatch(
    /after market hours/,
  );
  // Cancelling frees the money again, without which the second order couldn't be queued.
  await client.call(`DELETE /trades/orders/${first}`);
  const second = await queue('100');
  expect((await client.call('GET /trades/orders/open')).result.orders).toMatchObject([
    { transaction_id: second, details: { type: 'buy', pair: 'ALDV/USD' } },
  ]);

  // The halt must come before the clock moves: the market opens after the 60,000 ms, and the order
  // would fill then. It has to go on waiting until the halt is lifted.
  await sandbox.control('haltStock', { asset: 'ALDV' });
  expect(await balanceChanges(client, () => sandbox.advanceClock(60_000))).toEqual({});
  // The balance drops only now, at the fill. While the order waited, its 100 was set aside but
  // still counted in the balance.
  expect(
    await balanceChanges(client, () =>
      sandbox.control('haltStock', { asset: 'ALDV', halted: false }),
    ),
  ).toEqual({ USD: '-100', ALDV: expect.any(String) });
  expect((await client.call(`DELETE /trades/orders/${second}`)).errors[0].type).toBe(
    'Order already filled',
  );
});

test('a sweep leaves no dust, makes one transaction, and works once a day', async () => {
  const client = await sandbox.connectAs();
  const ask = (assets?: string[]) =>
    client.call('POST /instant/dust/quote', { body: { receive_asset: 'USD', assets } });
  // Both quotes are opened before either runs, and they sweep different coins. The rival can
  // therefore fail only because of the sweep before it, not for lack of coins.
  const [{ result: quote }, { result: rival }] = [await ask(['ALGO', 'XLM']), await ask(['DOGE'])];
  const run = ({ quote_id }: typeof quote) =>
    client.call(`POST /instant/quote/bulk/${quote_id}`, { body: BALANCE });
  expect(
    await balanceChanges(client, () => run(quote).then(() => sandbox.advanceClock(1000))),
  ).toEqual({
    ALGO: '-4.2071',
    XLM: '-6.35',
    USD: quote.receive.amount,
  });
  expect((await run(rival)).errors[0].type).toBe('Sweep cooldown');
  const { result } = await client.call('GET /portfolio/transactions', {
    query: { types: ['dust_sweep'] },
  });
  // One transaction with two ledger entries, one for each coin swept.
  expect(result.transactions).toMatchObject([{ auxiliary_ledger: [{}, {}] }]);
});

test('several coins are sold into one by one quote, which leaves an amount of that one alone', async () => {
  const client = await sandbox.connectAs();
  const sell = (amounts: object[]) =>
    client.call('POST /instant/quote/bulk', {
      body: { amounts, quotes: [{ asset: 'USDC', weight: '1' }], quote_type: 'sell' },
    });
  // USDC is both sold and received here. Its 100 must stay out of the trade, so the expected
  // changes show only what BTC and SOL bring in.
  const { result: quote } = await sell([
    { asset: 'USDC', amount: '100' },
    { asset: 'BTC', amount: '0.01' },
    { asset: 'SOL', amount: '2' },
  ]);
  expect(
    await balanceChanges(client, async () => {
      await execute(client, quote.quote_id);
      expect(await waitForEnd(client, quote.quote_id)).toBe('OrderComplete');
    }),
  ).toEqual({ BTC: '-0.01', SOL: '-2', USDC: quote.receives[0].total });
  // The amount is beyond what the order book can take, and is refused when the quote is asked for.
  expect((await sell([{ asset: 'BTC', amount: '90' }])).errors[0].type).toBe(
    'Not enough depth on book',
  );
});

test('the limits are tradable, and what lies outside is refused', async () => {
  const client = await sandbox.connectAs();
  const { funding_type, spend_asset, receive_asset } = order('USD', 'BTC', '1');
  const { result } = await client.call('GET /instant/quote/limits', {
    query: { funding_type, spend_asset, receive_asset },
  });
  const { minimum_tradable_amount: minimum, maximum } = result.spendLimits;
  expect(maximum).toBe((await balancesOf(client)).USD);
  // Both bounds belong to the range: the minimum and the maximum themselves must get a quote.
  expect((await openQuote(client, order('USD', 'BTC', minimum))).status).toBe(200);
  expect((await openQuote(client, order('USD', 'BTC', maximum))).status).toBe(200);

  // Each pair holds an order and the error it must give. In the first, the field names the coin
  // and its smallest quantity: 1 dollar buys less than 0.0001 BTC once the price is above 10,000.
  // The last has a fraction of a cent.
  const cases: [object, object][] = [
    [
      order('USD', 'BTC', '1'),
      { type: 'Quantity is too small for asset', msg: null, field: 'BTC:0.0001' },
    ],
    [order('USD', 'BTC', '900000'), { type: 'Not enough depth on book' }],
    [order('USD', 'TIA', '100'), { type: 'Asset is not tradable' }],
    [order('USD', 'USD', '100'), { type: 'Invalid asset pair' }],
    [order('USD', 'BTC', '-5'), { type: 'Invalid amount' }],
    [order('USD', 'BTC', '100.005'), { type: 'Invalid amount' }],
  ];
  for (const [body, error] of cases) {
    expect((await openQuote(client, body)).errors).toMatchObject([error]);
  }
});

test('once its delisting is announced, a coin can be sold and no longer bought', async () => {
  const client = await sandbox.connectAs();
  // Bought before the announcement, to show that the refusal below is due to it and not to the
  // coin.
  expect((await trade(client, order('USD', 'ALGO', '100'))).refusal).toBeUndefined();
  await sandbox.situations({ 'demo@vorlan.test': ['delistings'] });
  for (const coin of ['ALGO', 'TRX']) {
    const { errors } = await openQuote(client, order('USD', coin, '100'));
    expect(errors).toMatchObject([{ type: 'Asset is not tradable', field: coin }]);
  }
  const { ALGO = '0' } = await balancesOf(client);
  expect((await trade(client, order('ALGO', 'USD', ALGO))).end.status).toBe('OrderComplete');

  // Unlike ALGO, which could still be sold, TRX is refused in this direction too.
  const { errors } = await openQuote(await sandbox.connectAs('lucky'), order('TRX', 'USD', '600'));
  expect(errors).toMatchObject([{ type: 'Asset is not tradable', field: 'TRX' }]);
});
