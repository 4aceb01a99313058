/*
 * Answers three requests: making a history export, downloading it, and asking for OTC history by
 * email. Making one checks the body, builds the rows from the customer's ledger entries, cuts them
 * to the period and types asked for, and keeps the finished file under a new id. A download only
 * looks that id up, so it returns the data as it was when the export was made. The files are held
 * per world, each with the account that owns it.
 */
import {
  createHistoryExports,
  downloadHistoryExports,
  type HistoryExportRequest,
  requestOtcEmailExport,
} from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { asTexts, findIn } from '../../core/input';
import { sendMail } from '../../core/outbox';
import { invalid, Refusal } from '../../core/refusal';
import { worldState } from '../../core/world';
import { entriesOf } from '../portfolio/ledger';
import { type SandboxFile, sendFile, toPdfFile, toSeparatedFile } from './files';
import { toLedgerRows, toTable, toTradeRows, within } from './ledgerRows';
import { factsOf } from './papers';

/**
 * What each report may contain. The columns in "always" come first in every file and are missing
 * from "fields", so a request that names "txid" is refused as a bad field.
 */
const KINDS = {
  ledgers: {
    title: 'Ledger',
    rowsOf: toLedgerRows,
    always: ['txid'],
    fields: 'time type subtype aclass asset amount fee balance wallet'.split(' '),
  },
  trades: {
    title: 'Trades',
    rowsOf: toTradeRows,
    always: ['txid', 'pair', 'side'],
    fields: 'ordertxid time ordertype price cost fee vol margin misc ledgers'.split(' '),
  },
};

const exportsState = worldState(() => new Map<string, { owner: string; file: SandboxFile }>());

function createFile({ world, customer, body }: CustomerCall<HistoryExportRequest>): SandboxFile {
  // Times are in seconds. Without them the range runs from 0 to Infinity, which stays Infinity
  // when multiplied by 1000 below.
  const { report, format, types, start_time: start = 0, end_time: end = Infinity } = body;
  const kind = findIn(KINDS, report);
  const fields = asTexts(body.fields);
  if (!kind) throw invalid('report');
  if (!['PDF', 'CSV', 'TSV'].includes(format)) throw invalid('format');
  if (!fields.length || fields.some((name) => !kind.fields.includes(name))) throw invalid('fields');
  // Written as a negation so that NaN is refused too, as well as an empty range where both times
  // are equal.
  if (!(start < end)) throw invalid('start_time');

  // Rows are made from all entries before any are filtered out, because each ledger balance builds
  // on the rows before it.
  const all: { time: string; type: string }[] = kind.rowsOf(entriesOf(world, customer));
  const rows = all
    .filter(within(start * 1000, end * 1000))
    .filter(({ type }) => !types || asTexts(types).includes(type));
  const table = toTable(rows, [...kind.always, ...fields]);
  if (format !== 'PDF') return toSeparatedFile(table, format);
  const sections = [{ heading: kind.title, table }];
  return toPdfFile({ title: 'History export', facts: factsOf(customer), sections });
}

const toDay = (seconds: number) => new Date(seconds * 1000).toISOString().slice(0, 10);

export const exportAnswers = [
  answer(createHistoryExports, (call) => {
    const files = exportsState(call.world);
    // Nothing is removed from the map, so its size plus one is always a free id.
    const id = `EXP-${files.size + 1}`;
    // The file is made before the map is changed, so a refused request stores nothing and uses up
    // no id.
    files.set(id, { owner: call.customer.accountId, file: createFile(call) });
    return { id };
  }),
  answer(downloadHistoryExports, ({ world, customer, path, reply }) => {
    const found = exportsState(world).get(path.exportId ?? '');
    // An unknown id gives undefined here, so it gets the same 404 as an export of another account.
    if (found?.owner !== customer.accountId) throw new Refusal('Unknown export', { status: 404 });
    return sendFile(reply, found.file);
  }),
  answer(requestOtcEmailExport, ({ world, customer, body: { start_date, end_date, domain } }) => {
    if (!(start_date < end_date)) throw invalid('start_date');
    if (domain !== 'spot' && domain !== 'options') throw invalid('domain');
    sendMail(world, {
      to: customer.email,
      subject: 'Your OTC history',
      // Nothing on the ledger is traded over the counter.
      text: `You made no OTC ${domain} trades from ${toDay(start_date)} to ${toDay(end_date)}.`,
    });
    return true;
  }),
];
