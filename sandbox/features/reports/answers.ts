/*
 * Answers the list of a customer's reports, a page at a time, and the download of one as a PDF.
 * Both start from reportsFor, so a situation that empties the list also makes each download
 * unknown. The sections of a report are made from ledger entries only when it is downloaded.
 */
import { downloadReport, listReports } from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { entriesOf } from '../portfolio/ledger';
import { sendFile, toPdfFile } from './files';
import { factsOf, reportsOf } from './papers';

const PAGE_SIZE = 20;

export const { situations, isIn } = defineSituations({
  noDocuments: 'No statement, tax form or other document has been made yet.',
  documentsForbidden: 'Documents are listed, but may not be downloaded.',
  documentsEmpty: 'Each document is a file with nothing in it.',
});

const reportsFor = (call: CustomerCall) =>
  isIn(call, 'noDocuments') ? {} : reportsOf(call.customer, call.world.now());

export const reportAnswers = [
  answer(listReports, (call) => {
    const found = findIn(reportsFor(call), call.query.type) ?? [];
    // A missing or unreadable position means the beginning. A limit of 0 falls back to the page
    // size, like a missing one.
    const start = Number(call.query.position) || 0;
    const limit = Number(call.query.limit) || PAGE_SIZE;
    // sectionsOf is a function that only the download needs, so it is taken out of the record.
    const data = found.slice(start, start + limit).map(({ sectionsOf: _, ...record }) => record);
    return { start, total: found.length, data };
  }),
  answer(downloadReport, (call) => {
    const { world, customer, path, reply } = call;
    // Checked before the search, so an unknown id is refused with 403 here too.
    if (isIn(call, 'documentsForbidden')) throw new Refusal('Permission denied', { status: 403 });
    const report = Object.values(reportsFor(call))
      .flat()
      .find(({ id }) => id === path.id);
    if (!report) throw new Refusal('Unknown report', { status: 404 });
    const sections = report.sectionsOf(entriesOf(world, customer));
    const file = toPdfFile({ title: report.name, facts: factsOf(customer), sections });
    // The empty file keeps its type and loses only its bytes.
    return sendFile(reply, isIn(call, 'documentsEmpty') ? { ...file, content: Buffer.of() } : file);
  }),
];
