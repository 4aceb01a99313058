/*
 * Runs `rereadAfterTrades` on a real query client with faked, logged reads, and checks which
 * queries are asked again once the balances differ. `createReadings` holds both the balance that
 * the next answers tell and the list of what was asked; the tests change the one, clear the other
 * and compare.
 */
import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { rereadAfterTrades } from './rereadAfterTrades';

const DETAIL = ['GET', 'portfolio', 'detail'];
const SUMMARY = ['GET', 'portfolio', 'summary'];
const REWARDS = ['GET', 'rewards'];

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const settle = () => wait(50);

function createReadings() {
  const client = new QueryClient();
  rereadAfterTrades(client);
  const readings = { client, cash_balance: '1', asked: [] as string[] };
  const read = async (key: string[]) => {
    readings.asked.push(key.at(-1) as string);
    const { cash_balance } = readings;
    await wait(5);
    return { data: { result: { assets: [{ asset: 'BTC', class: 'currency', cash_balance }] } } };
  };
  const watch = (queryKey: string[]) =>
    new QueryObserver(client, { queryKey, queryFn: () => read(queryKey) }).subscribe(() => {});
  // Must stay the object that `read` closes over: with a copy, a balance set by a test would not
  // reach the answers.
  return Object.assign(readings, { watch });
}

test('a change of the balances reads each query again once, whoever told of it', async () => {
  const readings = createReadings();
  const { client, watch } = readings;
  for (const queryKey of [DETAIL, SUMMARY, REWARDS]) watch(queryKey);
  await settle();

  const toldBy = {
    poll: () => client.refetchQueries({ queryKey: DETAIL }),
    // The summary is already being read when the new balances arrive, and `cancelRefetch: false`
    // joins that request instead of starting another.
    socket: () =>
      Promise.all([DETAIL, SUMMARY].map((queryKey) => client.invalidateQueries({ queryKey }))),
  };
  for (const tell of [toldBy.poll, toldBy.socket, toldBy.poll, toldBy.socket]) {
    readings.asked = [];
    // Goes from 1 to 10, 100 and so on: the balances are compared as numbers, so each round is a
    // change.
    readings.cash_balance += '0';
    await tell();
    await settle();
    expect(readings.asked.sort()).toEqual(['detail', 'rewards', 'summary']);
  }
  client.clear();
});

test('balances that are read only later still have the rest read again', async () => {
  const readings = createReadings();
  const { client, watch } = readings;
  const leave = watch(DETAIL);
  watch(SUMMARY);
  await settle();
  leave();
  // Without a watcher the detail is only marked as outdated, while the summary is read at once.
  // The change shows when the detail is watched again.
  for (const queryKey of [DETAIL, SUMMARY]) await client.invalidateQueries({ queryKey });

  readings.asked = [];
  readings.cash_balance = '2';
  watch(DETAIL);
  await settle();
  expect(readings.asked).toEqual(['detail', 'summary']);
  client.clear();
});
