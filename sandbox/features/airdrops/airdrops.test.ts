/** @jest-environment node */
import { serveSandbox } from '../../testing/serveSandbox';
import { balanceChanges, createOrder, execute, openQuote, waitForEnd } from '../../testing/trades';

const DAY_MS = 86_400_000;

const sandbox = serveSandbox();

// The drop pays 2% of the counted volume, so 150 dollars bring about 3, and the bounds leave room
// for rates and rounding. Without membership, or with 50 dollars, nothing may arrive.
test.each([
  ['150', ['member'], [2, 4]],
  ['150', [], [0, 0]],
  ['50', ['member'], [0, 0]],
] as const)(
  '%s dollars of SOL, traded by %j, share in the drop',
  async (amount, state, [least, most]) => {
    await sandbox.situations({ 'demo@vorlan.test': [...state] });
    const client = await sandbox.connectAs('demo');
    const { result: quote } = await openQuote(client, createOrder('USD', 'SOL', amount));
    await execute(client, quote.quote_id);
    await waitForEnd(client, quote.quote_id);
    // The clock moves inside the measurement, so that the payout shows up as a change.
    const { USDG = '0' } = await balanceChanges(client, () => sandbox.advanceClock(21 * DAY_MS));
    expect(Number(USDG)).toBeGreaterThanOrEqual(least);
    expect(Number(USDG)).toBeLessThanOrEqual(most);
  },
);
