/** @jest-environment node */
import type { PortfolioDetailAsset } from '@frontend/zweb-internal-handlers';
import { Decimal } from 'decimal.js';
import { type Client, serveSandbox } from '../../testing/serveSandbox';

const sandbox = serveSandbox();

/**
 * The file starts with the txid, which nobody has to ask for, so its columns are txid, asset,
 * amount and fee.
 */
const LEDGER = { report: 'ledgers', format: 'CSV', fields: ['asset', 'amount', 'fee'] };

const fetchFile = ({ origin, headers }: Client, path: string) =>
  fetch(`${origin}/api/internal${path}/download`, { headers });

/**
 * Makes an export and downloads it. Latin-1 maps each byte to one character, so the byte offsets
 * inside a PDF also work as positions in the string.
 */
async function exportFile(client: Client, body: object) {
  const { result } = await client.call('POST /history-exports', { body });
  const file = await fetchFile(client, `/history-exports/${result.id}`);
  return Buffer.from(await file.arrayBuffer()).toString('latin1');
}

/**
 * Drops the header and splits at every comma, which is enough as long as no cell contains one.
 */
const rowsOf = (csv: string) =>
  csv
    .trim()
    .split('\r\n')
    .slice(1)
    .map((line) => line.split(','));

test.each(['demo', 'history'])('the ledger of %s adds up to the balances', async (name) => {
  const client = await sandbox.connectAs(name);
  const sums: Record<string, string> = {};
  // Skips the txid. Rows of the spot and earn wallets go into one sum per asset, so moves between
  // the two cancel out.
  for (const [, asset = '', amount = '', fee = ''] of rowsOf(await exportFile(client, LEDGER))) {
    sums[asset] = Decimal.add(sums[asset] ?? 0, amount)
      .minus(fee)
      .toFixed();
  }
  // Assets that were sold completely still have a sum of 0, so the zero balances are needed for
  // the two sides to match.
  const { result } = await client.call('GET /portfolio/detail', {
    query: { with_zero_balances: true },
  });
  const held = result.assets.map((entry: PortfolioDetailAsset) => [
    entry.asset,
    entry.cash_balance,
  ]);
  expect(sums).toEqual(Object.fromEntries(held));
});

test('a PDF has the rows of the CSV, and its index leads to each of its objects', async () => {
  const client = await sandbox.connectAs('history');
  const request = { report: 'trades', fields: ['price', 'cost', 'fee', 'vol'] };
  const rows = rowsOf(await exportFile(client, { ...request, format: 'CSV' }));
  const pdf = await exportFile(client, { ...request, format: 'PDF' });

  // Without this, two empty lists would pass as equal below.
  expect(rows.length).toBeGreaterThan(10);
  // Finds the table rows by their txid in the text that the PDF draws, and splits them at the
  // spaces that separate the columns.
  expect([...pdf.matchAll(/\((T\d{5}-.*)\) Tj/g)].map(([, row]) => row?.split(/ +/))).toEqual(rows);
  // If startxref isn't found, the offset is NaN and the slice starts at 0, so the check for xref
  // fails.
  const index = pdf.slice(Number(/startxref\n(\d+)/.exec(pdf)?.[1]));
  // Each offset in the index has to land exactly on the header of its object, which is 7
  // characters long.
  const objects = [...index.matchAll(/(\d{10}) 00000 n/g)].map(([, at]) =>
    pdf.substr(Number(at), 7),
  );
  expect(index).toMatch(/^xref/);
  expect(objects).toEqual(['1 0 obj', '2 0 obj', '3 0 obj', '4 0 obj', '5 0 obj']);
});

test('an export is its owner’s alone', async () => {
  const { result } = await (await sandbox.connectAs('demo')).call('POST /history-exports', {
    body: LEDGER,
  });
  const other = await sandbox.connectAs('history');
  expect((await fetchFile(other, `/history-exports/${result.id}`)).status).toBe(404);
});

// Each case spoils one thing in a valid request. "constructor" exists on every plain object, so a
// careless lookup would find it, and "vol" is a field of trades but not of ledgers.
test.each([
  ['report', { report: 'constructor' }],
  ['format', { format: 'XLS' }],
  ['fields', { fields: ['vol'] }],
  ['start_time', { start_time: 2, end_time: 1 }],
])('an export with a bad %s is refused', async (field, change) => {
  const client = await sandbox.connectAs();
  const body = { ...LEDGER, ...change };
  expect(await client.call('POST /history-exports', { body })).toMatchObject({
    errors: [{ field }],
  });
});
