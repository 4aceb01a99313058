/** @jest-environment node */
import { once } from 'node:events';
import { WebSocket } from 'ws';
import { type Client, serveSandbox } from '../../testing/serveSandbox';
import { createOrder, execute, openQuote } from '../../testing/trades';

const sandbox = serveSandbox();
const open: WebSocket[] = [];
afterEach(() => {
  // Emptying the list while walking its contents lets the next test start without old sockets.
  for (const socket of open.splice(0)) socket.terminate();
});

// biome-ignore lint/suspicious/noExplicitAny: each test knows the messages that it looks at
type Message = any;

/**
 * Keeps every message in a list from the start, so that none is lost between two takes. A take
 * looks in that list first and then sleeps until something arrives; send is a request followed by
 * a take of the answer with its number.
 */
async function connect({ origin }: Client, name: 'public' | 'private' | 'equities') {
  // Only the first match is replaced, so http becomes ws and https becomes wss.
  const socket = new WebSocket(`${origin.replace('http', 'ws')}/sockets/${name}`);
  // Listed before it has opened, so that a connection that never opens is ended too.
  open.push(socket);
  const messages: Message[] = [];
  const waiting: (() => void)[] = [];
  socket.on('message', (raw) => {
    messages.push(JSON.parse(String(raw)));
    // Waking empties the list; a take that still finds no match puts itself back on its next
    // round.
    waiting.splice(0).forEach((proceed) => void proceed());
  });
  await once(socket, 'open');
  let requests = 0;

  /** Takes the first message that has these values, and all before it. */
  async function take(values: Record<string, unknown>): Promise<Message> {
    for (;;) {
      const index = messages.findIndex((message) =>
        Object.entries(values).every(([name, value]) => message[name] === value),
      );
      // What came before the match is dropped with it: a match at index 2 takes three messages off
      // the list and returns the third. Tests must therefore take messages in the order of their
      // arrival.
      if (index >= 0) return messages.splice(0, index + 1).at(-1);
      await new Promise<void>((proceed) => waiting.push(proceed));
    }
  }
  const send = (method: string, params: object) => {
    // Counted for each connection from 1, which is why the first answer below carries req_id 1.
    requests += 1;
    socket.send(JSON.stringify({ method, params, req_id: requests }));
    return take({ req_id: requests });
  };
  return { socket, take, send };
}

test('tickers come as a snapshot, then together once a second, until somebody leaves', async () => {
  const { send, take } = await connect(sandbox.connect(), 'public');
  const subscribe = (symbol: string[]) =>
    send('subscribe', { channel: 'ticker', symbol, snapshot: true });

  expect(await subscribe(['BTC/USD'])).toEqual({ method: 'subscribe', success: true, req_id: 1 });
  const snapshot = await take({ channel: 'ticker', type: 'snapshot' });
  expect(snapshot.data).toMatchObject([{ symbol: 'BTC/USD', last: expect.any(Number) }]);
  // BTC/USD is asked for twice, to show that it isn't followed twice. Taking this answer also
  // drops the updates sent before it, so the next one knows both symbols.
  await subscribe(['ETH/USD', 'BTC/USD']);

  const symbolsOf = ({ data }: Message) => data.map(({ symbol }: { symbol: string }) => symbol);
  const first = await take({ type: 'update' });
  expect(symbolsOf(first)).toEqual(['BTC/USD', 'ETH/USD']);
  // The price can rest for some seconds, but not for good.
  let next = first;
  // A price that never moves keeps this loop going until the test times out.
  while (next.data[0].last === first.data[0].last) next = await take({ type: 'update' });

  // Waiting for the answer drops the updates that were sent while ETH/USD was still followed.
  await send('unsubscribe', { channel: 'ticker', symbol: ['ETH/USD'] });
  expect(symbolsOf(await take({ type: 'update' }))).toEqual(['BTC/USD']);
  // The symbol has already left the set, so leaving it again is refused.
  expect(await send('unsubscribe', { channel: 'ticker', symbol: ['ETH/USD'] })).toMatchObject({
    success: false,
  });
});

// One symbol is asked for on two channels of the same socket. The two ranges, above 40 and below
// 25, don't touch, so a price shared by both would fail one of them.
test('a coin and a share with one code have their own prices', async () => {
  const { send, take } = await connect(sandbox.connect(), 'equities');
  const priceIn = async (channel: string) => {
    await send('subscribe', { channel, symbol: ['LINK/USD'], depth: 1 });
    const [{ last, bids }] = (await take({ channel, type: 'snapshot' })).data;
    // A row without a last price gives the price of its first bid.
    return last ?? bids[0].price;
  };
  expect(await priceIn('ticker')).toBeGreaterThan(40);
  expect(await priceIn('book')).toBeLessThan(25);
});

test('a channel opens with the right token only', async () => {
  const client = await sandbox.connectAs();
  const trade = (await client.call('GET /session/trade-websocket')).result.token;
  const marketData = (await client.call('GET /markets/equities/token')).result.token;
  const publicSocket = await connect(client, 'public');
  const privateSocket = await connect(client, 'private');
  const ticker = (token?: string) =>
    publicSocket.send('subscribe', { channel: 'ticker', symbol: ['BTC/USD'], token });
  const balances = (token?: string) =>
    privateSocket.send('subscribe', { channel: 'balances', token });

  expect(await ticker(marketData)).toMatchObject({ success: true });
  const refusal = { success: false, error: 'Invalid ticker auth token' };
  // This token is real but of the wrong kind, so even a public channel refuses it.
  expect(await ticker(trade)).toMatchObject(refusal);
  expect(await balances()).toMatchObject({ success: false });
  expect(await balances(trade)).toMatchObject({ success: true });

  // The tokens that worked above are refused after this although the sockets are still open, since
  // each subscribe looks its token up again.
  await client.call('POST /sandbox/faults', { body: { route: 'tokens', drop: true } });
  expect(await ticker(marketData)).toMatchObject(refusal);
  expect(await balances(trade)).toMatchObject({ success: false });
});

test("a finished trade is told to its customer's own socket", async () => {
  const sockets = await Promise.all(
    ['demo', 'empty'].map(async (username) => {
      const client = await sandbox.connectAs(username);
      const { token } = (await client.call('GET /session/trade-websocket')).result;
      const socket = await connect(client, 'private');
      await socket.send('subscribe', { channel: 'balances', token });
      await socket.take({ type: 'snapshot' });
      return { client, ...socket };
    }),
  );
  const [demo, other] = sockets;
  if (!demo || !other) throw new Error('Nobody is connected');
  const { result: quote } = await openQuote(demo.client, createOrder('USD', 'BTC', '100'));
  await execute(demo.client, quote.quote_id);
  const isToldToOther = jest.fn();
  // Not awaited, as it should stay pending: the mock runs only if an update reaches the other
  // customer.
  void other.take({ type: 'update' }).then(isToldToOther);
  await demo.take({ channel: 'balances', type: 'update' });
  // Messages of one socket arrive in order, so an update sent earlier to this customer would be
  // here before this answer, and the mock would have been called.
  await other.send('unsubscribe', { channel: 'balances' });
  expect(isToldToOther).not.toHaveBeenCalled();
});

test('the system status is told on subscribing and on change, and a fault cuts the line', async () => {
  const client = sandbox.connect();
  const { socket, send, take } = await connect(client, 'public');
  await send('subscribe', { channel: 'status' });
  expect((await take({ channel: 'status' })).data).toEqual([{ system: 'online' }]);
  await client.call('PUT /sandbox/status', { body: { system: 'limit_only' } });
  expect((await take({ channel: 'status' })).data).toEqual([{ system: 'limit_only' }]);

  // Plain objects inherit this name, so it shows that a method must be one of the table's own.
  expect(await send('constructor', { channel: 'status' })).toMatchObject({ success: false });
  // Listening begins before the fault is set, as the line may close before that call is answered,
  // and a later listener would wait for good.
  const closed = once(socket, 'close');
  await client.call('POST /sandbox/faults', { body: { route: 'sockets', drop: true } });
  await closed;
});
