import { QueryClient, QueryObserver } from '@tanstack/react-query';
import { rereadAfterTrades } from './rereadAfterTrades';

const DETAIL = ['GET', 'portfolio', 'detail'];
const SUMMARY = ['GET', 'portfolio', 'summary'];
const REWARDS = ['GET', 'rewards'];

test('a change of the balances reads each query again once, whoever told of it', async () => {
  const client = new QueryClient();
  rereadAfterTrades(client);
  let cash_balance = '1';
  const asked: string[] = [];
  const read = async (key: string[]) => {
    asked.push(key.at(-1) as string);
    return { data: { result: { assets: [{ asset: 'BTC', class: 'currency', cash_balance }] } } };
  };
  for (const queryKey of [DETAIL, SUMMARY, REWARDS]) {
    new QueryObserver(client, { queryKey, queryFn: () => read(queryKey) }).subscribe(() => {});
  }
  const settle = () => new Promise((resolve) => setTimeout(resolve, 10));
  await settle();

  const toldBy = {
    poll: () => client.refetchQueries({ queryKey: DETAIL }),
    socket: () =>
      Promise.all([DETAIL, SUMMARY].map((queryKey) => client.invalidateQueries({ queryKey }))),
  };
  for (const tell of [toldBy.poll, toldBy.socket, toldBy.poll, toldBy.socket]) {
    asked.length = 0;
    cash_balance += '0';
    await tell();
    await settle();
    expect(asked.sort()).toEqual(['detail', 'rewards', 'summary']);
  }
  client.clear();
});
