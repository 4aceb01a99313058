/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';

const backend = serveSandbox();

test("a price's move is told in the customer's own money, as the markets tell it", async () => {
  const client = await backend.connectAs('totp');
  const { glint } = (await client.call('GET /glint')).result;
  const { data } = (await client.call('GET /markets/tickers', { query: { pairs: ['BTC/EUR'] } }))
    .result;
  // Without a match `direction` is undefined, so a feed that has no Bitcoin move fails the first
  // expectation.
  const [, direction, percent] = /Bitcoin is (up|down) ([\d.]+)%/.exec(JSON.stringify(glint)) ?? [];
  const change = Number(data['BTC/EUR'].change_pct_24);
  expect(direction).toBe(change < 0 ? 'down' : 'up');
  // The card rounds to one decimal: a change of 1.26 is told as 1.3, which is 0.04 off.
  expect(Math.abs(Math.abs(change) - Number(percent))).toBeLessThan(0.2);
});
